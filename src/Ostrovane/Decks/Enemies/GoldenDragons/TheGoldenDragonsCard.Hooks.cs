namespace Ostrovane.Decks;

/// <summary>The lasting rules of the Golden Dragons' cards.</summary>
internal sealed partial class TheGoldenDragonsCard
{
    /// <summary>So many wounds at once cost Ah Long a Heavenly Dragon card.</summary>
    private const int HeavyBlow = 5;

    /// <summary>MERCILESS CLUTCH adds to each of Ah Long's attacks.</summary>
    public override Task ModifyOutgoingAttack(List<BoardToken> targets, Attack attack)
    {
        if (Kind == CardRef.MercilessClutch)
            attack.AddDamage(Attack.Type.Grapple, 1, this);
        return Task.CompletedTask;
    }

    /// <summary>The tokens on INVINCIBLE ARMOR block before Ah Long's own.</summary>
    public override async Task ModifyIncomingAttack(Attack attack)
    {
        if (Kind == CardRef.InvincibleArmor && _minion is { } armor && attack.CanBlock(armor))
            await _gameManager.ChooseDefenseTokens(armor, attack);
    }

    /// <summary>SHADOWSON: a heavy blow frees one fighter of a Heavenly Dragon card.</summary>
    public override async Task<int> HandleCharacterWounded(CharacterModel character, int wounds)
    {
        if (character != GetEnemy() || wounds < HeavyBlow)
            return wounds;

        var threatened = _board.GetFighterTokens(isPlayerFightersOnly: true)
            .FindAll(token => token.GetCharacter() is FighterModel fighter && GetHeavenlyDragonCards(fighter).Count > 0);
        var chosen = await PickTarget(threatened, "Select the fighter to discard a Heavenly Dragon card.");
        if (chosen?.GetCharacter() is FighterModel freed)
        {
            List<CardModel> dragons = [.. GetHeavenlyDragonCards(freed)];
            await _gameManager.DiscardCards(dragons, required: 1, max: 1, "Select the Heavenly Dragon card to discard.");
        }
        return wounds;
    }
}
