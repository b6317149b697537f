namespace Ostrovane.Ui;

/// <summary>Lets the player choose defense tokens: to block an attack, to give up, or to gain.</summary>
internal partial class DefenseTokenPopup : GameplayPopup
{
    private readonly int[] _counts = new int[3];
    private GameManager _gameManager = null!;
    private CharacterModel _character = null!;

    /// <summary>What is to be blocked; when tokens are gained, the kinds that there are. Null for a free choice.</summary>
    private Attack? _attack;

    /// <summary>How many of the chosen tokens stop General damage, which any kind can.</summary>
    private int _countGeneral;
    private int _limit;
    private (Defense.Type Kind, double Time) _lastChoice;
    private string _cause = "";
    private bool _isAdding;
    private bool _isRequired;
    private bool _isDone;

    private int Count => _counts.Sum();

    /// <summary>Spends tokens against the attack or gains them from it, and gives their number.</summary>
    public async Task<int> ChooseDefenseTokens(
        GameManager gameManager, CharacterModel character, Attack attack, int limit, bool isAdding, bool isBlocking, bool isRequired)
    {
        _attack = attack;
        _limit = limit > 0 ? Math.Min(limit, attack.GetDamage()) : attack.GetDamage();
        await Choose(gameManager, character, isAdding, isBlocking, isRequired);
        return Count;
    }

    /// <summary>Removes or gains tokens, and gives the number of each kind.</summary>
    /// <param name="cause">Why the player is asked; a rule of the stage can strike in the middle of another card's effect.</param>
    public async Task<int[]> ChooseDefenseTokens(
        GameManager gameManager, CharacterModel character, int limit, bool isAdding, bool isBlocking, bool isRequired, string cause)
    {
        _cause = cause;
        _limit = limit;
        await Choose(gameManager, character, isAdding, isBlocking, isRequired);
        return _counts;
    }

    private async Task Choose(GameManager gameManager, CharacterModel character, bool isAdding, bool isBlocking, bool isRequired)
    {
        _gameManager = gameManager;
        _character = character;
        _isAdding = isAdding;
        _isRequired = isRequired;
        Init();
        Reset();
        Object.StartRoutine(FollowTokens());

        using (gameManager.Session.BeginTokenChoice(character, Object))
            await WaitFor(() => _isDone);
        _attack?.RemoveDamage(Attack.Type.General, _countGeneral);
        foreach (var kind in Defense.Kinds)
            if (_counts[(int)kind] > 0)
                await Apply(kind, _counts[(int)kind], isBlocking);
    }

    /// <summary>A card that is used in a pause can take tokens away, chosen ones among them.</summary>
    private IEnumerable<float> FollowTokens()
    {
        while (true)
        {
            var before = _character.GetDefense();
            while (_character.GetDefense() == before)
                yield return 0.1f;

            if (!_isAdding && Defense.Kinds.Any(kind => _counts[(int)kind] > _character.GetDefense(kind)))
                ResetTokens();
            else
                Reset();
        }
    }

    private async Task Apply(Defense.Type kind, int count, bool isBlocking)
    {
        _attack?.RemoveDamage((Attack.Type)kind, count);
        _attack?.AddDefenseSpent(kind, count);
        if (_isAdding)
            _character.AddDefense(kind, count);
        else
            await _character.RemoveDefense(kind, count, isBlocking);
    }

    public void ClosePopup()
    {
        if (!_gameManager.GetTutorialManager().CompleteStep(TutorialManager.Action.DefenseTokens, Count))
            return;

        _isDone = true;
        Object.Destroy();
    }

    /// <summary>One more token of this kind, if it can be used.</summary>
    public void DoClick(Defense.Type kind)
    {
        if (_attack == null && Count == _limit)
        {
            // A double click chooses a token, and does not start over with it.
            if (kind != _lastChoice.Kind || Time.Now - _lastChoice.Time >= Input.DoubleClickTime)
                ResetTokens();
            return;
        }
        if (!CanChoose(kind))
            return;

        if (!_isAdding && _attack != null && _counts[(int)kind] >= GetDamage(kind))
            _countGeneral++;
        _counts[(int)kind]++;
        _lastChoice = (kind, Time.Now);
        Reset();
    }

    /// <summary>All that there is to gain, or as much as surely stops damage.</summary>
    public void MaximizeTokens()
    {
        foreach (var kind in Defense.Kinds)
            _counts[(int)kind] = _isAdding ? GetDamage(kind) : Math.Min(GetDamage(kind), _character.GetDefense(kind));

        // Tokens that could only stop some of the General damage are left for the player to choose among.
        var spare = _isAdding ? 0 : _character.GetDefense() - Count;
        _countGeneral = spare <= _attack!.GetDamage(Attack.Type.General) ? spare : 0;
        if (_countGeneral > 0)
            _character.GetAllDefense().CopyTo(_counts, 0);
        Reset();
    }

    public void ResetTokens()
    {
        Array.Clear(_counts);
        _countGeneral = 0;
        Reset();
    }

    private bool CanChoose(Defense.Type kind)
    {
        var chosen = _counts[(int)kind];
        if (_attack == null)
            return Count < _limit && (_isAdding || chosen < _character.GetDefense(kind));
        if (_isAdding)
            return Count < _limit && chosen < GetDamage(kind);
        return chosen < _character.GetDefense(kind) && (chosen < GetDamage(kind) || _countGeneral < _attack.GetDamage(Attack.Type.General));
    }

    private int GetDamage(Defense.Type kind) => _attack!.GetDamage((Attack.Type)kind);
}
