namespace Ostrovane.Ui;

/// <summary>Arranges card views inside its object. Each card is told its place; its view goes there at once or glides.</summary>
internal abstract class CardLayout : Component
{
    internal float _moveTime = 0.3f;

    public abstract void DoLayout(GameManager gameManager, List<SceneObject> cardObjects, bool immediate);

    /// <summary>Tells the cards that will lie wholly covered their place, and gives the others: only they need a view.</summary>
    public virtual List<CardModel> PutAwayCovered(GameManager gameManager, List<CardModel> cards) => cards;

    /// <summary>What the objects above this one add to a card's own scale, up to the canvas.</summary>
    public float GetScaleFactor()
    {
        var factor = 1f;
        for (var ancestor = Object.Parent; ancestor != null && ancestor.Get<Canvas>() == null; ancestor = ancestor.Parent)
            factor *= ancestor.Scale.X;
        return factor;
    }

    protected void Place(SceneObject view, float scale, Vector position, float angle, bool immediate, Action? callback = null)
    {
        var card = view.Get<CardImage>()!;
        var factor = GetScaleFactor();
        card.GetCardModel().SetTargetTransform(Vector.Uniform(scale), factor, position, Object.ToWorld(position), angle);
        card.SetShownWidth(view.Width * scale * factor);
        if (immediate || !view.Active)
            card.DoTargetTransform(false);
        else if (callback != null || !card.IsAtTarget())
            card.DoGradualTransformToTarget(_moveTime, false, callback);
        view.MoveToFront();
    }
}
