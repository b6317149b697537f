namespace Ostrovane.Ui;

/// <summary>A dark wall over the whole screen, with dots that grow towards its lower left corner.</summary>
internal class PrintedWall : Image
{
    public PrintedWall()
    {
        Stretch = true;
        HitTarget = true;
    }

    public override void Paint(SKCanvas canvas)
    {
        var box = new SKRect(-Width / 2, -Height / 2, Width / 2, Height / 2);
        canvas.Box(box, Inks.Wall);
        canvas.Halftone(box, 18, new(0xFF2C2537), direction: 120, from: 0.2f, to: 1.5f);
    }
}
