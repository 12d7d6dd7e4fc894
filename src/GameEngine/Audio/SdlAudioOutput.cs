using System.Runtime.InteropServices;
using GameEngine.Diagnostics;
using SDL;
using static SDL.SDL3;

namespace GameEngine.Audio;

/// <summary>Plays the mixer on the system's default device. Without a device the program stays silent.</summary>
public sealed unsafe class SdlAudioOutput : IDisposable
{
    private static long _audibleFrames;
    private readonly SDL_AudioStream* _stream;

    private SdlAudioOutput(SDL_AudioStream* stream) => _stream = stream;

    /// <summary>For how long the device has been given something other than silence.</summary>
    public static TimeSpan TimePlayed => TimeSpan.FromSeconds((double)Interlocked.Read(ref _audibleFrames) / AudioMixer.SampleRate);

    public static SdlAudioOutput? TryOpen()
    {
        if (!SDL_InitSubSystem(SDL_InitFlags.SDL_INIT_AUDIO))
        {
            EngineConsole.Info($"No sound: {SDL_GetError()}");
            return null;
        }

        var spec = new SDL_AudioSpec { channels = 2, format = SDL_AudioFormat.SDL_AUDIO_F32LE, freq = AudioMixer.SampleRate };
        var stream = SDL_OpenAudioDeviceStream(SDL_AUDIO_DEVICE_DEFAULT_PLAYBACK, &spec, &Fill, 0);
        if (stream == null)
        {
            EngineConsole.Info($"No sound: {SDL_GetError()}");
            return null;
        }

        AudioMixer.HasOutput = true;
        SDL_ResumeAudioStreamDevice(stream);
        return new SdlAudioOutput(stream);
    }

    public void Dispose()
    {
        AudioMixer.HasOutput = false;
        SDL_DestroyAudioStream(_stream);
    }

    [UnmanagedCallersOnly(CallConvs = [typeof(System.Runtime.CompilerServices.CallConvCdecl)])]
    private static void Fill(nint userData, SDL_AudioStream* stream, int wantedBytes, int totalBytes)
    {
        const int frames = 1024;
        var buffer = stackalloc float[frames * 2];
        while (wantedBytes > 0)
        {
            var samples = new Span<float>(buffer, frames * 2);
            AudioMixer.Mix(samples);
            if (samples.ContainsAnyExcept(0f))
                Interlocked.Add(ref _audibleFrames, frames);
            SDL_PutAudioStreamData(stream, (nint)buffer, frames * 2 * sizeof(float));
            wantedBytes -= frames * 2 * sizeof(float);
        }
    }
}
