namespace Ostrovane.Decks;

internal abstract partial class FighterCard
{
    public Task<List<BoardToken>> DoAttack(int targetCount, int targetRange, Attack.Type attackType, int diceCount) => throw new NotImplementedException();

    public Attack GetDefaultAttackEffects(Attack.Type attackType, int damage) => throw new NotImplementedException();

    public Task<int[]> RemoveDefenseTokensPerEnemy(List<BoardToken> enemies, int removeAmount) => throw new NotImplementedException();

    public Task PlayCardFromHand(FighterModel fighter) => throw new NotImplementedException();

    /// <summary>The upgraded or the plain value.</summary>
    protected T Upgraded<T>(T upgraded, T plain) => _isUpgraded ? upgraded : plain;
}
