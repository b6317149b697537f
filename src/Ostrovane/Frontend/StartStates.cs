namespace Ostrovane.Frontend;

/// <summary>The positions from which the tutorial and the challenges start, as the text of a snapshot under their resource paths.</summary>
internal static class StartStates
{
    private static readonly Dictionary<string, Func<GameManager, Situation>> ByPath = new(Puzzle.ByPath)
    {
        [TutorialStart.Path] = TutorialStart.Arrange,
    };

    public static void Register(GameManager game) =>
        Resources.Add(path => ByPath.TryGetValue(path, out var arrange) ? Write(game, arrange) : null);

    /// <summary>There is one table to arrange things on. It is cleared before and after, whatever comes of it.</summary>
    private static string Write(GameManager game, Func<GameManager, Situation> arrange)
    {
        game.ClearGame();
        try
        {
            return arrange(game).Build().ToString();
        }
        finally
        {
            game.ClearGame();
        }
    }
}
