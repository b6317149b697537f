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

    public void Init(GameManager gameManager) => throw new NotImplementedException();

    public void PlaySound(Effect sfx) => throw new NotImplementedException();

    public void PlaySound(FighterModel fighter, Voice voice) => throw new NotImplementedException();

    public void PlaySound(VoiceProfile profile, Voice voice) => throw new NotImplementedException();

    public void PlaySound(DeathOnly sound) => throw new NotImplementedException();

    public void PlaySound(Announcement announcement) => throw new NotImplementedException();

    public void PlayDelayedSound(Announcement announcement, float seconds) => throw new NotImplementedException();

    public void PlaySound(string? path) => throw new NotImplementedException();

    public void PlaySound(UIAudio sound) => throw new NotImplementedException();

    public void StopSound(UIAudio sound) => throw new NotImplementedException();

    public void StartMusic() => throw new NotImplementedException();

    public void StopMusic() => throw new NotImplementedException();

    public void SetMusicVolume(float volume) => throw new NotImplementedException();

    public static string GetResourcePath(AnnouncerProfile profile, Announcement line) => throw new NotImplementedException();

    public static string? GetResourcePath(VoiceProfile profile, Voice voice) => throw new NotImplementedException();

    public static string GetResourcePath(DeathOnly sound) => throw new NotImplementedException();

    public static string GetResourcePath(Effect soundType) => throw new NotImplementedException();
}
