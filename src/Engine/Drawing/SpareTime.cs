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

    /// <summary>A frame of a motion may take so many times as long as the one before it.</summary>
    private const double Growth = 1.5;

    private double _frame;
    private double _lastTurn;
    private TimeSpan _spent;
    private bool _isTurnExpected;

    /// <summary>What the last frame took to draw.</summary>
    public TimeSpan Drawing { private get; set; }

    /// <summary>For what is missed on the screen and cannot wait for a quiet frame: true once in each frame.</summary>
    public bool TakeTurn()
    {
        if (_lastTurn == Time.Now)
            return false;
        _lastTurn = _frame = Time.Now;
        (_spent, _isTurnExpected) = (Share, true);
        return true;
    }

    /// <summary>Goes on with the work for what is left of this frame's share; true when it is done.</summary>
    public bool Spend(IEnumerator<PaintStep> work)
    {
        if (_frame != Time.Now)
        {
            // Turns come in a row, and one may still be taken in this frame.
            (_frame, _spent) = (Time.Now, _isTurnExpected ? Share : Growth * Drawing);
            (Drawing, _isTurnExpected) = (TimeSpan.Zero, false);
        }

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
