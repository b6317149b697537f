namespace Ostrovane.Board;

/// <summary>The board as the rules see it: tokens and spaces, and the player's choices on them.</summary>
internal sealed partial class BoardManager : Component
{
    internal required Image _boardImage;
    internal required HexGrid _grid;
    internal required SceneObject _tokenArea;
    internal required SceneObject _instructions;
    internal required Label _instructionsText;
    internal required SceneObject _instructionsDoneButton;

    private GameManager _gameManager = null!;
    private Sprite? _boardSprite;

    /// <summary>All tokens in the order in which they came onto the board; every list of tokens keeps it.</summary>
    private readonly List<BoardToken> _tokens = [];

    public override void Start() => _instructions.Active = false;

    public void DoSetup(GameManager gameManager)
    {
        _gameManager = gameManager;
        _grid.Init(gameManager);
        _tokenStatChanges.Clear();
        ClearTokens();

        if (_boardSprite != null)
            Resources.Release<Sprite>(_boardSprite.Path);
        _boardSprite = Resources.Load<Sprite>("Sprites/Boards/" + gameManager.GetStage().GetResourceName());
        _boardImage.Sprite = _boardSprite;
    }

    public void ClearTokens()
    {
        _tokens.Clear();
        _tokenArea.DestroyChildren();
    }

    public Sprite? GetBoardSprite() => _boardSprite;
}
