using Ostrovane.Art;
using Ostrovane.Ui;

namespace Ostrovane.Frontend;

/// <summary>One entry of a selection: picture and name, whether it is chosen or locked, and what was reached with it.</summary>
internal sealed class SelectTile : Button
{
    private readonly string _picture;
    private readonly Image _image;
    private readonly Label _name;

    /// <param name="picture">The group and name of its pictures, such as "Fighters/Kyoryu".</param>
    /// <param name="partCount">The parts of a story; 0 for what is no story.</param>
    public SelectTile(string picture, string name, Vector size, int partCount = 0)
    {
        _picture = picture;
        Size = size;
        var isNarrow = size == Tiles.Narrow;
        var lines = Lettering.SplitEvenly(name, longest: isNarrow ? int.MaxValue : 14);
        Children =
        [
            _image = new Image { Size = size + (2 * Tiles.Margin, 2 * Tiles.Margin), HitTarget = false },
            _name = new Label(string.Join('\n', lines))
            {
                Size = (size.X - 18, 50),
                Position = isNarrow ? (-6, 19 - size.Y / 2) : (-2, 29 - size.Y / 2),
                FontSize = isNarrow ? 25 : lines.Length > 1 ? 20 : 24,
                LineHeight = 1.05f,
                Weight = 900,
                FontWidth = 75,
                Lean = true,
            },
            Marks = new TileMarks { Size = size, Overflow = 30, PartCount = partCount },
            Stars = new StarBadge { Position = (size.X / 2 - 12, size.Y / 2 - 22) },
        ];
        Add(new ButtonSound());
        Show();
    }

    public bool IsChosen { get; set => Change(ref field, value); }

    public bool IsLocked { get; set => Change(ref field, value); }

    public TileMarks Marks { get; }

    public StarBadge Stars { get; }

    private void Change(ref bool state, bool value)
    {
        state = value;
        Show();
    }

    private void Show()
    {
        var state = IsLocked ? Tiles.State.Locked : IsChosen ? Tiles.State.Chosen : Tiles.State.Open;
        _image.Sprite = Resources.Load<Sprite>($"Sprites/Tiles/{state}/{_picture}");
        _name.Color = IsLocked ? Inks.Ash : IsChosen ? Inks.Ink : Inks.Bone;
        Marks.IsLocked = IsLocked;
        // The gold line of a chosen tile lies over its neighbours.
        if (IsChosen)
            MoveToFront();
    }
}
