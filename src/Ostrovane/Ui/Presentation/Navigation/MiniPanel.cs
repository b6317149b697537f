/*
 * Builds the mini panels in code and registers them as templates under two paths. Each factory
 * wires a stats component to its images and texts and hands it, with two card areas, to the
 * constructor. That one chooses the wide or narrow form, places the parts and joins title, stats
 * and rows under one ParentNav. MakeRoom can be called again later to shift the head.
 */
using Ostrovane.Art;
using SkiaSharp;
using static Ostrovane.Model.RuleIcon.IconType;

namespace Ostrovane.Ui;

/// <summary>The small panel of a character who is not displayed: face, numbers and two rows of cards.</summary>
internal sealed class MiniPanel : SceneObject
{
    public const string FighterPath = "Prefabs/Navigation/FighterCardAreaMini";
    public const string EnemyStagePath = "Prefabs/Navigation/EnemyStageCardAreaMini";

    private const float NumbersHeight = 27;
    private const float Margin = 6;

    /// <summary>More cards lie so close here that a tap shows all of them.</summary>
    private const int MostTappedSingly = 5;

    private readonly MiniHeader _header = new() { HitTarget = true, Components = [Clickable.Tapped()] };
    private readonly SceneObject _stats;
    private readonly AreaLabel _firstLabel;

    /// <summary>Three or four panels would have to shrink until nothing can be read: they are narrow and high instead.</summary>
    private readonly bool _isNarrow;

    private MiniPanel(TitleNav.TitleType type, NavigationComponent statsNav, SmallStat[] stats,
        params (string Name, SKColor Spot, CardAreaNav.CardArea Area)[] areas)
    {
        var count = GameManager.Find().GetFighters().Count;
        // The displayed fighter has no panel but the enemy has one, so while a fighter is
        // displayed there are as many panels as fighters. Dividing the board's starting width by
        // that count lets the narrow ones fill it exactly.
        _isNarrow = count > 2;
        Size = _isNarrow ? (BoardContainer.STARTING_WIDTH / count, 192) : (300, 150);
        Anchor = (0, 0.5f);

        var ground = new MiniGround { Stretch = true };
        var labels = areas.Select(area => new AreaLabel(area.Name, area.Spot) { Anchor = (0, 1) }).ToArray();
        var rows = areas.Select(area => new SceneObject
        {
            Components =
            [
                new CardAreaNav { _cardAreaType = area.Area, _zoomSingleThreshold = MostTappedSingly },
                new CardLineLayout { _padding = 3 },
            ],
        }).ToArray();
        for (var i = 0; i < areas.Length; i++)
            Place(labels[i], rows[i], i);
        _firstLabel = labels[0];
        // The title reports through _print whom it shows. Ground and header follow; the first
        // label takes the colour only for a fighter, while the enemy's keeps the one its factory
        // gave.
        var title = new TitleNav
        {
            _titleType = type,
            _titleText = _header,
            _titleTap = _header,
            _print = who =>
            {
                ground.Spot = who.Spot;
                _header.Who = who;
                if (type == TitleNav.TitleType.Fighter)
                    _firstLabel.Spot = who.Spot;
            },
        };
        _stats = new SceneObject { Children = stats, Components = [statsNav] };
        var left = 0f;
        // Each stat begins where the one before ends. The sum becomes the width that MakeRoom
        // takes off the name.
        foreach (var stat in stats)
        {
            stat.At(left, 0, stat.Width, NumbersHeight);
            left += stat.Width;
        }
        _stats.Size = (left, NumbersHeight);

        _header.At(2, 0, Width - 4, _isNarrow ? 50 : 30);
        // ParentNav reads a NavigationComponent from each entry without a null check, so only
        // objects that carry one belong here. Labels and ground are added as plain children.
        SceneObject[] panels = [new SceneObject { Stretch = true, Children = [_header], Components = [title] }, _stats, .. rows];
        Add(new Flattened { Stretch = true, Children = [ground] });
        foreach (var part in panels.Concat(labels))
            Add(part);
        // Needs the width of the stats and the first label's height position, so it runs after
        // both are set.
        MakeRoom(0, 0);
        Add(new ParentNav { _isFighter = type == TitleNav.TitleType.Fighter, _childNavObjects = panels });
    }

    public static void Register()
    {
        Resources.AddTemplate(FighterPath, CreateFighter);
        Resources.AddTemplate(EnemyStagePath, CreateEnemyAndStage);
    }

    /// <summary>Keeps so much free at the ends of the head.</summary>
    public void MakeRoom(float left, float right)
    {
        _header.Indent = left;
        // In the wide form name and stats share a line: 40 kept free on the right shortens the
        // name by 40 and moves the stats 40 to the left. In the narrow form the stats lie lower
        // and cost the name nothing.
        _header.NameWidth = Width - 2 * Margin - MiniHeader.NameAt - (_isNarrow ? 0 : _stats.Width) - left - right;
        _stats.At(Width - Margin - _stats.Width - right, _isNarrow ? 22 : 0, _stats.Width, NumbersHeight);
        if (!_isNarrow)
            _firstLabel.Position = (Margin + 2 + left, _firstLabel.Position.Y);
    }

    /// <summary>Two areas side by side under their names, or one above the other with the names turned upright.</summary>
    private void Place(AreaLabel label, SceneObject row, int index)
    {
        if (_isNarrow)
        {
            // Rows start at 53 and 122. Each is 66 high, which leaves 3 between them and ends the
            // second at 188 of 192.
            var top = 53 + index * 69;
            label.Rotation = 90;
            // Turned by 90 degrees, the label's width of 64 runs along the height of its row.
            label.Size = (64, label.Height);
            label.Position = (13, -top - 65);
            row.At(25, top, Width - 29, 66);
            return;
        }
        // At a width of 300 the pitch is 150: the rows start at 6 and 156, are 141 wide and end at
        // 147 and 297.
        var pitch = Width / 2;
        label.Position = (Margin + 2 + index * pitch, -43);
        row.At(Margin + index * pitch, 55, pitch - 9, 91);
    }

    private static MiniPanel CreateFighter()
    {
        // One SmallStat serves as image and its Value as the number. The order in the array below
        // is the order from left to right.
        SmallStat health = new(Health, 51), power = new(Power, 42), defense = new(DefenseBlank, 42);
        var stats = new FighterStatsNav
        {
            _healthImage = health,
            _healthText = health.Value,
            _powerImage = power,
            _powerText = power.Value,
            _punchDefenseImage = defense,
            _defenseText = defense.Value,
        };
        return new MiniPanel(TitleNav.TitleType.Fighter, stats, [health, power, defense],
            ("IN PLAY", Inks.Success, CardAreaNav.CardArea.FighterPlay), ("THREAT", Inks.Danger, CardAreaNav.CardArea.FighterThreat));
    }

    private static MiniPanel CreateEnemyAndStage()
    {
        // No power here, so the stats are narrower and the name gets more room.
        SmallStat health = new(Health, 51), defense = new(DefenseBlank, 42);
        var stats = new BossStatsNav
        {
            _healthImage = health,
            _healthText = health.Value,
            _punchDefenseImage = defense,
            _defenseText = defense.Value,
        };
        return new MiniPanel(TitleNav.TitleType.Enemy, stats, [health, defense],
            ("ENEMY", Inks.Danger, CardAreaNav.CardArea.EnemyPlay), ("STAGE", StageBand.Teal, CardAreaNav.CardArea.StagePlay));
    }
}
