namespace Ostrovane.Decks;

/// <summary>The lasting rules of the Cartel's cards. Events reach the JUAN card, which looks for the card that answers.</summary>
internal sealed partial class TheCartelCard
{
    /// <summary>LUCILLE keeps direct damage from the enemies next to her.</summary>
    public override Task ModifyAttack(CharacterModel defender, Attack attack)
    {
        if (defender.GetToken() is { } token && token.IsEnemyToken() && token.GetHex() != null)
        {
            var neighbors = _board.GetOtherEnemyTokens(token, 1).Select(enemy => enemy.GetCharacter()?.GetMainCard());
            if (neighbors.OfType<TheCartelCard>().FirstOrDefault(card => card.Kind == CardRef.Lucille) is { } lucille)
                attack.RemoveDamage(Attack.Type.Direct, attack.GetDamage(Attack.Type.Direct), lucille);
        }
        return Task.CompletedTask;
    }

    /// <summary>HUMAN SHIELDS: minions near Juan take his wounds.</summary>
    public override async Task<int> HandleCharacterWounded(CharacterModel character, int wounds)
    {
        if (character != GetEnemy())
            return wounds;

        foreach (var _ in GetCardsInPlay(CardRef.HumanShields))
        {
            if (wounds <= 0 || await PickFigure(GetHumanShields(), "Select the minion to block JUAN's damage.") is not { } minion)
                break;

            var taken = Math.Min(wounds, minion.GetHealth());
            await Hit(minion, new Attack(Attack.Type.General, taken));
            wounds -= taken;
        }
        return wounds;
    }

    /// <summary>ON ALERT: Juan slips away from whoever steps next to him.</summary>
    public override async Task HandleTokenMoved(BoardToken token, Hex? fromHex, Hex? toHex, bool isMove)
    {
        if (!isMove || token.IsEnemyToken() || GetCardsInPlay(CardRef.OnAlert) is not [var onAlert, ..])
            return;

        if (GetToken()?.GetHex() is not { } hex || _board.GetHexDistance(hex, toHex) != 1 || await Retreat(3) == 0)
            return;

        // Gone before the shot, which a fighter may answer with another step.
        onAlert.Log("Triggered");
        await onAlert.Discard();
        GetEnemy().AddDefense(Defense.Type.Random, 2);
        await UnloadFlintlockCarbine();
    }
}
