namespace Ostrovane.Engine;

/// <summary>What makes sounds audible. Without one, time passes and nothing is heard.</summary>
public interface IAudioDevice
{
    /// <summary>Starts a clip and answers the stream that plays it.</summary>
    nint Start(AudioClip clip, float volume);

    /// <summary>Lets the clip follow what the stream still plays.</summary>
    void Append(nint stream, AudioClip clip);

    void SetVolume(nint stream, float volume);

    void Stop(nint stream);
}

/// <summary>One sound that is playing.</summary>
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

    internal nint Stream { get; set; }

    internal double EndsAt { get; set; }

    internal float HeardVolume { get; set; }

    /// <summary>Fades the sound out quickly, so that it does not click.</summary>
    public void Stop() => IsStopping = true;
}

/// <summary>Keeps account of all playing sounds.</summary>
public sealed class AudioMixer
{
    /// <summary>Leaves room for several loud sounds at once.</summary>
    private const float Headroom = 0.6f;
    private const float StopSeconds = 0.02f;

    /// <summary>A looping clip is appended this long before the stream runs dry.</summary>
    private const float LoopAhead = 0.3f;

    private readonly List<Voice> _voices = [];
    private double _now;

    public IAudioDevice? Device { get; set; }

    public IReadOnlyList<Voice> Voices => _voices;

    /// <summary>Tells of every clip that starts.</summary>
    public event Action<AudioClip>? Played;

    /// <summary>When a sound next needs attention; null while all is quiet or plays by itself.</summary>
    public double? SecondsUntilUpdate
    {
        get
        {
            if (_voices.Count == 0)
                return null;
            return _voices.Min(voice => voice.IsStopping || voice.HeardVolume != voice.Volume ? 0 : Math.Max(0, voice.EndsAt - _now - (voice.Loop ? LoopAhead : 0)));
        }
    }

    public Voice Play(AudioClip clip, float volume, bool loop)
    {
        var voice = new Voice(clip, volume, loop) { EndsAt = _now + clip.Seconds, HeardVolume = volume };
        voice.Stream = Device?.Start(clip, volume * Headroom) ?? 0;
        _voices.Add(voice);
        Played?.Invoke(clip);
        return voice;
    }

    internal void Update(float seconds)
    {
        _now += seconds;
        foreach (var voice in _voices)
            Update(voice, seconds);
        _voices.RemoveAll(voice => voice.IsOver);
    }

    private void Update(Voice voice, float seconds)
    {
        var volume = voice.IsStopping ? Math.Max(0, voice.HeardVolume - seconds / StopSeconds) : voice.Volume;
        if (volume != voice.HeardVolume)
        {
            voice.HeardVolume = volume;
            Device?.SetVolume(voice.Stream, volume * Headroom);
        }

        if (voice.Loop && voice.Clip.Seconds > 0)
        {
            while (voice.EndsAt - LoopAhead <= _now)
            {
                Device?.Append(voice.Stream, voice.Clip);
                voice.EndsAt += voice.Clip.Seconds;
            }
        }

        if (voice.IsStopping && volume <= 0 || voice.EndsAt <= _now)
        {
            voice.IsOver = true;
            Device?.Stop(voice.Stream);
        }
    }
}
