namespace Ostrovane.Engine;

/// <summary>A mono sound at 44,100 samples a second.</summary>
public sealed class AudioClip(string path, float[] samples)
{
    public const int SampleRate = 44100;

    public string Path { get; } = path;

    public float[] Samples { get; } = samples;

    public float Seconds => (float)Samples.Length / SampleRate;
}
