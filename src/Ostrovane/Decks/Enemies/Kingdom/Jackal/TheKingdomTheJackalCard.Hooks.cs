namespace Ostrovane.Decks;

/// <summary>What binds the Jackal to her dolls. Events reach the THE JACKAL card.</summary>
internal sealed partial class TheKingdomTheJackalCard
{
    private CardModel? GetBreakTheMold() => GetCardsInPlay(CardRef.BreakTheMold).FirstOrDefault();

    /// <summary>THE JACKAL suffers for every doll that is defeated.</summary>
    public override async Task HandleCharacterDefeated(CharacterModel character)
    {
        if (!IsDoll(character.GetMainCard()))
            return;

        var pain = new Attack(Attack.Type.Direct, 5, SoundManager.Effect.HitShadow, VFXManager.Effect.HitFlashPurple);
        await Hit(GetEnemy(), pain, skipVFXDelay: true);
    }

    /// <summary>BREAK THE MOLD: instead of falling she takes the nearest doll's place, with 4 health for each fighter.</summary>
    public override async Task<int> HandleCharacterWounded(CharacterModel character, int wounds)
    {
        var jackal = GetEnemy();
        if (character != jackal || wounds < jackal.GetHealth() || GetBreakTheMold() == null)
            return wounds;

        var nearest = _board.GetClosestTokens(jackal.GetToken(), GetMarrionetteDollsInPlay());
        if (await PickTarget(nearest, "Select the MARRIONETTE DOLL to convert into THE JACKAL.") is not { } doll)
            return wounds;

        await TakeOver(doll);
        var surplus = jackal.GetHealth() - 4 * _gameManager.GetFighters().Count;
        if (surplus >= 0)
            return surplus;

        HealQuietly(-surplus, jackal);
        await Time.Wait(0.5f);
        return 0;
    }

    private async Task TakeOver(BoardToken dollToken)
    {
        var (doll, hex) = (dollToken.GetCharacter()!, dollToken.GetHex());
        var jackal = GetEnemy().GetToken();
        PlaySound(SoundManager.Effect.Whoosh);
        ShowEffect(VFXManager.Effect.SmokePurple, jackal);

        // The attack may still be on its way to the doll. Without health it takes no damage, and so is never defeated.
        doll.SetMaxHealth(doll.GetWounds());
        await doll.GetMainCard().RemoveFromGame();
        _board.RemoveToken(dollToken);
        jackal.SetHex(hex, isMove: false);
        Log($"Replaces {doll.GetDisplayName()}");
    }
}
