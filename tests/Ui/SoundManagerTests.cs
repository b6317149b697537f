/*
 * Checks which clips the sound manager starts, how loud they are and when they end. The paths of
 * started clips are collected in _heard, while the tests about volume and duration put a
 * TestSpeaker in place of the audio device and look at its streams. Time passes only through
 * Advance, so the fades and delays can be measured exactly.
 */
using Ostrovane.Tests.Engine;

namespace Ostrovane.Tests;

public sealed class SoundManagerTests : IDisposable
{
    private const string Theme = "Audio/Music/OstrovaneTheme";

    private readonly TestGame _test = TestGame.Start();
    private readonly SoundManager _sounds;
    private readonly List<string> _heard = [];

    public SoundManagerTests()
    {
        _sounds = _test.Game.GetSoundManager();
        // The music is stopped and given two seconds to fade before the listener is attached, so
        // _heard begins empty and holds only what a test itself has caused.
        _sounds.StopMusic();
        _test.Advance(2);
        _test.Host.Audio.Played += clip => _heard.Add(clip.Path);
    }

    private AudioSource Music => _sounds._themeMusic.Get<AudioSource>()!;

    public void Dispose() => _test.Dispose();

    [Fact]
    public void Nothing_is_played_without_a_name_or_without_volume()
    {
        // The number of children shows whether a silent call has left a sound object behind.
        var objects = _sounds.Object.Children.Count;
        _sounds.PlaySound(SoundManager.Effect.None);
        _sounds.PlaySound(SoundManager.DeathOnly.None);
        _sounds.PlaySound(SoundManager.UIAudio.None);
        SettingsModel.GetInstance().SetSoundEffectsVolume(0);
        _sounds.PlaySound(SoundManager.Effect.Pistol);
        _sounds.PlaySound(SoundManager.UIAudio.Click);

        Assert.Empty(_heard);
        Assert.Equal(objects, _sounds.Object.Children.Count);
        // Music still starts while the effects are at zero, which also proves that _heard would
        // have recorded the earlier calls.
        _sounds.StartMusic();
        Assert.Equal([Theme], _heard);
    }

    [Fact]
    public void A_sound_is_heard_at_the_volume_of_its_beginning_and_leaves_nothing_behind()
    {
        var speaker = new TestSpeaker(_test.Host);
        _test.Host.Audio.Device = speaker;
        var objects = _sounds.Object.Children.Count;

        _sounds.PlaySound(SoundManager.Effect.Pistol);
        var volume = speaker.Streams[0].Volume;
        SettingsModel.GetInstance().SetSoundEffectsVolume(0.5f);
        _test.Advance(0.1f);
        Assert.Equal(objects + 1, _sounds.Object.Children.Count);
        // The setting was halved after the shot began, so its stream keeps the old volume and only
        // the next sound gets half of it.
        Assert.Equal(volume, speaker.Streams[0].Volume);
        _sounds.PlaySound(SoundManager.Effect.Footstep);
        Assert.Equal(volume / 2, speaker.Streams[1].Volume);

        _test.Advance(0.5f);
        Assert.Empty(speaker.Playing);
        Assert.Equal(objects, _sounds.Object.Children.Count);
    }

    [Fact]
    public void Dice_roll_until_they_are_stopped()
    {
        var speaker = new TestSpeaker(_test.Host);
        _test.Host.Audio.Device = speaker;

        _sounds.PlaySound(SoundManager.UIAudio.Dice);
        // The dice must still be playing after four seconds, and their stream must have run
        // without a gap.
        _test.Advance(4);
        Assert.False(Assert.Single(speaker.Playing).HasGap);
        _sounds.StopSound(SoundManager.UIAudio.Dice);
        _test.Advance(0.1f);
        Assert.Empty(speaker.Playing);
    }

    [Fact]
    public void An_announcement_comes_later_in_the_voice_of_the_stage()
    {
        _sounds.PlayDelayedSound(SoundManager.Announcement.Victory, 1);
        // The two waits end at 0.9 and 1.1 seconds, on either side of the delay of one second.
        _test.Advance(0.9f);
        Assert.Empty(_heard);
        _test.Advance(0.2f);
        Assert.Equal([$"Audio/Announcers/{_test.Game.GetStage().GetAnnouncerProfile()}/Victory"], _heard);
    }

    [Fact]
    public void Music_that_fades_out_is_not_to_be_called_back_and_can_start_anew_later()
    {
        SettingsModel.GetInstance().SetMusicVolume(0.6f);
        _sounds.StartMusic();
        _test.Advance(1);
        Assert.Equal(0.6f, Music.Volume, 0.001f);

        _sounds.StopMusic();
        _test.Advance(0.6f);
        // Half of 0.6 is left after 0.6 seconds, so the whole fade takes about 1.2.
        Assert.Equal(0.3f, Music.Volume, 0.03f);
        // This call falls into the fade and must be ignored. After 0.6 + 0.7 = 1.3 seconds the
        // clip is gone, and the volume is back at 0.6 for the next start.
        _sounds.StartMusic();
        _test.Advance(0.7f);
        Assert.Null(Music.Clip);
        Assert.Equal(0.6f, Music.Volume, 0.001f);

        _sounds.StartMusic();
        // Three starts were asked for, but only the first and the last are heard.
        Assert.Equal([Theme, Theme], _heard);
    }

    [Fact]
    public void Music_that_has_just_begun_fades_out_no_slower()
    {
        _sounds.StartMusic();
        _test.Advance(0.1f);
        _sounds.StopMusic();
        // The music had only 0.1 seconds to rise. The fade must still be over within 1.3 seconds,
        // as it is from full volume.
        _test.Advance(1.3f);
        Assert.Null(Music.Clip);
    }
}
