namespace Ostrovane.Ui;

internal class AudioFade : Component
{
    internal float _targetVolume;
    internal float _fadeInTime;
    internal float _fadeOutTime;

    public void SetTargetVolume(float targetVolume) => throw new NotImplementedException();

    public void FadeIn(float targetVolume) => throw new NotImplementedException();

    public void FadeOut(Action? followup) => throw new NotImplementedException();

    public void PlayThenCleanup(float targetVolume) => throw new NotImplementedException();
}
