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

    public bool IsReady => _samples != null;

    /// <summary>What is still to be made of the clip is made now.</summary>
    public float[] Samples
    {
        get
        {
            while (_samples == null)
                Prepare();
            return _samples;
        }
    }

    /// <summary>Makes the next step, if the clip is not ready yet.</summary>
    public void Prepare()
    {
        if (_making == null)
            return;
        if (!_making.MoveNext())
            throw new InvalidOperationException($"The sound \"{Path}\" cannot be made.");

        _samples = _making.Current;
        // With it goes all that was only needed on the way.
        if (IsReady)
            _making = null;
    }
}
