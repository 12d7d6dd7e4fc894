/*
 * Opens a playback stream whose callback, Fill, pulls sound from AudioMixer whenever SDL wants
 * data, while KeepOpen runs in the frame loop and reopens the stream when it seems dead. The two
 * share static frame counters, which they touch through Interlocked because they may run on
 * different threads. Dispose unhooks KeepOpen before it closes, so that no later frame opens the
 * device again.
 */
using System.Runtime.InteropServices;
using GameEngine.Diagnostics;
using GameEngine.Loop;
using GameEngine.Timing;
using SDL;
using static SDL.SDL3;

namespace GameEngine.Audio;

/// <summary>Plays the mixer on the system's default device. Without a device the program stays silent.</summary>
public sealed unsafe class SdlAudioOutput : IDisposable
{
    private const double SecondsBetweenLooks = 3;

    /// <summary>
    /// Counts silent frames too: if it stands still between two looks, the device has stopped
    /// asking.
    /// </summary>
    private static long _frames;
    private static long _audibleFrames;
    private SDL_AudioStream* _stream;
    private double _nextLook = FrameTime.RealtimeSinceStartup + SecondsBetweenLooks;
    private (int Devices, long Frames) _seen;

    private SdlAudioOutput()
    {
    }

    /// <summary>For how long the device has been given something other than silence.</summary>
    public static TimeSpan TimePlayed => TimeSpan.FromSeconds((double)Interlocked.Read(ref _audibleFrames) / AudioMixer.SampleRate);

    public static SdlAudioOutput? TryOpen()
    {
        var output = new SdlAudioOutput();
        if (!output.Open())
        {
            EngineConsole.Info($"No sound: {SDL_GetError()}");
            return null;
        }

        // Another kind of server would take the device away from this one, should it come back.
        SDL_SetHint(SDL_HINT_AUDIO_DRIVER, SDL_GetCurrentAudioDriver());
        GameLoop.AddTo<Stages.PostLateUpdate>(output.KeepOpen);
        return output;
    }

    public void Dispose()
    {
        GameLoop.RemoveFrom<Stages.PostLateUpdate>(KeepOpen);
        Close();
    }

    private static int CountDevices()
    {
        int count;
        // Only the count matters here, but SDL hands over the list, which must be freed.
        SDL_free(SDL_GetAudioPlaybackDevices(&count));
        return count;
    }

    private bool Open()
    {
        if (!SDL_InitSubSystem(SDL_InitFlags.SDL_INIT_AUDIO))
            return false;
        var spec = new SDL_AudioSpec { channels = 2, format = SDL_AudioFormat.SDL_AUDIO_F32LE, freq = AudioMixer.SampleRate };
        // No user data is passed, as Fill is static and reaches what it needs through static
        // members. The device starts paused, hence the resume below.
        _stream = SDL_OpenAudioDeviceStream(SDL_AUDIO_DEVICE_DEFAULT_PLAYBACK, &spec, &Fill, 0);
        if (_stream == null)
            return false;
        AudioMixer.HasOutput = true;
        SDL_ResumeAudioStreamDevice(_stream);
        return true;
    }

    private void Close()
    {
        AudioMixer.HasOutput = false;
        SDL_DestroyAudioStream(_stream);
        _stream = null;
        SDL_QuitSubSystem(SDL_InitFlags.SDL_INIT_AUDIO);
    }

    /// <summary>SDL doesn't notice a new sound server. When the old one ends, its output is missing, or asks for nothing any more.</summary>
    private void KeepOpen()
    {
        if (FrameTime.RealtimeSinceStartup < _nextLook)
            return;
        _nextLook = FrameTime.RealtimeSinceStartup + SecondsBetweenLooks;
        var (devices, frames) = (CountDevices(), Interlocked.Read(ref _frames));
        // Fewer devices than at the last look, say 1 after 2, count as a loss; a new one alone
        // changes nothing.
        if (_stream == null || devices < _seen.Devices || frames == _seen.Frames)
        {
            Close();
            // If this fails, the stream stays null and the next look tries again.
            Open();
        }

        _seen = (devices, frames);
    }

    [UnmanagedCallersOnly(CallConvs = [typeof(System.Runtime.CompilerServices.CallConvCdecl)])]
    private static void Fill(nint userData, SDL_AudioStream* stream, int wantedBytes, int totalBytes)
    {
        const int frames = 1024;
        // Reserved once, outside the loop, since stack memory is released only on return.
        var buffer = stackalloc float[frames * 2];
        // Hands over whole blocks of 1024 frames, 8192 bytes each: a wish for 10000 bytes gets
        // 16384, and the surplus waits in the stream.
        while (wantedBytes > 0)
        {
            var samples = new Span<float>(buffer, frames * 2);
            AudioMixer.Mix(samples);
            Interlocked.Add(ref _frames, frames);
            if (samples.ContainsAnyExcept(0f))
                Interlocked.Add(ref _audibleFrames, frames);
            SDL_PutAudioStreamData(stream, (nint)buffer, frames * 2 * sizeof(float));
            wantedBytes -= frames * 2 * sizeof(float);
        }
    }
}
