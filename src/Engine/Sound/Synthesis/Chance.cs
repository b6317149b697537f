namespace Ostrovane.Engine;

/// <summary>Noise and small deviations: the same seed always gives the same.</summary>
internal struct Chance(uint seed)
{
    private uint _state = seed;

    /// <summary>The next number between -1 and 1.</summary>
    public float Next()
    {
        _state = _state * 1664525 + 1013904223;
        return (int)_state * (1f / (1u << 31));
    }

    public static uint Seed(string text)
    {
        var hash = 2166136261;
        foreach (var letter in text)
            hash = (hash ^ letter) * 16777619;
        return hash;
    }

    /// <summary>A seed of its own for one of many places under another seed.</summary>
    public static uint Seed(uint seed, int place)
    {
        var hash = (seed + (uint)place * 0x9E3779B9) ^ 0x85EBCA6B;
        hash = (hash ^ hash >> 16) * 0x7FEB352D;
        hash = (hash ^ hash >> 15) * 0x846CA68B;
        return hash ^ hash >> 16;
    }
}
