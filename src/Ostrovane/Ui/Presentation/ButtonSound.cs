/*
 * Carries the UI sound chosen for a component; PlaySound throws NotImplementedException.
 */
namespace Ostrovane.Ui;

internal class ButtonSound : Component
{
    internal SoundManager.UIAudio _sound;

    public void PlaySound() => throw new NotImplementedException();
}
