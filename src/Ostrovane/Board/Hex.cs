namespace Ostrovane.Board;

/// <summary>One space of the board and what lies on it.</summary>
internal sealed class Hex : Component
{
    public enum SpecialType
    {
        Not = 0,
        BlockedSpace = 1,
        Stage = 2,
        /// <summary>The stage's main card says what the space is, each time it is asked.</summary>
        Dynamic = 3,
    }

    internal required Image _reach;
    internal required Image _mark;
    internal required Image _arrow;

    private readonly List<BoardToken> _objectiveTokens = [];
    private readonly Dictionary<Hex, Hex[]> _neighborsByOrigin = [];

    private HexGrid _grid = null!;
    private CubeIndex _index;
    private BoardToken? _token;
    private BoardToken? _lootToken;
    private SpecialType _specialType;
    private bool _isHighlighted;
    private bool _isHighlightedLocked;

    /// <summary>The place of the space in <see cref="HexGrid.Hexes"/>.</summary>
    public int Order { get; private set; }

    public Hex[] Neighbors { get; private set; } = [];

    /// <summary>The marks lie under all tokens, the arrows between the steps of a path above all marks.</summary>
    public static SceneObject Create()
    {
        Image reach, mark, arrow;
        return new SceneObject
        {
            Children =
            [
                reach = new Image("Sprites/Board/Reach") { Active = false },
                mark = new Image { Active = false },
                arrow = new Image("Sprites/Board/Arrow") { Active = false, Components = [new Canvas()] },
            ],
            Components = [new Hex { _reach = reach, _mark = mark, _arrow = arrow }],
        };
    }

    public void Init(HexGrid grid, CubeIndex index, int order)
    {
        _grid = grid;
        _index = index;
        Order = order;
    }

    /// <summary>Takes the six neighbours in the order of the directions, none beyond the edge.</summary>
    public void SetNeighbors(Hex?[] neighbors)
    {
        Neighbors = [.. neighbors.OfType<Hex>()];

        for (var direction = 0; direction < neighbors.Length; direction++)
        {
            var ahead = neighbors[direction];
            if (neighbors[(direction + 3) % neighbors.Length] is { } origin)
                _neighborsByOrigin[origin] = ahead == null ? Neighbors : [ahead, .. Neighbors.Where(hex => hex != ahead)];
        }
    }

    /// <summary>The neighbours as a walker looks at them who comes from the given one: straight on first.</summary>
    public Hex[] GetNeighborsComingFrom(Hex? origin) => origin == null ? Neighbors : _neighborsByOrigin[origin];

    public CubeIndex GetIndex() => _index;

    public BoardToken? GetToken() => _token;

    public List<BoardToken> GetObjectiveTokens() => _objectiveTokens;

    public BoardToken? GetObjectiveToken() => _objectiveTokens.FirstOrDefault();

    public BoardToken? GetLootToken() => _lootToken;

    public SpecialType GetSpecialType() => _specialType;

    public SpecialType GetSpecialType(bool convertDynamic) =>
        convertDynamic && _specialType == SpecialType.Dynamic ? _grid.GetDynamicSpecialType(this) : _specialType;

    public void SetSpecialType(SpecialType type) => _specialType = type;

    public bool IsBlockedSpace() => GetSpecialType(true) == SpecialType.BlockedSpace || _token?.IsBlockingToken() == true;

    public bool IsEmpty() => _token == null && !IsBlockedSpace();

    public bool IsPassable(bool passEnemies, bool passFighters)
    {
        if (IsBlockedSpace())
            return false;
        if (_token == null)
            return true;

        return (passFighters && _token.IsFighterToken())
            || (passEnemies && _token.IsEnemyToken())
            || ((passFighters || passEnemies) && _token.IsFigureTokenOnly());
    }

    public void SetToken(BoardToken token)
    {
        switch (token.GetTokenType())
        {
            case BoardToken.TokenType.Objective:
                _objectiveTokens.Add(token);
                if (token.GetObjectiveCard()!.GetSpecialType() != CardModel.SpecialType.Item)
                    _token = token;
                break;
            case BoardToken.TokenType.Loot:
                _lootToken = token;
                break;
            default:
                _token = token;
                break;
        }

        _token?.UpdateCoveredMiniTokens(this);
    }

    public void RemoveToken(BoardToken token)
    {
        if (!_objectiveTokens.Remove(token) && token == _lootToken)
            _lootToken = null;
        if (token == _token)
            _token = null;

        // Whatever stays may have shown it at its foot, things under a figure too.
        foreach (var other in _objectiveTokens.Append(_lootToken).Append(_token))
            other?.UpdateCoveredMiniTokens(this);
    }

    /// <summary>The space for a token that finds this one taken.</summary>
    public Hex? GetClosestEmptyHex() => _grid.GetClosestEmptyHexes(_index).FirstOrDefault();

    public Vector GetPositionOnBoard() => _grid.GetHexPosition(this);

    public void SetHighlighted(bool highlight) => SetHighlighted(highlight, true);

    /// <summary>Offers the space to the player; where many are offered, in a quieter way.</summary>
    public void SetHighlighted(bool highlight, bool primary)
    {
        _isHighlighted = highlight;
        _arrow.Active = false;
        _mark.Load(highlight && !primary ? "Sprites/Board/Outlined" : "Sprites/Board/Offered");
        _mark.Active = highlight || _isHighlightedLocked;
    }

    /// <summary>Shows that a path can lead to the space.</summary>
    public void SetInReach(bool isInReach) => _reach.Active = isInReach;

    public bool IsInReach() => _reach.Active;

    /// <summary>Marks the space as a step of the chosen path, which comes from the previous space.</summary>
    public void ShowStep(int number, bool isLast, Hex previous)
    {
        SetHighlighted(true, isLast);
        _mark.Load($"Sprites/Board/{(isLast ? "End" : "Step")}{number}");

        var way = previous.Object.LocalPosition - Object.LocalPosition;
        _arrow.Position = way * (number == 1 ? 0.4f : 0.5f);
        _arrow.Rotation = MathF.Atan2(-way.Y, -way.X) * 180 / MathF.PI;
        _arrow.Active = true;
    }

    /// <summary>Keeps the highlight, whatever a choice clears: the tutorial points at this space.</summary>
    public void SetHighlightedLocked(bool highlight)
    {
        _isHighlightedLocked = highlight;
        SetHighlighted(highlight);
    }

    public bool IsHighlighted() => _isHighlighted;
}
