/*
 * Sets cards of one size in a line, scaled to the object's height in a row or its width in a
 * column. DoLayout first finds the scale and the step from card to card, then places each card and
 * tells it how much of its width stays uncovered.
 */
namespace Ostrovane.Ui;

/// <summary>A row or a column from its beginning. Cards that do not fit overlap evenly from end to end.</summary>
internal class CardLineLayout : CardLayout
{
    internal bool _horizontalLayout = true;
    internal int _padding;

    public override void DoLayout(GameManager gameManager, List<SceneObject> cardObjects, bool immediate)
    {
        if (cardObjects.Count == 0)
            return;
        var (width, height) = (Object.Width, Object.Height);
        var card = cardObjects[0];
        var scale = MathF.Min(gameManager.GetCardMaxScale(), _horizontalLayout ? height / card.Height : width / card.Width);
        var length = scale * (_horizontalLayout ? card.Width : card.Height);
        var available = _horizontalLayout ? width : height;
        var step = length + _padding;
        // Four cards 200 long with padding 10 need 830. In 500 the step becomes (500 - 200) / 3 =
        // 100, so the last card ends exactly at 500.
        if (step * cardObjects.Count - _padding > available)
            step = (available - length) / Math.Max(1, cardObjects.Count - 1);
        for (var i = 0; i < cardObjects.Count; i++)
        {
            var offset = length / 2 + step * i;
            Place(cardObjects[i], scale, _horizontalLayout ? (offset - width / 2, 0) : (0, height / 2 - offset), 0, immediate);
            var isCovered = _horizontalLayout && step < length && i < cardObjects.Count - 1;
            // Place brings each view to the front, so a later card covers the one before it.
            // Dividing by the scale turns the visible strip back into the card's own units.
            cardObjects[i].Get<CardImage>()!.SetFreeWidth(isCovered ? step / scale : card.Width);
        }
    }
}
