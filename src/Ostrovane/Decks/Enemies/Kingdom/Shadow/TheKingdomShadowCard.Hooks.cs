namespace Ostrovane.Decks;

/// <summary>The lasting rules of Shadow's tactics.</summary>
internal sealed partial class TheKingdomShadowCard
{
    /// <summary>PRESCIENCE: Shadow answers every token that he blocks with. He still holds them when this is called.</summary>
    public override async Task HandleCharacterDefended(CharacterModel character, Defense.Type defense, int amount, bool blocking)
    {
        var blocked = Math.Min(amount, character.GetDefense(defense));
        if (!blocking || blocked <= 0 || character != GetEnemy() || GetCardsInPlay(CardRef.Prescience).Count == 0)
            return;

        if (await PickTarget(_board.GetFighterTokens(GetToken(), 1), "Select the fighter to be damaged.") is { } target)
            await Hit(target, new Attack(Attack.Type.General, blocked), skipVFXDelay: true);
    }

    /// <summary>FAN OF BLADES stops direct damage with its tokens, and is gone once any gets through.</summary>
    public override async Task ModifyIncomingAttack(Attack attack)
    {
        if (Kind != CardRef.FanOfBlades)
            return;

        var stopped = Math.Min(attack.GetDamage(Attack.Type.Direct), _minion?.GetDefense() ?? 0);
        attack.RemoveDamage(Attack.Type.Direct, stopped, this);
        if (_minion != null)
            await _minion.RemoveDefense(stopped, blocking: true);
        if (attack.GetDamage(Attack.Type.Direct) > 0)
            await ReturnToDeck();
    }
}
