namespace Ostrovane.Engine;

/// <summary>What makes sounds audible: any number of streams, mixed by the system.</summary>
public interface IAudioDevice
{
    /// <summary>Opens a stream that plays whatever is appended to it.</summary>
    nint Start(float volume);

    /// <param name="isEnd">Nothing follows: what the stream has is played to its last sample.</param>
    void Append(nint stream, ReadOnlySpan<float> samples, bool isEnd);

    /// <summary>How much of what was appended is still to be heard.</summary>
    double SecondsLeft(nint stream);

    void SetVolume(nint stream, float volume);

    void Stop(nint stream);
}
