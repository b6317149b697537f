namespace Ostrovane.Board;

// The player chooses a path, a space or tokens. One choice runs at a time: a new one aborts it, but waits for its
// end while a card acts.
partial class BoardManager
{
    /// <summary>So many offered spaces are marked more quietly.</summary>
    private const int ManySpaces = 7;

    private BoardInteractionStatus _interactionStatus = new();
    private bool _isInstructionsPaused;

    private BoardToken? _pathToken;
    private int _pathRange;
    private List<Hex> _path = [];
    private bool _pathCanSelectStart;

    private List<Hex>? _targetHexCandidates;
    private Hex? _targetHex;

    private List<BoardToken>? _targetTokenCandidates;
    private List<BoardToken> _targetTokens = [];
    private int _targetCount;

    public Task<List<Hex>> PlayerToSelectPath(BoardToken token, int range, string instructions) =>
        PlayerToSelectPath(token, range, instructions, false);

    /// <summary>The player draws a path of at most so many spaces, possibly none.</summary>
    public async Task<List<Hex>> PlayerToSelectPath(BoardToken token, int range, string instructions, bool pathCanSelectStart)
    {
        await WaitForOpenChoice();
        if (range <= 0 || token.IsRemoved || IsGameOver())
            return [];

        var status = StartPlayerInteraction();
        _pathToken = token;
        _pathRange = range;
        _path = [];
        _pathCanSelectStart = pathCanSelectStart;
        _toll = [];
        ShowReach(token, range);
        await ShowInstructions(status, instructions, true);

        var path = _path;
        await HandOverToll(token);
        return path;
    }

    /// <summary>The player picks one of the spaces; none when skipped, which a required choice does not offer.</summary>
    public async Task<Hex?> PlayerToChooseHex(List<Hex> hexes, string instructions, bool required)
    {
        await WaitForOpenChoice();
        if (hexes.Count == 0 || IsGameOver())
            return null;

        var status = StartPlayerInteraction();
        _targetHexCandidates = hexes;
        _targetHex = null;
        hexes.ForEach(hex => hex.SetHighlighted(true, hexes.Count < ManySpaces));
        await ShowInstructions(status, instructions, !required);
        return _targetHex;
    }

    /// <summary>The only space, or the player's choice among several. Null when there is none.</summary>
    public async Task<Hex?> PickHex(List<Hex> hexes, string instructions, bool required = true) =>
        hexes.Count > 1 ? await PlayerToChooseHex(hexes, instructions, required) : hexes.FirstOrDefault();

    /// <summary>The player picks up to so many of the tokens on the board; a single one is offered like any other.</summary>
    public async Task<List<BoardToken>> PlayerToChooseTargets(List<BoardToken> tokens, int count, string instructions, bool required)
    {
        await WaitForOpenChoice();
        var candidates = tokens.FindAll(token => token.GetHex() != null);
        if (candidates.Count == 0 || IsGameOver())
            return [];

        var status = StartPlayerInteraction();
        _targetTokenCandidates = candidates;
        _targetTokens = [];
        _targetCount = count;
        ShowCandidates();
        await ShowInstructions(status, instructions, !required);
        return _targetTokens;
    }

    /// <summary>Figures may walk or fall while the player still chooses among them.</summary>
    public void FollowCandidate(BoardToken token)
    {
        if (_targetTokenCandidates?.Contains(token) == true)
            ShowCandidates();
    }

    private void ShowCandidates()
    {
        ClearHighlights();
        foreach (var candidate in _targetTokenCandidates!)
        {
            var isChosen = _targetTokens.Contains(candidate);
            candidate.SetTargeted(isChosen);
            candidate.SetOffered(!isChosen);
            candidate.GetHex()?.SetHighlighted(!isChosen);
        }
    }

    private bool IsNobodyLeft() => _targetTokenCandidates?.TrueForAll(token => token.GetHex() == null) == true;

    /// <summary>A choice is waiting for the player.</summary>
    public bool IsPlayerInteration() => _instructions.IsShown;

    /// <summary>The same, also while the choice is hidden by a pause.</summary>
    public bool IsChoiceOpen() => _interactionStatus.IsStarted;

    public void ClearTargets() => _tokens.ForEach(token => token.SetTargeted(false));

    public void SetTargeted(List<BoardToken> targets, bool targeted) =>
        targets.FindAll(token => token.GetHex() != null).ForEach(token => token.SetTargeted(targeted));

    public void Pause()
    {
        if (!_instructions.IsShown)
            return;
        _instructions.Hide();
        _isInstructionsPaused = true;
    }

    public void UnPause()
    {
        if (!_isInstructionsPaused)
            return;
        _isInstructionsPaused = false;
        _instructions.Show();
    }

    /// <summary>Ends a choice; without a status, it aborts the open one.</summary>
    public void ClearPlayerInteration(BoardInteractionStatus? interactionStatus)
    {
        interactionStatus ??= StartPlayerInteraction();
        ClearChoice();
        interactionStatus.IsStarted = false;
        interactionStatus.IsComplete = false;
    }

    /// <summary>The player may use a card beside another one, or during a walk. An aborted choice would break its effect off.</summary>
    private Task WaitForOpenChoice() => Time.Until(() => !IsChoiceOpen() || _gameManager.Session.RunningActions == 0);

    private BoardInteractionStatus StartPlayerInteraction()
    {
        if (_interactionStatus.IsStarted)
        {
            _interactionStatus.IsAborted = true;
            ClearChoice();
            _interactionStatus = new BoardInteractionStatus();
        }

        _interactionStatus.IsStarted = true;
        return _interactionStatus;
    }

    private async Task ShowInstructions(BoardInteractionStatus status, string instructions, bool showButton)
    {
        _isInstructionsPaused = false;
        var offered = _grid.Hexes.Where(hex => hex.IsHighlighted() || hex.IsInReach()).Select(hex => hex.Object.WorldPosition);
        _instructions.Show(instructions, showButton, [.. offered], _tokens);
        ShowInPanels();

        await Time.Until(() => status.IsAborted || status.IsComplete || IsNobodyLeft());
        if (status.IsAborted)
            throw new AbortedException();
        ClearPlayerInteration(status);
    }

    private void ClearChoice()
    {
        var wasShown = _instructions.IsShown;
        _instructions.Hide();
        if (wasShown)
            ShowInPanels();
        _isInstructionsPaused = false;
        foreach (var hex in _grid.Hexes)
            hex.SetInReach(false);
        ClearHighlights();
        ClearTargets();
        _targetTokenCandidates?.ForEach(token => token.SetOffered(false));
        _targetTokenCandidates = null;
        _targetHexCandidates = null;
        _pathToken = null;
    }

    /// <summary>Marks all spaces on which a path of the token can end.</summary>
    private void ShowReach(BoardToken token, int range)
    {
        if (token.GetHex() is not { } start)
            return;
        foreach (var hex in _grid.GetHexesWithinDistance(start.GetIndex(), range))
            hex.SetInReach(GetPath(token, start, hex, range, false).LastOrDefault() == hex);
    }

    /// <summary>While a choice waits, the panels offer nothing else.</summary>
    private void ShowInPanels() => _gameManager.GetNavContainer().ResetNav(true);

    private bool IsGameOver() => _gameManager.GetTurn() == GameManager.Turn.GameOver;
}
