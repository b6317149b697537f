namespace Ostrovane.Model;

internal abstract partial class CardModel
{
    /// <summary>An attack with enemy dice on tokens in range; gives the tokens attacked.</summary>
    public Task<List<BoardToken>> DoEnemyDiceAttack(CharacterModel attacker, int targetCount, int targetRange, int diceCount, Attack? bonusDamage = null, bool targetFighters = true) =>
        throw new NotImplementedException();

    /// <summary>An attack with enemy dice on the given tokens.</summary>
    public Task DoEnemyDiceAttack(CharacterModel attacker, List<BoardToken> targets, int diceCount, Attack? bonusDamage = null) =>
        throw new NotImplementedException();

    /// <summary>An attack with fighter dice on enemies in range; gives the tokens attacked.</summary>
    public Task<List<BoardToken>> DoFighterDiceAttack(CharacterModel fighter, int targetCount, int targetRange, Attack.Type attackType, int diceCount, Attack? bonusDamage = null) =>
        throw new NotImplementedException();

    /// <summary>An attack with fighter dice on the given tokens; gives the attack as it was applied.</summary>
    public Task<Attack> DoFighterDiceAttack(CharacterModel fighter, List<BoardToken> targets, Attack.Type attackType, int diceCount, Attack? bonusDamage = null) =>
        throw new NotImplementedException();

    /// <summary>Applies a finished attack to every target, then plays the hit once.</summary>
    public Task ResolveFighterAttackResult(CharacterModel fighter, List<BoardToken> targets, Attack attack) =>
        throw new NotImplementedException();

    public Task GainFighterDefenseTokens(CharacterModel fighter, Attack.Type attackType, int guards) =>
        throw new NotImplementedException();
}
