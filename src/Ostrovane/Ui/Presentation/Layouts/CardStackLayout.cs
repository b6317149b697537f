namespace Ostrovane.Ui;

/// <summary>All cards on one spot, upright or on their side.</summary>
internal class CardStackLayout : CardLayout
{
    internal bool _vertical = true;

    /// <summary>Tells how many cards lie there. One that still flies in is not counted.</summary>
    internal PileCount? _count;

    public override void DoLayout(GameManager gameManager, List<SceneObject> cardObjects, bool immediate)
    {
        if (_count != null)
            _count.Count = cardObjects.Count(view => view.Get<CardImage>()!.GetCardModel().IsRevealed());
        if (cardObjects.Count == 0)
            return;
        var scale = MathF.Min(gameManager.GetCardMaxScale(), Object.Height / (_vertical ? cardObjects[0].Height : cardObjects[0].Width));
        foreach (var view in cardObjects)
            Place(view, scale, Vector.Zero, _vertical ? 0 : 90, immediate);
    }
}
