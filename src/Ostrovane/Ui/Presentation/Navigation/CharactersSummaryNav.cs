/*
 * Lays out a row of character summaries for one side's tokens and fits it into the width that the
 * menu button leaves. Reset fetches the tokens, reuses the view at each position, creates the
 * missing ones and destroys the surplus. The width per summary shrinks with their number down to a
 * limit, after which the whole row is scaled.
 */
namespace Ostrovane.Ui;

/// <summary>One summary for each token of a side, in the board's order.</summary>
internal class CharactersSummaryNav : NavigationComponent
{
    private static readonly List<BoardToken.TokenType> FighterSide = [BoardToken.TokenType.Fighter, BoardToken.TokenType.Ally];
    private static readonly List<BoardToken.TokenType> EnemySide =
        [BoardToken.TokenType.Boss, BoardToken.TokenType.Minion, BoardToken.TokenType.Rival];

    private const float Margin = 6;

    private GameManager? _gameManager;
    private float _menuRoom;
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
        // An inactive panel is not refreshed, so it needs a Reset after it has been activated.
        if (_gameManager == null || !Object.Active)
            return;

        var tokens = _gameManager.GetBoardManager().GetTokens(_isFighters ? FighterSide : EnemySide);
        var room = Object.Width - _menuRoom - 2 * Margin;
        // With a room of 500, four tokens get 125 each. Ten would get 50 and are held at 58, so
        // the row is 580 long and is scaled by about 0.86.
        var width = Math.Clamp(room / Math.Max(1, tokens.Count), CharacterSummary.Narrowest, CharacterSummary.Widest);
        for (var i = 0; i < tokens.Count; i++)
        {
            if (i == _characters.Count)
                _characters.Add(_gameManager.CreateObject(_contentObject, _characterSummaryPrefab()));
            var summary = _characters[i];
            summary.Get<CharacterSummary>()!.SetToken(_gameManager, tokens[i]);
            // The width must be set before the position, which is calculated from it.
            summary.Get<CharacterSummary>()!.SetWidth(width);
            summary.Position = (summary.Width * (i + 0.5f), 0);
        }
        RemoveFrom(tokens.Count);

        // However many there are, all stay on the screen.
        _contentObject.SetWidth(width * tokens.Count);
        _contentObject.Scale = Vector.Uniform(Math.Min(1, room / Math.Max(1, _contentObject.Width)));
        // With the column on the right the menu's room is left free at the left end; otherwise the
        // row starts at the margin and the room remains at the right.
        _contentObject.Position = (Margin + (_gameManager.GetNavContainer().Object.LocalPosition.X > 0 ? _menuRoom : 0), 0);
    }

    /// <summary>Leaves so much free at the end that the menu button covers, the one away from the column.</summary>
    public void KeepMenuFree(float width) => _menuRoom = width;

    private void RemoveFrom(int count)
    {
        // Destroys the views first, while the list still holds them; a count of 0 empties the row.
        foreach (var summary in _characters.Skip(count))
            summary.Destroy();
        _characters.RemoveRange(count, _characters.Count - count);
    }
}
