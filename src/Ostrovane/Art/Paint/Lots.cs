namespace Ostrovane.Art;

/// <summary>Choices that follow from a text: the same text always draws the same lots.</summary>
internal sealed class Lots
{
    private uint _state;

    public Lots(string seed)
    {
        _state = 2166136261;
        foreach (var letter in seed)
            _state = (_state ^ letter) * 16777619;
    }

    /// <summary>A number from 0 to 1.</summary>
    public float Next()
    {
        _state = _state * 1664525 + 1013904223;
        return (_state >> 8) / (float)(1 << 24);
    }

    public float Between(float from, float to) => from + (to - from) * Next();

    public int Below(int count) => Math.Min((int)(Next() * count), count - 1);

    public T Pick<T>(params ReadOnlySpan<T> choices) => choices[Below(choices.Length)];
}
