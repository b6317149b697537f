/*
 * Holds a colour and three times for a text, while its three fade methods throw
 * NotImplementedException without reading them.
 */
namespace Ostrovane.Ui;

internal class TextFade : Component
{
    internal SKColor _targetColor;
    internal float _fadeInTime;
    internal float _fadeOutTime;
    internal float _displayTime;

    public void DoFadeIn() => throw new NotImplementedException();

    public void DoFadeOut() => throw new NotImplementedException();

    public void DoFadeInAndOut() => throw new NotImplementedException();
}
