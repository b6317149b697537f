/*
 * Builds a table that marks what has been achieved, with a column for each fighter or boss. The
 * two factory methods turn the game's models into groups of rows, and each row can tell for a
 * column index whether its mark is earned. The constructor fits the table to the current screen,
 * adds faces and marks as children and records where each line of text belongs. Paint draws
 * stripes, headings and names from those records, so both must use the same measures. Measures and
 * marks are settled once, and a new window size or new progress needs a new grid.
 */
using Ostrovane.Art;
using SkiaSharp;
using static Ostrovane.Game.AchievementsModel;

namespace Ostrovane.Ui;

/// <summary>A table of stars: a column for each fighter or boss, rows in groups. What is held back in test has neither.</summary>
internal sealed class AchievementsGrid : SceneObject
{
    private const float HeadHeight = 69;
    private const float NamesWidth = 246;
    private const float GroupHeight = 17.5f;
    private const float SmallestRow = 18.25f;
    private const float SmallestColumn = 63.4f;
    /// <summary>
    /// Kept free above the grid, in units of the screen and not of the scaled grid. The heading
    /// band of AchievementsPopup, up to 60 high, fits in it.
    /// </summary>
    private const float Top = 66;

    private readonly string[] _columns;
    private readonly float _columnWidth;
    private readonly float _rowHeight;
    /// <summary>
    /// Headings and rows from top to bottom. Top is counted from the upper edge of the grid, before
    /// scaling.
    /// </summary>
    private readonly List<(string Text, float Top, bool IsGroup)> _rows = [];

    private AchievementsGrid(string[] columns, Group[] groups)
    {
        _columns = columns;
        var screen = Host.Current.Scene.Root;
        var rows = groups.Sum(group => group.Rows.Count);
        var headings = HeadHeight + groups.Length * GroupHeight + 6;
        // The largest scale at which the table fits both ways with its smallest rows and columns.
        // Take 10 columns and 30 rows in 3 groups on a screen of 1334 by 750: headings are 127.5,
        // the height allows 684 / 675 = 1.013 and the width 1324 / 880 = 1.505, so the height
        // decides and the rows stay at 18.25.
        var scale = Math.Min(
            (screen.Height - Top) / (headings + rows * SmallestRow), (screen.Width - 10) / (NamesWidth + columns.Length * SmallestColumn));

        // A narrow screen has height to spare: the rows share it.
        _rowHeight = Math.Min(1.6f * SmallestRow, ((screen.Height - Top) / scale - headings) / rows);
        Scale = Vector.Uniform(scale);
        // Spare width goes to the columns, up to 2.6 times the smallest. In the example above that
        // is (1334 / 1.013 - 256) / 10, about 106 for each.
        _columnWidth = Math.Min(2.6f * SmallestColumn, (screen.Width / scale - NamesWidth - 10) / columns.Length);
        Pivot = AnchorMin = AnchorMax = (0, 1);
        Size = (NamesWidth + columns.Length * _columnWidth, headings + rows * _rowHeight);
        Position = (0, -Top);

        foreach (var (i, face) in columns.Select(Face).Index())
            Add(new Image { Sprite = face, HitTarget = false }
                .At(NamesWidth + (i + 0.5f) * _columnWidth - face.Size.X / 2, -1.5f, face.Size.X, face.Size.Y));

        // Runs through the same heights that Size was summed from, and ends 6 above the lower
        // edge. A change to the height of a heading or row has to be made in both places.
        var top = HeadHeight;
        foreach (var group in groups)
        {
            _rows.Add((group.Name, top, true));
            top += GroupHeight;
            foreach (var row in group.Rows)
            {
                AddRow(row, top);
                top += _rowHeight;
            }
        }
    }

    /// <summary>
    /// The explanation is attached to the special victories alone. The other rows leave Explain
    /// null and so get no sign to tap.
    /// </summary>
    public static AchievementsGrid CreateByFighters(Action<SpecialVictories> explain)
    {
        var achievements = GetInstance();
        // The rows look up fighters by column index, so the column names must be made from this
        // same array in the same order.
        var fighters = Available<FighterModel.FighterId>(achievements.IsInTest);
        var stories = StoriesManager.GetInstance();
        Group[] groups =
        [
            new("BOSSES", [.. AvailableBosses()
                .Select(boss => new Row(EnemyModel.BossDisplayNames[(int)boss], i => achievements.IsAchieved(fighters[i], boss)))]),
            new("STAGES", [.. Available<StageModel.StageId>(achievements.IsInTest)
                .Select(stage => new Row(StageModel.DisplayNames[(int)stage], i => achievements.IsAchieved(fighters[i], stage)))]),
            new("STORIES", [new Row("HERO STORY", i => stories.IsHeroStoryComplete((int)fighters[i])),
                .. Available<TeamStoryModel.StoryId>(achievements.IsInTest)
                    .Select(story => new Row(TeamStoryModel.DisplayNames[(int)story], i => achievements.IsAchieved(fighters[i], story)))]),
            new("SPECIAL VICTORIES", [.. Enum.GetValues<SpecialVictories>()
                .Select(victory => new Row(NameOf(victory), i => achievements.IsAchieved(fighters[i], victory), () => explain(victory)))]),
        ];
        // A group without rows is dropped, as its heading would still take up height.
        return new([.. fighters.Select(id => FighterModel.DisplayNames[(int)id])], [.. groups.Where(group => group.Rows.Count > 0)]);
    }

    /// <summary>
    /// The FIGHTERS group asks for the same pairs as BOSSES in the other grid, with rows and
    /// columns exchanged. Here the column index picks the boss, so the names and the lookups share
    /// one array.
    /// </summary>
    public static AchievementsGrid CreateByBosses()
    {
        var achievements = GetInstance();
        var bosses = AvailableBosses();
        return new([.. bosses.Select(boss => EnemyModel.BossDisplayNames[(int)boss])],
        [
            new("FIGHTERS", [.. Available<FighterModel.FighterId>(achievements.IsInTest)
                .Select(fighter => new Row(FighterModel.DisplayNames[(int)fighter], i => achievements.IsAchieved(fighter, bosses[i])))]),
            new("STAGES", [.. Available<StageModel.StageId>(achievements.IsInTest)
                .Select(stage => new Row(StageModel.DisplayNames[(int)stage], i => achievements.IsAchieved(bosses[i], stage)))]),
        ]);
    }

    public override void Paint(SKCanvas canvas)
    {
        // Moves the origin from the middle to the upper left corner, from which the children were
        // placed too.
        canvas.Translate(-Width / 2, -Height / 2);
        for (var i = 0; i < _columns.Length; i++)
            Column(canvas, NamesWidth + i * _columnWidth, _columns[i], isLight: i % 2 == 0);
        foreach (var (text, top, isGroup) in _rows)
        {
            if (isGroup)
            {
                var lettering = Lettering.Title(14.5f, spacing: 1);
                canvas.Tape(SKRect.Create(26, top + 1, lettering.Measure(text) + 22, 15), Inks.Blue.Readable().Ground);
                canvas.Text(text, 37, top + 8.5f, lettering, Inks.Bone);
                continue;
            }
            // Rows lie between 18.25 and about 29.2 high, and only those stretched beyond 24 have
            // room for the larger letters.
            canvas.Text(text, 34, top + _rowHeight / 2, new Lettering(_rowHeight > 24 ? 18 : 15, 700, 80).Fit(text, 206), Inks.Bone);
            canvas.Box(SKRect.Create(26, top + _rowHeight, Width - 26, 1), Inks.Line.Faint(0.7f));
        }
    }

    /// <summary>A picture of its own: the grid slides, and a row of faces takes too long to be painted in every frame.</summary>
    private static Sprite Face(string name) => new(name, (50.4f, 47), canvas =>
    {
        // The portrait is 53 wide and the box 47.4, so it is clipped to the box. The frame comes
        // after Restore, or the clip would cut off its outer edge.
        var (who, box) = (Cast.Find(name), SKRect.Create(1.5f, 1.5f, 47.4f, 44));
        canvas.Save();
        canvas.ClipRect(box);
        canvas.Box(box, who.Spot);
        Portrait.Paint(canvas, who, box.Left - 3, box.Top + 1, 53, rim: 5, shadow: 4);
        canvas.Restore();
        canvas.Frame(box, Inks.Ink, 3, 2);
    });

    private void Column(SKCanvas canvas, float left, string name, bool isLight)
    {
        if (isLight)
            canvas.Box(SKRect.Create(left, 0, _columnWidth, Height), SKColors.White.Faint(0.035f));
        var middle = left + _columnWidth / 2;
        var lines = name.Length > 7 ? name.Split(' ') : [name];
        for (var i = 0; i < lines.Length; i++)
            canvas.Text(lines[i], middle, 55 + i * 14, new Lettering(14.5f, 800, 75), Inks.Bone, SKTextAlign.Center);
    }

    private void AddRow(Row row, float top)
    {
        _rows.Add((row.Name, top, false));
        // A mark is 4 larger than its row is high and starts 2 above it, so marks of neighbouring
        // rows overlap a little.
        var size = _rowHeight + 4;
        var (earned, missing) = (Resources.Load<Sprite>("Sprites/UI/Earned"), Resources.Load<Sprite>("Sprites/UI/Missing"));
        for (var i = 0; i < _columns.Length; i++)
        {
            var image = new Image { HitTarget = false }.At(NamesWidth + (i + 0.5f) * _columnWidth - size / 2, top - 2, size, size);
            Add(image);
            image.Add(new Achievement { _image = image, _onSprite = earned, _offSprite = missing });
            image.Get<Achievement>()!.Show("", row.IsOn(i));
        }
        if (row.Explain != null)
            Add(new InfoSign { OnClick = row.Explain, Components = [new ButtonSound()] }.At(26, top, 212, _rowHeight));
    }

    /// <summary>
    /// Enum.GetValues sorts by value, so rows and columns follow the numbers of the ids.
    /// </summary>
    private static T[] Available<T>(Func<T, bool> isInTest) where T : struct, Enum => [.. Enum.GetValues<T>().Where(id => !isInTest(id))];

    /// <summary>
    /// The test flag is kept by enemy, so each boss is first turned into its enemy id.
    /// </summary>
    private static EnemyModel.BossId[] AvailableBosses() =>
        Available<EnemyModel.BossId>(boss => GetInstance().IsInTest(EnemyModel.GetEnemyId(boss)));

    /// <summary>What its description has in bold.</summary>
    private static string NameOf(SpecialVictories victory) => SpecialVictoryDescriptions[(int)victory].Split("<b>")[1].Split("</b>")[0];

    private sealed record Group(string Name, IReadOnlyList<Row> Rows);

    /// <summary>
    /// IsOn takes the index of a column. AddRow asks it once for each column while the grid is
    /// built, not on every paint.
    /// </summary>
    private sealed record Row(string Name, Func<int, bool> IsOn, Action? Explain = null);

    /// <summary>Covers the name of a row, which has more to tell.</summary>
    private sealed class InfoSign : Button
    {
        public override void Paint(SKCanvas canvas) =>
            canvas.Icon("Information", Width / 2 - 12, 0, 16, State == ButtonState.Hovered ? Inks.Gold : Inks.Ash);
    }
}
