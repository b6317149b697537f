using Ostrovane.Ui;
using SkiaSharp;

namespace Ostrovane.Frontend;

/// <summary>
/// Begins a game that nobody sees, with a host of its own. The runtime compiles code when it first runs and the tables of the pictures
/// are read when they are first asked: all at once that would hold the screen still when the player's own game begins.
/// </summary>
internal static class Rehearsal
{
    private static readonly SKSizeI Pixels = new(320, 180);

    public static void Run()
    {
        using var host = new Host(1, Path.Combine(Path.GetTempPath(), Path.GetRandomFileName()));
        host.Guard(() => Play(host));
    }

    /// <summary>It ends during the set-up, before anything is saved.</summary>
    public static void Play(Host host)
    {
        var game = GameScene.Build(host.Scene.Root);
        using var surface = Surfaces.Create(Pixels);
        var renderer = new Renderer(host.Scene);
        host.Scene.Resize(Pixels);
        game.GetTitleScreen().Object.Active = false;
        game.StartGame([(int)FighterModel.FighterId.Kyoryu], null, null, EnemyModel.RANDOM, StageModel.RANDOM, null, "Arcade Game");
        for (var frame = 0; frame < 30; frame++)
        {
            host.Frame(0.1f);
            renderer.Draw(surface.Canvas, Pixels);
        }
    }
}
