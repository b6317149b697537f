namespace Ostrovane.Ui;

/// <summary>One summary for each token of a side, in the board's order.</summary>
internal class CharactersSummaryNav : NavigationComponent
{
    private static readonly List<BoardToken.TokenType> FighterSide = [BoardToken.TokenType.Fighter, BoardToken.TokenType.Ally];
    private static readonly List<BoardToken.TokenType> EnemySide = [BoardToken.TokenType.Boss, BoardToken.TokenType.Minion, BoardToken.TokenType.Rival];

    private GameManager? _gameManager;
    private readonly List<SceneObject> _characters = [];

    internal required SceneObject _contentObject;
    internal required Func<SceneObject> _characterSummaryPrefab;
    internal required bool _isFighters;

    public override void Init(GameManager gameManager)
    {
        _gameManager = gameManager;
        Clear();
    }

    public override void Clear() => RemoveFrom(0);

    public override void Reset(bool immediate)
    {
        if (_gameManager == null || !Object.Active)
            return;

        var tokens = _gameManager.GetBoardManager().GetTokens(_isFighters ? FighterSide : EnemySide);
        for (var i = 0; i < tokens.Count; i++)
        {
            if (i == _characters.Count)
                _characters.Add(_gameManager.CreateObject(_contentObject, _characterSummaryPrefab()));
            var summary = _characters[i];
            summary.Get<CharacterSummary>()!.SetToken(_gameManager, tokens[i]);
            summary.Position = (summary.Width * (i + 0.5f), 0);
        }
        if (tokens.Count > 0)
            _contentObject.SetWidth(_characters[0].Width * tokens.Count);
        RemoveFrom(tokens.Count);
    }

    private void RemoveFrom(int count)
    {
        foreach (var summary in _characters.Skip(count))
            summary.Destroy();
        _characters.RemoveRange(count, _characters.Count - count);
    }
}
