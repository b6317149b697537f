namespace Ostrovane.Board;

// The player chooses a path, a space or tokens. One choice runs at a time: a new one aborts it.
partial class BoardManager
{
    private const int ManySpaces = 7;

    private BoardInteractionStatus _interactionStatus = new();
    private bool _isInstructionsPaused;
    private bool _isPaying;

    private BoardToken? _pathToken;
    private int _pathRange;
    private List<Hex>? _path;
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
        if (IsGameOver())
            return [];

        await Choose(instructions, isDoneShown: true, () =>
        {
            _pathToken = token;
            _pathRange = range;
            _path = null;
            _pathCanSelectStart = pathCanSelectStart;
        });
        return _path ?? [];
    }

    /// <summary>The player picks one of the spaces; none when skipped, which a required choice does not offer.</summary>
    public async Task<Hex?> PlayerToChooseHex(List<Hex> hexes, string instructions, bool required)
    {
        if (IsGameOver())
            return null;

        await Choose(instructions, isDoneShown: !required, () =>
        {
            _targetHexCandidates = hexes;
            _targetHex = null;
            hexes.ForEach(hex => hex.SetHighlighted(true, hexes.Count < ManySpaces));
        });
        return _targetHex;
    }

    /// <summary>The player picks up to so many tokens; a single candidate is offered like any other.</summary>
    public async Task<List<BoardToken>> PlayerToChooseTargets(List<BoardToken> tokens, int count, string instructions, bool required)
    {
        if (tokens.Count == 0 || IsGameOver())
            return [];

        await Choose(instructions, isDoneShown: !required, () =>
        {
            _targetTokenCandidates = tokens;
            _targetTokens = [];
            _targetCount = count;
            tokens.ForEach(token => token.GetHex()?.SetHighlighted(true));
        });
        return _targetTokens;
    }
}
