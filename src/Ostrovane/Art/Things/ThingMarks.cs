using SkiaSharp;

namespace Ostrovane.Art;

/// <summary>Things on tokens and marks, around the origin.</summary>
internal static class ThingMarks
{
    /// <summary>What an objective's token shows, by the name of the stage.</summary>
    private static readonly Dictionary<string, Placement> Objectives = new()
    {
        ["RozoRazidovar"] = new("cache", 0, -2, 84),
        ["SuddenDeath"] = new("challenger", 0, 2, 88),
        ["RightToRemainSilent"] = new("prisoner", 0, 2, 88),
        ["SupplyAndDemand"] = new("contraband", 0, 0, 82),
        ["RevodEvavevod"] = new("crowbar", 0, 0, 108, -24),
        ["Compromised"] = new("staff", 0, 2, 90),
        ["OriginalCopy"] = new("terminal", 0, 0, 82),
        ["CashedOut"] = new("card-table", 0, 0, 94),
        ["PoisonTheWell"] = new("barrel", 0, 0, 84),
        ["VurivOvarurozavo"] = new("time-bomb", 0, -2, 94),
    };

    /// <summary>Among the crowbars of REVOD EVAVEVOD, the blue objective is a person.</summary>
    private static readonly Placement UpAndComer = new("up-and-comer", 0, 2, 88);

    public static Placement Objective(string stage, CardModel.CardColor color) =>
        stage == "RevodEvavevod" && color == CardModel.CardColor.Blue ? UpAndComer : Objectives[stage];

    /// <summary>An objective on the board: printed in full on its colour while active, a dim shape on a dark plate while not.</summary>
    public static void Token(SKCanvas canvas, Placement thing, CardModel.CardColor color, bool isActive)
    {
        var ink = color.Ink();
        canvas.Box(new(-26, -12, 30, 27), Inks.Ink.Faint(0.59f), 4);
        canvas.Box(new(-28, -25, 28, 25), Inks.Ink, 8);
        canvas.Box(new(-25.6f, -22.6f, 25.6f, 22.6f), isActive ? Inks.Bone : ink, 6);
        canvas.Box(new(-23.4f, -20.4f, 23.4f, 20.4f), isActive ? ink : ink.Darker(0.8f), 4);
        canvas.Save();
        canvas.Scale(0.49f);
        Print(canvas, thing, ink, isActive, line: 2.2f);
        canvas.Restore();
        Tokens.Copy(canvas, color, 23, -21, 9);
    }

    /// <summary>The small square on the edge of a figure's token, 100 wide.</summary>
    public static void Mini(SKCanvas canvas, Placement thing, SKColor ground, SKColor spot, bool isActive = true)
    {
        Tokens.Mini(canvas, ground);
        if (!isActive)
            canvas.Box(new(-34, -34, 34, 34), ground.Darker(0.8f), 11);
        canvas.Save();
        canvas.Scale(0.86f);
        Print(canvas, thing, spot, isActive, line: 3);
        canvas.Restore();
    }

    /// <summary>What stands for an attached card: its subject, or a thing for a blow. What is long lies across the corners.</summary>
    public static Placement Attachment(string card, Still? still)
    {
        var mark = new Placement(still?.Subject.Name ?? card switch { "Bane" => "demon-mask", "Dmitri3" => "boot", _ => "fist" }, 0, 0, 88);
        return mark.Bounds.Width > 2 * mark.Bounds.Height ? mark with { Size = 116, Turn = -36 } : mark;
    }

    private static void Print(SKCanvas canvas, Placement thing, SKColor spot, bool isActive, float line)
    {
        using var veil = isActive ? null : SKColorFilter.CreateBlendMode(spot.Darker(0.4f).Faint(0.55f), SKBlendMode.SrcATop);
        using var dim = new SKPaint { ColorFilter = veil };
        canvas.SaveLayer(new(-64, -64, 64, 64), dim);
        new ThingPress(spot, line).Print(canvas, thing with { Finish = Finish.Plain });
        canvas.Restore();
    }
}
