namespace Ostrovane.Ui;

/// <summary>A fan, as a hand holds its cards.</summary>
internal class CardHandLayout : CardLayout
{
    internal float _endCardAngle = 5;

    /// <summary>Where the first card stands; the last one mirrors it.</summary>
    internal required float _endCardX;

    /// <summary>Keeps a small hand together, in card widths.</summary>
    internal float _maxSpacing = 1.15f;
    internal float _middleCardY = 8;
    internal float _sizeRatio = 1;

    public override void DoLayout(GameManager gameManager, List<SceneObject> cardObjects, bool immediate)
    {
        if (cardObjects.Count == 0)
            return;
        var scale = MathF.Min(gameManager.GetCardMaxScale(), Object.Height * _sizeRatio / cardObjects[0].Height);
        var spacing = _maxSpacing * scale * cardObjects[0].Width * (cardObjects.Count - 1) / 2;
        var endX = Math.Clamp(_endCardX, -spacing, spacing);
        for (var i = 0; i < cardObjects.Count; i++)
        {
            var free = i < cardObjects.Count - 1 ? 2 * MathF.Abs(endX) / (cardObjects.Count - 1) / scale : float.MaxValue;
            cardObjects[i].Get<CardImage>()!.SetFreeWidth(MathF.Min(free, cardObjects[i].Width));
            if (cardObjects.Count == 1)
            {
                Place(cardObjects[i], scale, Vector.Zero, 0, immediate);
                continue;
            }
            var side = 1 - 2f * i / (cardObjects.Count - 1);
            Place(cardObjects[i], scale, (endX * side, _middleCardY * (1 - MathF.Abs(side))), _endCardAngle * side, immediate);
        }
    }
}
