/*
 * Checks that a game's state survives snapshots, undo, leaving and continuing. GameSaveData built
 * from a game is the snapshot; RestoreGameState puts it back, and the game keeps a list of recent
 * ones for undo. Most tests change a game, restore it and compare either the text of two snapshots
 * or single values. ValuesOf, Change and FindLost do the comparison by reflection, so that a new
 * number or switch in a record is covered without a change here.
 */
using System.Reflection;

namespace Ostrovane.Tests;

public sealed class SnapshotTests
{
    /// <summary>What a record is about, which no game changes, and the side up, which is always the front.</summary>
    private static readonly string[] Fixed =
        ["_id", "_ref", "_type", "_characterType", "_enemyBoss", "_isStory", "_isChallenge", "_isAlly", "_isRevealed"];

    /// <summary>
    /// Read from the disk at each use, so a value kept in a variable can be compared with what the
    /// file holds later.
    /// </summary>
    private static string SavedText => File.ReadAllText(GameSaveData.GetPath(false));

    [Fact]
    public void A_restored_game_gives_the_same_snapshot()
    {
        using var test = TestGame.Start();
        var game = test.Game;
        PlayALittle(test);
        var before = new GameSaveData(game).ToString();

        // The record is rebuilt from text, so the restored game cannot share a list with the
        // snapshot it is compared to.
        game.RestoreGameState(SaveFile.FromJson<GameSaveData>(before));

        Assert.Equal(before, new GameSaveData(game).ToString());
        test.ExpectNoFailures();
    }

    /// <summary>Two snapshots that both lack a field would be the same.</summary>
    [Fact]
    public void Every_number_and_switch_of_a_record_comes_back()
    {
        // Two fighters, an ally and the minion below bring different kinds of figures and cards
        // into the record.
        using var fight = Fight.Arcade(new Lineup
        {
            Fighters = [FighterModel.FighterId.Kyoryu, FighterModel.FighterId.Shadow],
            Allies = [AllyRivalCard.CardRef.Jin],
        });
        fight.Minion(TheCartelCard.CardRef.Ignacio, 5, 1);
        var state = new GameSaveData(fight.Game);
        // After the change each value differs from what the running game holds, so a field that
        // the restore forgets shows up and does not match by accident.
        Change([state, .. state._characters, .. state._cards]);
        // Going through text tests the file format together with the restore.
        fight.Game.RestoreGameState(SaveFile.FromJson<GameSaveData>(state.ToString()));
        var restored = new GameSaveData(fight.Game);

        var settings = new SettingsSaveData();
        Change([settings]);

        // Each family of cards and figures writes its own fields.
        string[] lost =
        [
            .. FindLost([state], _ => restored),
            .. FindLost(state._characters, figure => restored._characters.Find(other => other._guid == figure._guid)),
            .. FindLost(state._cards, card => restored._cards.Find(other => other._guid == card._guid)),
            .. FindLost([settings], saved => new SettingsSaveData(new SettingsModel(fight.Game, saved))),
        ];
        Assert.Equal([], lost);
    }

    [Fact]
    public void A_card_is_recorded_once_and_a_used_card_that_has_left_the_game_not_at_all()
    {
        using var test = TestGame.Start();
        var game = test.Game;
        PlayALittle(test);
        var fighter = game.GetFighters()[0];
        // This card is created but not put into play, so only the list of interactions knows it.
        // The main card is added beside it to show which of the two is recorded.
        fighter.AddInteraction(fighter.CreateCard(1, true, false));
        fighter.AddInteraction(fighter.GetMainCard());
        // The hand card is already part of the game, so registering it gives the snapshot a chance
        // to record it twice.
        game.RegisterCard(fighter.GetCardsInHand()[0]);

        var snapshot = new GameSaveData(game);

        Assert.Distinct(snapshot._cards.Select(card => card._guid));
        Assert.Equal([fighter.GetMainCard().GetGuid()], snapshot._characters.Single(character => character._guid == fighter.GetGuid())._fighterInteractionGuids);

        // An id that matches no card must be passed over, without losing the valid one beside it.
        snapshot._characters.ForEach(character => character._fighterInteractionGuids.Add("a card that has gone"));
        game.RestoreGameState(snapshot);
        Assert.True(game.GetFighters()[0].HasInteracted(game.GetFighters()[0].GetMainCard()));
    }

    [Fact]
    public void A_fighter_still_knows_whom_she_has_attacked_after_continuing()
    {
        using var fight = Fight.Arcade(FighterModel.FighterId.Natalia);
        fight.Crates().Place(fight.Fighter, 5, 0).Place(fight.Enemy, 5, 1).Tokens(fight.Enemy);
        fight.Dice("hit hit").Action(fight.Fighter.GetMainCard());

        fight.SaveAndContinue();
        fight.Dice("hit").Play(fight.Hand(NataliaCard.CardRef.RushB), Answer.Path((6, 0), (7, 0)));

        // Two hits before saving and one hit after continuing make 3 wounds.
        Assert.Equal(2 + 1, fight.Enemy.GetWounds());
    }

    [Fact]
    public void A_file_without_attacked_figures_can_be_continued()
    {
        using var test = TestGame.Start();
        test.Game.ExitGame();
        // The leading comma is cut with the field, so the rest remains valid JSON. Only an empty
        // list matches this text.
        var older = SavedText.Replace(""","_fighterAttackTargetGuids":[]""", "");
        // Without this check the test would pass even if the replacement had found nothing to
        // remove.
        Assert.NotEqual(SavedText, older);

        File.WriteAllText(GameSaveData.GetPath(false), older);

        Assert.True(test.Game.ContinueSavedGame(false));
    }

    [Fact]
    public void A_restore_leaves_a_crate_under_the_fighter_who_stands_on_it()
    {
        using var fight = Fight.Arcade();
        // The fighter stands there first and the crate is put beneath him, so he has not picked it
        // up by moving.
        fight.Place(fight.Fighter, 5, 0).Crates(new CubeIndex(5, 0));

        fight.SaveAndContinue();

        Assert.NotNull(fight.Space(5, 0).GetLootToken());
        // Putting the figure back on the crate's space must not count as stepping onto it.
        Assert.Empty(fight.Game.GetLootDraws());
    }

    [Fact]
    public void Undo_during_an_effect_that_runs_beside_the_stack_takes_back_no_more_than_that()
    {
        using var test = TestGame.Start();
        test.Fighter.AddPower(1).Forget();
        // The list now holds the power at 0 and at 1. With an action running, undo returns to the
        // last snapshot and leaves the power at 1; between actions it would go back one further,
        // to 0.
        test.Game.CaptureGameState();

        using (test.Game.Session.BeginAction(test.Fighter.GetMainCard()))
            test.Game.UndoLastTurn();

        Assert.Equal(1, test.Fighter.GetPower());
    }

    [Fact]
    public void Undo_between_actions_returns_to_the_snapshot_before_the_last_one_and_saves_it()
    {
        using var test = TestGame.Start();
        var game = test.Game;
        Assert.False(game.CanUndoLastTurn());
        for (var power = 1; power <= 4; power++)
        {
            game.GetFighters()[0].AddPower(1).Forget();
            game.CaptureGameState();
        }
        // The first snapshot and four more make five, and the oldest drop out, which leaves the
        // powers 2, 3 and 4. The first undo returns to 3 and the second to 2, the only one then
        // left, so no further undo is possible.
        Assert.Equal(GameManager.SAVE_GAME_STATE_COUNT, game.GetGameSnapshots().Count);

        game.UndoLastTurn();
        game.UndoLastTurn();

        Assert.Equal(2, game.GetFighters()[0].GetPower());
        Assert.Equal(game.GetGameSnapshots().Single().ToString(), SavedText);
        Assert.False(game.CanUndoLastTurn());
    }

    [Fact]
    public void A_fighter_who_has_acted_cannot_act_again_after_an_undo_nor_after_continuing()
    {
        using var fight = Fight.Arcade();
        var card = fight.Hand(KyoryuCard.CardRef.Shockwave);
        // The action is spent before the card is played. Undo takes back only the card, and the
        // snapshot it returns to must still know that the action is gone.
        fight.Press("ACTION", "DEFEND");
        fight.Play(card);

        fight.Undo();
        Assert.Equal((true, false), (fight.Fighter.CanPlayCard(), fight.Fighter.CanPerformAction()));
        fight.SaveAndContinue();
        Assert.Equal((true, false), (fight.Fighter.CanPlayCard(), fight.Fighter.CanPerformAction()));
    }

    [Fact]
    public void Undo_of_a_running_effect_ends_it_for_good()
    {
        using var test = TestGame.Start();
        var game = test.Game;
        var end = "running";
        var card = game.GetFighters()[0].GetMainCard();
        var effect = RunEffect();
        game.GetFighters()[0].AddPower(3).Forget();

        // At rest a single snapshot allows no undo, but a running effect can be taken back to it.
        Assert.True(game.CanUndoLastTurn());
        game.UndoLastTurn();
        var session = game.Session;
        // The step is opened in the session that follows the undo. The aborted effect closes its
        // own step as it unwinds, and that must not end this one.
        session.BeginStep();
        test.Advance(1);

        Assert.Equal("Aborted", end);
        Assert.True(effect.IsCompleted);
        Assert.True(session.IsStepRunning);
        Assert.Equal(0, game.GetFighters()[0].GetPower());
        Assert.Single(game.GetGameSnapshots());
        // Taking back a running effect writes no file, unlike an undo between actions.
        Assert.False(GameSaveData.CheckExists(false));
        Assert.Null(game.GetCardBeingResolved());

        async Task RunEffect()
        {
            using var step = game.Session.BeginStep();
            game.StartResolving(card, "Action");
            try
            {
                // Nobody answers, so the effect waits here until undo aborts the question. The
                // catch block keeps the message, and the task then completes normally.
                await game.AskQuestion("Which?", ["This", "That"]);
            }
            catch (Exception exception)
            {
                end = exception.Message;
            }
        }
    }

    [Fact]
    public void A_record_that_cannot_be_restored_leaves_the_title_screen_and_the_file()
    {
        using var test = TestGame.Start();
        var game = test.Game;
        var state = new GameSaveData(game);
        // With its last card gone the record is incomplete, and restoring it fails.
        state._cards.RemoveAt(state._cards.Count - 1);
        state.Persist();
        var text = SavedText;

        Assert.False(game.ContinueSavedGame(false));
        // Quitting follows the failed attempt, and it must not write over the file either.
        Host.Current.Quit();

        Assert.Equal(text, SavedText);
        Assert.False(game.IsGameStarted());
        Assert.True(game.GetTitleScreen().Object.IsVisible);
        Assert.NotNull(Host.Current.Find("ForegroundCanvas")!.InChildren<QuestionPopup>());
    }

    [Theory]
    [InlineData("Setup", false)]
    [InlineData("Enemy", true)]
    [InlineData("GameOver", false)]
    public void Leaving_keeps_only_a_game_that_can_go_on(string turn, bool isKept)
    {
        using var test = TestGame.Start();
        var game = test.Game;
        // A file has to exist beforehand; otherwise the cases that expect none would pass without
        // anything being deleted.
        game.GetGameSnapshots()[0].Persist();
        game.SkipTo(Enum.Parse<GameManager.Turn>(turn));

        game.ExitGame();

        Assert.Equal(isKept, GameSaveData.CheckExists(false));
        Assert.Empty(game.GetGameSnapshots());
    }

    /// <summary>
    /// Forget starts each effect without waiting for it, so the Advance at the end is needed to let
    /// them finish. The closing assertion makes sure that an objective really lies on the board
    /// before a snapshot is taken.
    /// </summary>
    private static void PlayALittle(TestGame test)
    {
        var fighter = test.Game.GetFighters()[0];
        fighter.DrawInitialHand(false).Forget();
        fighter.StartTurn().Forget();
        test.Game.GetEnemy().DrawCard().Forget();
        RevealObjective().Forget();
        fighter.AddDefense(Defense.Type.Kick, 2);
        test.Advance(1);
        Assert.Single(test.Board.GetObjectiveTokens());

        async Task RevealObjective() => await (await test.Game.GetStage().DrawObjective(test.Game))!.CardRevealed(null);
    }

    /// <summary>
    /// GetFields returns public fields only. Constants are skipped because they cannot be set, and
    /// strings, lists and enums because they are not primitive.
    /// </summary>
    private static IEnumerable<FieldInfo> ValuesOf(Type record) =>
        record.GetFields().Where(field => !field.IsLiteral && field.FieldType.IsPrimitive && !Fixed.Contains(field.Name));

    private static void Change(IEnumerable<object> records)
    {
        foreach (var record in records)
            foreach (var field in ValuesOf(record.GetType()))
                field.SetValue(record, field.GetValue(record) switch
                {
                    bool isSet => !isSet,
                    int number => number + 1,
                    float share => (share + 1) / 4,
                    var other => other,
                });
    }

    /// <summary>
    /// Returns the names of fields that came back in no record at all. One matching pair is enough,
    /// because a given card or figure uses only some of the fields. Records without a restored
    /// partner are left out; if none has a partner, each field is reported.
    /// </summary>
    private static IEnumerable<string> FindLost<T>(List<T> changed, Func<T, T?> restore) where T : class
    {
        var pairs = changed.Select(record => (Changed: record, Restored: restore(record))).Where(pair => pair.Restored != null).ToList();
        return ValuesOf(typeof(T))
            .Where(field => !pairs.Exists(pair => Equals(field.GetValue(pair.Changed), field.GetValue(pair.Restored))))
            .Select(field => field.Name);
    }
}
