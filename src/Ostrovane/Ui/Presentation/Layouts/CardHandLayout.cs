namespace Ostrovane.Ui;

/// <summary>A fan, as a hand holds its cards. Where the screen is high enough, a large hand is held in two, one behind the other.</summary>
internal class CardHandLayout : CardLayout
{
    /// <summary>So far above the first the second fan lies free.</summary>
    private const float FullRise = 192;

    /// <summary>Any lower, it would show its titles and hardly a picture.</summary>
    private const float LeastRise = 100;

    /// <summary>What even the lowest screen has free above the first fan.</summary>
    private const float Headroom = 24;

    private const int MostInOneFan = 4;

    /// <summary>Keeps a small hand together, in card widths.</summary>
    private const float MaxSpacing = 1.08f;

    internal float _endCardAngle = 5;

    /// <summary>Where the first card stands; the last one mirrors it.</summary>
    internal required float _endCardX;

    internal float _middleCardY = 8;
    internal float _sizeRatio = 1;

    /// <summary>How far above the first fan a second one stands on this screen; 0 when there is no room for it.</summary>
    public static float Rise =>
        Host.Current.Scene.Root.Height - Scene.DesignSize.Y + Headroom is var room and >= LeastRise ? MathF.Min(room, FullRise) : 0;

    public override void DoLayout(GameManager gameManager, List<SceneObject> cardObjects, bool immediate)
    {
        if (cardObjects.Count == 0)
            return;

        var scale = MathF.Min(gameManager.GetCardMaxScale(), Object.Height * _sizeRatio / cardObjects[0].Height);
        var behind = cardObjects.Count > MostInOneFan && Rise > 0 ? cardObjects.Count / 2 : 0;

        // The first fan would cover titles that run down the cards of the second.
        if (Rise < FullRise)
            behind = Math.Min(behind, MostInOneFan);
        Fan(0, behind, Rise);
        Fan(behind, cardObjects.Count - behind, 0);

        void Fan(int first, int count, float y)
        {
            var width = cardObjects[0].Width;
            var reach = MaxSpacing * scale * width * Math.Max(0, count - 1) / 2;
            var endX = Math.Clamp(_endCardX, -reach, reach);
            for (var i = 0; i < count; i++)
            {
                var view = cardObjects[first + i];
                var side = count == 1 ? 0 : 1 - 2f * i / (count - 1);
                var lift = count == 1 ? 0 : _middleCardY * (1 - MathF.Abs(side));
                Place(view, scale, (endX * side, y + lift), _endCardAngle * side, immediate);
                view.Get<CardImage>()!.SetFreeWidth(i < count - 1 ? MathF.Min(2 * MathF.Abs(endX) / (count - 1) / scale, width) : width);
            }
        }
    }
}
