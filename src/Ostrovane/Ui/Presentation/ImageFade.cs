/*
 * Holds a colour and three times for a fade and gives back two of the times unchanged; the three
 * fade methods throw NotImplementedException.
 */
namespace Ostrovane.Ui;

internal class ImageFade : Component
{
    internal SKColor _targetColor;
    internal float _fadeInTime;
    internal float _fadeOutTime;
    internal float _displayTime;

    public void DoFadeIn() => throw new NotImplementedException();

    public void DoFadeOut(Action? callback = null) => throw new NotImplementedException();

    public void DoFadeInAndOut(Action? callback = null) => throw new NotImplementedException();

    public float GetFadeInTime() => _fadeInTime;

    public float GetFadeOutTime() => _fadeOutTime;
}
