using Ostrovane.Art;
using SkiaSharp;

namespace Ostrovane.Frontend;

/// <summary>A character's picture over its name, or the dashed place where one belongs.</summary>
internal sealed class FaceTile : Button
{
    private readonly Image _image;
    private readonly Label _name;
    private bool _isLocked;

    /// <param name="size">One of the sizes in which <see cref="Tiles"/> has faces.</param>
    public FaceTile(Vector size)
    {
        Size = size;
        HitTarget = false;
        Overflow = Tiles.Margin;
        Children =
        [
            _image = new Image { Size = size + (2 * Tiles.Margin, 2 * Tiles.Margin), HitTarget = false, Active = false },
            _name = new Label
            {
                Size = (size.X - 12, 30),
                Position = (-3, 17 - size.Y / 2),
                FontSize = size == Tiles.Seat ? 23 : 20,
                Weight = 900,
                FontWidth = 75,
                Lean = true,
            },
        ];
    }

    /// <summary>The place is filled next.</summary>
    public bool IsNext { get; set => Restyle(ref field, value); }

    /// <param name="face">The name of the character in resource paths, or <see cref="Tiles.Chance"/>.</param>
    public FaceTile Show(string face, string name, bool isLocked = false)
    {
        _isLocked = isLocked;
        var state = isLocked ? Tiles.State.Locked : Tiles.State.Open;
        _image.Load($"Sprites/Tiles/{state}/{(Size == Tiles.Seat ? "Seats" : "Companions")}/{face}");
        return ShowName(name, isEmpty: false);
    }

    public FaceTile ShowEmpty(string name) => ShowName(name, isEmpty: true);

    public override void Paint(SKCanvas canvas)
    {
        var box = new SKRect(-Width / 2, -Height / 2, Width / 2, Height / 2);
        if (_image.Active)
        {
            // Around the picture, which hides the place itself.
            box.Inflate(5, 5);
            using var rim = Shapes.Tape(box, Tiles.FaceLean, Tiles.FaceLean);
            if (IsNext)
                canvas.Dashes(rim, Inks.Gold, 3, 10, 7);
            return;
        }

        using var place = Shapes.Tape(box, Tiles.FaceLean, Tiles.FaceLean);
        canvas.Fill(place, Inks.Dialog);
        canvas.Dashes(place, IsNext ? Inks.Gold : Inks.Line, 3, 10, 7);
        if (Size == Tiles.Seat)
            canvas.Icon("AccountOutline", 0, -15, 86, Inks.Grey);
    }

    private FaceTile ShowName(string name, bool isEmpty)
    {
        _image.Active = !isEmpty;
        _name.Text = name;
        _name.Color = _isLocked ? Inks.Ash : Inks.Bone;
        _name.Alpha = isEmpty ? 0.5f : 1;
        Redraw();
        return this;
    }
}
