using SkiaSharp;

namespace Ostrovane.Ui;

/// <summary>
/// The measures of a card, and what each of its component pictures has to show. Title, subtitle, rules panel, frame and badges are
/// painted by the view in the card's inks; the pictures bring the rest. Each is composed anew for the size of its object, because
/// the art ends where the rules begin.
/// <list type="bullet">
/// <item>Art and ArtBackground: 480 wide, 130 to 650 high, from inside the frame down to the rules. The motif stands between
/// the title (upper 94) and the rules' edge (lower 24). Where a card names no ArtBackground, its Art brings the ground along;
/// where it names both, Art is see-through.</item>
/// <item>ArtBackgroundReverse: gold rays behind a charged fighter, as large.</item>
/// <item>Reverse: the whole back of 500 x 700 with emblem, name and frame.</item>
/// <item>HeaderBackground: the mark of the card, square: the attack kind (HeaderAttackPunch ...) or the copy mark of a colour
/// (HeaderBlue ...). All other headers have no mark and stay empty; those of stories are the story's picture.</item>
/// <item>AttackType, AttackTypeReverse: square, the kind of damage that the fighter's own dice deal.</item>
/// <item>GenericCounter, Terrain: square icons.</item>
/// </list>
/// </summary>
internal static class CardFace
{
    public const float Width = 500;
    public const float Height = 700;
    public const float Edge = 10;

    /// <summary>From so far inside its edges, past its round corners, a card hides whatever lies under it.</summary>
    public const float Solid = 20;

    /// <summary>Views narrower than this on the screen leave the small print out and write the rest larger.</summary>
    public const float SmallWidth = 240;

    /// <summary>On a view of fewer pixels than this no rule could be read: it shows picture, title and health, and those large.</summary>
    public const float TinyPixels = 64;

    public static readonly SKRect Box = new(-Width / 2, -Height / 2, Width / 2, Height / 2);
}

/// <summary>How much of a card is printed, by the size at which it is shown.</summary>
internal enum CardPrint { Full, Small, Tiny }
