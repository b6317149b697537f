/*
 * Names the sounds as enums and turns each name into a resource path, which the PlaySound
 * overloads pass on to be loaded. Most paths contain the enum member's own name, so renaming a
 * member changes which clip is looked up. Interface sounds have no method here, as PlaySound
 * builds their path itself.
 */
namespace Ostrovane.Ui;

// Every sound that the game can name, and the path of its clip.
internal partial class SoundManager : Component
{
    /// <summary>
    /// The values serve as indexes into _uiAudioSources, which has one source per member in order
    /// of value. They must therefore run from 0 without gaps; None takes up index 0 though it is
    /// never played.
    /// </summary>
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

    public static string GetResourcePath(AnnouncerProfile profile, Announcement line) => $"Audio/Announcers/{profile}/{line}";

    /// <summary>
    /// Light and Medium add a variant number, Death has a single clip per profile. Any other value
    /// gives null, which PlaySound passes over silently.
    /// </summary>
    public static string? GetResourcePath(VoiceProfile profile, Voice voice) => voice switch
    {
        Voice.Light or Voice.Medium => $"Audio/Voices/{profile}/{voice}{AnyVariant}",
        Voice.Death => $"Audio/Voices/{profile}/Death",
        _ => null,
    };

    /// <summary>
    /// None would give a path ending in "None"; PlaySound returns before it gets here.
    /// </summary>
    public static string GetResourcePath(DeathOnly sound) => $"Audio/Voices/DeathOnly/{sound}";

    /// <summary>
    /// The switch binds tighter than the plus, so the prefix stands before every result. Effects
    /// without an arm of their own fall under Misc by name: Alarm becomes
    /// "Audio/Effects/Misc/Alarm". None would too, but PlaySound filters it out.
    /// </summary>
    public static string GetResourcePath(Effect soundType) => "Audio/Effects/" + soundType switch
    {
        Effect.HitSimple => $"Hit/SimplePunch{AnyVariant}",
        Effect.Hit => $"Hit/Punch{AnyVariant}",
        Effect.HitEarth => "Hit/EarthPunch",
        Effect.HitElectric => "Hit/ElectricPunch",
        Effect.HitFire => "Hit/FirePunch",
        Effect.HitIce => "Hit/IcePunch",
        Effect.HitShadow => "Hit/ShadowPunch",
        Effect.Wood => "Hit/Wood",
        Effect.AssualtRifle => "Weapon/AssaultRifleFire",
        Effect.Blaster => "Weapon/BlasterFire",
        Effect.ExplosionSmall => "Weapon/ExplosionSmall",
        Effect.ExplosionMedium => "Weapon/ExplosionMedium",
        Effect.ExplosionBig => "Weapon/ExplosionBig",
        Effect.Flashbang => "Weapon/Flashbang",
        Effect.Pistol => "Weapon/PistolFire",
        Effect.Shotgun => "Weapon/ShotgunFire",
        Effect.MachineGunBurst => "Weapon/MachineGunBurst",
        Effect.ShotgunReload => "Weapon/ShotgunReload",
        Effect.RPGReload => "Weapon/RPGReload",
        Effect.RPGFire => "Weapon/RPGFire",
        Effect.Revolver => "Weapon/RevolverFire",
        Effect.RevolverArm => "Weapon/RevolverArm",
        _ => $"Misc/{soundType}",
    };

    /// <summary>
    /// Asks for a number at each read, so two calls for the same sound can return different paths.
    /// </summary>
    private static int AnyVariant => Host.Current.Decoration.Range(1, 4);
}
