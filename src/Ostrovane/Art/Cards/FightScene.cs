/*
 * Reads a card's scene from a line of text and paints it. The constructor splits the text into a
 * ground and a list of layers; Find makes a new scene on each call from rows that are loaded once.
 * Paint fills the area with the setting, then sets up a view that fits the scene into the free
 * room, and draws the layers in the order of the text, later ones on top. A card's view also moves
 * the owner's face out from under the title, for which it needs the "me" layer.
 */
using SkiaSharp;

namespace Ostrovane.Art;

/// <summary>A deck's owner at work: figures and marks in layers on a ground, seen as closely as the room allows.</summary>
internal sealed class FightScene
{
    private const float Rim = 2.4f;

    private static readonly Lazy<Dictionary<string, (string Name, string Text)>> Book = new(() => ArtFiles.Cards("scenes.txt"));

    private readonly string _key;
    private readonly Character _owner;
    /// <summary>
    /// The point of the scene that the view brings to the middle of the room.
    /// </summary>
    private readonly Vector _middle;
    /// <summary>
    /// The part of the scene that should fit into the room; the view's scale comes from it.
    /// </summary>
    private readonly Vector _size;
    private readonly bool _isMirrored;
    private readonly bool _isFaceless;
    private readonly Layer[] _layers;

    private FightScene(Artwork art, string title, string text)
    {
        // Semicolons part the ground from the layers, spaces part the words. The ground's first
        // four words have fixed places: two for the setting, then the middle and the size. No
        // layer may be empty, as Layer.Read takes its first word unasked.
        var parts = text.Split(';').Select(part => part.Split(' ', StringSplitOptions.RemoveEmptyEntries)).ToArray();
        var ground = parts[0];
        (_key, _owner, Title) = (art.Key, art.Owner!, title);
        (Setting, _isMirrored, _isFaceless) = (Setting.Read(ground[0], ground[1]), ground.Contains("left"), ground.Contains("faceless"));
        (_middle, _size) = (ArtFiles.Point(ground[2]), ArtFiles.Point(ground[3]));
        _layers = [.. parts[1..].Select(Layer.Read)];
    }

    public string Title { get; }

    public Setting Setting { get; }

    public string OwnersPose => Me.Name;

    /// <summary>
    /// Throws if the scene has no such layer, so every scene whose owner's pose or face is asked
    /// for must have one.
    /// </summary>
    private Layer Me => _layers.First(layer => layer.Kind == "me");

    /// <summary>The scene that scenes.txt has for that card, if any.</summary>
    public static FightScene? Find(Artwork art) => Book.Value.TryGetValue(art.Key, out var row) ? new(art, row.Name, row.Text) : null;

    /// <param name="room">The part of the area that nothing covers.</param>
    public void Paint(SKCanvas canvas, SKRect area, SKRect room)
    {
        // Painted before the view applies, so the ground fills the area however near or far the
        // figures are.
        Setting.Paint(canvas, area, _owner.Spot, _key);

        canvas.Save();
        canvas.Concat(Grounds.IsScreen(area.Width) ? ViewOnScreen(room) : ViewOnCard(area, room));
        foreach (var layer in _layers)
        {
            // Each layer gets its own save and restore, or its place would carry over to the next.
            canvas.Save();
            canvas.Concat(layer.Place);
            Paint(canvas, layer);
            canvas.Restore();
        }
        canvas.Restore();
    }

    /// <summary>A screen has room for the whole of somebody whose card shows only a part.</summary>
    private SKMatrix ViewOnScreen(SKRect room) => _isFaceless
        ? View(room, (_middle.X, Figure.Box / 2), room.Height / Figure.Box)
        : View(room with { Top = room.Top + room.Height * 0.14f }, _middle, Math.Min(room.Width / _size.X, room.Height * 0.86f / _size.Y));

    /// <summary>
    /// Works from right to left: the middle moves to 0, 0, is scaled and perhaps mirrored, then
    /// goes to the centre of the room. With a scale of 2, a point 10 right of the middle lands 20
    /// right of the centre, or 20 left when mirrored.
    /// </summary>
    private SKMatrix View(SKRect room, Vector middle, float scale) =>
        Outlines.Place((room.MidX, room.MidY), 0, (_isMirrored ? -scale : scale, scale)).PreConcat(Outlines.Shift(-middle));

    /// <summary>As close as the room allows, and so far down that no title hides the owner's face.</summary>
    private SKMatrix ViewOnCard(SKRect area, SKRect room)
    {
        // Under long rules the feet are given up before the figures become specks.
        var scale = Math.Min(room.Width / _size.X, Math.Max(room.Height, area.Height * 0.8f) / _size.Y);
        var view = View(room, _middle, scale);
        if (_isFaceless)
            return view;

        // Figures are drawn with the middle of their box on the layer's origin, so the head needs
        // the same shift.
        var head = Pose.Get(OwnersPose).Head - Vector.Uniform(Figure.Box / 2);
        var face = view.PreConcat(Me.Place).MapPoint(head.X, head.Y);
        var title = TitleRoom.Of(Title, area.Width, face.X - 10 * scale);
        // How far the picture must go down to bring the face 21 units below the title, but not
        // nearer than 30 to the room's bottom. At scale 1, with the title at 150 and the face at
        // 120, that is 51. The inner Max keeps the upper limit from falling below 0, where Clamp
        // would throw.
        var hidden = Math.Clamp(title + 21 * scale - face.Y, 0, Math.Max(0, room.Bottom - 30 * scale - face.Y));
        // Shrinks a little as well, to lose less at the bottom: 51 in a room 347 high gives about
        // 0.93. The floor of 0.86 is reached when the shift is 0.28 of the height.
        var smaller = Math.Max(0.86f, 1 - hidden / 2 / room.Height);
        // Scaling around the face leaves it in place, so the shift worked out before still holds.
        return view.PostConcat(SKMatrix.CreateScale(smaller, smaller, face.X, face.Y)).PostConcat(Outlines.Shift((0, hidden)));
    }

    private void Paint(SKCanvas canvas, Layer layer)
    {
        if (layer.Kind is "mark" or "prop")
        {
            // The layer's size scales the edge too, so it is divided out first: at size 2 the edge
            // is 1.8 and comes out as 3.6 again.
            var press = new Press(_owner.Spot, _owner.Skin, edge: 3.6f / layer.Size, shade: 3);
            var stencils = layer.Kind == "mark" ? Stencils.Marks : Stencils.Props;
            press.Add(stencils[layer.Name], layer.Ink, new Fitting(layer.Kind, path => path));
            press.Print.Paint(canvas);
            return;
        }

        var who = layer.Kind == "foe" ? Cast.Nobody(_key) : _owner;
        // Replaces all that the figure carries, on a copy of the record, so the character in the
        // cast stays as it was.
        if (layer.Holds != null)
            who = who with { Things = [Piece.Read(layer.Holds)] };
        var figure = Figure.Draw(Pose.Get(layer.Name), who, who.Spot);
        // Puts the middle of the box on the origin, so that the layer turns and mirrors around it.
        canvas.Translate(-Figure.Box / 2, -Figure.Box / 2);
        if (layer.Kind == "echo")
            figure.PaintSilhouette(canvas, Press.Tone(layer.Ink, who.Spot));
        else if (layer.Kind == "foe")
            figure.Paint(canvas);
        else
            figure.PaintCutOut(canvas, Rim, (layer.IsMirrored == _isMirrored ? 3 : -3, 3));
    }

    /// <summary>
    /// One thing in the scene. The values below are its defaults, which stay unless a word of the
    /// text changes them.
    /// </summary>
    private sealed record Layer(string Kind, string Name)
    {
        public Vector At { get; private init; } = Vector.Uniform(Figure.Box / 2);

        public float Size { get; private init; } = 1;

        public float Turn { get; private init; }

        public bool IsMirrored { get; private init; }

        public string Ink { get; private init; } = "gold";

        public string? Holds { get; private init; }

        public SKMatrix Place => Outlines.Place(At, Turn, (IsMirrored ? -Size : Size, Size));

        /// <summary>
        /// The four named kinds are followed by a pose or a prop. Any other first word is the name
        /// of a mark: "Star size=2" gives a mark "Star" at twice the size.
        /// </summary>
        public static Layer Read(string[] words) => words[0] is "me" or "foe" or "echo" or "prop"
            ? words[2..].Aggregate(new Layer(words[0], words[1]), With)
            : words[1..].Aggregate(new Layer("mark", words[0]), With);

        /// <summary>
        /// Words apply from left to right, so a repeated one overrides the earlier. Whatever
        /// matches no option is read as the layer's position.
        /// </summary>
        private static Layer With(Layer layer, string word) => word.Split('=') switch
        {
            ["left"] => layer with { IsMirrored = true },
            ["size", var value] => layer with { Size = ArtFiles.Number(value) },
            ["turn", var value] => layer with { Turn = ArtFiles.Number(value) },
            ["ink", var value] => layer with { Ink = value },
            ["with", var value] => layer with { Holds = value },
            _ => layer with { At = ArtFiles.Point(word) },
        };
    }
}
