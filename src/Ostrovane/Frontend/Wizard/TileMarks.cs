using Ostrovane.Art;
using Ostrovane.Ui;
using SkiaSharp;

namespace Ostrovane.Frontend;

/// <summary>What is stuck onto a tile: a lock, the order of the choice, and how far a story has come and with whom.</summary>
internal sealed class TileMarks : SceneObject
{
    public bool IsLocked { get; set => Restyle(ref field, value); }

    /// <summary>The place of the entry among the chosen ones, from 1; 0 shows none.</summary>
    public int Order { get; set => Restyle(ref field, value); }

    /// <summary>The parts of the story; 0 for what is no story.</summary>
    public int PartCount { get; init; }

    /// <summary>Whether each part played so far was won.</summary>
    public IReadOnlyList<bool> Results { get; set => Restyle(ref field, value); } = [];

    /// <summary>A hero story has been played to its end, a team story won.</summary>
    public bool IsComplete { get; set => Restyle(ref field, value); }

    /// <summary>Who plays the story, by name.</summary>
    public IReadOnlyList<string> Heroes { get; set => Restyle(ref field, value); } = [];

    public override void Paint(SKCanvas canvas)
    {
        canvas.Translate(-Width / 2, -Height / 2);
        for (var i = 0; i < Heroes.Count; i++)
            Portrait.Paint(canvas, Cast.Find(Heroes[i]), Width / 2 - 34 + (i - (Heroes.Count - 1) / 2f) * 38, Height - 168, 68);
        if (Results.Count > 0)
            for (var part = 0; part < PartCount; part++)
                PartMarks.Hexagon(canvas, Width / 2 - 4 + (part - (PartCount - 1) / 2f) * 27, Height - (Height > 200 ? 74 : 50), 14,
                    part < Results.Count ? Results[part] : null, Inks.PaperBlank);
        if (IsComplete)
            canvas.Icon("CheckDecagram", 20, Height - (Height > 200 ? 104 : 80), 38, Inks.Success, 6);
        if (IsLocked)
            canvas.Icon("Lock", Width / 2, Height * 0.42f, 56, Inks.Bone, 9);
        if (Order > 0)
        {
            canvas.Disc(18, 22, 19, Inks.Ink);
            canvas.Disc(18, 22, 16, Inks.Gold);
            canvas.Text(Order.ToString(), 18, 22, Lettering.Number(25), Inks.Ink, SKTextAlign.Center);
        }
    }
}

/// <summary>The fighter's achievements in a star, or those still missing to unlock him. A tap shows them all.</summary>
internal sealed class StarBadge : Button
{
    public StarBadge()
    {
        Size = (46, 46);
        Active = false;
        Add(new ButtonSound());
    }

    public int Count
    {
        get;
        set
        {
            Restyle(ref field, value);
            Active = value > 0;
        }
    }

    public bool IsMissing { get; set => Restyle(ref field, value); }

    public override void Paint(SKCanvas canvas)
    {
        var ink = IsMissing ? Inks.Ash : Inks.Gold;
        canvas.Icon("Star", 0, 0, 42, State == ButtonState.Hovered ? ink.Mix(SKColors.White, 0.35f) : ink, 6);
        canvas.Text(Count.ToString(), 0, 1, Lettering.Number(Count > 9 ? 15 : 17), Inks.Ink, SKTextAlign.Center);
        if (IsMissing)
            canvas.Icon("Lock", -12, 16, 17, Inks.Bone, 4);
    }
}
