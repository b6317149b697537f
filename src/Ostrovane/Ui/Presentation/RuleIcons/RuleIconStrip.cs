namespace Ostrovane.Ui;

/// <summary>The icon objects of one side of a card, flowed into centred rows.</summary>
internal sealed class RuleIconStrip
{
    private const float IconBox = 100;
    private const float RowGap = 0.2f;

    private readonly List<SceneObject> _objects = [];

    /// <summary>The rows that the card's rules ask for, in groups that share a band; each row may wrap into several lines.</summary>
    private readonly List<List<List<SceneObject>>> _groups = [];
    private (float Width, bool IsSmall)? _laidOutFor;
    private RuleIcon.Line[] _asked = [];
    private bool _isVisible;

    /// <summary>The first object that carries each effect, by the effect's name.</summary>
    public Dictionary<string, SceneObject> Effects { get; } = [];

    public float Height { get; private set; }

    /// <summary>Takes note of what the card's rules ask for; false when they asked for the same last time.</summary>
    public bool Follow(List<RuleIcon> icons, bool isVisible)
    {
        var isSame = isVisible == _isVisible && icons.Count == _asked.Length;
        for (var i = 0; isSame && i < icons.Count; i++)
            isSame = icons[i].Content == _asked[i];
        if (!isSame)
            (_asked, _isVisible) = ([.. icons.Select(icon => icon.Content)], isVisible);
        return !isSame;
    }

    /// <summary>Updates the icons in place when they are the same, else builds them anew.</summary>
    public void Show(SceneObject parent, List<RuleIcon> icons, CardInks inks, bool isVisible)
    {
        var shown = icons.FindAll(icon => icon.HasPrefab());
        if (shown.Count != _objects.Count || !shown.Zip(_objects).All(pair => pair.First.Compare(IconOf(pair.Second).GetRuleIcon())))
            Rebuild(parent, icons, inks);
        foreach (var (icon, view) in shown.Zip(_objects))
        {
            var width = view.Width;
            IconOf(view).SetRuleIcon(icon);
            view.Active = isVisible;
            if (view.Width != width)
                _laidOutFor = null;
        }
    }

    /// <summary>Hangs the rows below the parent's upper edge, with icons as large as they may be without wrapping.</summary>
    public void Layout(SceneObject parent, bool isSmall)
    {
        if (_laidOutFor == (parent.Width, isSmall))
            return;
        _laidOutFor = (parent.Width, isSmall);

        // Three rows of the largest icons would leave nothing of a small card's picture.
        var (largest, smallest, highest) = isSmall ? (_groups.Count > 2 ? 68f : 86f, 60f, 380f) : (66f, 44f, 300f);
        var size = Math.Clamp(_groups.Select(group => parent.Width / WidthOf(group)).DefaultIfEmpty(largest).Min(), smallest, largest);
        while ((Height = Place(parent, size)) > highest && size > 34)
            size -= 2;
    }

    private void Rebuild(SceneObject parent, List<RuleIcon> icons, CardInks inks)
    {
        foreach (var view in _objects)
            view.Destroy();
        _laidOutFor = null;
        _objects.Clear();
        _groups.Clear();
        Effects.Clear();

        var row = new List<SceneObject>();
        foreach (var (index, icon) in icons.Index())
        {
            // A progress bar keeps its row to itself.
            if (icon.GetIconType() == RuleIcon.IconType.OpDivider || index > 0 && icons[index - 1].IsProgressBar())
            {
                EndRow(row);
                row = [];
            }
            if (!icon.HasPrefab())
                continue;
            var view = Resources.Create(icon.GetPrefabPath());
            view.AnchorMin = view.AnchorMax = (0.5f, 1);
            if (view is EffectBand band)
                band.Spot = inks.Spot;
            parent.Add(view, index: view switch
            {
                // Bands lie behind the icons, and the tab of a reference on the band of its effect.
                EffectBand { IsReference: true } => _objects.Count(other => other is EffectBand),
                EffectBand => 0,
                _ => null,
            });
            _objects.Add(view);
            row.Add(view);
            if (icon.GetEffectType() != RuleIcon.EffectType.None)
                Effects.TryAdd(icon.GetEffectString(), view);
        }
        EndRow(row);

        foreach (var view in _groups.Where(group => BandsOf(group).Count == 0).SelectMany(group => group).SelectMany(icons => icons))
            IconOf(view).IsOnLightPaper = !inks.IsDark;
    }

    /// <summary>A row without an effect of its own goes on with the effect above it.</summary>
    private void EndRow(List<SceneObject> row)
    {
        if (row.Count == 0)
            return;
        if (_groups.Count > 0 && BandsOf(_groups[^1]).Count > 0 && !row.Exists(icon => icon is EffectBand))
            _groups[^1].Add(row);
        else
            _groups.Add([row]);
    }

    private float Place(SceneObject parent, float size)
    {
        var top = 0f;
        foreach (var group in _groups)
            top += PlaceGroup(parent, group, size, top) + size * RowGap;
        return Math.Max(0, top - size * RowGap);
    }

    /// <summary>Returns the height of the rows with all lines that they wrap into.</summary>
    private static float PlaceGroup(SceneObject parent, List<List<SceneObject>> group, float size, float top)
    {
        var scale = size / IconBox;
        var bands = BandsOf(group);
        var (left, right) = TabsOf(bands, size);
        var room = parent.Width - left - right;
        var lines = group.SelectMany(row => Wrap(row, (room + 1) / scale)).ToList();

        var lineHeight = size * (lines.Count == 1 ? 1.3f : 1.14f);
        var height = lines.Count == 1 ? lineHeight : lines.Count * lineHeight + size * 0.12f;
        var y = -top - (height - lines.Count * lineHeight) / 2 - lineHeight / 2;
        foreach (var line in lines)
        {
            var x = -parent.Width / 2 + left + (room - line.Sum(icon => icon.Width) * scale) / 2;
            foreach (var icon in line)
            {
                icon.Scale = Vector.Uniform(scale);
                icon.Position = (x + icon.Width * scale / 2, y);
                x += icon.Width * scale;
            }
            y -= lineHeight;
        }

        foreach (var band in bands)
        {
            band.Scale = Vector.Uniform(scale);
            band.Size = (parent.Width / scale + 2 * EffectBand.Overhang * IconBox, height / scale);
            band.Position = (0, -top - height / 2);
            band.IsTabOnly = band.IsReference && bands.Count > 1;
        }
        return height;
    }

    private static List<List<SceneObject>> Wrap(List<SceneObject> row, float room)
    {
        List<List<SceneObject>> lines = [[]];
        var width = 0f;
        foreach (var icon in row.Where(icon => icon is not EffectBand))
        {
            if (width + icon.Width > room && lines[^1].Count > 0)
            {
                lines.Add([]);
                width = 0;
            }
            lines[^1].Add(icon);
            width += icon.Width;
        }
        return lines;
    }

    /// <summary>How wide the widest row of a group is, in icon sizes.</summary>
    private static float WidthOf(List<List<SceneObject>> group)
    {
        var width = group.Max(row => row.Where(icon => icon is not EffectBand).Sum(icon => icon.Width)) / IconBox;
        var (left, right) = TabsOf(BandsOf(group), 1);
        return left + width + right;
    }

    /// <summary>What the tabs of these bands take from both ends of a row with icons of this size.</summary>
    private static (float Left, float Right) TabsOf(List<EffectBand> bands, float size) => (
        bands.Exists(band => !band.IsReference) ? size * EffectBand.LeftTab : 0,
        bands.Exists(band => band.IsReference) ? size * EffectBand.RightTab : 0);

    private static List<EffectBand> BandsOf(List<List<SceneObject>> group) => [.. group.SelectMany(row => row).OfType<EffectBand>()];

    private static RuleIconImage IconOf(SceneObject view) => view.Get<RuleIconImage>()!;
}
