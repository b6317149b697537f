namespace Ostrovane.Ui;

/// <summary>Plays every sound of the game. A sound never fails its caller.</summary>
internal class SoundManager : Component
{
    public enum UIAudio
    {
        None, Click, ClickBack, ClickShort, Dice, Error
    }

    public enum AnnouncerProfile
    {
        Female1, Male1, Male2
    }

    public enum Announcement
    {
        Fight, ItsOver, Victory
    }

    public enum VoiceProfile
    {
        Male1, Male2, Male3, Female1, Female2, Female3, Male4
    }

    public enum Voice
    {
        Light, Medium, Death
    }

    public enum DeathOnly
    {
        None, Male1, Male2, Male3, Male4, Male5, Male6, Male7, Male8, Male9, Male10, Female1, Female2, Female3, Female4, Female5,
        Female6
    }

    public enum Effect
    {
        None, HitSimple, Hit, HitEarth, HitElectric, HitFire, HitIce, HitShadow, Wood, AssualtRifle, Blaster, ExplosionSmall,
        ExplosionMedium, ExplosionBig, Flashbang, Pistol, Shotgun, MachineGunBurst, ShotgunReload, RPGReload, RPGFire, Alarm,
        Computer, ComputerBeep, ElectricSurge, GasLeakBurst, GearMovement, GrabObject, DropObject, OpenDrink, PowerDown, PowerUp,
        Footstep, Whoosh, WhooshAdd, WhooshDiscard, WhooshSmall, PokerChips, Achievement, Liquid, Revolver, RevolverArm, Drill
    }

    internal GameManager? _gameManager;

    public void Init(GameManager gameManager)
    {
    }

    public void PlaySound(Effect sfx)
    {
    }

    public void PlaySound(FighterModel fighter, Voice voice)
    {
    }

    public void PlaySound(VoiceProfile profile, Voice voice)
    {
    }

    public void PlaySound(DeathOnly sound)
    {
    }

    public void PlaySound(Announcement announcement)
    {
    }

    public void PlayDelayedSound(Announcement announcement, float seconds)
    {
    }

    public void PlaySound(string? path)
    {
    }

    public void PlaySound(UIAudio sound)
    {
    }

    public void StopSound(UIAudio sound)
    {
    }

    public void StartMusic()
    {
    }

    public void StopMusic()
    {
    }

    public void SetMusicVolume(float volume)
    {
    }

    public static string GetResourcePath(AnnouncerProfile profile, Announcement line) => throw new NotImplementedException();

    public static string? GetResourcePath(VoiceProfile profile, Voice voice) => throw new NotImplementedException();

    public static string GetResourcePath(DeathOnly sound) => throw new NotImplementedException();

    public static string GetResourcePath(Effect soundType) => throw new NotImplementedException();
}
