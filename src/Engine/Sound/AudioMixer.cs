namespace Ostrovane.Engine;

/// <summary>One sound that is playing.</summary>
public sealed class Voice(AudioClip clip, float volume, bool loop)
{
    internal AudioClip Clip { get; } = clip;

    internal bool Loop { get; } = loop;

    internal int Position { get; set; }

    internal float Gain { get; set; } = volume;

    internal bool IsStopping { get; private set; }

    public float Volume { get; set; } = volume;

    public bool IsOver { get; internal set; }

    public void Stop() => IsStopping = true;
}

/// <summary>Mixes all playing sounds. The program pulls samples from it; without a device time alone moves it.</summary>
public sealed class AudioMixer
{
    /// <summary>Leaves room for several loud sounds at once.</summary>
    private const float Headroom = 0.6f;
    private const float StopSeconds = 0.02f;

    private readonly List<Voice> _voices = [];

    /// <summary>A device pulls the samples; otherwise they pass unheard.</summary>
    public bool HasDevice { get; set; }

    public bool IsFading => false;

    public IReadOnlyList<Voice> Voices => _voices;

    public event Action<AudioClip>? Played;

    public Voice Play(AudioClip clip, float volume, bool loop)
    {
        var voice = new Voice(clip, volume, loop);
        _voices.Add(voice);
        Played?.Invoke(clip);
        return voice;
    }

    public void Mix(Span<float> output)
    {
        output.Clear();
        foreach (var voice in _voices)
            Mix(voice, output);
        _voices.RemoveAll(voice => voice.IsOver);
    }

    internal void Update(float seconds)
    {
        if (HasDevice)
            return;
        foreach (var voice in _voices)
        {
            voice.Position += (int)(seconds * AudioClip.SampleRate);
            if (voice.IsStopping || !voice.Loop && voice.Position >= voice.Clip.Samples.Length)
                voice.IsOver = true;
        }
        _voices.RemoveAll(voice => voice.IsOver);
    }

    private static void Mix(Voice voice, Span<float> output)
    {
        var samples = voice.Clip.Samples;
        var fade = 1 / (StopSeconds * AudioClip.SampleRate);
        for (var i = 0; i < output.Length; i++)
        {
            if (voice.Position >= samples.Length)
            {
                if (!voice.Loop || samples.Length == 0)
                {
                    voice.IsOver = true;
                    return;
                }
                voice.Position = 0;
            }

            // Volume changes glide, so that they do not click.
            var target = voice.IsStopping ? 0 : voice.Volume;
            voice.Gain += Math.Clamp(target - voice.Gain, -fade, fade);
            if (voice.IsStopping && voice.Gain <= 0)
            {
                voice.IsOver = true;
                return;
            }
            output[i] += samples[voice.Position++] * voice.Gain * Headroom;
        }
    }
}
