using Ostrovane.Art;

namespace Ostrovane.Ui;

/// <summary>Plays every sound of the game. A sound never fails its caller.</summary>
internal partial class SoundManager : Component
{
    private const string ThemePath = "Audio/Music/OstrovaneTheme";

    internal GameManager? _gameManager;
    internal required SceneObject _themeMusic;

    /// <summary>Makes the object that plays one sound and then removes itself.</summary>
    internal required Func<SceneObject> _audioPrefab;

    internal required SceneObject[] _uiAudioSources;
    internal float _uiVolumeModifier = 1;

    private static SettingsModel Settings => SettingsModel.GetInstance();

    public static SceneObject Create()
    {
        var music = new SceneObject
        {
            Components = [new AudioSource { Loop = true }, new AudioFade { _fadeInTime = 0.15f, _fadeOutTime = 1.2f }],
        };
        SceneObject[] interfaceSources = [.. Enum.GetValues<UIAudio>().Select(CreateSource)];
        return new SceneObject
        {
            Name = "SoundManager",
            Children = [music, .. interfaceSources],
            Components =
            [
                new SoundManager
                {
                    _themeMusic = music,
                    _audioPrefab = () => new SceneObject { Components = [new AudioSource(), new AudioFade()] },
                    _uiAudioSources = interfaceSources,
                },
            ],
        };
    }

    public override void Start()
    {
        if (Host.Current.Audio.Device != null)
            Object.StartRoutine(PrepareClips());
    }

    public void Init(GameManager gameManager) => _gameManager = gameManager;

    /// <param name="share">How much of the volume that is set.</param>
    public void PlaySound(Effect sfx, float share = 1)
    {
        if (sfx != Effect.None)
            PlaySound(GetResourcePath(sfx), share);
    }

    public void PlaySound(FighterModel fighter, Voice voice) => PlaySound(fighter.GetVoiceProfile(), voice);

    public void PlaySound(VoiceProfile profile, Voice voice) => PlaySound(GetResourcePath(profile, voice));

    public void PlaySound(DeathOnly sound)
    {
        if (sound != DeathOnly.None)
            PlaySound(GetResourcePath(sound));
    }

    public void PlaySound(Announcement announcement) =>
        PlaySound(GetResourcePath(_gameManager!.GetStage().GetAnnouncerProfile(), announcement));

    public void PlayDelayedSound(Announcement announcement, float seconds)
    {
        Object.StartRoutine(PlayLater());

        IEnumerable<float> PlayLater()
        {
            yield return seconds;
            _gameManager!.GetSoundManager().PlaySound(announcement);
        }
    }

    /// <summary>Plays a clip once, at the volume that is set now.</summary>
    public void PlaySound(string? path, float share = 1) => Host.Current.Guard(() =>
    {
        var volume = Settings.GetSoundEffectsVolume() * share;
        if (path == null || volume <= 0)
            return;

        var sound = _gameManager!.CreateObject(Object, _audioPrefab());
        sound.Get<AudioSource>()!.Clip = Resources.Load<AudioClip>(path);
        sound.Get<AudioFade>()!.PlayThenCleanup(volume);
    });

    /// <summary>Each sound of the interface has one source: a repeated one starts again instead of piling up.</summary>
    public void PlaySound(UIAudio sound) => Host.Current.Guard(() =>
    {
        var volume = Settings.GetSoundEffectsVolume();
        if (sound == UIAudio.None || volume <= 0)
            return;

        var source = _uiAudioSources[(int)sound].Get<AudioSource>()!;
        source.Clip ??= Resources.Load<AudioClip>($"Audio/UI/{sound}");
        source.Volume = volume * _uiVolumeModifier;
        source.Play();
    });

    /// <summary>At the end of the program the source may be gone before the dialog that stops it.</summary>
    public void StopSound(UIAudio sound) => Host.Current.Guard(() =>
    {
        if (sound != UIAudio.None)
            _uiAudioSources[(int)sound].Get<AudioSource>()?.Stop();
    });

    public void StartMusic() => Host.Current.Guard(() =>
    {
        var source = _themeMusic.Get<AudioSource>()!;
        if (source.Clip != null)
            return;
        source.Clip = Resources.Load<AudioClip>(ThemePath);
        _themeMusic.Get<AudioFade>()!.FadeIn(Settings.GetMusicVolume());
    });

    public void StopMusic() => Host.Current.Guard(() => _themeMusic.Get<AudioFade>()!.FadeOut(() =>
    {
        _themeMusic.Get<AudioSource>()!.Clip = null;
        Resources.Release<AudioClip>(ThemePath);
    }));

    public void SetMusicVolume(float volume) => _themeMusic.Get<AudioFade>()!.SetTargetVolume(volume);

    /// <summary>The dice go on rolling until they are stopped: extra dice take longer than the clip.</summary>
    private static SceneObject CreateSource(UIAudio sound) => new() { Components = [new AudioSource { Loop = sound == UIAudio.Dice }] };

    /// <summary>Makes all clips before they are wanted, those that come soonest first, in every frame one short step.</summary>
    private static IEnumerable<float> PrepareClips()
    {
        yield return 0;
        string[] order = ["Audio/UI/", "Audio/Effects/Hit/", "Audio/Voices/", "Audio/"];
        var paths = Sounds.Paths.Where(path => path != ThemePath)
            .OrderBy(path => Array.FindIndex(order, beginning => path.StartsWith(beginning, StringComparison.Ordinal)));
        foreach (var path in paths)
            for (var clip = Resources.Load<AudioClip>(path)!; !clip.IsReady; clip.Prepare())
                yield return 0;
    }
}
