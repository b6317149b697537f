namespace Ostrovane.Engine;

/// <summary>What is done to every sound last, so that all fit together.</summary>
internal static class Mastering
{
    private const float Knee = 0.4f;
    private const float AboveKnee = 0.3f;

    /// <summary>Small loudspeakers and tired ears want nothing deeper or higher.</summary>
    public static Filter Bottom => new(30, 0.7f);
    public static Filter Top => new(9500, 0.6f);

    public static float[] Finish(Track track, float loudness)
    {
        Bottom.Apply(Pass.High, track.Samples);
        Top.Apply(Pass.Low, track.Samples);
        float[] sound = [.. Trim(track)];
        FadeIn(sound);
        Track.FadeOut(sound, 0.01f);

        // What the limit takes away must be made up for.
        var isLimited = true;
        for (var pass = 0; isLimited && pass < 3; pass++)
        {
            var gain = Decibels.ToFactor(loudness - Loudness.OfLoudestPart(sound));
            isLimited = false;
            foreach (ref var sample in sound.AsSpan())
            {
                sample *= gain;
                isLimited |= MathF.Abs(sample) > Knee;
                sample = Limit(sample);
            }
        }
        return sound;
    }

    /// <summary>Bends what is too loud, so that several sounds fit on top of each other.</summary>
    public static float Limit(float sample)
    {
        var level = MathF.Abs(sample);
        return level <= Knee ? sample : MathF.CopySign(Knee + AboveKnee * Track.Saturate((level - Knee) / AboveKnee), sample);
    }

    /// <summary>Leaves out the end that nobody can hear.</summary>
    private static ReadOnlySpan<float> Trim(Track track)
    {
        const int rest = 300;
        var silence = 0.003f * track.Peak;
        var end = track.Length;
        while (end > 0 && MathF.Abs(track.Samples[end - 1]) < silence)
            end--;
        return track.Samples[..Math.Min(track.Length, end + rest)];
    }

    private static void FadeIn(Span<float> sound)
    {
        const int length = AudioClip.SampleRate / 2000;
        for (var i = 0; i < Math.Min(length, sound.Length); i++)
            sound[i] *= (float)i / length;
    }
}
