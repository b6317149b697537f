using System.Diagnostics;

namespace Ostrovane.Engine;

/// <summary>One short piece of a long painting is done.</summary>
internal readonly struct PaintStep;

/// <summary>
/// The part of each frame in which pictures are painted that can wait. It is real time, not the game's clock: it decides only how soon
/// a picture is there.
/// </summary>
internal sealed class SpareTime
{
    /// <summary>No step begins after so much of the frame has gone into drawing and steps.</summary>
    private static readonly TimeSpan Share = TimeSpan.FromMilliseconds(7);

    private double _frame;
    private double _lastTurn;
    private TimeSpan _spent;

    /// <summary>What the last frame took to draw; the next will take about as long.</summary>
    public TimeSpan Drawing { private get; set; }

    /// <summary>For what is missed on the screen and cannot wait for a quiet frame: true once in each frame.</summary>
    public bool TakeTurn()
    {
        if (_lastTurn == Time.Now)
            return false;
        _lastTurn = _frame = Time.Now;
        _spent = Share;
        return true;
    }

    /// <summary>Goes on with the work for what is left of this frame's share; true when it is done.</summary>
    public bool Spend(IEnumerator<PaintStep> work)
    {
        if (_frame != Time.Now)
            (_frame, _spent, Drawing) = (Time.Now, Drawing, TimeSpan.Zero);

        var goesOn = true;
        while (goesOn && _spent < Share)
        {
            var start = Stopwatch.GetTimestamp();
            goesOn = work.MoveNext();
            _spent += Stopwatch.GetElapsedTime(start);
        }
        return !goesOn;
    }
}
