namespace Ostrovane.Tests;

public sealed class RoundTests : IDisposable
{
    private readonly GameTable _table = new();

    private GameManager Game => _table.Game;

    public void Dispose() => _table.Dispose();

    [Fact]
    public void A_round_passes_from_the_fighters_to_the_enemy_and_the_stage()
    {
        var fighter = Game._fighters[0];
        Game.CompleteFighterTurn();
        Assert.Equal(GameManager.Turn.Fighter, Game.GetTurn());

        foreach (var phase in Enum.GetValues<FighterModel.Phase>())
            fighter.CompletePhase(phase);
        Game.CompleteFighterTurn();
        Assert.Equal((GameManager.Turn.Enemy, -1), (Game.GetTurn(), Game.GetDisplayedFighterIndex()));
        Assert.Equal(Game._enemy.GetMainCard(), Game._enemy.GetCardsInPlayArea()[Game._enemy.GetNextActivation()]);

        fighter.SetBonusAction(true);
        Assert.Equal(fighter, Game.GetActiveFighter());
        fighter.SetBonusAction(false);

        Game.CompleteEnemyTurn();
        Assert.Equal(GameManager.Turn.Stage, Game.GetTurn());

        Game._isRestored = true;
        Game.CompleteStageTurn();
        Assert.Equal((GameManager.Turn.Fighter, 0), (Game.GetTurn(), Game.GetDisplayedFighterIndex()));
        Assert.Equal(FighterModel.Phase.NotStarted, fighter.GetPhase());
        Assert.Equal(
        [
            "THE CARTEL: Start Turn", "THE CARTEL: Health 18", "THE CARTEL: No cards in play",
            "ROZO RAZIDOVAR: Start Turn", "ROZO RAZIDOVAR: No cards in play",
            "Start Round 2 (Arcade Game - Restored)",
        ], _table.Log[^6..]);
    }

    [Fact]
    public void Characters_are_displayed_in_a_circle()
    {
        var shown = new List<int>();
        for (var step = 0; step < 3; step++)
        {
            Game.DisplayNextCharacter();
            shown.Add(Game.GetDisplayedFighterIndex());
        }
        for (var step = 0; step < 3; step++)
        {
            Game.DisplayPreviousCharacter();
            shown.Add(Game.GetDisplayedFighterIndex());
        }

        Assert.Equal([-1, 0, -1, 0, -1, 0], shown);
    }

    [Fact]
    public void Only_the_card_on_top_of_the_stack_ends_quietly()
    {
        var (outer, inner) = (Game._fighters[0].GetMainCard(), Game._enemy.GetMainCard());
        Game.StartResolving(outer, "Action");
        Game.StartResolving(inner, "Activate");
        Game.EndResolving(inner);
        Assert.Equal(outer, Game.GetCardBeingResolved());
        Assert.Equal(Game._fighters[0], Game.GetFighterResolvingCard());

        Game.StartResolving(inner, "Activate");
        Game.EndResolving(outer);

        Assert.Null(Game.GetCardBeingResolved());
        Assert.Contains("CHANNEL TEMPEST resolution inconsistent with stack.", _table.Failures);
    }

    [Fact]
    public void Loot_goes_to_who_acts_not_to_who_is_looked_at()
    {
        Game.DisplayFighter(0);
        Game.DrawLoot();
        Assert.Empty(Game._lootDraws);

        Game._fighters[0].SetBonusAction(true);
        Game.DrawLoot();
        Assert.Equal(Game._fighters, Game._lootDraws);
    }
}
