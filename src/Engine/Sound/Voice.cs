namespace Ostrovane.Engine;

/// <summary>One clip that is being played.</summary>
public sealed class Voice
{
    internal Voice(AudioClip clip, float volume, bool loop)
    {
        Clip = clip;
        Volume = volume;
        Loop = loop;
    }

    public AudioClip Clip { get; }

    public float Volume { get; set; }

    public bool IsOver { get; internal set; }

    internal bool Loop { get; }

    internal bool IsStopping { get; private set; }

    /// <summary>How much of the volume is given to this one of several equal sounds.</summary>
    internal float Share { get; init; } = 1;

    internal double StartedAt { get; init; }

    internal nint Stream { get; init; }

    /// <summary>The first sample that the stream does not have yet.</summary>
    internal int Next { get; set; }

    /// <summary>When the stream needs attention again.</summary>
    internal double DueAt { get; set; }

    internal float HeardVolume { get; set; }

    /// <summary>Fades the sound out quickly, so that it does not click.</summary>
    public void Stop() => IsStopping = true;
}
