namespace Ostrovane.Tests;

/// <summary>The program can be closed at any moment of a turn.</summary>
public sealed class QuittingTests
{
    private readonly Random _choice = new(5);

    [Theory]
    [InlineData(FighterModel.FighterId.Kyoryu, EnemyModel.BossId.Juan)]
    [InlineData(FighterModel.FighterId.Megan, EnemyModel.BossId.Dmitri)]
    internal void The_game_goes_on_from_its_newest_snapshot(FighterModel.FighterId fighter, EnemyModel.BossId boss)
    {
        using var test = TestGame.Start([fighter], _ => { }, boss);
        for (PressAnything(test); test.Game.GetRound() < 4 && test.Game.GetTurn() != GameManager.Turn.GameOver; PressAnything(test))
        {
            test.Host.Quit();

            if (Continue(test.Host.DataFolder) != test.Game.GetGameSnapshots()[^1].ToString())
                throw test.Failure("the continued game differs");
        }

        Assert.True(test.Game.GetRound() > 1);
        test.ExpectNoFailures();
    }

    /// <summary>What another start of the program, on its own thread, makes of the saved game.</summary>
    private static string Continue(string folder)
    {
        var result = "";
        var program = new Thread(() =>
        {
            using var again = new TestGame(folder);
            result = again.Game.ContinueSavedGame(false) ? new GameSaveData(again.Game).ToString() : "";
        });
        program.Start();
        program.Join();
        return result;
    }

    /// <summary>A button, a card or an offered space, and then a moment that may be too short for what follows.</summary>
    private void PressAnything(TestGame test)
    {
        var buttons = test.TextsOnScreen().Where(shown => shown.Object is TapeButton { IsEnabled: true } or TokenPile && test.CanTap(shown.Text)).Select(shown => shown.Object);
        List<SceneObject> places = [.. buttons, .. test.Host.Find("ForegroundCanvas")!.AllInChildren<CardImage>().Select(card => card.Object)];
        var spaces = test.Board.GetHexes(false).FindAll(hex => hex.IsHighlighted() || hex.IsInReach());
        if (spaces.Count > 0)
            places.Add(spaces[_choice.Next(spaces.Count)].Object);

        if (places.Count > 0)
            test.TapAt(places[_choice.Next(places.Count)].WorldPosition);
        test.Advance(_choice.NextSingle());
    }
}
