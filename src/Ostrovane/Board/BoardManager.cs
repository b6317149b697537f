using Ostrovane.Art;
using Ostrovane.Ui;

namespace Ostrovane.Board;

/// <summary>The board as the rules see it: tokens and spaces, and the player's choices on them.</summary>
internal sealed partial class BoardManager : Component
{
    internal required Image _boardImage;
    internal required HexGrid _grid;
    internal required SceneObject _tokenArea;
    internal required BoardInstructions _instructions;

    private GameManager _gameManager = null!;

    /// <summary>All tokens in the order in which they came onto the board; every list of tokens keeps it.</summary>
    private readonly List<BoardToken> _tokens = [];

    /// <summary>The board as it lies on the table: picture, spaces, tokens.</summary>
    public static SceneObject Create(BoardInstructions instructions)
    {
        var grid = new HexGrid();
        var (left, top) = BoardPicture.Center(default);
        var tokens = new SceneObject { Name = "Tokens", PassesHits = true, Components = [new Canvas { SortingOrder = 1 }] };
        var board = new Image
        {
            Name = "Board",
            IsOpaque = true,
            HasDraft = true,
            Size = (BoardPicture.Size, BoardPicture.Size),
            Children =
            [
                new BoardEdge { Stretch = true },
                new SceneObject
                {
                    Name = "Grid",
                    Position = (left - BoardPicture.Size / 2, BoardPicture.Size / 2 - top),
                    PassesHits = true,
                    Components = [grid, new Canvas()],
                },
                tokens,
            ],
        };
        board.Add(new BoardManager { _boardImage = board, _grid = grid, _tokenArea = tokens, _instructions = instructions });
        return board;
    }

    public override void Start() => _instructions.DoneClicked += () => InteractionDone().Forget();

    public void DoSetup(GameManager gameManager)
    {
        _gameManager = gameManager;
        _grid.Init(gameManager);
        _tokenStatChanges.Clear();
        ClearTokens();

        _boardImage.Sprite = Resources.Load<Sprite>("Sprites/Boards/" + gameManager.GetStage().GetResourceName());
    }

    public void Clear()
    {
        ClearPlayerInteration(null);
        _isTokenStatChangesDeferred = false;
        _tokenStatChanges.Clear();

        foreach (var hex in _grid.Hexes)
            hex.SetSpecialType(Hex.SpecialType.Not);
        while (_tokens.Count > 0)
            RemoveToken(_tokens[0]);
        ClearTokens();
    }

    public void ClearTokens()
    {
        _tokens.Clear();
        _tokenArea.DestroyChildren();
    }

    public Sprite? GetBoardSprite() => _boardImage.Sprite;

    /// <summary>Keeps what is written on the tokens legible on a smaller board.</summary>
    public void FitBadges() => _tokens.ForEach(token => token.SetBadgeScale(1 / Object.Scale.Y));
}
