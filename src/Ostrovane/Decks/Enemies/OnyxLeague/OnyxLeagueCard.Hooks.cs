namespace Ostrovane.Decks;

/// <summary>The lasting rules of the Onyx League's cards. Events reach the MACK card, which looks for the card that answers.</summary>
internal sealed partial class OnyxLeagueCard
{
    /// <summary>MACK shoots a fighter who makes a new deck, and takes the crosshairs off.</summary>
    public override async Task HandleDiscardPileReturned(CharacterModel? character)
    {
        if (character is not FighterModel fighter)
            return;

        var news = $"{fighter.GetDisplayName()}: discard pile shuffled to make a new draw deck";
        await Tell(news);
        Log(news);
        await Shoot(fighter.GetToken(), Attack.Type.Direct, 3, Weapon.AssaultRifle);
        if (fighter.GetMainCard().GetAttachments().Find(card => card is OnyxLeagueCard { Kind: CardRef.InTheCrosshairs }) is { } crosshairs)
            await crosshairs.Discard();
    }

    /// <summary>FOR MACK, THE BLACKHEART! collects the tokens of a fallen minion.</summary>
    public override async Task HandleCharacterDefeated(CharacterModel character)
    {
        if (character is MinionModel && GetCardsInPlay(CardRef.ForMackTheBlackheart) is [OnyxLeagueCard { _minion: { } store }, ..])
            await MoveAllDefense(character, store);
    }

    /// <summary>IN THE CROSSHAIRS takes its limit on the hand with it, wherever it goes.</summary>
    protected override void LeaveArea()
    {
        if (Kind == CardRef.InTheCrosshairs)
            GetFighter()?.SetHandSizeLimit(0);
        base.LeaveArea();
    }
}
