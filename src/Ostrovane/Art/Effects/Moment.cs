using SkiaSharp;

namespace Ostrovane.Art;

/// <summary>One printed part of an effect, at every moment of its life from 0 to 1, around the origin.</summary>
internal readonly record struct Moment(float Reach, Action<SKCanvas, float> Paint)
{
    /// <summary>The same, but it lives only for a part of the whole effect.</summary>
    public Moment During(float from, float to)
    {
        var paint = Paint;
        return this with
        {
            Paint = (canvas, time) =>
            {
                if (time >= from && time <= to)
                    paint(canvas, (time - from) / (to - from));
            },
        };
    }
}
