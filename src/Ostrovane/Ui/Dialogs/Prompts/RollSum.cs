/*
 * Draws a strip of paper that sums up a roll, either as red text followed by black text or as
 * black text alone. Both public methods reduce their input to two strings and hand them to Show,
 * which stores them, sizes the strip and asks for a repaint. Paint lays the line out again from
 * the same two strings, so text and size have to change together.
 */
using Ostrovane.Art;
using SkiaSharp;

namespace Ostrovane.Ui;

/// <summary>What a roll comes to, on a strip of paper: hits and guards, or the enemy's attack.</summary>
internal sealed class RollSum : SceneObject
{
    private const float SmallestWidth = 330;
    private const float Gap = 30;
    private static readonly Lettering Lettering = Lettering.Title(36);
    private static readonly SKColor HitInk = new(0xFFB41E14);

    private string _hits = "";
    private string _rest = "";

    public RollSum()
    {
        Size = (SmallestWidth, 56);
        Overflow = 16;
    }

    public void ShowFighterRoll(int hits, int guards) => Show(Count(hits, "HIT"), Count(guards, "GUARD"));

    public void ShowEnemyRoll(Attack attack) => Show("", attack.GetDamage() == 0 ? "NO HIT" : attack.GetSummary().ToUpperInvariant());

    public override void Paint(SKCanvas canvas)
    {
        var box = new SKRect(-Width / 2, -Height / 2, Width / 2, Height / 2);
        var shadow = box;
        shadow.Offset(5, 5);
        canvas.Tape(shadow, Inks.Ink);
        using var tape = Shapes.Tape(box);
        canvas.Fill(tape, Inks.Bone);
        canvas.Line(tape, Inks.Ink, 3);

        var left = -TextWidth / 2;
        if (_hits.Length > 0)
        {
            canvas.Text(_hits, left, 0, Lettering, HitInk);
            left += Lettering.Measure(_hits) + Gap;
            // By now left is where the second text starts, so going back half the gap puts the
            // divider midway between the texts.
            canvas.Box(SKRect.Create(left - Gap / 2 - 1, -16, 3, 32), Inks.Ink);
        }
        canvas.Text(_rest, left, 0, Lettering, Inks.Ink);
    }

    private float TextWidth => Lettering.Measure(_rest) + (_hits.Length > 0 ? Lettering.Measure(_hits) + Gap : 0);

    private void Show(string hits, string rest)
    {
        _hits = hits;
        _rest = rest;
        // The strings must be stored first, because TextWidth reads them. The strip grows once the
        // text is wider than 278, as 278 + 52 is the smallest width of 330.
        Size = (Math.Max(SmallestWidth, TextWidth + 52), Height);
        Redraw();
    }

    private static string Count(int count, string name) => $"{count} {name}{(count == 1 ? "" : "S")}";
}
