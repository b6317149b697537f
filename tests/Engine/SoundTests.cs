/*
 * Checks what the host's audio sends to its device, using a TestSpeaker that records streams and
 * samples against the host's virtual clock. Most tests add sources through AddSource, play them,
 * and read the speaker's streams, before or after letting the host run.
 */
namespace Ostrovane.Tests.Engine;

public sealed class SoundTests : IDisposable
{
    private readonly TestHost _test = new();
    private readonly TestSpeaker _speaker;

    public SoundTests() => _test.Host.Audio.Device = _speaker = new TestSpeaker(_test.Host);

    public void Dispose() => _test.Dispose();

    [Fact]
    public void A_loop_has_no_gap_and_leaves_the_program_asleep_between_its_pieces()
    {
        var music = AddSource(Tone(25), loop: true);
        music.Play();

        var wakings = 0;
        while (_test.Host.Clock.Now < 100)
        {
            // Jumps ahead by as long as the host says it can sleep, so 100 seconds of a 25 second
            // loop may take at most 20 frames. A stream refilled too late would be marked with a
            // gap.
            _test.Host.Frame((float)Math.Max(0.016, _test.Host.SecondsUntilNextFrame()!.Value));
            wakings++;
        }

        var stream = Assert.Single(_speaker.Playing);
        Assert.False(stream.HasGap);
        Assert.InRange(wakings, 1, 20);

        music.Stop();
        _test.Advance(0.1f);
        Assert.Empty(_speaker.Playing);
        Assert.Null(_test.Host.SecondsUntilNextFrame());
    }

    [Fact]
    public void The_same_clip_many_times_at_once_is_one_blow_that_dies_away()
    {
        var clip = Tone(0.2f);
        for (var i = 0; i < 3; i++)
            AddSource(clip).Play();

        Assert.Equal([0, 0.025f, 0.05f], _speaker.Streams.Select(stream => stream.Samples.FindIndex(sample => sample != 0) / 44100f), (a, b) => MathF.Abs(a - b) < 0.001f);
        Assert.Equal([1, 0.5f, 0.25f], _speaker.Streams.Select(stream => stream.Volume / _speaker.Streams[0].Volume));
        _test.Advance(0.3f);
        Assert.Empty(_speaker.Playing);
    }

    [Fact]
    public void The_ear_is_calibrated()
    {
        // By definition a sine of 997 Hz at full scale.
        Assert.Equal(-3.01f, Loudness.OfLoudestPart(Tone(1, 997).Samples), 0.05f);
    }

    /// <summary>
    /// Begins at i = 1 because the sine of 0 is 0. The first sample is thus not silent, and zeros
    /// in front of it in a stream are the delay alone.
    /// </summary>
    private static AudioClip Tone(float seconds, float frequency = 440) =>
        new("tone", [.. Enumerable.Range(1, (int)(seconds * AudioClip.SampleRate)).Select(i => MathF.Sin(MathF.Tau * frequency * i / AudioClip.SampleRate))]);

    private AudioSource AddSource(AudioClip clip, bool loop = false)
    {
        var source = new AudioSource { Clip = clip, Loop = loop };
        _test.Root.Add(new SceneObject { Components = [source] });
        // A frame of no length takes in the new object without moving the clock, so sources added
        // in a row can play at the same moment.
        _test.Host.Frame(0);
        return source;
    }
}
