/*
 * Paints a stage's floor as a stack of filled or lined outlines from floors.txt. Paint takes the
 * stage's layers from a cache, which Read fills on first use, and draws them in turn, later ones
 * over earlier ones. Colours are not kept with the layers: InkOf works them out from the look at
 * each painting.
 */
using System.Collections.Concurrent;
using SkiaSharp;

namespace Ostrovane.Art;

/// <summary>The place that a board shows under its spaces, as floors.txt has it.</summary>
internal static class Floors
{
    private static readonly Lazy<Dictionary<string, List<string>>> Texts = new(() => ArtFiles.Sections("floors.txt"));
    /// <summary>
    /// The paths are used again by later paintings, so Paint must not dispose them. Two threads may
    /// read the same stage at once, but only one result is kept.
    /// </summary>
    private static readonly ConcurrentDictionary<StageModel.StageId, Layer[]> Plans = new();
    private static readonly OutlineReader Reader = new(Axis: BoardPicture.Size / 2, Unites: false);

    public static void Paint(SKCanvas canvas, StageLook look)
    {
        foreach (var (tone, pen, outline) in Plans.GetOrAdd(look.Id, Read))
        {
            if (pen > 0)
                canvas.Line(outline, InkOf(tone, look), pen);
            else
                canvas.Fill(outline, InkOf(tone, look));
        }
    }

    /// <summary>
    /// Reading a layer does not check its tone, so an unknown one throws only here, when the floor
    /// is painted.
    /// </summary>
    private static SKColor InkOf(string tone, StageLook look) => tone switch
    {
        "dark" => look.Ground.Mix(look.Plate, 0.2f),
        "shade" => look.Ground.Mix(look.Plate, 0.52f),
        "plate" => look.Ground.Mix(look.Plate, 0.8f),
        "light" => look.Plate.Paler(0.02f),
        "pale" => look.Plate.Paler(0.14f),
        "tint" => look.Ground.Mix(look.Plate, 0.7f).Mix(look.Accent, 0.17f),
        "accent" => look.Ground.Mix(look.Plate, 0.7f).Mix(look.Accent, 0.32f),
        _ => throw new ArgumentOutOfRangeException(nameof(tone), tone, "No such tone."),
    };

    private static Layer[] Read(StageModel.StageId stage) =>
        [.. Texts.Value[stage.ToString()].Select(line => line.Split(' ', 2)).Select(halves => Layer.Read(halves[0], halves[1]))];

    private sealed record Layer(string Tone, float Pen, SKPath Outline)
    {
        public static Layer Read(string tone, string text) => text.Split(' ', 2) is [var pen, var rest] && ArtFiles.IsNumber(pen)
            ? new(tone, ArtFiles.Number(pen), Reader.Read(rest))
            : new(tone, 0, Reader.Read(text));
    }
}
