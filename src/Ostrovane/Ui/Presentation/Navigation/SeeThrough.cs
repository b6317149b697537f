namespace Ostrovane.Ui;

/// <summary>Lets a token shine through its object, which covers the corner of the board.</summary>
internal class SeeThrough : NavigationComponent
{
    private GameManager? _gameManager;

    public override void Init(GameManager gameManager) => _gameManager = gameManager;

    public override void Clear() => Object.Alpha = 1;

    public override void Reset(bool immediate) =>
        Object.Alpha = _gameManager?.GetBoardManager().GetTokens().Exists(IsBelow) == true ? 0.5f : 1;

    private bool IsBelow(BoardToken token) => (token.Object.WorldPosition - Object.WorldPosition).Length < Object.Width;
}
