namespace Ostrovane.Model;

internal abstract partial class CharacterModel
{
    // Tokens and limits by kind; a limit of 0 is none.
    private readonly int[] _defense;
    private readonly int[] _defenseLimits;

    public virtual bool GetDefenseAllowed() => true;

    /// <summary>The tokens by kind: the figure's own array, not a copy.</summary>
    public int[] GetAllDefense() => _defense;

    public int GetDefense() => _defense.Sum();

    public int GetDefense(Defense.Type defense) => _defense[(int)defense];

    public void SetDefenseLimit(Defense.Type defense, int amount) => _defenseLimits[(int)defense] = amount;

    /// <summary>Whether spending this many tokens leaves the player nothing to choose.</summary>
    public bool CanAutoRemoveDefenseTokens(int amount) => amount >= GetDefense() || _defense.Count(held => held > 0) < 2;

    /// <summary>The tokens that a new figure brings along. The log tells of them when the figure's card is drawn.</summary>
    public void InitDefense(int punch, int kick, int grapple, int random = 0)
    {
        (_defense[0], _defense[1], _defense[2]) = (punch, kick, grapple);
        foreach (var kind in PickRandomKinds(random))
            _defense[(int)kind]++;
    }

    public void LogStartingDefense()
    {
        foreach (var kind in Defense.Kinds.Where(kind => GetDefense(kind) > 0))
            Log($"{kind} Defense +{GetDefense(kind)}");
    }

    public virtual void AddDefense(Defense.Type defense, int amount)
    {
        if (amount == 0 || !GetDefenseAllowed())
            return;

        if (defense == Defense.Type.Random)
        {
            foreach (var picked in PickRandomKinds(amount))
                AddDefense(picked, 1);
            return;
        }

        var kind = (int)defense;
        if (_defenseLimits[kind] > 0 && _defense[kind] + amount > _defenseLimits[kind])
            amount = _defenseLimits[kind] - _defense[kind];
        if (amount == 0)
            return;

        Log($"{defense} Defense {amount:+0;-0}");
        _defense[kind] += amount;
        _token?.ShowDefense(amount);
    }

    public void AddDefense(int[] defense)
    {
        foreach (var (kind, amount) in Defense.Kinds.Zip(defense))
            AddDefense(kind, amount);
    }

    // Challenges are played without chance.
    private IEnumerable<Defense.Type> PickRandomKinds(int amount)
    {
        var isFixed = _gameManager.GetChallengesManager().IsChallengeInProgress();
        for (var i = 0; i < amount; i++)
            yield return isFixed ? Defense.Kinds[i % Defense.Kinds.Length] : DiceCup.GetInstance().DrawToken(Defense.Kinds);
    }

    /// <summary>Removes tokens of one kind. Gives the part of the amount that no token absorbed.</summary>
    /// <param name="blocking">The tokens stop damage, as opposed to being lost to an effect.</param>
    public virtual async Task<int> RemoveDefense(Defense.Type defense, int amount, bool blocking)
    {
        if (_mainCard != null)
            await _mainCard.HandleCharacterDefended(this, defense, amount, blocking);

        var before = GetDefense(defense);
        _defense[(int)defense] = Math.Max(0, before - amount);
        var removed = before - GetDefense(defense);
        if (removed > 0)
            Log($"{defense} Defense -{removed}");

        _token?.ShowDefense(-removed);
        return amount - removed;
    }

    /// <summary>Removes the tokens that block this kind of damage.</summary>
    public Task<int> RemoveDefense(Attack.Type attackType, int amount, bool blocking) =>
        RemoveDefense((Defense.Type)attackType, amount, blocking);

    /// <summary>Removes tokens of any kind, Punch first. Gives the part of the amount that no token absorbed.</summary>
    public async Task<int> RemoveDefense(int amount, bool blocking) =>
        amount - (await RemoveDefenseAndReturnTotals(amount, blocking)).Sum();

    /// <summary>Removes tokens of any kind, Punch first. Gives the tokens removed of each kind.</summary>
    public async Task<int[]> RemoveDefenseAndReturnTotals(int amount, bool blocking)
    {
        var removed = new int[Defense.Kinds.Length];
        foreach (var kind in Defense.Kinds)
        {
            var rest = await RemoveDefense(kind, amount, blocking);
            removed[(int)kind] = amount - rest;
            amount = rest;
        }

        return removed;
    }
}
