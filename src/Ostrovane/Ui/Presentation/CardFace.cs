namespace Ostrovane.Ui;

/// <summary>
/// The measures of a card face, and what each of its component pictures has to show.
/// Every such picture is composed anew for the size that its object has (a sprite whose painter is given the size),
/// because the art ends where the rules begin and tapes are as long as their text.
/// <list type="bullet">
/// <item>Art and ArtBackground: 480 wide, 130 to 650 high, from inside the frame down to the rules. The motif stands between
/// the title (upper 94) and the rules' edge (lower 24). Where a card names no ArtBackground, its Art brings the ground along;
/// where it names both, Art is see-through.</item>
/// <item>Reverse: the whole back of 500 x 700 with emblem, name and frame. ArtBackgroundReverse: gold rays behind a charged fighter.</item>
/// <item>HeaderBackground: the mark of the card, square: the attack kind (HeaderAttackPunch ...), the copy mark of a colour
/// (HeaderBlue ...), the charge hexagon (HeaderCharacter). All other headers have no mark: an empty picture.</item>
/// <item>DividerBackground: the leaning tape under the subtitle, in the spot or the copy colour, with its ink edge.</item>
/// <item>FooterBackground: the ink bar at the foot, 500 x 40, with its small tape.</item>
/// <item>GenericCounter, Terrain: square icons.</item>
/// </list>
/// Title tape, rules panel, frame and badges belong to the templates.
/// </summary>
internal static class CardFace
{
    public const float Width = 500;
    public const float Height = 700;
}
