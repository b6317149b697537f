/*
 * Builds the object tree of a token and fits its pictures to the kind of token. Create makes all
 * parts and hands them to a new BoardToken; InitLook later loads the pictures that depend on the
 * token's shape. ShowHeld and ShowCovered both draw through ShowMiniTokens and differ in the area
 * they fill and the rule that places each picture. The layers get their order across tokens from
 * the canvases' sorting orders, with the rings below on no canvas of their own.
 */
using Ostrovane.Art;
using SkiaSharp;

namespace Ostrovane.Board;

// The parts of a token. Seen over all tokens: first all rings, then all faces, all small tokens, all numbers.
partial class BoardToken
{
    /// <summary>
    /// Serves as both size and spacing, so that covered tokens in a row touch without overlapping.
    /// </summary>
    private const float MiniTokenSize = 19;

    /// <summary>Where on its rim a figure has what it holds, in degrees. The third is the place of a copy mark or a bolt.</summary>
    private static readonly float[] HeldAngles = [178, 216, 140, 102, 64, 26, -12];

    internal required Image _shadowImage;
    internal required Image _highlightImage;
    internal required Image _tokenImage;
    internal required Image _exhaustedImage;
    internal required Image _greenExhaustedImage;
    internal required Image _offeredImage;
    internal required Image _targetImage;
    internal required Image _charged;
    internal required Image _chargedRim;
    internal required TokenBadge _healthBadge;
    internal required TokenBadge _woundBadge;
    internal required TokenBadge _defenseBadge;
    internal required TokenBadge _powerBadge;
    internal required SceneObject _attachedArea;
    internal required SceneObject _coveredArea;
    internal required Image _underfoot;

    /// <summary>What blinks when the token goes.</summary>
    internal required List<SceneObject> _pictures;

    /// <summary>
    /// The tree is not ready to be seen yet: face, shadow and the pictures that vary by shape stay
    /// empty until InitLook, and marks that depend on state start inactive.
    /// </summary>
    public static SceneObject Create()
    {
        // Assigned inside the nested initializer below. Children must stand before Components
        // there, because the BoardToken reads these variables; the other way round they would be
        // unassigned and not compile.
        Image shadow, highlight, face, exhausted, greenExhausted, offered, underfoot, target, charged, chargedRim;
        TokenBadge health, wound, defense, power;
        SceneObject rings, faces, attached, covered;

        return new SceneObject
        {
            Name = "Token",
            Children =
            [
                rings = new SceneObject { Children = [shadow = new Image(), highlight = new Image { Active = false }] },
                faces = new SceneObject
                {
                    Children =
                    [
                        face = new Image(),
                        chargedRim = new Image("Sprites/Board/ChargedRim") { Active = false },
                        exhausted = new Image { Active = false },
                        greenExhausted = new Image { Active = false },
                    ],
                    Components = [new Canvas { SortingOrder = 1 }],
                },
                new SceneObject
                {
                    Children =
                    [
                        offered = new Image { Active = false },
                        charged = new Image("Sprites/Board/Charged") { Active = false },
                        attached = new SceneObject { Position = (-Tokens.Radius, 0) },
                        underfoot = new Image("Sprites/Board/Underfoot")
                        {
                            Active = false,
                            Position = (0, -27),
                            Children = [covered = new SceneObject()],
                        },
                    ],
                    Components = [new Canvas { SortingOrder = 2 }],
                },
                new SceneObject
                {
                    Children =
                    [
                        target = new Image("Sprites/Board/Target") { Active = false },
                        wound = new TokenBadge("Sprites/Board/Wound", SKColors.White, 19) { Position = (0, 2) },
                        health = new TokenBadge("Sprites/Board/Health", SKColors.White) { Position = (-18.5f, -25.5f) },
                        defense = new TokenBadge("Sprites/Board/Defense", SKColors.White) { Position = (19, -25.5f) },
                        power = new TokenBadge("Sprites/Board/Power", Inks.Ink) { Position = (21.5f, 23) },
                    ],
                    Components = [new Canvas { SortingOrder = 3 }],
                },
            ],
            Components =
            [
                new BoardToken
                {
                    _shadowImage = shadow,
                    _highlightImage = highlight,
                    _tokenImage = face,
                    _exhaustedImage = exhausted,
                    _greenExhaustedImage = greenExhausted,
                    _offeredImage = offered,
                    _underfoot = underfoot,
                    _targetImage = target,
                    _charged = charged,
                    _chargedRim = chargedRim,
                    _healthBadge = health,
                    _woundBadge = wound,
                    _defenseBadge = defense,
                    _powerBadge = power,
                    _attachedArea = attached,
                    _coveredArea = covered,
                    _pictures = [rings, faces],
                },
            ],
        };
    }

    /// <summary>
    /// Undoes the board's own scale: FitBadges passes 2 for a board at 0.5, and the product is 1.
    /// The small tokens need no entry of their own, as they scale with the area or patch that holds
    /// them.
    /// </summary>
    public void SetBadgeScale(float scale)
    {
        foreach (var badge in new[] { _attachedArea, _underfoot, _healthBadge, _woundBadge, _defenseBadge, _powerBadge })
            badge.Scale = Vector.Uniform(scale);
    }

    /// <summary>
    /// Needs the token's type and its character or special card to be set already, as face and
    /// shape are chosen from them.
    /// </summary>
    private void InitLook()
    {
        _tokenImage.Sprite = GetSprite();
        _tokenImage.SetNativeSize();

        // The name of the shape becomes part of the picture paths, so Octagon loads
        // "Sprites/Board/LitOctagon". A new shape needs a picture for each prefix below. Other
        // types end in the last case, where an enemy card looks like a minion and anything else,
        // even no card, gets the small disc.
        var shape = _tokenType switch
        {
            TokenType.Fighter => TokenShape.Disc,
            TokenType.Boss => TokenShape.Saw,
            TokenType.Rival => TokenShape.SmallSaw,
            TokenType.Objective or TokenType.Loot => TokenShape.Box,
            TokenType.Minion => TokenShape.Octagon,
            _ => _specialCard?.GetSpecialType() == CardModel.SpecialType.Enemy ? TokenShape.Octagon : TokenShape.SmallDisc,
        };
        _highlightImage.Load("Sprites/Board/Lit" + shape);
        _offeredImage.Load("Sprites/Board/Offered" + shape);
        _exhaustedImage.Load("Sprites/Board/Exhausted" + shape);
        _greenExhaustedImage.Load("Sprites/Board/ExhaustedGreen" + shape);

        // Things are drawn with their own shadow.
        if (shape != TokenShape.Box)
            _shadowImage.Load("Sprites/Board/Shadow" + shape);

        // While a game is restored the figures of objectives have no card yet.
        if (_character?.GetMainCard() is { } card && card.GetTokenSupplementPrefab() is { } supplement)
            Object.Add(Resources.Create(supplement));
    }

    /// <summary>What a figure holds hangs on its rim, one thing beside the other.</summary>
    private void ShowHeld(IEnumerable<Sprite?> sprites)
    {
        // Minions and fighters keep the third place, 140 degrees, free for the mark: their list
        // runs 178, 216, 102, 64, 26, -12. Other tokens use all seven.
        var angles = _tokenType is TokenType.Minion or TokenType.Fighter ? [.. HeldAngles[..2], .. HeldAngles[3..]] : HeldAngles;
        // Places are relative to the area, which sits on the left rim, so the token's middle is
        // one radius to the right. Past the last angle the places repeat: a fighter's seventh
        // thing, index 6, lies on the first.
        ShowMiniTokens(_attachedArea, sprites, (index, _) =>
            Shapes.Around(Tokens.Radius, 0, Tokens.Radius, angles[index % angles.Length] * MathF.PI / 180));
    }

    /// <summary>What it stands on lies at its feet, on a patch of floor.</summary>
    private void ShowCovered(IEnumerable<Sprite?> sprites)
    {
        // Centers the row: three tokens lie at -19, 0 and 19, two at -9.5 and 9.5.
        ShowMiniTokens(_coveredArea, sprites, (index, count) => ((index - (count - 1) / 2f) * MiniTokenSize, -1));
        // Has to follow the call above, since it counts the tokens that were just placed.
        _underfoot.Active = _coveredArea.Children.Count > 0;
    }

    /// <summary>One small token for each different picture, placed by its index and their number.</summary>
    private static void ShowMiniTokens(SceneObject area, IEnumerable<Sprite?> sprites, Func<int, int, Vector> place)
    {
        // Missing pictures drop out and doubles keep their first place: A, none, A, B becomes A,
        // B.
        var wanted = sprites.OfType<Sprite>().Distinct().ToList();
        // The same pictures in the same order have the same places, so nothing is rebuilt. The
        // cast demands that the area holds only images; another kind of child would throw.
        if (area.Children.Cast<Image>().Select(image => image.Sprite).SequenceEqual(wanted))
            return;

        var size = Vector.Uniform(MiniTokenSize);
        area.DestroyChildren();
        foreach (var (index, sprite) in wanted.Index())
            area.Add(new Image { Sprite = sprite, KeepAspect = true, Size = size, Position = place(index, wanted.Count) });
    }
}
