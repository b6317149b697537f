namespace Ostrovane.Ui;

/// <summary>Fades its object in and out.</summary>
internal class ImageFade : Component
{
    internal float _fadeInTime = 0.2f;
    internal float _fadeOutTime = 0.2f;
    internal float _displayTime;

    /// <summary>How opaque the object is once it has faded in.</summary>
    private float _targetAlpha;

    /// <summary>Counts the fades: a new one takes over from one that still runs.</summary>
    private int _fades;

    public float GetFadeInTime() => _fadeInTime;

    public float GetFadeOutTime() => _fadeOutTime;

    public void DoFadeIn() => FadeIn(null);

    public void DoFadeOut(Action? callback = null)
    {
        var alpha = Object.Alpha;
        Fade(_fadeOutTime, part => Object.Alpha = alpha * (1 - part), isLast =>
        {
            if (isLast)
            {
                Object.Active = false;
                Object.Alpha = alpha;
            }
            callback?.Invoke();
        });
    }

    public void DoFadeInAndOut(Action? callback = null) => FadeIn(() => Object.StartRoutine(Hold(callback)));

    private void FadeIn(Action? done)
    {
        if (_targetAlpha == 0)
            _targetAlpha = Object.Alpha;
        Object.Active = true;
        Fade(_fadeInTime, part => Object.Alpha = _targetAlpha * part, _ => done?.Invoke());
    }

    private void Fade(float seconds, Action<float> apply, Action<bool> done)
    {
        var fade = ++_fades;
        Object.Animate(seconds, part =>
        {
            if (fade == _fades)
                apply(part);
        }, () => done(fade == _fades));
    }

    private IEnumerable<float> Hold(Action? callback)
    {
        yield return _displayTime;
        DoFadeOut(callback);
    }
}

/// <summary>The same for a text.</summary>
internal class TextFade : ImageFade;
