namespace Ostrovane.Model;

internal abstract partial class CharacterModel
{
    public virtual bool GetDefenseAllowed() => true;

    public int[] GetAllDefense() => _defense;

    public int GetDefense() => _defense.Sum();

    public int GetDefense(Defense.Type defense) => _defense[(int)defense];

    public void SetDefenseLimit(Defense.Type defense, int amount) => _defenseLimits[(int)defense] = amount;

    /// <summary>Whether spending this many tokens leaves the player nothing to choose.</summary>
    public bool CanAutoRemoveDefenseTokens(int amount) => throw new NotImplementedException();

    public virtual void AddDefense(Defense.Type defense, int amount) => throw new NotImplementedException();

    public void AddDefense(int[] defense) => throw new NotImplementedException();

    /// <summary>Removes tokens of one kind; gives the part of the amount that none absorbed.</summary>
    public virtual Task<int> RemoveDefense(Defense.Type defense, int amount, bool blocking) => throw new NotImplementedException();

    public Task<int> RemoveDefense(Attack.Type attackType, int amount, bool blocking) => throw new NotImplementedException();

    /// <summary>Removes tokens of any kind, Punch first; gives the part of the amount that none absorbed.</summary>
    public Task<int> RemoveDefense(int amount, bool blocking) => throw new NotImplementedException();

    public Task<int[]> RemoveDefenseAndReturnTotals(int amount, bool blocking) => throw new NotImplementedException();
}
