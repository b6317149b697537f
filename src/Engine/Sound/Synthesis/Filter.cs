/*
 * Splits a signal into high, band and low parts, one sample at a time. Tune turns frequency and
 * quality into the coefficients, while Step carries _band and _low from sample to sample; Tune
 * leaves those two alone, so it can be called in the middle of a sound. Apply filters a whole span
 * in place. As this is a mutable struct, a copy runs on with a state of its own.
 */
namespace Ostrovane.Engine;

internal enum Pass { Band, Low, High }

/// <summary>A state variable filter, 12 dB an octave, whose frequency may change at any time.</summary>
internal struct Filter
{
    private float _band, _low;
    private float _g, _k, _a;

    public Filter(float frequency, float quality) => Tune(frequency, quality);

    public void Tune(float frequency, float quality)
    {
        // Held at 0.49 of the sample rate, because the tangent grows without bound towards one
        // half.
        _g = MathF.Tan(MathF.PI * MathF.Min(frequency / AudioClip.SampleRate, 0.49f));
        _k = 1 / quality;
        _a = 1 / (1 + _g * (_g + _k));
    }

    public void Apply(Pass pass, Span<float> samples)
    {
        // The copy must be stored back at the end, or the next span would start from the old
        // state.
        var filter = this;
        switch (pass)
        {
            case Pass.Band:
                // The factor _k brings the gain at the tuned frequency to 1, whatever the quality.
                foreach (ref var sample in samples)
                    sample = filter._k * filter.Step(sample).Band;
                break;
            case Pass.Low:
                foreach (ref var sample in samples)
                    sample = filter.Low(sample);
                break;
            case Pass.High:
                foreach (ref var sample in samples)
                    sample = filter.High(sample);
                break;
        }
        this = filter;
    }

    public float Low(float sample) => Step(sample).Low;

    public float High(float sample) => Step(sample).High;

    /// <summary>Raises what lies above the frequency by the square of the factor.</summary>
    public float Shelf(float sample, float factor)
    {
        var (high, band, low) = Step(sample);
        return factor * (factor * high + _k * band) + low;
    }

    private (float High, float Band, float Low) Step(float sample)
    {
        var high = _a * (sample - (_g + _k) * _band - _low);
        var band = _g * high + _band;
        _band = band + _g * high;
        var low = _g * band + _low;
        _low = low + _g * band;
        return (high, band, low);
    }
}
