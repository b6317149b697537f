namespace Ostrovane.Ui;

/// <summary>Gives the plain button on the same object a sound.</summary>
internal class ButtonSound : Component
{
    internal SoundManager.UIAudio _sound = SoundManager.UIAudio.Click;

    public override void Start() => ((Button)Object).Clicked += PlaySound;

    public void PlaySound() => GameManager.Find().GetSoundManager().PlaySound(_sound);
}
