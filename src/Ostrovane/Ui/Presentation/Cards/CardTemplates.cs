/*
 * Registers a factory for each card template under one folder path; a factory makes a new view
 * component and hands it to Create. Create builds the object tree that the card families share
 * and, while doing so, stores the nodes in the view's fields, which is how the view reaches its
 * parts afterwards. The variants for fighters, rules, Juan and the wired general prepare marks of
 * their own, keep them in the view too, and pass them on to be placed in the mark layer. A view's
 * _markPlace has to be set before Create, which reads it once to decide where the mark goes.
 */
using Ostrovane.Art;
using SkiaSharp;

namespace Ostrovane.Ui;

/// <summary>The templates of all card views. Families differ in the marks that their cards have.</summary>
internal static class CardTemplates
{
    /// <summary>
    /// Part of each template's key, so a card is found only under this folder and its exact name.
    /// </summary>
    private const string Folder = "Prefabs/Cards/";
    /// <summary>
    /// Ink of the second EXHAUSTED stamp. Both stamps are built for each card and kept in separate
    /// view fields, so that either can be shown alone.
    /// </summary>
    private static readonly SKColor TankGreen = new(0xFF45DB4F);

    /// <summary>
    /// The view is constructed inside each lambda, not outside it: a view holds references to the
    /// nodes of one tree, so two cards must not share one.
    /// </summary>
    public static void Register()
    {
        // These families add no marks and keep the view's own default for _markPlace, so one
        // factory body serves them all.
        foreach (var name in new[]
        {
            "DefaultCardImage", "FighterGeneralCard", "FighterGeneralCardTrueGrit", "EnemyCharacterCard", "EnemyGeneralCard",
            "StageObjectiveCard", "StageGeneralCard", "AllyRivalCard", "LootCard",
        })
            Resources.AddTemplate(Folder + name, () => Create(new CardImageComponentized()));
        // The initializer sets the place before Create runs; set afterwards, it would no longer
        // move the mark.
        Resources.AddTemplate(Folder + "FighterAttackCard", () => Create(new CardImageComponentized { _markPlace = CardMarkPlace.Seam }));
        Resources.AddTemplate(Folder + "StoryCard", () => Create(new CardImageComponentized { _markPlace = CardMarkPlace.Art }));
        Resources.AddTemplate(Folder + "StageRulesCard", () => CreateRules(new CardImageComponentized()));
        Resources.AddTemplate(Folder + "FighterCharacterCard", () => CreateFighter(new CardImageComponentized()));
        Resources.AddTemplate(Folder + "FighterCharacterCardJuan", CreateJuan);
        Resources.AddTemplate(Folder + "StageGeneralCardVurivOvarurozavo", CreateWired);
    }

    /// <summary>
    /// Field assignments are nested in the tree's initializers, so a node and the view's reference
    /// to it are the same object. The extra marks follow the first child of the mark layer, in the
    /// order given.
    /// </summary>
    private static SceneObject Create(CardImageComponentized view, params SceneObject[] marks)
    {
        // Made ahead of the tree because the mark can go into one of three layers, and the counter
        // sign becomes the picture inside the counter plate.
        var mark = view._headerBackgroundImage = new Image();
        var counterSign = view._counterBackgroundImage = new Image();
        // The mark gets just one parent. For Art it goes in the layer right after the art image,
        // for Corner in the first layer among the plates; in both cases the mark layer starts with
        // a new _attackTypeImage instead. For any other place, such as Seam, the mark itself
        // starts the mark layer and Create leaves _attackTypeImage unassigned.
        var (isArt, isCorner) = (view._markPlace == CardMarkPlace.Art, view._markPlace == CardMarkPlace.Corner);
        // Locals keep the plates for the _plates list below. Health and the three defences have a
        // layer around them as their group, while dice, power and counter are stored as group and
        // text at once: hiding _attackStats hides the dice plate itself.
        StatPlate health, dice, punch, kick, grapple, power, counter, multiple;
        // The card's face lies in a Flattened of its own, apart from the two highlights and the
        // attachments. StatPlate.IsNeeded climbs the parents only as far as that Flattened, so a
        // hidden layer between them makes a plate unneeded, but the state of the Flattened or the
        // root does not. Moving the plates out of it would change that answer.
        var root = new SceneObject
        {
            Size = (CardFace.Width, CardFace.Height),
            HitTarget = true,
            Children =
            [
                view._highlightImage = new Flattened
                {
                    Stretch = true,
                    Overflow = 48,
                    CoveredFrom = CardFace.Solid,
                    Children = [new CardHighlight(isGlowing: true) { Stretch = true }],
                },
                view._staticHighlightImage = new CardHighlight(isGlowing: false) { Stretch = true },
                new Flattened
                {
                    Stretch = true,
                    Children =
                    [
                        view._body = new CardBody { Stretch = true },
                        view._artBackgroundImage = new Image(),
                        view._componentContainer = Layer(
                            view._artImage = new Image(),
                            Layer(isArt ? [mark] : []),
                            view._chargedImage = new ChargedBolts(),
                            view._setupImage = new SetupBoard(),
                            view._rulesPanel = new RulesPanel(),
                            view._ruleText = new RuleText(),
                            new SceneObject
                            {
                                Stretch = true,
                                Size = (-2 * CardFace.Edge, 0),
                                ClipsChildren = true,
                                Children = [view._ruleIconArea = new SceneObject { Components = [new CardIconSummary()] }],
                            },
                            view._footer = new CardFooter(),
                            view._headerText = new CardTitle().At(CardFace.Edge, 0, CardFace.Width - 2 * CardFace.Edge, CardFace.Height),
                            view._frame = new CardFrame { Stretch = true },
                            view._verticalAdjustableArea = new SceneObject
                            {
                                Children =
                                [
                                    view._dividerText = new CardSubtitle().At(CardFace.Edge + 2, 9, CardFace.Width - 2 * CardFace.Edge, 0),
                                    view._uniqueTactic = new IconMark("Star", Inks.Gold),
                                ],
                            },
                            view._markLayer = Layer([isArt || isCorner ? view._attackTypeImage = new Image() : mark, .. marks]),
                            view._upgradeIcon = new UpgradeCorner { Stretch = true }),
                        view._exhaustedImage = new CardStamp("EXHAUSTED", Inks.Bone) { Stretch = true },
                        view._greenExhaustedImage = new CardStamp("EXHAUSTED", TankGreen) { Stretch = true },

                        // An exhausted figure still has its health.
                        view._plateLayer = Layer(
                            Layer(isCorner ? [mark] : []),
                            view._characterStats = Layer(view._healthText = health = new StatPlate { Icon = RuleIcon.IconType.Health }),
                            view._defenseStats = Layer(
                                view._punchDefenseText = punch = new StatPlate { Icon = RuleIcon.IconType.DefensePunch },
                                view._kickDefenseText = kick = new StatPlate { Icon = RuleIcon.IconType.DefenseKick },
                                view._grappleDefenseText = grapple = new StatPlate { Icon = RuleIcon.IconType.DefenseGrapple }),
                            view._attackStats = view._attackText = dice = new StatPlate { Icon = RuleIcon.IconType.AttackWhite },
                            view._powerStats = view._powerText = power = new StatPlate { Icon = RuleIcon.IconType.Power },
                            view._counterStat = view._counterText = counter = new StatPlate { Picture = counterSign },
                            view._multipleText = multiple = new StatPlate { IsBone = true }),
                        view._discardedObject = new CardStamp("DISCARDED", Inks.Bone) { Stretch = true },
                    ],
                },
                view._attachmentArea = new SceneObject { Size = (76, 280) },
            ],
            Components = [view, new CardReveal(), Clickable.Tapped()],
        };
        // A factory rather than an object, since each attachment needs its own image; 76 wide, it
        // fills the width of _attachmentArea.
        view._attachmentPrefab = () => new Image { Size = (76, 76), Components = [Clickable.Tapped()] };
        // Dice come second here but after the defences in the tree, so code that walks this list
        // must not rely on the order of the children.
        view._plates = [health, dice, punch, kick, grapple, power, counter, multiple];
        return root;
    }

    /// <summary>
    /// The charging sign and its number come before the caller's marks. The sign is centred on
    /// (438, 66); the number's box runs from 408 to 498 and from 40 to 140, so its middle (453, 90)
    /// lies to the lower right of the sign's.
    /// </summary>
    private static SceneObject CreateFighter(CardImageComponentized view, params SceneObject[] marks) => Create(view,
    [
        view._chargingImage = Sign(RuleIcon.IconType.Power, 438, 66, 96),
        view._chargingText = new Label { Color = Inks.Bone, Weight = 900, FontWidth = 75, OutlineWidth = 11 }.At(408, 40, 90, 100),
        .. marks,
    ]);

    /// <summary>The front of a rules card has no title: the stage's terrain is named there instead.</summary>
    private static SceneObject CreateRules(CardImageComponentized view) => Create(view, view._terrainBackgroundImage = new TitleBand
    {
        Children =
        [
            view._terrainImage = new Image().At(14, 5, 60, 60),
            view._terrainText = new Label
            {
                Color = Inks.Bone,
                FontSize = 44,
                Weight = 900,
                FontWidth = 75,
                Lean = true,
                Align = SKTextAlign.Left,
            }.At(86, 0, 280, 70),
        ],
    }.At(CardFace.Edge, 24, 390, 70));

    /// <summary>
    /// The two shells are both fields of the view and marks of the card, so that what the view does
    /// to them shows in the tree.
    /// </summary>
    private static SceneObject CreateJuan()
    {
        // With centres 50 apart and a size of 80 the shells overlap by 30: the first spans 14 to
        // 94, the second 64 to 144.
        var (first, second) = (Sign(RuleIcon.IconType.ShotgunAmmo, 54, 150, 80), Sign(RuleIcon.IconType.ShotgunAmmo, 104, 150, 80));
        var view = new CardImageJuan { _shotgunAmmo1 = first, _shotgunAmmo2 = second };
        // Has to come before the counter is cleared, because Create assigns _counterText itself.
        // The plate stays in _counterStat and _plates; only the way to write a number through
        // _counterText is gone.
        var card = CreateFighter(view, first, second);

        // The shells are its counter: a plate without a number stays away.
        view._counterText = null;
        return card;
    }

    /// <summary>
    /// The same labels go to the view's fields and to the mark layer, as with Juan's shells.
    /// </summary>
    private static SceneObject CreateWired()
    {
        var (a, b, c) = (Wire("A", Inks.Danger, 50), Wire("B", Inks.Gold, 120), Wire("C", Inks.Success, 190));
        return Create(new CardImageVurivOvarurozavo { _wireImageA = a, _wireImageB = b, _wireImageC = c }, a, b, c);

        // Takes the centre as x: 50, 120 and 190 give boxes from 20 to 80, 90 to 150 and 160 to
        // 220, with 10 free between them. The ink given colours the outline, not the letter.
        static SceneObject Wire(string letter, SKColor ink, float x) => new Label(letter)
        {
            Color = Inks.Ink,
            FontSize = 40,
            Weight = 900,
            FontWidth = 75,
            OutlineWidth = 12,
            OutlineColor = ink,
        }.At(x - 30, 180, 60, 60); // Under a title of two lines.
    }

    /// <summary>
    /// Converts a centre to the upper left corner that At expects: (438, 66) with size 96 is placed
    /// at (390, 18).
    /// </summary>
    private static RuleGlyph Sign(RuleIcon.IconType icon, float x, float y, float size) =>
        new RuleGlyph(icon).At(x - size / 2, y - size / 2, size, size);

    /// <summary>
    /// Without children it still gives an empty layer, so the unused places for the mark need no
    /// special case in the tree.
    /// </summary>
    private static SceneObject Layer(params SceneObject[] children) => new() { Stretch = true, Children = children };
}
