namespace Ostrovane.Engine;

/// <summary>A loudspeaker in the scene, for one clip at a time.</summary>
public sealed class AudioSource : Component
{
    private Voice? _voice;
    private float _volume = 1;

    public AudioClip? Clip { get; set; }

    public bool Loop { get; set; }

    public float Volume
    {
        get => _volume;
        set
        {
            _volume = value;
            _voice?.Volume = value;
        }
    }

    public bool IsPlaying => _voice is { IsOver: false };

    public void Play()
    {
        Stop();
        if (Clip != null)
            _voice = Host.Current.Audio.Play(Clip, _volume, Loop);
    }

    /// <summary>Ends the clip with a short fade, so that it does not click.</summary>
    public void Stop()
    {
        _voice?.Stop();
        _voice = null;
    }

    public override void OnDestroy() => Stop();
}
