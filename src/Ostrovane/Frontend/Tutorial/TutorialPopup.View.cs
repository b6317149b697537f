/*
 * Builds the tutorial box as a scene tree and works out how large it must be. Create makes the
 * stage preview, the two opponents, the box and its legends, then hands the references to the
 * TutorialPopup component on the root. Reset and Unfold later change the text and the Active
 * flags, and GetHeight reads them, so a height is right only once they are set. Resize applies
 * that height and places the text and the teacher. Positions given with an Anchor count upward, so
 * a negative y at anchor 0 lies below the box, while At counts down from the top.
 */
using Ostrovane.Art;
using Ostrovane.Ui;
using SkiaSharp;
using static Ostrovane.Frontend.TutorialManager;

namespace Ostrovane.Frontend;

partial class TutorialPopup
{
    private const float BoxWidth = 720;
    /// <summary>
    /// Taken off on both sides: a box 720 wide wraps its text at 660. Resize and GetTextHeight must
    /// use the same margin, or the label would wrap differently from the text that was measured.
    /// </summary>
    private const float TextMargin = 30;

    /// <summary>What the open box needs above and below its text.</summary>
    private const float FrameHeight = 125;
    /// <summary>
    /// Replaces both the text height and FrameHeight while the text is hidden. The button row still
    /// comes on top, so a folded box with a NEXT button is 155 high.
    /// </summary>
    private const float FoldedHeight = 105;
    private const float ButtonRowHeight = 50;

    /// <summary>How far the title stands out above the sheet. It is part of the box, which may touch the top of the screen.</summary>
    private const float TitleOverhang = 24;
    /// <summary>
    /// Comes to 62, which leaves 63 of FrameHeight for the room under the text.
    /// </summary>
    private const float TextTop = TitleOverhang + 38;

    /// <summary>By text and width of the box: its place is checked several times a second.</summary>
    private readonly Dictionary<(string, float), float> _textHeights = [];

    internal required Image _stagePreviewImage;
    internal required SceneObject _kyoryuImage;
    internal required SceneObject _dmitriImage;

    /// <summary>The box with all that is on it.</summary>
    internal required SceneObject _borderImage;
    internal required Sheet _sheet;
    internal required Label _descriptionText;
    internal required TapeButton _rulebookButton;
    internal required TapeButton _nextButton;
    internal required SceneObject _upArrowImage;
    internal required SceneObject _downArrowImage;
    internal required SceneObject _hanzoImage;

    /// <summary>Pictures that hang under the box, each at the step with its index.</summary>
    internal required SceneObject[] _stepObjects;
    /// <summary>
    /// Runs parallel to _stepObjects: Unfold shows object i when entry i equals the current step
    /// index. Both arrays come from one dictionary, whose Keys and Values enumerate in the same
    /// order.
    /// </summary>
    internal required int[] _stepIndexes;

    /// <summary>
    /// The locals are assigned inside the Children initializer and read in the Components
    /// initializer below it. Initializers run in the order they are written, so Children has to
    /// stay first.
    /// </summary>
    public static SceneObject Create()
    {
        var hanzo = Cast.Find("HANZO");
        SceneObject kyoryu, dmitri, box, up, down, teacher;
        Image stage;
        // Stretched over the box with offsets: 28 less in height and moved down by 10, which
        // leaves 24 free at the top for the title and 4 at the bottom.
        Sheet sheet;
        Label text;
        TapeButton rulebook, next;
        // Built once and used twice, as children of the box and as _stepObjects. A second call
        // would give Unfold sheets that are not in the tree.
        var legends = CreateLegends();

        return new SceneObject
        {
            Name = nameof(TutorialPopup),
            Stretch = true,
            Children =
            [
                stage = new Image("Sprites/Boards/RozoRazidovar")
                {
                    IsOpaque = true, HitTarget = true, Components = [new AutoScroll(), new TransformToTarget()],
                },
                kyoryu = CreateOpponent("KYORYU", CardReveal.LEFT),
                dmitri = CreateOpponent("DMITRI", CardReveal.RIGHT),
                box = new SceneObject
                {
                    Children =
                    [
                        .. legends.Values,
                        sheet = new Sheet
                        {
                            IsPaper = true, Spot = hanzo.Spot, TitleSize = 36, TitleIndent = 44,
                            Stretch = true, Size = (-8, -TitleOverhang - 4), Position = (0, 2 - TitleOverhang / 2),
                        },
                        teacher = new Teacher(hanzo),
                        text = new Label
                        {
                            FontSize = 23, Color = Inks.Ink, BoldColor = Inks.PaperBold, Align = SKTextAlign.Left, VerticalAlign = 0,
                            Wrap = true, LineHeight = 1.28f, EmptyLineHeight = 0.45f,
                        },
                        rulebook = CreateButton("RULE BOOK", "BookOpenVariant", ButtonKind.Other, 27, fromRight: 324),
                        next = CreateButton("NEXT", "ArrowRightBold", ButtonKind.Main, 34, fromRight: 128),
                        up = CreateArrow("MenuUp"),
                        down = CreateArrow("MenuDown"),
                    ],
                    Components = [new CardReveal { _startEdge = CardReveal.TOP }],
                },
            ],
            Components =
            [
                new Canvas(),
                new TutorialPopup
                {
                    _stagePreviewImage = stage, _kyoryuImage = kyoryu, _dmitriImage = dmitri, _borderImage = box, _sheet = sheet,
                    _descriptionText = text, _rulebookButton = rulebook, _nextButton = next, _upArrowImage = up, _downArrowImage = down,
                    _hanzoImage = teacher,
                    _stepObjects = [.. legends.Values], _stepIndexes = [.. legends.Keys.Select(TutorialScript.IndexOf)],
                },
            ],
        };
    }

    /// <summary>
    /// Measures fromRight from the box's right edge to the button's centre. With 324 and 128 the
    /// two buttons, each 190 wide, stand 6 apart.
    /// </summary>
    private static TapeButton CreateButton(string caption, string icon, ButtonKind kind, float size, float fromRight) => new(caption, icon)
    {
        Kind = kind,
        CaptionSize = size,
        Anchor = (1, 0),
        Size = (190, 56),
        Position = (-fromRight, 54),
        Components = [new ButtonSound()],
    };

    /// <summary>Far enough from the corner to stay clear of the menu button.</summary>
    private static TapeIcon CreateArrow(string icon) =>
        new(icon) { Anchor = (1, 1), Size = (46, 36), Position = (-76, -TitleOverhang - 4) };

    /// <summary>
    /// The edge decides the side of the screen as well as the direction of the entrance, and the x
    /// offset is mirrored to match. The figure starts inactive, so it stays hidden until something
    /// turns it on.
    /// </summary>
    private static Opponent CreateOpponent(string name, int edge) => new(Cast.Find(name))
    {
        Active = false,
        Anchor = (edge == CardReveal.LEFT ? 0 : 1, 0),
        Size = (420, 420),
        Position = (edge == CardReveal.LEFT ? 170 : -170, 204),
        Overflow = 100,
        Components = [new CardReveal { _startEdge = edge }],
    };

    /// <summary>
    /// Each key is a cue that a step of the script carries, and Create turns it into that step's
    /// index. Moving the cue to another step therefore moves the legend too.
    /// </summary>
    private static Dictionary<Cue, Sheet> CreateLegends() => new()
    {
        [Cue.FighterDice] = CreateLegend("Dice/",
            ("Success", "SUCCESS", "3 sides"), ("Guard", "GUARD", "1 side"),
            ("SuccessAndGuard", "BOTH", "1 side"), ("Crit", "CRITICAL", "1 side")),
        [Cue.DamageTypes] = CreateLegend("RuleIcons/Damage",
            ("Punch", "PUNCH", ""), ("Kick", "KICK", ""), ("Grapple", "GRAPPLE", ""), ("General", "GENERAL", ""), ("Direct", "DIRECT", "")),
        [Cue.EnemyDice] = CreateLegend("Dice/",
            ("Punch", "PUNCH", "2 sides"), ("Kick", "KICK", "2 sides"), ("Grapple", "GRAPPLE", "2 sides")),
    };

    /// <summary>
    /// Needs at least one entry, because the first one decides whether the sheet has a row for
    /// notes. Folder and picture are simply joined: "RuleIcons/Damage" and "Punch" give
    /// "Sprites/RuleIcons/DamagePunch".
    /// </summary>
    private static Sheet CreateLegend(string folder, params (string Picture, string Name, string Note)[] entries)
    {
        const float pitch = 128, margin = 16;
        // The names end at 130 and the notes at 151, so either height leaves about 15 below the
        // last row.
        var height = entries[0].Note == "" ? 144 : 166;
        // Five entries give 672, which still fits under a box 720 wide.
        var width = entries.Length * pitch + 2 * margin;
        // Half the height places the centre so that the legend's top edge hangs 14 below the box.
        var legend = new Sheet { Anchor = (0.5f, 0), Size = (width, height), Position = (0, -height / 2f - 14) };
        foreach (var (i, (picture, name, note)) in entries.Index())
        {
            var left = margin + i * pitch;
            // An inset of 22 centres the 84 wide picture in its column of 128.
            legend.Add(new Image($"Sprites/{folder}{picture}").At(left + 22, 16, 84, 84));
            legend.Add(new Label(name) { FontSize = 24, Weight = 900, FontWidth = 75, Lean = true, Color = Inks.Bone })
                .At(left, 102, pitch, 28);
            legend.Add(new Label(note) { FontSize = 19, Color = Inks.Ash }.At(left, 129, pitch, 22));
        }
        return legend;
    }

    private void Resize(float width)
    {
        _borderImage.Size = (width, GetHeight(width));
        _descriptionText.At(TextMargin, TextTop, width - 2 * TextMargin, GetTextHeight(width) + 1);
        // The room under the text is 63, or 113 with the button row. The teacher's 54 and 100 stay
        // within it.
        _hanzoImage.AtFoot(TextMargin - 8, 7.5f, 200, _nextButton.Active ? 100 : 54);
    }

    /// <summary>
    /// A text 120 high gives 295 with the button row and 245 without. Folded, the text no longer
    /// counts.
    /// </summary>
    private float GetHeight(float width) =>
        (_descriptionText.Active ? GetTextHeight(width) + FrameHeight : FoldedHeight) + (_nextButton.Active ? ButtonRowHeight : 0);

    private float GetTextHeight(float width)
    {
        // Font size and line height are not in the key. If they changed while the popup lives, the
        // stored heights would be out of date.
        var key = (_descriptionText.Text, width);
        if (!_textHeights.TryGetValue(key, out var height))
            _textHeights[key] = height = _descriptionText.HeightFor(width - 2 * TextMargin);
        return height;
    }

    /// <summary>One of the two who will fight, cut out of paper.</summary>
    private sealed class Opponent(Character who) : SceneObject
    {
        public override void Paint(SKCanvas canvas) => Portrait.Paint(canvas, who, -Width / 2, -Height / 2, Width);
    }

    /// <summary>The teacher looks over the sheet's lower edge, as large as the room under the text allows.</summary>
    private sealed class Teacher(Character who) : SceneObject
    {
        public override void Paint(SKCanvas canvas)
        {
            // The portrait is larger than its room and starts 2 below the top. At a height of 100
            // it is 110 large, and the clip cuts off its lowest 12.
            var size = Height * 1.1f;
            canvas.Save();
            canvas.ClipRect(new(-Width / 2, -Height / 2, Width / 2, Height / 2));
            Portrait.Paint(canvas, who, -Width / 2, -Height / 2 + 2, size);
            // Ends the clip before the name is drawn, so only the portrait is cut.
            canvas.Restore();
            canvas.Text(who.Name, size + 6 - Width / 2, Height * 0.14f, Lettering.Title(24), Inks.Ink);
        }
    }
}
