/*
 * Builds the table for the guided fight on a fresh Situation, which Arrange hands back to its
 * caller. Board, crates, figures and objective come first, then the four cards of the hand, then
 * the stacked cards in one Stack call for each group.
 */
using static Ostrovane.Decks.KyoryuCard.CardRef;
using static Ostrovane.Decks.LootCard.CardRef;
using static Ostrovane.Decks.RozoRazidovarCard.CardRef;
using static Ostrovane.Decks.TheBrotherhoodCard.CardRef;

namespace Ostrovane.Frontend;

/// <summary>Where the tutorial begins. The script counts on every card that is stacked here, in this order.</summary>
internal static class TutorialStart
{
    public const string Path = "Text/Tutorial/Setup";

    public static Situation Arrange(GameManager game)
    {
        var table = new Situation(game, [FighterModel.FighterId.Kyoryu], EnemyModel.BossId.Dmitri, StageModel.StageId.RozoRazidovar);
        table.SortDecks().Crates(table.Stage.GetLootSpawnLocations());
        table.Place(table.Fighter, 4, -1).Place(table.Enemy, 5, 5).Tokens(table.Enemy);
        table.Objective(CardModel.CardColor.Red);

        foreach (var kind in new[] { DrawnFromTheSky, EyeOfTheStorm, GatheringStorm, Shockwave })
            table.Hand(kind);

        // This card needs a colour as well as its kind, which a bare enum member cannot carry.
        var yellowCache = new CardKind(Objective, CardModel.CardColor.Yellow);
        // A kind may be listed more than once: Anastasia stands three times in the second group,
        // RecoveredSidearm twice in the third.
        return table
            .Stack(OraBakudan, Skystrike, RidingLightning, Kanketsusen)
            .Stack(Boris, N40Punisher, ExtraAmmo, Anastasia, Drago, FullyLoaded, Anastasia, Anastasia, SteelyDefense)
            .Stack(RecoveredSidearm, yellowCache, HiddenBallisticVest, RecoveredSidearm)
            .Stack(LeadPipe, BrassKnuckles, ButterflyKnife);
    }
}
