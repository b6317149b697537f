namespace Ostrovane.Ui;

internal class AudioFade : Component
{
    internal float _targetVolume;
    internal float _fadeInTime;
    internal float _fadeOutTime;

    public void SetTargetVolume(float targetVolume)
    {
    }

    public void FadeIn(float targetVolume)
    {
    }

    public void FadeOut(Action? followup)
    {
    }

    public void PlayThenCleanup(float targetVolume)
    {
    }
}
