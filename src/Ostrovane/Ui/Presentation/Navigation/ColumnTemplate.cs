/*
 * Puts together the object tree of the column and wires its panels to the widgets they fill.
 * Create makes a fighter side and an enemy side in the same place, with one pair of arrows and an
 * edge, and gives the sides and the board's panels to the NavContainer. Each side consists of a
 * title and fixed parts, and its ParentNav receives the objects that carry a NavigationComponent.
 * The positions are plain numbers for a column of the starting width, so a change to one part
 * usually calls for moving its neighbours.
 */
using Ostrovane.Art;
using SkiaSharp;
using static Ostrovane.Model.RuleIcon.IconType;
using static Ostrovane.Ui.CardAreaNav.CardArea;

namespace Ostrovane.Ui;

/// <summary>Builds the column beside the board: a fighter's panels, and the enemy's with the stage's below them.</summary>
internal static class ColumnTemplate
{
    private const float Width = NavContainer.STARTING_WIDTH;
    private const float BannerHeight = 118;
    private const float CardWidth = 110;
    private const float EnemyCardWidth = 132;
    private const float EnemyPileWidth = 84;

    /// <summary>The panels on the board's side are refreshed with the column's.</summary>
    public static SceneObject Create(SceneObject[] boardPanels)
    {
        // One pair for both sides: who clicks on quickly stays on the same thing.
        TapeIcon previous = new("MenuLeft"), next = new("MenuRight");
        // The arrows stand outside both sides, so hiding a side does not hide them. The pair
        // measures 38 + 32 = 70 by 44, the size that ColumnArrows.Align keeps.
        var arrows = Middle(new ColumnArrows { Children = [previous.At(0, 0, 32, 44), next.At(38, 0, 32, 44)] });
        SceneObject[] sides = [CreateFighterSide(previous, next), CreateEnemySide()];
        var edge = new Image { Color = Inks.Ink, Size = (5, 0) };
        return new SceneObject
        {
            Name = "NavContainer",
            AnchorMin = (0.5f, 0),
            AnchorMax = (0.5f, 1),
            Size = (Width, 0),
            HitTarget = true,
            Children = [.. sides, arrows, edge],
            Components = [new NavContainer { _navObjects = [.. sides, .. boardPanels], _edge = edge }, new Canvas()],
        };
    }

    private static SceneObject CreateFighterSide(SceneObject previous, SceneObject next)
    {
        const int gap = 4;
        // The pitch is 114, so five places take 5 * 114 - 4 = 566. In the upper row four are for
        // cards in play, and the discard pile fills the fifth, from 463 to 573.
        const float pitch = CardWidth + gap, left = 7, upper = 166, lower = 346;
        var height = HeightOf(CardWidth);
        // Both areas start with no width; SharedRowNav receives them together with the gap, inside
        // a row of 566.
        var threats = Area("THREAT", Inks.Danger, FighterThreat, 3, gap).At(0, 0, 0, height);
        var loot = Area("LOOT", Inks.Crate, FighterLoot, 2, gap).At(0, 0, 0, height);
        // Each tape already contains its number as a child. The panel therefore gets the tape as
        // the image and its Value as the text, and the number must not be added again.
        StatTape health = new(Health), power = new(Power);
        StatTape punch = new(DefensePunch), kick = new(DefenseKick), grapple = new(DefenseGrapple);
        // The five tapes start at 16, 128, 240, 352 and 464; the last ends at 568.
        var stats = new SceneObject
        {
            Children = [.. Row(16, 112, health, power, punch, kick, grapple)],
            Components =
            [
                new FighterStatsNav
                {
                    _healthImage = health, _healthText = health.Value, _powerImage = power, _powerText = power.Value,
                    _punchDefenseImage = punch, _punchDefenseText = punch.Value, _kickDefenseImage = kick, _kickDefenseText = kick.Value,
                    _grappleTextImage = grapple, _grappleTextDefense = grapple.Value,
                },
            ],
        }.Across(0, 104, 0, 38);

        // The rows are placed from the top, the hand and the turn buttons from the foot, so on a
        // taller column the space between them grows.
        return Side(isFighter: true,
            CreateTitle(TitleNav.TitleType.Fighter, previous, next), stats,
            Area(null, Inks.Grey, FighterPlay, 4, gap).At(left, upper, pitch * 4 - gap, height),
            Pile("DISCARD", FighterDiscard, left + pitch * 4, upper, CardWidth),
            new SceneObject
            {
                Children = [threats, loot],
                Components = [new SharedRowNav { _threatArea = threats, _lootArea = loot, _gap = gap }],
            }.At(left, lower, pitch * 5 - gap, height),
            new SceneObject
            {
                Components = [new CardAreaNav { _cardAreaType = FighterHand }, new CardHandLayout { _endCardX = -127 }],
            }.AtFoot(3, 31, 400, 171),
            TurnButtons.CreateFighter().AtFoot(410, 3, 162, 232));
    }

    private static SceneObject CreateEnemySide()
    {
        // The pile starts at 9 + 474 + 8 = 491 and ends at 575.
        const float left = 9, rowWidth = 474, pile = left + rowWidth + 8;
        StatTape health = new(Health), punch = new(DefensePunch), kick = new(DefenseKick), grapple = new(DefenseGrapple);
        var stats = new SceneObject
        {
            Children = [.. Row(70, 122, health, punch, kick, grapple)],
            Components =
            [
                new BossStatsNav
                {
                    _healthImage = health, _healthText = health.Value, _punchDefenseImage = punch, _punchDefenseText = punch.Value,
                    _kickDefenseImage = kick, _kickDefenseText = kick.Value,
                    _grappleTextImage = grapple, _grappleTextDefense = grapple.Value,
                },
            ],
        }.Across(0, 104, 0, 38);
        // One band serves two panels: TitleNav writes the stage's name into it and StageDangerNav
        // receives it for the danger count.
        var stageName = new StageBand { Stretch = true };
        var stage = new SceneObject
        {
            Children = [stageName, new SceneObject { Components = [new StageDangerNav { _band = stageName }] }],
            Components = [new TitleNav { _titleType = TitleNav.TitleType.Stage, _titleText = stageName }],
        };

        // The enemy's and the stage's buttons get the same place at the foot, so they would cover
        // each other if both were active.
        return Side(isFighter: false,
            CreateTitle(TitleNav.TitleType.Enemy), stats,
            Area(null, Inks.Danger, EnemyPlay, 4, 10).At(left, 168, rowWidth, HeightOf(EnemyCardWidth)),
            Pile("DISCARD", EnemyDiscard, pile, 168, EnemyPileWidth),
            stage.Across(0, 372, 0, 40),
            Area(null, Inks.Grey, StagePlay, 4, 10).At(left, 424, rowWidth, HeightOf(EnemyCardWidth)),
            Pile(null, StageDiscard, pile, 424, EnemyPileWidth),
            TurnButtons.CreateEnemy().AtFoot(26, 16, 530, 90), TurnButtons.CreateStage().AtFoot(26, 16, 530, 90));
    }

    /// <summary>Only objects with a panel take part in the refreshes; the others are the decoration around them.</summary>
    private static SceneObject Side(bool isFighter, SceneObject title, params SceneObject[] parts) => new()
    {
        Stretch = true,
        Children = [title, Middle(parts)],
        Components =
        [
            new ParentNav
            {
                // The search goes through nested objects as well, so the threat and loot areas are
                // listed beside the row that contains them. A part without a NavigationComponent
                // in it is laid out but not listed.
                _isFighter = isFighter,
                _childNavObjects = [title, .. parts.SelectMany(PanelsIn)],
            },
        ],
    };

    private static IEnumerable<SceneObject> PanelsIn(SceneObject part) =>
        part.AllInChildren<NavigationComponent>().Select(panel => panel.Object);

    /// <summary>On wide screens the column grows and its parts stay together.</summary>
    private static SceneObject Middle(params SceneObject[] parts) => new()
    {
        AnchorMin = (0.5f, 0),
        AnchorMax = (0.5f, 1),
        Size = (Width, 0),
        Children = parts,
    };

    /// <summary>
    /// Only the fighter's title gets the arrows; for the enemy they stay null.
    /// </summary>
    private static SceneObject CreateTitle(TitleNav.TitleType type, SceneObject? previous = null, SceneObject? next = null)
    {
        var isFighter = type == TitleNav.TitleType.Fighter;
        var wall = new ColumnWall { Stretch = true, HasHand = isFighter };
        var banner = new Image().Across(0, 0, 0, BannerHeight);
        var name = new NameTape().At(246, 14, 270, 62);
        // Stands here and not in Area, whose in-play rows get no name, so that Print can recolour
        // it. At 154 from the top it lies 12 above the fighter's row at 166, like the labels made
        // by Label.
        var playArea = new AreaLabel(isFighter ? "IN PLAY" : "ENEMY IN PLAY", Inks.Danger)
        {
            Anchor = (0, 1),
            Position = (isFighter ? 7 : 9, -154),
        };
        return new SceneObject
        {
            Stretch = true,
            Children =
            [
                new Flattened { Stretch = true, IsOpaque = true, Children = [wall] },
                banner,
                Middle(name, playArea),
            ],
            Components =
            [
                new TitleNav
                {
                    _titleType = type,
                    _titleImage = banner,
                    _titleText = name,
                    _previousImage = previous,
                    _nextImage = next,
                    _print = Print,
                },
            ],
        };

        // Handed to TitleNav as a callback with the character to show. The wall follows on both
        // sides, while the label keeps its danger colour on the enemy's.
        void Print(Character who)
        {
            wall.Who = who;
            if (isFighter)
                playArea.Spot = who.Spot;
        }
    }

    private static IEnumerable<SceneObject> Row(float left, float pitch, params SceneObject[] parts) =>
        parts.Select((part, i) => part.At(left + i * pitch, 0, 104, 38));

    /// <summary>A row with places for so many cards.</summary>
    private static SceneObject Area(string? name, SKColor spot, CardAreaNav.CardArea area, int places, int gap)
    {
        var panel = new CardAreaNav { _cardAreaType = area };
        // Sets the tap threshold to places + 2, so a row with 3 places opens as a whole from six
        // cards on.
        panel.SetPlaces(places);
        var cards = new SceneObject { Stretch = true, Components = [panel, new CardLineLayout { _padding = gap }] };
        // The label is a sibling of the cards, not a child: CardAreaNav hides its own object when
        // the area does not apply, and the label is unaffected by that.
        return new SceneObject { Children = [.. Label(name, spot), cards] };
    }

    private static SceneObject Pile(string? name, CardAreaNav.CardArea area, float left, float top, float cardWidth)
    {
        var place = new PilePlace { Stretch = true };
        // Setting the count also sets that of the place below and switches the disc on or off, so
        // the layout needs to know only this object. It starts inactive to match a count of zero.
        var count = new PileCount(place) { Size = (42, 42), Anchor = (0.5f, 0), Position = (0, 28), Active = false };
        // With a threshold of 1 a single card zooms alone, and from two cards on a tap shows the
        // whole pile.
        var cards = new SceneObject
        {
            Stretch = true,
            Components = [new CardAreaNav { _cardAreaType = area, _zoomSingleThreshold = 1 }, new CardStackLayout { _count = count }],
        };
        // The order puts the outline below the cards and the number on top of them.
        return new SceneObject { Children = [.. Label(name, Inks.Grey), place, cards, count] }
            .At(left, top, cardWidth, HeightOf(cardWidth));
    }

    private static SceneObject[] Label(string? name, SKColor spot)
    {
        // Gives an empty array, not null, because the callers spread the result into their
        // children.
        if (name == null)
            return [];
        return [new AreaLabel(name, spot) { Anchor = (0, 1), Position = (0, 12) }];
    }

    /// <summary>
    /// Keeps the proportions of the card face, so that a row or pile is as high as a card of the
    /// given width.
    /// </summary>
    private static float HeightOf(float cardWidth) => cardWidth * CardFace.Height / CardFace.Width;
}
