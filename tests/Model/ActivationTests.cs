/*
 * Checks how activation passes along the enemy's play area, from its main card over the added
 * cards to the stage. A test puts cards with fixed flags into play through StartEnemyTurn, reports
 * activations with CompleteActivation and then asks which card is due or whose turn it is.
 * GetNextActivation is an index into the play area, where the main card lies first, and it is -1
 * once the enemy is done. xUnit builds a new instance for each test, so every test has its own
 * game.
 */
namespace Ostrovane.Tests;

/// <summary>The cards of the enemy and of the stage activate one after the other.</summary>
public sealed class ActivationTests : IDisposable
{
    private readonly TestGame _test = TestGame.Start();

    private GameManager Game => _test.Game;

    public void Dispose() => _test.Dispose();

    [Fact]
    public void The_enemy_turn_ends_after_the_last_card_that_can_activate()
    {
        var cards = StartEnemyTurn(true, false, true, false);
        Assert.True(Game.GetEnemy().GetMainCard().CanActivate());

        Game.GetEnemy().CompleteActivation(Game, Game.GetEnemy().GetMainCard());
        Assert.True(cards[0].CanActivate());
        Game.GetEnemy().CompleteActivation(Game, cards[0]);
        Assert.True(cards[2].CanActivate());

        Game.GetEnemy().CompleteActivation(Game, cards[2]);
        Assert.Equal((GameManager.Turn.Stage, -1), (Game.GetTurn(), Game.GetEnemy().GetNextActivation()));
        Assert.True(Game.GetStage().GetMainCard().CanActivate());

        // The report for cards[2] comes a second time, after the turn has passed on, and must not
        // push the game beyond the stage's turn.
        Game.GetEnemy().CompleteActivation(Game, cards[2]);
        Assert.Equal(GameManager.Turn.Stage, Game.GetTurn());
    }

    [Fact]
    public void A_card_that_is_taken_out_of_play_in_its_activation_takes_no_other_along()
    {
        var cards = StartEnemyTurn(true, true, true);
        Game.GetEnemy().CompleteActivation(Game, Game.GetEnemy().GetMainCard());

        Game.GetEnemy().RemoveCardFromPlayDuringActivation(cards[0]);
        Game.GetEnemy().CompleteActivation(Game, cards[0]);

        Assert.Equal([Game.GetEnemy().GetMainCard(), cards[1], cards[2]], Game.GetEnemy().GetCardsInPlayArea());
        Assert.True(cards[1].CanActivate());
    }

    [Fact]
    public void A_due_card_that_leaves_hands_its_turn_to_the_next_that_can_activate()
    {
        var cards = StartEnemyTurn(true, false, true);
        Game.GetEnemy().CompleteActivation(Game, Game.GetEnemy().GetMainCard());

        // With cards[0] gone and cards[1] unable to activate, cards[2] is next. The assertion
        // looks it up by index because positions shift when a card leaves the list.
        cards[0].SetCurrentArea(null, null);

        Assert.Same(cards[2], Game.GetEnemy().GetCardsInPlayArea()[Game.GetEnemy().GetNextActivation()]);
    }

    [Fact]
    public void A_card_activated_out_of_turn_keeps_its_own()
    {
        var cards = StartEnemyTurn(true, true);

        // The main card is still due here, so this early report must not use up the turn of
        // cards[0].
        Game.GetEnemy().CompleteActivation(Game, cards[0]);
        Game.GetEnemy().CompleteActivation(Game, Game.GetEnemy().GetMainCard());

        Assert.True(cards[0].CanActivate());
    }

    [Fact]
    public void The_stage_card_is_drawn_once_all_others_have_activated()
    {
        StartEnemyTurn();
        Game.GetEnemy().CompleteActivation(Game, Game.GetEnemy().GetMainCard());
        Assert.Equal(StageModel.Phase.Activate, Game.GetStage().GetPhase());

        Game.GetStage().CompleteActivation(Game, Game.GetStage().GetMainCard());

        Assert.Equal((GameManager.Turn.Stage, StageModel.Phase.DrawCard), (Game.GetTurn(), Game.GetStage().GetPhase()));
    }

    private List<Gear> StartEnemyTurn(params bool[] canActivate)
    {
        List<Gear> cards = [.. canActivate.Select(can => new Gear(Game, can))];
        cards.ForEach(Game.GetEnemy().AddCardToPlayArea);
        Game.SkipTo(GameManager.Turn.Enemy);
        Game.GetEnemy().InitTurn();
        return cards;
    }

    private sealed class Gear(GameManager game, bool canActivate) : CardModel(game, 1, CardType.Gear, true)
    {
        public override string GetRefName() => "Gear";
        public override string GetDisplayName() => "GEAR";
        /// <summary>
        /// A false flag makes the enemy pass the card over; a true one still needs the enemy to
        /// agree that the card is due.
        /// </summary>
        public override bool CanActivate() => canActivate && _gameManager.GetEnemy().CanActivate(this);
    }
}
