namespace Ostrovane.Ui;

/// <summary>Rolls dice before the player's eyes. Every critical adds a die. The closed dialog holds the results.</summary>
internal partial class DiceRollPopup : GameplayPopup
{
    private readonly List<DiceImage> _dice = [];
    private GameManager _gameManager = null!;
    private string _title = "";
    private int _count;
    private bool _isFighterDice;
    private Attack.AutoCrit _autoCrit;
    private bool _isAutoClose;
    private bool _isPaused;

    /// <summary>Criticals whose extra die is still to come.</summary>
    private int _unresolvedCrits;

    /// <summary>The player has tapped: nothing waits any more.</summary>
    private bool _isSkipWaiting;
    private bool _isRollingComplete;
    private bool _isDone;

    private int _fighterSuccesses;
    private int _fighterGuards;
    private Attack _enemyAttack = new();

    internal float _rollTime = 1;

    public async Task<DiceRollPopup> RollDice(
        GameManager gameManager, string title, int count, bool isFighterDice, bool isAutoClose, Attack.AutoCrit autoCrit)
    {
        _gameManager = gameManager;
        _title = title;
        _count = count;
        _isFighterDice = isFighterDice;
        _isAutoClose = isAutoClose;
        _autoCrit = autoCrit;

        // Half of it is all the time that there is to read a roll which closes by itself. The enemy's are the harder to read.
        if (isAutoClose)
            _rollTime = isFighterDice ? 1.7f : 2.4f;

        if (count > 0)
        {
            Init();
            if (isFighterDice && autoCrit == Attack.AutoCrit.One)
                AddCrit();
            AddDice(count);
            Invoke(isAutoClose ? _rollTime / 2 : _rollTime, DoAutoRolls);
            gameManager.GetSoundManager().PlaySound(SoundManager.UIAudio.Dice);
            await WaitFor(() => _isDone);
        }

        gameManager.GetTutorialManager().CompleteStep(TutorialManager.Action.DiceRoll);
        Object.Destroy();
        return this;
    }

    public int GetSuccesses() => _fighterSuccesses;

    public void AddSuccesses(int amount) => _fighterSuccesses += amount;

    public int GetGuards() => _fighterGuards;

    public void RemoveGuards(int amount) => _fighterGuards -= amount;

    public Attack GetEnemyAttack() => _enemyAttack;

    /// <summary>What still rolls comes to rest, and the dialog then waits for a tap.</summary>
    public override void PausePopup()
    {
        _isAutoClose = false;
        _isPaused = true;
        DoRolls();
        base.PausePopup();
    }

    public override void UnPausePopup()
    {
        _isPaused = false;
        _hint.Active = _isRollingComplete;
        base.UnPausePopup();
    }

    public override void OnDestroy() => StopSound();

    /// <summary>A tap ends the waiting; the next one closes the dialog.</summary>
    private void DoClick()
    {
        if (_isPaused)
            return;

        var isOver = _isRollingComplete;
        if (!isOver)
        {
            _isSkipWaiting = true;
            DoRolls();
        }
        if (isOver || _isAutoClose)
            ClosePopup();
    }

    private void DoAutoClose()
    {
        // A pause has given this up.
        if (_isAutoClose)
            DoClick();
    }

    private void DoAutoRolls()
    {
        if (!_isSkipWaiting)
            DoRolls();
    }

    private void DoRolls()
    {
        for (var i = 0; i < _dice.Count; i++)
            if (!_dice[i].IsRolled() && Roll(_dice[i], i) == DiceImage.DiceFace.Crit)
                _unresolvedCrits++;
        if (_isFighterDice && _autoCrit == Attack.AutoCrit.OneMinimum && !_dice.Exists(die => die.GetResult() == DiceImage.DiceFace.Crit))
            AddCrit();

        if (_unresolvedCrits > 0 && _isSkipWaiting)
            AddDiceFromCrits();
        else if (_unresolvedCrits > 0)
            Invoke(_rollTime / 2, AddDiceFromCrits);
        else if (!_isRollingComplete)
            EndRolling();
    }

    /// <summary>In the tutorial and in challenges the dice know how they must fall.</summary>
    private DiceImage.DiceFace Roll(DiceImage die, int position)
    {
        var tutorial = _gameManager.GetTutorialManager();
        if (tutorial.IsTutorialInProgress() && tutorial.GetCurrentStep()._results is { } results && position < results.Length)
            return die.SimulateRoll(results[position]);
        return _gameManager.GetChallengesManager().IsChallengeInProgress() ? die.SimulateRoll(position) : die.DoRoll();
    }

    private void AddCrit()
    {
        AddDie(DiceImage.CreateFighterDie()).SimulateRoll(DiceImage.DiceFace.Crit);
        _unresolvedCrits++;
        UpdateLayout();
    }

    private void AddDiceFromCrits()
    {
        // After a pause or a tap its dice may have been added already.
        if (_unresolvedCrits == 0)
            return;

        var count = _unresolvedCrits;
        _unresolvedCrits = 0;
        AddDice(count);
        if (_isSkipWaiting)
            DoRolls();
        else
            Invoke(_rollTime, DoAutoRolls);
    }

    private void EndRolling()
    {
        _isRollingComplete = true;
        StopSound();
        CountResults();
        ShowResults();
        if (_isAutoClose)
            Invoke(_rollTime / 2, DoAutoClose);
    }

    private void CountResults()
    {
        var faces = _dice.Select(die => die.GetResult()).ToList();
        _fighterSuccesses = faces.Count(face => face != DiceImage.DiceFace.Guard);
        _fighterGuards = faces.Count(face => face is DiceImage.DiceFace.Guard or DiceImage.DiceFace.SuccessAndGuard);
        _enemyAttack = new Attack();
        foreach (var die in _dice)
            _enemyAttack.AddDamage(die.GetAttackType(), 1);
    }

    private void ClosePopup()
    {
        if (_isDone)
            return;

        var results = _isFighterDice
            ? $"red dice ({_fighterSuccesses} Hit, {_fighterGuards} Guard)"
            : $"white dice ({_enemyAttack.GetSummary()})";
        _gameManager.GetLog().Log($"{_title} rolls {_count} {results}");
        _isDone = true;
    }

    private void StopSound() => _gameManager?.GetSoundManager().StopSound(SoundManager.UIAudio.Dice);
}
