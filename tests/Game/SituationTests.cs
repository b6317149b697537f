/*
 * Arranges a table piece by piece and checks that the running game shows the same. Fight.Of
 * receives a function that fills a Situation and passes the built record to StartGame. The
 * assertions then read the positions, cards and tokens back through the fight.
 */
using static Ostrovane.Decks.TheBrotherhoodCard.CardRef;
using static Ostrovane.Model.CardModel.CardColor;

namespace Ostrovane.Tests;

public sealed class SituationTests
{
    [Fact]
    public void A_game_starts_from_what_was_arranged_on_a_bare_table()
    {
        using var fight = Fight.Of(game =>
        {
            var table = new Situation(game, [FighterModel.FighterId.Kyoryu], EnemyModel.BossId.Dmitri, StageModel.StageId.RozoRazidovar);
            table.Crates(table.Stage.GetLootSpawnLocations()).Place(table.Fighter, 1, -1).Power(table.Fighter, 2, isCharged: true).Round(3);
            table.Attach(RozoRazidovarCard.CardRef.RecoveredSidearm, table.Minion(Drago, 3, 3));
            // Naming Anastasia twice takes two different cards: the deck below has the ids 6 and 7
            // on either side of 3, the green Boris.
            table.Only(table.Enemy.GetDeck(), Anastasia, new CardKind(Boris, Green), Anastasia).Turn(table.Fighter);
            table.Hand(KyoryuCard.CardRef.Skystrike, isUpgraded: true);
            table.Discarded(KyoryuCard.CardRef.Skystrike);
            table.Ally(AllyRivalCard.CardRef.Hanzo, 2, 2);
            table.Objective(Red);
            table.Carry(table.Enemy, Blue);
            game.StartGame(table.Build());
        });
        var kyoryu = fight.Fighter;

        Assert.Equal(((1, -1), 2, true, true), (fight.At(kyoryu), kyoryu.GetPower(), kyoryu.IsCharged(), kyoryu.CanPlayCard()));
        Assert.Equal((3, 4), (fight.Game.GetRound(), fight.Board.GetLootTokens().Count));
        Assert.Equal([6, 3, 7], fight.Enemy.GetDeck().GetDeckCardIds());
        // The minion was placed without naming a fighter, and it is found with Kyoryu, the only
        // one in the game.
        Assert.Equal("RECOVERED SIDEARM", Assert.Single(Assert.Single(kyoryu.GetMinions()).GetAttachments()).GetDisplayName());
        Assert.True(Assert.Single(kyoryu.GetCardsInHand()).IsUpgraded());
        Assert.True(Assert.Single(kyoryu.GetDeck().GetDiscardedCards()).IsDiscarded());
        Assert.Equal((2, 2), fight.At(fight.Game.GetAllies().Single()!.GetToken()));
        // The red objective was given no place and is expected at (1, 2). The blue one is carried
        // by the enemy, so it lies among the enemy's cards and not on the board.
        Assert.Equal((1, 2), fight.At(Assert.Single(fight.Board.GetObjectiveTokens())));
        Assert.Equal(Blue, Assert.Single(fight.Enemy.GetCardsOfType(CardModel.CardType.Objective)).GetColor());
    }
}
