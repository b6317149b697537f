/*
 * Wraps a Host in a temporary folder of its own and moves its time only by explicit frames, so
 * tests need not wait for real time. Click and Drag report a whole gesture and then run one frame.
 * Failures collects what the host writes to its debug log.
 */
namespace Ostrovane.Tests.Engine;

/// <summary>A host of one's own with a virtual clock, for tests of single parts.</summary>
internal sealed class TestHost : IDisposable
{
    public TestHost()
    {
        Folder = Directory.CreateTempSubdirectory("ostrovane").FullName;
        Host = new Host(1, Folder);
        Host.DebugLogged += Failures.Add;
    }

    public Host Host { get; }

    public string Folder { get; }

    public List<string> Failures { get; } = [];

    public SceneObject Root => Host.Scene.Root;

    public void Advance(float seconds)
    {
        // Rounds to whole frames: 0.1 seconds are 6, and 0 runs none.
        for (var frames = MathF.Round(seconds * 60); frames > 0; frames--)
            Host.Frame(1 / 60f);
    }

    public void Click(Vector position)
    {
        Host.Input.Down(position);
        Host.Input.Up(position);
        Host.Frame(1 / 60f);
    }

    public void Drag(Vector from, Vector to)
    {
        Host.Input.Down(from);
        Host.Input.Move(Vector.Lerp(from, to, 0.5f));
        Host.Input.Move(to);
        Host.Input.Up(to);
        Host.Frame(1 / 60f);
    }

    public void Dispose()
    {
        // The host goes first, as it was given the folder to work in.
        Host.Dispose();
        Directory.Delete(Folder, true);
    }
}
