/*
 * Picks a card's colours by its type: Of looks up the spot colour and passes it to one of four
 * private makers, which add the fixed paper, text and line colours of a family.
 */
using Ostrovane.Art;
using SkiaSharp;

namespace Ostrovane.Ui;

/// <summary>What a card is printed in: the spot colour of its owner and the paper of its family.</summary>
internal sealed record CardInks(
    SKColor Spot, SKColor Subtitle, SKColor Panel, SKColor Text, SKColor Bold, SKColor Line, bool HasHazard = false)
{
    /// <summary>
    /// Compares colours, so another family given the same paper would count as dark too and get the
    /// darkened frame line.
    /// </summary>
    public bool IsDark => Panel == DarkPaper;

    private static readonly SKColor DarkPaper = new(0xFF1D1822);

    public static CardInks Of(CardModel card)
    {
        // Null for no colour lets the fallbacks below apply. A coloured stage card takes its
        // colour for spot and subtitle alike, an enemy card for the subtitle only.
        var subtitle = card.GetColor() == CardModel.CardColor.None ? (SKColor?)null : card.GetColor().Ink();
        return card switch
        {
            StageCard stage => Stage(subtitle ?? Artwork.SpotOf("Stages/" + stage.GetStage().GetResourceName())),
            LootCard => Crate(Artwork.SpotOf("Loot")),
            EnemyCard enemy => Dark(Cast.FactionSpot(enemy.GetEnemy().GetResourceName()), subtitle),
            AllyRivalCard { _isAlly: true } ally => Bone(Cast.Find(ally.GetDisplayName()).Spot),
            AllyRivalCard rival => Dark(Cast.Find(rival.GetDisplayName()).Spot, null),
            _ => Bone(card.GetSourceCharacter() is { } owner ? Cast.Find(owner.GetDisplayName()).Spot : Inks.Gold),
        };
    }

    private static CardInks Bone(SKColor spot) => new(spot, spot, Inks.Bone, new(0xFF1A161F), Inks.PaperBold, new(0xFFC3B394));

    /// <summary>
    /// Without a subtitle colour, as for a rival, the spot serves for both.
    /// </summary>
    private static CardInks Dark(SKColor spot, SKColor? subtitle) =>
        new(spot, subtitle ?? spot, DarkPaper, Inks.Bone, Inks.Gold, Inks.Grey);

    private static CardInks Crate(SKColor spot) => new(spot, spot, new(0xFFE2BD86), new(0xFF1A120A), new(0xFF7A2A08), new(0xFFA98248));

    private static CardInks Stage(SKColor spot) =>
        new(spot, spot, new(0xFFD3D8DA), Inks.Wall, new(0xFF9A1F12), new(0xFF98A2A8), HasHazard: true);
}
