namespace Ostrovane.Ui;

/// <summary>Fades the audio source beside it in and out, or removes both once the sound has ended.</summary>
internal class AudioFade : Component
{
    internal float _targetVolume;

    /// <summary>How long a fade-in takes to raise the volume by a tenth.</summary>
    internal float _fadeInTime;

    internal float _fadeOutTime;

    /// <summary>Counts the fades: a new one ends the one before it.</summary>
    private int _fade;

    private AudioSource Source => Object.Get<AudioSource>()!;

    public void SetTargetVolume(float targetVolume)
    {
        _targetVolume = targetVolume;
        if (Source.IsPlaying)
            Source.Volume = targetVolume;
    }

    public void FadeIn(float targetVolume)
    {
        _targetVolume = targetVolume;
        if (!Source.IsPlaying)
            Object.StartRoutine(Rise(Source, ++_fade));
    }

    public void FadeOut(Action? followup = null)
    {
        var (source, fade, volume) = (Source, ++_fade, Source.Volume);
        Object.Animate(_fadeOutTime, part =>
        {
            if (fade == _fade)
                source.Volume = volume * (1 - part);
        }, () =>
        {
            if (fade != _fade)
                return;
            source.Stop();
            source.Volume = volume;
            followup?.Invoke();
        });
    }

    public void PlayThenCleanup(float targetVolume)
    {
        _targetVolume = targetVolume;
        Source.Volume = targetVolume;
        if (!Source.IsPlaying)
            Source.Play();
        Object.StartRoutine(Cleanup(Source));
    }

    private IEnumerable<float> Rise(AudioSource source, int fade)
    {
        const float step = 0.1f;
        source.Volume = 0;
        // Music takes long to make. It begins a moment later, and nothing stands still meanwhile.
        while (source.Clip is { } clip && !Host.Current.Audio.IsReady(clip))
        {
            yield return 0;
            clip.Prepare();
        }

        if (fade == _fade)
            source.Play();
        var last = Time.Now;
        while (fade == _fade && source.Volume < _targetVolume && _fadeInTime > 0)
        {
            yield return 0;
            source.Volume += step * (float)(Time.Now - last) / _fadeInTime;
            last = Time.Now;
        }
        if (fade == _fade)
            source.Volume = _targetVolume;
    }

    private IEnumerable<float> Cleanup(AudioSource source)
    {
        while (source.IsPlaying)
            yield return 0;
        Object.Destroy();
    }
}
