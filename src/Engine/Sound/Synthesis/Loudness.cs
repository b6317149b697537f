namespace Ostrovane.Engine;

/// <summary>How loud a sound seems to the ear, in decibels below full scale: the weighting of ITU-R BS.1770.</summary>
internal struct Loudness()
{
    private const float Offset = -0.691f;

    /// <summary>Power is summed up over so many samples, 10 ms.</summary>
    private const int Step = AudioClip.SampleRate / 100;

    /// <summary>The ear judges a short sound by its loudest 200 ms.</summary>
    private const int Window = 20;

    // Treble counts more, for the shape of the head; deep bass hardly counts.
    private Filter _head = new(1682, 0.707f);
    private Filter _bass = new(38.1f, 0.5f);

    /// <summary>The sample as the ear weighs it.</summary>
    public float Weigh(float sample) => _bass.High(_head.Shelf(sample, 1.2589f));

    public static float Of(double meanPower) => Decibels.FromPower(meanPower) + Offset;

    /// <summary>A shorter sound counts as if silence followed.</summary>
    public static float OfLoudestPart(ReadOnlySpan<float> sound)
    {
        var ear = new Loudness();
        var powers = new double[sound.Length / Step + 1];
        for (var i = 0; i < sound.Length; i++)
        {
            var weighed = ear.Weigh(sound[i]);
            powers[i / Step] += weighed * weighed;
        }

        double sum = 0, loudest = 0;
        for (var i = 0; i < powers.Length; i++)
        {
            sum += powers[i] - (i >= Window ? powers[i - Window] : 0);
            loudest = Math.Max(loudest, sum);
        }
        return Of(loudest / (Window * Step));
    }
}
