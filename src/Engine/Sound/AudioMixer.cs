namespace Ostrovane.Engine;

/// <summary>Keeps all playing sounds supplied. It asks for attention only when a stream runs low, an end is near or a volume changes.</summary>
public sealed class AudioMixer
{
    /// <summary>Leaves room for several loud sounds at once.</summary>
    private const float Headroom = 0.6f;

    private const float StopSeconds = 0.02f;

    /// <summary>A stream gets its next piece this long before it runs dry: the program may be busy meanwhile.</summary>
    private const double Ahead = 1;

    /// <summary>Long clips are handed over piece by piece.</summary>
    private const int PieceLength = 10 * AudioClip.SampleRate;

    /// <summary>The same clip several times at once would only be one blow, many times as loud: each follows the last, half as loud.</summary>
    private const int EchoLength = AudioClip.SampleRate / 40;
    private const float EchoShare = 0.5f;

    private readonly List<Voice> _voices = [];
    private double _now;

    /// <summary>Without a device nothing is heard, and no clip has to be made.</summary>
    public IAudioDevice? Device { get; set; }

    /// <summary>Tells of every clip that starts, heard or not.</summary>
    public event Action<AudioClip>? Played;

    /// <summary>When a sound next needs attention; null while all is quiet.</summary>
    public double? SecondsUntilUpdate => _voices.Count == 0 ? null : _voices.Min(voice => IsFading(voice) ? 0 : Math.Max(0, voice.DueAt - _now));

    /// <summary>Whether the clip can be played without a delay.</summary>
    public bool IsReady(AudioClip clip) => Device == null || clip.IsReady;

    public Voice Play(AudioClip clip, float volume, bool loop)
    {
        Played?.Invoke(clip);
        if (Device == null || clip.Samples.Length == 0)
            return new Voice(clip, volume, loop) { IsOver = true };

        var before = _voices.Count(voice => voice.Clip == clip && voice.StartedAt == _now);
        var share = MathF.Pow(EchoShare, before);
        var voice = new Voice(clip, volume, loop)
        {
            Share = share,
            Stream = Device.Start(volume * share * Headroom),
            StartedAt = _now,
            DueAt = _now,
            HeardVolume = volume,
        };
        if (before > 0)
            Device.Append(voice.Stream, new float[before * EchoLength], isEnd: false);
        Supply(voice, Device);
        _voices.Add(voice);
        return voice;
    }

    internal void Update(float seconds)
    {
        _now += seconds;
        if (Device == null)
            return;
        foreach (var voice in _voices)
        {
            if (IsFading(voice))
                Fade(voice, Device, seconds);
            if (voice.DueAt <= _now)
                Supply(voice, Device);
            if (voice.IsOver)
                Device.Stop(voice.Stream);
        }
        _voices.RemoveAll(voice => voice.IsOver);
    }

    private static bool IsFading(Voice voice) => voice.IsStopping || voice.HeardVolume != voice.Volume;

    private static void Fade(Voice voice, IAudioDevice device, float seconds)
    {
        voice.HeardVolume = voice.IsStopping ? Math.Max(0, voice.HeardVolume - seconds / StopSeconds) : voice.Volume;
        device.SetVolume(voice.Stream, voice.HeardVolume * voice.Share * Headroom);
        voice.IsOver = voice.IsStopping && voice.HeardVolume == 0;
    }

    /// <summary>The device says itself how much it has left: its clock is not ours.</summary>
    private void Supply(Voice voice, IAudioDevice device)
    {
        var samples = voice.Clip.Samples;
        var left = device.SecondsLeft(voice.Stream);
        while (left <= Ahead && (voice.Loop || voice.Next < samples.Length))
        {
            var piece = samples.AsSpan(voice.Next, Math.Min(PieceLength, samples.Length - voice.Next));
            voice.Next += piece.Length;
            device.Append(voice.Stream, piece, isEnd: !voice.Loop && voice.Next == samples.Length);
            if (voice.Loop)
                voice.Next %= samples.Length;
            left += (double)piece.Length / AudioClip.SampleRate;
        }
        var isEnding = !voice.Loop && voice.Next == samples.Length;
        voice.IsOver |= isEnding && left <= 0;
        voice.DueAt = _now + left - (isEnding ? 0 : Ahead);
    }
}
