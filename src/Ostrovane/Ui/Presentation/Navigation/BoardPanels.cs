using static Ostrovane.Model.RuleIcon.IconType;
using static Ostrovane.Ui.CardAreaNav.CardArea;

namespace Ostrovane.Ui;

/// <summary>The panels that share the board's side while the board is zoomed out: everybody's cards, or everybody's numbers.</summary>
internal static class BoardPanels
{
    public const string FighterGroup = "Prefabs/Navigation/FighterCardAreaMini";
    public const string EnemyStageGroup = "Prefabs/Navigation/EnemyStageCardAreaMini";

    private const float GroupWidth = 300;
    private const float GroupHeight = 150;
    private const float SummaryWidth = 125;
    private const float SummaryHeight = 80;

    public static void Register()
    {
        Resources.AddTemplate(FighterGroup, CreateFighterGroup);
        Resources.AddTemplate(EnemyStageGroup, CreateEnemyStageGroup);
    }

    public static SceneObject[] Create() => [CreateCards(), CreateSummary(isFighters: false, isAbove: true), CreateSummary(isFighters: true, isAbove: false)];

    private static SceneObject CreateCards()
    {
        var area = new ScrollArea { IsHorizontal = true, Active = false, Size = (GroupWidth, GroupHeight) };
        area.Content.Size = (GroupWidth, GroupHeight);
        area.Add(new MiniCardsPanelLayout());
        area.Add(new MiniCardsPanelNav { _contentObject = area.Content, _fighterCardAreaMiniPrefab = FighterGroup, _enemyStageCardAreaMiniPrefab = EnemyStageGroup });
        return area;
    }

    private static SceneObject CreateSummary(bool isFighters, bool isAbove)
    {
        var content = new SceneObject { AnchorMin = (0, 0), AnchorMax = (0, 1), Pivot = (0, 0.5f), Position = (16, 0) };
        return new SceneObject
        {
            Active = false,
            Size = (BoardContainer.STARTING_WIDTH, SummaryHeight),
            Children = [content],
            Components =
            [
                new SummaryLayout { _isAbove = isAbove },
                new CharactersSummaryNav { _contentObject = content, _characterSummaryPrefab = CreateCharacter, _isFighters = isFighters },
            ],
        };
    }

    private static SceneObject CreateCharacter()
    {
        SummaryTile tile;
        SceneObject acted, lit, shield;
        Image token;
        Label health, defense;
        return new SceneObject
        {
            Size = (SummaryWidth, SummaryHeight),
            Children =
            [
                lit = new SummaryTile(Inks.Gold).At(5, 7, SummaryWidth - 10, 66),
                tile = new SummaryTile(Inks.Ink) { HitTarget = true, Components = [new Clickable { _sound = SoundManager.UIAudio.ClickShort }] }
                    .At(7, 9, SummaryWidth - 14, 62),
                token = new Image { HitTarget = false, KeepAspect = true }.At(14, 11, 58, 58),
                acted = new IconMark("CheckBold", Inks.Bone).At(26, 23, 34, 34),
                new IconMark("Heart", new(0xFF1A7B3F)).At(78, 12, 30, 30),
                health = Number().At(78, 12, 30, 30),
                shield = new IconMark("Shield", new(0xFF5A6472)).At(78, 41, 30, 30),
                defense = Number().At(78, 41, 30, 30),
            ],
            Components =
            [
                new CharacterSummary
                {
                    _backgroundImage = tile, _activatedImage = acted, _highlightImage = lit, _tokenImage = token,
                    _defenseImage = shield, _defenseText = defense, _healthText = health,
                },
            ],
        };

        static Label Number() => new() { FontSize = 18, Weight = 900, FontWidth = 75, Color = Inks.Bone, MinFontSize = 14 };
    }

    private static SceneObject CreateFighterGroup()
    {
        var (health, power, punch, kick, grapple) = (Stat(Health), Stat(Power), Stat(DefensePunch), Stat(DefenseKick), Stat(DefenseGrapple));
        return Group(TitleNav.TitleType.Fighter, [health, power, punch, kick, grapple], new FighterStatsNav
        {
            _healthImage = health,
            _healthText = health.Value,
            _powerImage = power,
            _powerText = power.Value,
            _punchDefenseImage = punch,
            _punchDefenseText = punch.Value,
            _kickDefenseImage = kick,
            _kickDefenseText = kick.Value,
            _grappleTextImage = grapple,
            _grappleTextDefense = grapple.Value,
        }, ("IN PLAY", Inks.Success, FighterPlay), ("THREAT", Inks.Danger, FighterThreat));
    }

    private static SceneObject CreateEnemyStageGroup()
    {
        var (health, punch, kick, grapple) = (Stat(Health), Stat(DefensePunch), Stat(DefenseKick), Stat(DefenseGrapple));
        return Group(TitleNav.TitleType.Enemy, [health, punch, kick, grapple], new BossStatsNav
        {
            _healthImage = health,
            _healthText = health.Value,
            _punchDefenseImage = punch,
            _punchDefenseText = punch.Value,
            _kickDefenseImage = kick,
            _kickDefenseText = kick.Value,
            _grappleTextImage = grapple,
            _grappleTextDefense = grapple.Value,
        }, ("ENEMY", Inks.Danger, EnemyPlay), ("STAGE", new(0xFF4C8C9B), StagePlay));
    }

    private static SceneObject Group(TitleNav.TitleType type, SmallStat[] stats, NavigationComponent statsNav,
        params (string Name, SKColor Spot, CardAreaNav.CardArea Area)[] areas)
    {
        const float pitch = GroupWidth / 2;
        var header = new MiniHeader { HitTarget = true, Components = [new Clickable { _sound = SoundManager.UIAudio.ClickShort }] };
        SceneObject[] panels =
        [
            new SceneObject { Stretch = true, Children = [header.At(2, 0, GroupWidth - 4, 30)], Components = [new TitleNav { _titleType = type, _titleText = header, _titleTap = header }] },
            new SceneObject { Children = [.. stats], Components = [statsNav] }.At(0, 0, GroupWidth, 28),
            .. areas.Select((area, i) => new SceneObject
            {
                Components = [new CardAreaNav { _cardAreaType = area.Area }, new CardLineLayout { _padding = 3 }],
            }.At(6 + i * pitch, 49, pitch - 9, 95)),
        ];
        for (var i = 0; i < stats.Length; i++)
            stats[i].At(GroupWidth - 6 - (stats.Length - i) * SmallStat.Pitch, 0, SmallStat.Pitch, 28);
        return new SceneObject
        {
            Size = (GroupWidth, GroupHeight),
            Anchor = (0, 0.5f),
            Children =
            [
                new Image { Color = Inks.Dialog }.At(2, 0, GroupWidth - 4, GroupHeight - 3),
                .. panels,
                .. areas.Select((area, i) => new AreaLabel(area.Name, area.Spot) { Anchor = (0, 1), Position = (8 + i * pitch, -41), Scale = Vector.Uniform(0.75f) }),
            ],
            Components = [new ParentNav { _isFighter = type == TitleNav.TitleType.Fighter, _childNavObjects = panels }],
        };
    }

    private static SmallStat Stat(RuleIcon.IconType icon) => new(icon);
}
