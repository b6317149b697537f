/*
 * Builds the rows that AchievementsAddedPopup stacks in its list, one kind for a new fighter and
 * one for an achievement. A row comes without its content: the caller places it, takes the
 * component from it and calls Show. Children are placed from the middle of the row, so offsets
 * from the left edge have half of Width taken off.
 */
using Ostrovane.Art;
using SkiaSharp;

namespace Ostrovane.Ui;

/// <summary>The lines of the list of what was earned.</summary>
internal static class EarnedRows
{
    public const float Width = 688;

    public static SceneObject CreateUnlock(int fighterId)
    {
        var image = new Image { HitTarget = false, Size = (56, 56), Position = (50 - Width / 2, 0) };
        // The bone colour set by CreateText is replaced in the next step by the one that Readable
        // pairs with the ground.
        var text = CreateText(30, 102, weight: 900);
        (var ground, text.Color) = Cast.Find(FighterModel.DisplayNames[fighterId]).Spot.Readable();
        return new UnlockTape(ground)
        {
            Children = [image, text],
            Components = [new FighterUnlock { _image = image, _text = text }],
        };
    }

    public static SceneObject CreateAchievement()
    {
        var earned = Resources.Load<Sprite>("Sprites/UI/Earned");
        var image = new Image { HitTarget = false, Size = (44, 44), Position = (50 - Width / 2, 0) };
        var text = CreateText(23, 88, weight: 500);
        // There is no sprite for a missing achievement, because the list shows earned ones only
        // and its caller passes true.
        return new SceneObject
        {
            Children = [image, text, new SheetLine(Inks.Line) { Size = (Width - 28, 2), Position = (0, -29) }],
            Components = [new Achievement { _image = image, _text = text, _onSprite = earned, _offSprite = null }],
        };
    }

    /// <summary>
    /// The text runs from left to 20 short of the right edge. For left = 102 it is 566 wide with
    /// its middle at 41, and so starts at 41 - 283 = -242, which is 102 - 344.
    /// </summary>
    private static Label CreateText(float size, float left, int weight) => new()
    {
        FontSize = size,
        Weight = weight,
        FontWidth = weight > 500 ? 78 : 88,
        Color = Inks.Bone,
        BoldColor = Inks.Gold,
        Align = SKTextAlign.Left,
        Size = (Width - left - 20, 40),
        Position = ((left - 20) / 2, 0),
    };

    /// <summary>A tape in the colour of the new fighter.</summary>
    private sealed class UnlockTape(SKColor ground) : SceneObject
    {
        public override void Paint(SKCanvas canvas)
        {
            canvas.Tape(new(6 - Width / 2, 3 - Height / 2, Width / 2 - 6, Height / 2 - 4), ground, left: 0.5f, right: 0.5f);
            canvas.Icon("LockOpenVariant", Width / 2 - 48, 0, 42, Inks.Gold, 6);
        }
    }
}
