using Ostrovane.Engine;
using SDL;
using static SDL.SDL3;

namespace Ostrovane.Desktop;

/// <summary>The sound device: each playing clip is a stream of its own, mixed by the system.</summary>
internal sealed unsafe class Speaker : IAudioDevice, IDisposable
{
    private static readonly SDL_AudioSpec Format = new() { format = SDL_AUDIO_F32, channels = 1, freq = AudioClip.SampleRate };

    private readonly SDL_AudioDeviceID _device;

    private Speaker(SDL_AudioDeviceID device) => _device = device;

    /// <summary>Null when the machine has no sound: the game then plays mute.</summary>
    public static Speaker? Open()
    {
        // Apart from the video: a missing sound library must not take the window with it.
        if (!SDL_InitSubSystem(SDL_InitFlags.SDL_INIT_AUDIO))
            return null;
        // Twice the usual, 46 ms at a time: a busy machine is late now and then, which would be heard as a crackle.
        SDL_SetHint(SDL_HINT_AUDIO_DEVICE_SAMPLE_FRAMES, "2048"u8);
        var device = SDL_OpenAudioDevice(SDL_AUDIO_DEVICE_DEFAULT_PLAYBACK, null);
        return device == 0 ? null : new Speaker(device);
    }

    public nint Start(float volume)
    {
        var format = Format;
        var stream = SDL_CreateAudioStream(&format, &format);
        if (stream == null)
            return 0;
        SDL_SetAudioStreamGain(stream, volume);
        SDL_BindAudioStream(_device, stream);
        return (nint)stream;
    }

    public void Append(nint stream, ReadOnlySpan<float> samples, bool isEnd)
    {
        fixed (float* first = samples)
            SDL_PutAudioStreamData((SDL_AudioStream*)stream, (nint)first, samples.Length * sizeof(float));
        if (isEnd)
            SDL_FlushAudioStream((SDL_AudioStream*)stream);
    }

    public double SecondsLeft(nint stream) =>
        Math.Max(0, SDL_GetAudioStreamQueued((SDL_AudioStream*)stream)) / (double)(sizeof(float) * AudioClip.SampleRate);

    public void SetVolume(nint stream, float volume) => SDL_SetAudioStreamGain((SDL_AudioStream*)stream, volume);

    public void Stop(nint stream) => SDL_DestroyAudioStream((SDL_AudioStream*)stream);

    public void Dispose() => SDL_CloseAudioDevice(_device);
}
