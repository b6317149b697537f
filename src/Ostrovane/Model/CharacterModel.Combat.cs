/*
 * Keeps a figure's health as a maximum and a count of wounds, and declares the steps by which an
 * attack is modified and its wounds are taken.
 */
namespace Ostrovane.Model;

internal abstract partial class CharacterModel
{
    public int GetMaxHealth() => _maxHealth;

    /// <summary>
    /// Wounds stay as they are, so health shifts with the maximum: with 2 wounds, going from 5 to 7
    /// raises health from 3 to 5.
    /// </summary>
    public void SetMaxHealth(int maxHealth) => _maxHealth = maxHealth;

    public int GetHealth() => _maxHealth - _wounds;

    public int GetWounds() => _wounds;

    /// <summary>
    /// Attack.Block reads this to leave Direct damage out of the wounds; the other damage types
    /// still count.
    /// </summary>
    public bool IsImmuneDirectDamage() => _isImmuneDirectDamage;

    public void SetImmuneDirectDamage(bool isImmune) => _isImmuneDirectDamage = isImmune;

    public virtual Task AddWounds(int wounds) => throw new NotImplementedException();

    public void RemoveWounds(int wounds) => throw new NotImplementedException();

    public virtual Task Defeated() => throw new NotImplementedException();

    public virtual bool CanMove(List<Hex> path, int willAttackRange, bool retreating) => throw new NotImplementedException();

    public virtual Task<int> GetBonusAttackDice(List<BoardToken> targets, Attack.Type attackType, Attack bonusDamage) => throw new NotImplementedException();

    public virtual Task ModifyAttackAsDefender(Attack attack) => throw new NotImplementedException();

    public virtual Task ModifyAttackAsAttacker(List<BoardToken> targets, Attack attack) => throw new NotImplementedException();

    public virtual Task DoAttackFollowUp(List<BoardToken> targets, Attack attack) => throw new NotImplementedException();
}
