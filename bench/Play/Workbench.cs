using System.Runtime.ExceptionServices;

namespace Ostrovane.Bench;

/// <summary>A program that is started only to ask its decks and stories what they hold.</summary>
internal static class Workbench
{
    /// <summary>It has a thread of its own: the caller's may be in the middle of a game.</summary>
    public static T Use<T>(Func<GameManager, T> ask)
    {
        T answer = default!;
        ExceptionDispatchInfo? failure = null;
        var thread = new Thread(() =>
        {
            var folder = Directory.CreateTempSubdirectory("ostrovane");
            try
            {
                using var host = new Host(1, folder.FullName);
                answer = ask(GameScene.Build(host.Scene.Root));
            }
            catch (Exception exception)
            {
                // It would end the whole program if it left the thread.
                failure = ExceptionDispatchInfo.Capture(exception);
            }
            folder.Delete(true);
        });
        thread.Start();
        thread.Join();
        failure?.Throw();
        return answer;
    }
}
