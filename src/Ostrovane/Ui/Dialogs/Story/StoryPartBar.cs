using Ostrovane.Art;
using SkiaSharp;

namespace Ostrovane.Ui;

/// <summary>A hexagon for each part of a story: won or failed, then the one that comes next, then the others.</summary>
internal sealed class StoryPartBar(int partCount) : SceneObject
{
    /// <summary>Whether each part played so far was won.</summary>
    public IReadOnlyList<bool> Results { get; set => Restyle(ref field, value); } = [];

    public override void Paint(SKCanvas canvas)
    {
        var pitch = Width / partCount;
        var radius = pitch * 27 / 62;
        for (var part = 0; part < partCount; part++)
        {
            var x = (part + 0.5f) * pitch - Width / 2;
            var isPlayed = part < Results.Count;
            PartMarks.Hexagon(canvas, x, 0, radius, isPlayed ? Results[part] : null, part == Results.Count ? Inks.Gold : Inks.PaperBlank);
            if (!isPlayed)
                canvas.Text($"{part + 1}", x, 0, Lettering.Number(radius), Inks.Ink, SKTextAlign.Center);
        }
    }
}
