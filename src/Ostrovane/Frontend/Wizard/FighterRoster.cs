/*
 * Shows the chosen fighters as a framed column of rows, each with two seats joined by a plus sign.
 * The rows are created once; Show sizes the frame, places and fills as many rows as there are ids,
 * and hides the others. It fills only the Fighter tiles, so the Assigned tiles keep what they were
 * last given.
 */
using Ostrovane.Art;
using Ostrovane.Ui;
using SkiaSharp;

namespace Ostrovane.Frontend;

/// <summary>The chosen fighters, one below the other in a frame. A full team is shown smaller.</summary>
internal sealed class FighterRoster : SceneObject
{
    private const float Padding = 11;
    private const float LargestHeight = 556;

    public FighterRoster()
    {
        Overflow = 3;
        Children = Rows;
    }

    public FighterRow[] Rows { get; } = [.. Enumerable.Range(0, FighterModel.MOST_FIGHTERS).Select(_ => new FighterRow())];

    public void Show(List<int> fighterIds)
    {
        var row = Rows[0].Size;
        Size = (row.X + Padding, row.Y * fighterIds.Count + 2 * Padding);
        // Three fighters need 3 * 166 + 22 = 520 and stay at full size; four would need 686 and
        // shrink to 556 / 686, about 0.81.
        Scale = Vector.Uniform(Math.Min(1, LargestHeight / Height));
        for (var i = 0; i < Rows.Length; i++)
        {
            Rows[i].Active = i < fighterIds.Count;
            // Centres the rows with the first on top: three stand at 166, 0 and -166.
            Rows[i].Position = (0, row.Y * ((fighterIds.Count - 1) / 2f - i));
        }

        // Zip ends with the shorter sequence, so hidden rows keep their old faces.
        foreach (var (tile, id) in Rows.Select(shown => shown.Fighter).Zip(fighterIds))
        {
            if (id == FighterModel.RANDOM)
                tile.Show(Tiles.Chance, "RANDOM");
            else
                tile.Show($"{(FighterModel.FighterId)id}", FighterModel.DisplayNames[id]);
        }
    }

    public override void Paint(SKCanvas canvas)
    {
        var box = new SKRect(-Width / 2, -Height / 2, Width / 2, Height / 2);
        canvas.Box(box, Inks.Ink.Faint(0.59f), 16);
        canvas.Frame(box, Inks.Line, 3, 16);
    }
}

/// <summary>A fighter, and beside him whoever joins him.</summary>
internal sealed class FighterRow : Button
{
    private const float Apart = 108;

    public FighterRow()
    {
        Size = (419, 166);
        Children = [Fighter, Assigned];
        Add(new ButtonSound());
    }

    public FaceTile Fighter { get; } = new(Tiles.Seat) { Position = (-Apart, 0) };

    public FaceTile Assigned { get; } = new(Tiles.Seat) { Position = (Apart, 0) };

    /// <summary>What is being dragged would land here.</summary>
    public bool IsHighlighted { get; set => Restyle(ref field, value); }

    public override void Paint(SKCanvas canvas)
    {
        if (IsHighlighted)
            canvas.Box(new(-Width / 2, -Height / 2, Width / 2, Height / 2), Inks.Gold, 10);
        canvas.Icon("Plus", 0, -10, 30, Inks.Gold, 6);
    }
}
