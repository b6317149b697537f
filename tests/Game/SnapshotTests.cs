namespace Ostrovane.Tests;

public sealed class SnapshotTests : IDisposable
{
    private readonly GameTable _table = new();

    private GameManager Game => _table.Game;

    private static string SavedText => File.ReadAllText(GameSaveData.GetPath(false));

    public void Dispose() => _table.Dispose();

    [Fact]
    public void A_restored_game_gives_the_same_snapshot()
    {
        PlayALittle();
        var before = new GameSaveData(Game).ToString();

        Game.RestoreGameState(SaveFile.FromJson<GameSaveData>(before));

        Assert.Equal(before, new GameSaveData(Game).ToString());
        Assert.Empty(_table.Failures);
    }

    [Fact]
    public void A_card_is_recorded_once_and_a_used_card_that_has_left_the_game_not_at_all()
    {
        PlayALittle();
        var fighter = Game._fighters[0];
        fighter.AddInteraction(fighter.CreateCard(1, true, false));
        fighter.AddInteraction(fighter.GetMainCard());
        Game.RegisterCard(fighter.GetCardsInHand()[0]);

        var snapshot = new GameSaveData(Game);

        Assert.Distinct(snapshot._cards.Select(card => card._guid));
        Assert.Equal([fighter.GetMainCard().GetGuid()], snapshot._characters.Single(character => character._guid == fighter.GetGuid())._fighterInteractionGuids);
        Game.RestoreGameState(snapshot);
    }

    [Fact]
    public void Undo_between_actions_returns_to_the_snapshot_before_the_last_one_and_saves_it()
    {
        Assert.False(Game.CanUndoLastTurn());
        for (var power = 1; power <= 4; power++)
        {
            Game._fighters[0].AddPower(1).Forget();
            Game.CaptureGameState();
        }
        Assert.Equal(GameManager.SAVE_GAME_STATE_COUNT, Game._gameStateSnapshots.Count);

        Game.UndoLastTurn();
        Game.UndoLastTurn();

        Assert.Equal(2, Game._fighters[0].GetPower());
        Assert.Equal(Game._gameStateSnapshots.Single().ToString(), SavedText);
        Assert.False(Game.CanUndoLastTurn());
    }

    [Fact]
    public void Undo_of_a_running_effect_ends_it_for_good()
    {
        var end = "running";
        var card = Game._fighters[0].GetMainCard();
        var effect = RunEffect();
        Game._fighters[0].AddPower(3).Forget();

        Assert.True(Game.CanUndoLastTurn());
        Game.UndoLastTurn();
        var session = Game.Session;
        session.BeginStep();
        _table.Advance(1);

        Assert.Equal("Aborted", end);
        Assert.True(effect.IsCompleted);
        Assert.True(session.IsStepRunning);
        Assert.Equal(0, Game._fighters[0].GetPower());
        Assert.Single(Game._gameStateSnapshots);
        Assert.False(GameSaveData.CheckExists(false));
        Assert.Null(Game.GetCardBeingResolved());

        async Task RunEffect()
        {
            using var step = Game.Session.BeginStep();
            Game.StartResolving(card, "Action");
            try
            {
                await Game.AskQuestion("Which?", ["This", "That"]);
            }
            catch (Exception exception)
            {
                end = exception.Message;
            }
        }
    }

    private void PlayALittle()
    {
        var fighter = Game._fighters[0];
        fighter.DrawInitialHand(false).Forget();
        fighter.StartTurn().Forget();
        Game._enemy.DrawCard().Forget();
        fighter.AddDefense(Defense.Type.Kick, 2);
        _table.Advance(1);
    }
}
