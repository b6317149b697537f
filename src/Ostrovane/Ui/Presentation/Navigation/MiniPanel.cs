using Ostrovane.Art;
using SkiaSharp;
using static Ostrovane.Model.RuleIcon.IconType;

namespace Ostrovane.Ui;

/// <summary>The small panel of a character who is not displayed: face, numbers and two rows of cards.</summary>
internal sealed class MiniPanel : SceneObject
{
    public const string FighterPath = "Prefabs/Navigation/FighterCardAreaMini";
    public const string EnemyStagePath = "Prefabs/Navigation/EnemyStageCardAreaMini";

    private const float HeaderHeight = 30;
    private const float Margin = 6;

    private static readonly SKColor StageSpot = new(0xFF4C8C9B);

    private readonly MiniHeader _header = new() { HitTarget = true, Components = [new Clickable { _sound = SoundManager.UIAudio.ClickShort }] };
    private readonly SceneObject _stats;
    private readonly AreaLabel _firstLabel;

    private MiniPanel(TitleNav.TitleType type, NavigationComponent statsNav, SmallStat[] stats,
        params (string Name, SKColor Spot, CardAreaNav.CardArea Area)[] areas)
    {
        var pitch = PanelSize.X / 2;
        Size = PanelSize;
        Anchor = (0, 0.5f);

        var ground = new MiniGround { Stretch = true };
        var labels = areas.Select((area, i) => new AreaLabel(area.Name, area.Spot) { Anchor = (0, 1), Position = (Margin + 2 + i * pitch, -43), Scale = Vector.Uniform(1.2f) }).ToArray();
        _firstLabel = labels[0];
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
        _stats = new SceneObject { Children = stats, Components = [statsNav] }.At(0, 0, PanelSize.X, HeaderHeight - 3);
        var right = PanelSize.X - Margin;
        foreach (var stat in stats.Reverse())
            stat.At(right -= stat.Width, 0, stat.Width, HeaderHeight - 3);

        SceneObject[] panels =
        [
            new SceneObject { Stretch = true, Children = [_header.At(2, 0, PanelSize.X - 4, HeaderHeight)], Components = [title] },
            _stats,
            .. areas.Select((area, i) => new SceneObject
            {
                Components = [new CardAreaNav { _cardAreaType = area.Area }, new CardLineLayout { _padding = 3 }],
            }.At(Margin + i * pitch, 55, pitch - 9, 91)),
        ];
        Add(new Flattened { Stretch = true, Children = [ground] });
        foreach (var part in panels.Concat(labels))
            Add(part);
        MakeRoom(0, 0);
        Add(new ParentNav { _isFighter = type == TitleNav.TitleType.Fighter, _childNavObjects = panels });
    }

    public static Vector PanelSize { get; } = (300, 150);

    public static void Register()
    {
        Resources.AddTemplate(FighterPath, CreateFighter);
        Resources.AddTemplate(EnemyStagePath, CreateEnemyAndStage);
    }

    /// <summary>Keeps so much free at the ends of the head.</summary>
    public void MakeRoom(float left, float right)
    {
        _header.Indent = left;
        _firstLabel.Position = (Margin + 2 + left, _firstLabel.Position.Y);
        _header.NameWidth = PanelSize.X - 2 * Margin - MiniHeader.NameAt - _stats.Children.Sum(stat => stat.Width) - left - right;
        _stats.Position = (PanelSize.X / 2 - right, _stats.Position.Y);
    }

    private static MiniPanel CreateFighter()
    {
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
        SmallStat health = new(Health, 51), defense = new(DefenseBlank, 42);
        var stats = new BossStatsNav { _healthImage = health, _healthText = health.Value, _punchDefenseImage = defense, _defenseText = defense.Value };
        return new MiniPanel(TitleNav.TitleType.Enemy, stats, [health, defense],
            ("ENEMY", Inks.Danger, CardAreaNav.CardArea.EnemyPlay), ("STAGE", StageSpot, CardAreaNav.CardArea.StagePlay));
    }
}
