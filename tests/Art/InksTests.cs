/*
 * Checks that the ground and text which Readable makes of a colour differ enough in brightness.
 * The colours come from the cast, factions, stages and card colours, so a new member of those
 * enums is tested too.
 */
namespace Ostrovane.Tests;

public class InksTests
{
    public static TheoryData<SKColor> Spots =>
    [
        .. Enum.GetNames<FighterModel.FighterId>().Concat(Enum.GetNames<AllyRivalCard.CardRef>()).Select(name => Cast.Find(name).Spot),
        .. Enum.GetNames<EnemyModel.EnemyId>().Select(Cast.FactionSpot),
        .. Enum.GetValues<StageModel.StageId>().Select(stage => StageLook.Of(stage).Spot),
        .. Enum.GetValues<CardModel.CardColor>().Select(color => color.Ink()),
    ];

    [Theory]
    [MemberData(nameof(Spots))]
    public void Text_can_be_read_on_every_colour_of_the_game(SKColor spot)
    {
        var (ground, text) = spot.Readable();
        var (dark, light) = (Inks.Luminance(ground), Inks.Luminance(text));
        // The ratio needs the lighter one on top, and the text may be either.
        if (dark > light)
            (dark, light) = (light, dark);

        // Luminances of 0.5 and 0.05 give 0.55 / 0.1 = 5.5, which passes.
        Assert.True((light + 0.05f) / (dark + 0.05f) >= 4.5f, $"{spot} becomes {ground} with {text}.");
    }
}
