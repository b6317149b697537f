namespace Ostrovane.Ui;

/// <summary>A fan, as a hand holds its cards.</summary>
internal class CardHandLayout : CardLayout
{
    internal float _endCardAngle = 5;

    /// <summary>Where the first card stands; the last one mirrors it.</summary>
    internal required float _endCardX;
    internal float _middleCardY = 8;
    internal float _sizeRatio = 1;

    public override void DoLayout(GameManager gameManager, List<SceneObject> cardObjects, bool immediate)
    {
        if (cardObjects.Count == 0)
            return;
        var scale = MathF.Min(gameManager.GetCardMaxScale(), Object.Height * _sizeRatio / cardObjects[0].Height);
        for (var i = 0; i < cardObjects.Count; i++)
        {
            if (cardObjects.Count == 1)
            {
                Place(cardObjects[i], scale, Vector.Zero, 0, immediate);
                continue;
            }
            var side = 1 - 2f * i / (cardObjects.Count - 1);
            Place(cardObjects[i], scale, (_endCardX * side, _middleCardY * (1 - MathF.Abs(side))), _endCardAngle * side, immediate);
        }
        InitSortingOrder(cardObjects);
    }
}
