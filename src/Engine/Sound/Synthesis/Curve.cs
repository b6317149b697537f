using System.Globalization;

namespace Ostrovane.Engine;

/// <summary>
/// A number that may move while a sound lasts. "a>b>c" visits its values at equal distances, "b@0.05" is reached at that
/// second, and the last value holds.
/// </summary>
internal sealed class Curve
{
    private readonly (float Time, float Value)[] _points;
    private readonly bool _isRatio;

    /// <param name="isRatio">The number moves by equal ratios, as pitches do, not by equal steps.</param>
    /// <param name="read">Reads one value; by default it is a number or a note.</param>
    public Curve(string text, float seconds, bool isRatio = true, Func<string, float>? read = null)
    {
        var values = text.Split('>');
        _isRatio = isRatio;
        _points = new (float, float)[values.Length];
        for (var i = 0; i < values.Length; i++)
        {
            var at = values[i].IndexOf('@');
            var time = at >= 0 ? Number(values[i][(at + 1)..]) : seconds * i / Math.Max(1, values.Length - 1);
            var value = (read ?? Pitch)(at >= 0 ? values[i][..at] : values[i]);
            _points[i] = (time, isRatio ? MathF.Log(value) : value);
        }
    }

    public float At(float seconds)
    {
        var next = 0;
        while (next < _points.Length && _points[next].Time <= seconds)
            next++;
        var value = next == 0 ? _points[0].Value : next == _points.Length ? _points[^1].Value : Between(_points[next - 1], _points[next], seconds);
        return _isRatio ? MathF.Exp(value) : value;
    }

    public static float Number(string text) => float.Parse(text, NumberStyles.Float, CultureInfo.InvariantCulture);

    /// <summary>A number, or a note such as D5.</summary>
    private static float Pitch(string text)
    {
        const string notes = "C D EF G A B";
        var note = notes.IndexOf(text[0]);
        return note < 0 ? Number(text) : 440 * MathF.Pow(2, text[1] - '4' + (note - notes.IndexOf('A')) / 12f);
    }

    private static float Between((float Time, float Value) from, (float Time, float Value) to, float seconds) =>
        from.Value + (to.Value - from.Value) * (seconds - from.Time) / (to.Time - from.Time);
}
