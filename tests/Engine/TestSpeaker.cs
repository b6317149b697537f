namespace Ostrovane.Tests.Engine;

/// <summary>A sound device that nobody hears: it notes what it is given, and its streams run dry as time passes.</summary>
internal sealed class TestSpeaker(Host host) : IAudioDevice
{
    public List<Stream> Streams { get; } = [];

    public IEnumerable<Stream> Playing => Streams.Where(stream => !stream.IsStopped);

    public nint Start(float volume)
    {
        Streams.Add(new Stream { Volume = volume, EndsAt = host.Clock.Now });
        return Streams.Count;
    }

    public void Append(nint stream, ReadOnlySpan<float> samples, bool isEnd)
    {
        var one = Streams[(int)stream - 1];
        // A stream that has run dry is heard as a gap.
        one.HasGap |= one.Samples.Count > 0 && one.EndsAt < host.Clock.Now;
        one.EndsAt = Math.Max(one.EndsAt, host.Clock.Now) + (double)samples.Length / AudioClip.SampleRate;
        one.Samples.AddRange(samples);
    }

    public double SecondsLeft(nint stream) => Math.Max(0, Streams[(int)stream - 1].EndsAt - host.Clock.Now);

    public void SetVolume(nint stream, float volume) => Streams[(int)stream - 1].Volume = volume;

    public void Stop(nint stream) => Streams[(int)stream - 1].IsStopped = true;

    internal sealed class Stream
    {
        public List<float> Samples { get; } = [];

        public float Volume { get; set; }

        public double EndsAt { get; set; }

        public bool HasGap { get; set; }

        public bool IsStopped { get; set; }
    }
}
