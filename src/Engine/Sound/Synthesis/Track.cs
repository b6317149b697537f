using System.Buffers;
using System.Numerics;

namespace Ostrovane.Engine;

/// <summary>Samples to work on. It grows as others are added to it; its memory is used again once it is disposed.</summary>
internal sealed class Track : IDisposable
{
    private float[] _samples;

    public Track(int length)
    {
        _samples = ArrayPool<float>.Shared.Rent(length);
        Length = length;
        Samples.Clear();
    }

    public int Length { get; private set; }

    public Span<float> Samples => _samples.AsSpan(0, Length);

    /// <summary>The highest sample; never quite 0.</summary>
    public float Peak
    {
        get
        {
            var peak = 1e-9f;
            foreach (var sample in Samples)
                peak = MathF.Max(peak, MathF.Abs(sample));
            return peak;
        }
    }

    /// <summary>Scales the sound so that its highest sample is 1.</summary>
    public void Normalize()
    {
        var gain = 1 / Peak;
        foreach (ref var sample in Samples)
            sample *= gain;
    }

    public void Grow(int length)
    {
        if (length > _samples.Length)
        {
            var larger = ArrayPool<float>.Shared.Rent(length);
            Samples.CopyTo(larger);
            Dispose();
            _samples = larger;
        }
        if (length > Length)
            _samples.AsSpan(Length, length - Length).Clear();
        Length = Math.Max(length, Length);
    }

    /// <summary>Leaves out the first samples.</summary>
    public void Drop(int length)
    {
        Samples[length..].CopyTo(Samples);
        Length -= length;
    }

    public void Add(ReadOnlySpan<float> sound, int start, float gain)
    {
        Grow(start + sound.Length);
        var into = Samples[start..];
        var width = Vector<float>.Count;
        var i = 0;
        for (; i <= sound.Length - width; i += width)
        {
            var sum = new Vector<float>(into[i..]) + new Vector<float>(sound[i..]) * gain;
            sum.CopyTo(into[i..]);
        }
        for (; i < sound.Length; i++)
            into[i] += sound[i] * gain;
    }

    /// <summary>Bends loud samples towards 1: the hyperbolic tangent, as exact as an ear needs it.</summary>
    public static float Saturate(float sample)
    {
        const float almostOne = 4.97f;
        sample = Math.Clamp(sample, -almostOne, almostOne);
        var square = sample * sample;
        return sample * (135135 + square * (17325 + square * (378 + square))) / (135135 + square * (62370 + square * (3150 + square * 28)));
    }

    public static void FadeOut(Span<float> sound, float seconds)
    {
        var length = Math.Min(sound.Length, (int)(seconds * AudioClip.SampleRate));
        for (var i = 1; i <= length; i++)
            sound[^i] *= (i - 1f) / length;
    }

    public void Dispose() => ArrayPool<float>.Shared.Return(_samples);
}
