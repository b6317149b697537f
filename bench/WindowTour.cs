using System.Diagnostics;
using Ostrovane.Desktop;

namespace Ostrovane.Bench;

/// <summary>
/// A new player in the program's window, with the real mouse: he begins the tutorial, a story, a challenge and an
/// arcade game. He waits for what he wants to press, never for a set time, so a slow machine only makes him slower.
/// </summary>
internal sealed class WindowTour(Host host, GameManager game)
{
    /// <summary>Seconds that one kind of game may take to begin.</summary>
    private const int Patience = 120;

    /// <summary>The weight of what asks for a tap. The rest only opens something to read.</summary>
    private const float Inviting = 0.2f;

    private readonly Stopwatch _waited = new();
    private readonly GameRandom _chance = new(1);

    private List<Pressable> Offered => Pressable.FindAll(game, _chance, withExits: true);

    /// <returns>Whether all four have begun, and nothing has failed on the way.</returns>
    public static bool Run()
    {
        using var screen = VirtualScreen.OpenIfNeeded();
        var folder = Directory.CreateTempSubdirectory("ostrovane");
        Environment.SetEnvironmentVariable("XDG_DATA_HOME", folder.FullName);
        var (tour, hasFailed) = ((Task?)null, false);
        var exitCode = Launcher.Run(seed: 1, game =>
        {
            Host.Current.DebugLogged += _ => hasFailed = true;
            tour = new WindowTour(Host.Current, game).Go();
            tour.Forget();
        });
        folder.Delete(true);
        return exitCode == 0 && !hasFailed && tour is { IsCompletedSuccessfully: true };
    }

    private async Task Go()
    {
        try
        {
            var tutorial = game.GetTutorialManager();
            await Begin("the tutorial", ["FIGHT", "NEXT"], () => tutorial.IsTutorialInProgress() && tutorial.GetCurrentStepIndex() == 1);
            await Begin("a story", ["STORY MODE", "MEGAN", "CONTINUE"], () => game.GetStory()?.GetDisplayName() == "NO TRUST FUND");
            await Begin("a challenge", ["CHALLENGES", "BASIC TRAINING", "CONTINUE"], game.GetChallengesManager().IsChallengeInProgress);
            await Begin("an arcade game", ["ARCADE", "KYORYU", "CONTINUE", "THE CARTEL", "CONTINUE", "ROZO RAZIDOVAR", "CONTINUE"],
                () => game.IsArcadeGame() && game.GetEnemy().GetBossId() == EnemyModel.BossId.Juan);
        }
        finally
        {
            GameWindow.RequestClose();
        }
    }

    /// <summary>From the title into the first round, and by the menu back to the title.</summary>
    private async Task Begin(string name, string[] way, Func<bool> isThatGame)
    {
        _waited.Restart();
        foreach (var caption in way)
            await Press(caption);
        await Until(game.IsGameStarted, name);
        await PlaySetUp();
        await Until(() => isThatGame() && game.GetTurn(ignoreTutorial: true) == GameManager.Turn.Fighter, name);
        if (game.GetFighters()[0].GetToken().GetHex() == null || TableCheck.FindFaults(game).Count > 0)
            throw new InvalidOperationException($"The table of {name} is not whole.");

        await Press(Pressable.Menu);
        await Press("EXIT GAME");
        await Until(() => !game.IsGameStarted(), "the title");
        Console.WriteLine($"Window: {name} has begun ({_waited.Elapsed.TotalSeconds:0} s).");
    }

    private async Task PlaySetUp()
    {
        while (game.GetTurn() == GameManager.Turn.Setup)
        {
            var offered = Offered;
            var next = offered.Find(press => press.Name is "DONE" or "CONTINUE")
                ?? offered.Where(press => press.Weight >= Inviting).MaxBy(press => press.Weight);
            if (next != null)
                await Click(next.Place);
            await Pause("the first round");
        }
    }

    private async Task Press(string name)
    {
        // What still slides in would be elsewhere when the click arrives.
        Vector? place = null;
        await Until(IsAtRest, $"\"{name}\"");
        await Click(place!.Value);

        bool IsAtRest()
        {
            var before = place;
            place = Offered.Find(press => press.Name == name)?.Place;
            return place != null && place == before;
        }
    }

    private async Task Click(Vector place)
    {
        var scene = host.Scene;
        var (x, y) = (scene.Pixels.Width / 2f + place.X * scene.PixelsPerUnit, scene.Pixels.Height / 2f - place.Y * scene.PixelsPerUnit);
        using var tool = Process.Start("xdotool", $"search --onlyvisible --name OSTROVANE mousemove --window %1 {x:0} {y:0} click 1");
        await Until(() => tool.HasExited, "the mouse");
        await Pause("the click");
    }

    private async Task Until(Func<bool> condition, string what)
    {
        while (!condition())
            await Pause(what);
    }

    /// <summary>On the game's clock, but in no game's session: it goes on when a game ends.</summary>
    private Task Pause(string what) => _waited.Elapsed.TotalSeconds < Patience
        ? host.Clock.Wait(0.2f, session: null)
        : throw new TimeoutException($"Waited in vain for {what}. Could be pressed: {string.Join(" | ", Offered.Select(press => press.Name))}");
}
