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
        Assert.True(Game._enemy.GetMainCard().CanActivate());

        Game._enemy.CompleteActivation(Game, Game._enemy.GetMainCard());
        Assert.True(cards[0].CanActivate());
        Game._enemy.CompleteActivation(Game, cards[0]);
        Assert.True(cards[2].CanActivate());

        Game._enemy.CompleteActivation(Game, cards[2]);
        Assert.Equal((GameManager.Turn.Stage, -1), (Game.GetTurn(), Game._enemy.GetNextActivation()));
        Assert.True(Game._stage.GetMainCard().CanActivate());

        Game._enemy.CompleteActivation(Game, cards[2]);
        Assert.Equal(GameManager.Turn.Stage, Game.GetTurn());
    }

    [Fact]
    public void A_card_that_is_taken_out_of_play_in_its_activation_takes_no_other_along()
    {
        var cards = StartEnemyTurn(true, true, true);
        Game._enemy.CompleteActivation(Game, Game._enemy.GetMainCard());

        Game._enemy.RemoveCardFromPlayDuringActivation(cards[0]);
        Game._enemy.CompleteActivation(Game, cards[0]);

        Assert.Equal([Game._enemy.GetMainCard(), cards[1], cards[2]], Game._enemy.GetCardsInPlayArea());
        Assert.True(cards[1].CanActivate());
    }

    [Fact]
    public void A_due_card_that_leaves_hands_its_turn_to_the_next_that_can_activate()
    {
        var cards = StartEnemyTurn(true, false, true);
        Game._enemy.CompleteActivation(Game, Game._enemy.GetMainCard());

        cards[0].SetCurrentArea(null, null);

        Assert.Same(cards[2], Game._enemy.GetCardsInPlayArea()[Game._enemy.GetNextActivation()]);
    }

    [Fact]
    public void A_card_activated_out_of_turn_keeps_its_own()
    {
        var cards = StartEnemyTurn(true, true);

        Game._enemy.CompleteActivation(Game, cards[0]);
        Game._enemy.CompleteActivation(Game, Game._enemy.GetMainCard());

        Assert.True(cards[0].CanActivate());
    }

    [Fact]
    public void The_stage_card_is_drawn_once_all_others_have_activated()
    {
        StartEnemyTurn();
        Game._enemy.CompleteActivation(Game, Game._enemy.GetMainCard());
        Assert.Equal(StageModel.Phase.Activate, Game._stage.GetPhase());

        Game._stage.CompleteActivation(Game, Game._stage.GetMainCard());

        Assert.Equal((GameManager.Turn.Stage, StageModel.Phase.DrawCard), (Game.GetTurn(), Game._stage.GetPhase()));
    }

    private List<Gear> StartEnemyTurn(params bool[] canActivate)
    {
        List<Gear> cards = [.. canActivate.Select(can => new Gear(Game, can))];
        cards.ForEach(Game._enemy.AddCardToPlayArea);
        Game._turn = GameManager.Turn.Enemy;
        Game._enemy.InitTurn();
        return cards;
    }

    private sealed class Gear(GameManager game, bool canActivate) : CardModel(game, 1, CardType.Gear, true)
    {
        public override string GetRefName() => "Gear";
        public override string GetDisplayName() => "GEAR";
        public override bool CanActivate() => canActivate && _gameManager.GetEnemy().CanActivate(this);
    }
}
