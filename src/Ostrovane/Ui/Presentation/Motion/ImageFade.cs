namespace Ostrovane.Ui;

/// <summary>Fades its object in and out.</summary>
internal class ImageFade : Component
{
    internal float _fadeInTime = 0.2f;
    internal float _fadeOutTime = 0.2f;

    /// <summary>How opaque the object is once it has faded in.</summary>
    private float _targetAlpha;

    /// <summary>Counts the fades: a new one takes over from one that still runs.</summary>
    private int _fades;

    public void DoFadeIn()
    {
        if (_targetAlpha == 0)
            _targetAlpha = Object.Alpha;
        Object.Active = true;
        var fade = ++_fades;
        Object.Animate(_fadeInTime, part => Show(fade, _targetAlpha * part));
    }

    /// <summary>Ends hidden, and as opaque as it began.</summary>
    public void DoFadeOut(Action? callback = null)
    {
        var (fade, alpha) = (++_fades, Object.Alpha);
        Object.Animate(_fadeOutTime, part => Show(fade, alpha * (1 - part)), () =>
        {
            if (fade == _fades)
                (Object.Active, Object.Alpha) = (false, alpha);
            callback?.Invoke();
        });
    }

    private void Show(int fade, float alpha)
    {
        if (fade == _fades)
            Object.Alpha = alpha;
    }
}
