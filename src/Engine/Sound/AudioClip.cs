namespace Ostrovane.Engine;

/// <summary>A mono sound at 44,100 samples a second. It may be made only when somebody wants to hear it.</summary>
public sealed class AudioClip
{
    public const int SampleRate = 44100;

    private IEnumerator<float[]?>? _making;
    private float[]? _samples;

    public AudioClip(string path, float[] samples)
        : this(path, [samples])
    {
    }

    /// <summary>A clip that is made in short steps, of which the last one gives the samples.</summary>
    public AudioClip(string path, IEnumerable<float[]?> making)
    {
        Path = path;
        _making = making.GetEnumerator();
    }

    public string Path { get; }

    /// <summary>What is still to be made of the clip is made now.</summary>
    public float[] Samples
    {
        get
        {
            while (!Prepare())
            {
            }
            return _samples!;
        }
    }

    public float Seconds => (float)Samples.Length / SampleRate;

    /// <summary>Makes one more step and tells whether the clip is ready.</summary>
    public bool Prepare()
    {
        if (_making == null)
            return true;
        if (!_making.MoveNext())
            throw new InvalidOperationException($"The sound \"{Path}\" cannot be made.");

        _samples = _making.Current;
        if (_samples == null)
            return false;
        // With it goes all that was only needed on the way.
        _making = null;
        return true;
    }
}
