/*
 * Draws a story's poster as a stack of paper, picture, team portraits and tapes, all turned
 * together by 4 degrees inside one Flattened object. The constructor builds the stack once; Show
 * only swaps the sprite and the heroes, so a poster can be used again for another story.
 */
using Ostrovane.Art;
using SkiaSharp;

namespace Ostrovane.Ui;

/// <summary>A story's picture on a poster that is taped to the wall. The heroes of a team stand below the villain.</summary>
internal sealed class StoryPoster : SceneObject
{
    private static readonly Vector PaperSize = (392, 560);
    /// <summary>
    /// 28 less each way, so the picture is 364 by 532 and leaves a rim of 14 on each side.
    /// </summary>
    private static readonly Vector PictureSize = PaperSize - (28, 28);

    private readonly Image _picture = new() { Size = PictureSize };
    private readonly Team _team = new() { Size = PictureSize };

    public StoryPoster()
    {
        // Room for the turned paper and its tapes.
        Size = PaperSize + (110, 110);
        Add(new Flattened
        {
            Size = PaperSize,
            Overflow = 50,
            Rotation = 4,
            Children = [new Paper { Size = PaperSize }, _picture, _team, new Tapes { Size = PaperSize }],
        });
    }

    public void Show(StoryModel story)
    {
        _picture.Sprite = story.GetStorySprite();
        // Each hero's id is turned into a display name, by which Cast finds the character. Any
        // other kind of story gets an empty list, which also removes the heroes of a team shown
        // before.
        _team.Heroes = story is TeamStoryModel team
            ? [.. team.GetHeroStoryIds().Select(id => Cast.Find(FighterModel.DisplayNames[id]))]
            : [];
    }

    private sealed class Paper : SceneObject
    {
        public override void Paint(SKCanvas canvas)
        {
            // The shadow, shifted by 10 and 12, is painted first so that the paper covers all but
            // its right and lower rim.
            canvas.Box(SKRect.Create(10 - Width / 2, 12 - Height / 2, Width, Height), Inks.Ink.Faint(0.75f));
            canvas.Box(SKRect.Create(-Width / 2, -Height / 2, Width, Height), Inks.Bone);
        }
    }

    private sealed class Team : SceneObject
    {
        public Character[] Heroes { get; set => Restyle(ref field, value); } = [];

        public override void Paint(SKCanvas canvas)
        {
            // The clip cuts off portraits that reach past the picture. It is undone before the
            // frame is drawn, or the outer half of the frame's line would be lost.
            canvas.Save();
            canvas.ClipRect(new(-Width / 2, -Height / 2, Width / 2, Height / 2));
            var places = PlacesFor(Heroes.Length);
            // Painted from last to first, so the first hero ends up on top. The places are listed
            // in the same order as the heroes.
            for (var i = Heroes.Length - 1; i >= 0; i--)
                Portrait.Paint(canvas, Heroes[i], places[i].X, places[i].Y, places[i].Size, rim: 4.4f);
            canvas.Restore();

            // The paper's edge hides the steps that a turned picture has.
            canvas.Frame(new(-Width / 2, -Height / 2, Width / 2, Height / 2), Inks.Bone, 4);
        }

        /// <summary>The first hero stands in front.</summary>
        private static (float X, float Y, float Size)[] PlacesFor(int count) => count switch
        {
            2 => [(-176, 56, 230), (-44, 50, 216)],
            4 => [(-146, 70, 198), (-52, 70, 198), (-218, 62, 184), (34, 62, 184)],
            _ => [(-118, 58, 236), (-10, 40, 206), (-190, 40, 206)],
        };
    }

    private sealed class Tapes : SceneObject
    {
        public override void Paint(SKCanvas canvas)
        {
            foreach (var side in new[] { -1, 1 })
            {
                // Saved and restored for each tape, so that the right one starts from the middle
                // again and not from the left one's turned corner.
                canvas.Save();
                canvas.Translate(side * Width / 2, -Height / 2);
                canvas.RotateDegrees(side * 38);
                canvas.Box(new(-44, -13, 44, 13), Inks.Gold.Faint(0.88f));
                canvas.Restore();
            }
        }
    }
}
