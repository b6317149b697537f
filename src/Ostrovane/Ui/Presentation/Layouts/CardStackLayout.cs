namespace Ostrovane.Ui;

/// <summary>All cards on one spot, upright or on their side.</summary>
internal class CardStackLayout : CardLayout
{
    internal bool _vertical = true;

    /// <summary>Tells how many cards lie there. One that still flies in is not counted.</summary>
    internal PileCount? _count;

    private float Angle => _vertical ? 0 : 90;

    public override List<CardModel> PutAwayCovered(GameManager gameManager, List<CardModel> cards)
    {
        if (_count != null)
            _count.Count = cards.Count(card => card.IsRevealed());
        var (scale, factor, place) = (Vector.Uniform(GetScale(gameManager)), GetScaleFactor(), Object.WorldPosition);
        foreach (var card in cards)
            card.SetTargetTransform(scale, factor, Vector.Zero, place, Angle);
        return cards.FindLast(card => card.IsRevealed()) is { } top ? [top] : [];
    }

    public override void DoLayout(GameManager gameManager, List<SceneObject> cardObjects, bool immediate)
    {
        foreach (var view in cardObjects)
            Place(view, GetScale(gameManager), Vector.Zero, Angle, immediate);
    }

    private float GetScale(GameManager gameManager) =>
        MathF.Min(gameManager.GetCardMaxScale(), Object.Height / (_vertical ? CardFace.Height : CardFace.Width));
}
