/*
 * Tries row counts until the cards stop growing, then spreads cards and gaps evenly over the
 * object. SetButtonAreas records the room the buttons need, so it has to run before DoLayout for
 * that room to be kept free. ShowButtons then sets the areas under the cards of the last layout,
 * or hides them if they did not fit.
 */
namespace Ostrovane.Ui;

/// <summary>A grid of up to five rows in which the cards are as large as possible, with room for buttons below each.</summary>
internal class CardSpreadLayout : CardLayout
{
    private const int MaxRows = 5;
    private const float Margin = 20;

    private List<SceneObject> _cardObjects = [];
    private List<SceneObject> _buttonAreas = [];
    private float _buttonAreaHeight;
    private float _buttonAreaWidth;
    private bool _canButtonsFit;

    internal float _largestScale = 1;

    public override void DoLayout(GameManager gameManager, List<SceneObject> cardObjects, bool immediate)
    {
        if (cardObjects.Count == 0)
            return;

        _cardObjects = cardObjects;
        var count = cardObjects.Count;
        var (width, height) = (Object.Width, Object.Height);
        var card = new Vector(cardObjects[0].Width, cardObjects[0].Height);
        var maxScale = MathF.Min(gameManager.GetCardMaxScale(), _largestScale);
        var rows = GetOptimalNumberOfRows();
        // Buttons wider than a column are given up. Their height is then free for the cards, so
        // the number of rows is worked out again. They stay off until SetButtonAreas records a
        // size anew.
        if (_buttonAreaWidth > width / Columns(rows))
        {
            _canButtonsFit = false;
            _buttonAreaHeight = _buttonAreaWidth = 0;
            rows = GetOptimalNumberOfRows();
        }

        var columns = Columns(rows);
        var scale = GetRatio(rows);
        var (cardWidth, cardHeight) = card * scale;
        var rowHeight = cardHeight + _buttonAreaHeight;
        var gapY = (height - rowHeight * rows) / (rows + 1);
        for (var i = 0; i < count; i++)
        {
            var (row, column) = (i / columns, i % columns);
            // The last row may hold fewer cards; its gaps are worked out from its own count, which
            // centres it.
            var cardsInRow = Math.Min(columns, count - columns * row);
            var gapX = (width - cardWidth * cardsInRow) / (cardsInRow + 1);
            var x = gapX * (column + 1) + cardWidth * (column + 0.5f) - width / 2;
            var y = height / 2 - gapY * (row + 1) - rowHeight * row - cardHeight / 2;
            // Buttons wait for the end of a glide, as they are placed by where the views stand. An
            // immediate layout runs no callback, hence the call after the loop.
            Place(cardObjects[i], scale, (x, y), 0, immediate, ShowButtons);
        }
        if (immediate)
            ShowButtons();

        // Rounds up, so that every card finds a place: 7 cards in 2 rows need 4 columns.
        int Columns(int rowCount) => (count + rowCount - 1) / rowCount;

        // A margin around every card, and its buttons below it.
        float GetRatio(int rowCount) => MathF.Min(maxScale, MathF.Min(
            (width / Columns(rowCount) - Margin) / card.X,
            (height / rowCount - Margin - _buttonAreaHeight) / card.Y));

        // More rows as long as the cards grow.
        int GetOptimalNumberOfRows()
        {
            var best = 0f;
            for (var rowCount = 1; rowCount <= MaxRows; rowCount++)
            {
                var ratio = GetRatio(rowCount);
                // Six cards of 200 by 300 in 1000 by 600, without buttons and with a largest scale
                // of 1, reach 0.73 in one row, 0.93 in two and 0.6 in three, so two rows win. A
                // tie also stops the search, which keeps the rows few once the largest scale is
                // reached.
                if (ratio <= best)
                    return Math.Max(1, rowCount - 1);
                best = ratio;
            }
            return MaxRows;
        }
    }

    /// <summary>One area for each card view, in the same order.</summary>
    public void SetButtonAreas(List<SceneObject> buttonAreas)
    {
        _buttonAreas = buttonAreas;
        foreach (var area in buttonAreas)
        {
            // Height and width both come from the highest area, not from the widest.
            if (area.Height <= _buttonAreaHeight)
                continue;
            _buttonAreaHeight = area.Height;
            _buttonAreaWidth = area.Width;
            _canButtonsFit = true;
        }
    }

    /// <summary>Puts the buttons under their cards.</summary>
    public void ShowButtons()
    {
        if (!_canButtonsFit)
        {
            _buttonAreas.ForEach(area => area.Active = false);
            return;
        }
        foreach (var (area, view) in _buttonAreas.Zip(_cardObjects))
        {
            // Half of both heights lies between the centres, so the area touches the card's lower
            // edge: a card drawn 150 high and an area of 40 give 95.
            area.LocalPosition = view.LocalPosition - (0, (view.Height * view.Scale.Y + area.Height) / 2);
            area.MoveToFront();
            area.Active = true;
        }
    }

    public bool CanButtonsFit() => _canButtonsFit;
}
