using GameEngine.Loop;
using GameEngine.Timing;

namespace GameEngine.Audio;

/// <summary>
/// Mixes all voices into one stereo stream. An output (<see cref="SdlAudioOutput"/>) asks for it from its own thread;
/// without one nothing is heard, but voices still run, so that a headless program behaves the same.
/// </summary>
public static class AudioMixer
{
    public const int SampleRate = 48000;

    private static readonly List<AudioListener> Listeners = [];
    private static readonly List<(AudioSource Source, Voice Voice)> Playing = [];
    private static readonly Lock VoicesLock = new();
    private static readonly List<Voice> Voices = [];

    /// <summary>Set by the output while it plays.</summary>
    public static bool HasOutput { get; set; }

    /// <summary>The listener that hears now, or null.</summary>
    public static AudioListener? Listener => Listeners.Count > 0 ? Listeners[^1] : null;

    /// <summary>Hooks the mixer into the frame. Called once at start.</summary>
    public static void Install() => GameLoop.AddTo<Stages.PostLateUpdate>(Update);

    /// <summary>Fills an interleaved stereo buffer. Any one thread at a time.</summary>
    public static void Mix(Span<float> stereo)
    {
        stereo.Clear();
        lock (VoicesLock)
        {
            for (var i = Voices.Count - 1; i >= 0; i--)
            {
                if (!Voices[i].Mix(stereo, SampleRate))
                    Voices.RemoveAt(i);
            }
        }

        for (var i = 0; i < stereo.Length; i++)
            stereo[i] = SoftLimit(stereo[i]);
    }

    internal static void Start(AudioSource source, Voice voice)
    {
        SetGains(source, voice);
        Playing.Add((source, voice));
        lock (VoicesLock)
            Voices.Add(voice);
    }

    internal static void AddListener(AudioListener listener) => Listeners.Add(listener);

    internal static void RemoveListener(AudioListener listener) => Listeners.Remove(listener);

    /// <summary>Once a frame: moves gains and speeds of all voices after their sources.</summary>
    private static void Update()
    {
        for (var i = Playing.Count - 1; i >= 0; i--)
        {
            var (source, voice) = Playing[i];
            if (voice.HasEnded)
                Playing.RemoveAt(i);
            else
                SetGains(source, voice);
        }

        if (HasOutput)
            return;
        var seconds = Math.Clamp(FrameTime.UnscaledDeltaTime, 0, 0.25f);
        lock (VoicesLock)
        {
            for (var i = Voices.Count - 1; i >= 0; i--)
            {
                if (!Voices[i].Skip(seconds))
                    Voices.RemoveAt(i);
            }
        }
    }

    private static void SetGains(AudioSource source, Voice voice)
    {
        voice.Loop = source.Loop;
        var volume = Math.Max(0, source.Volume);
        if (source.SpatialBlend <= 0 || Listener is not { } listener)
        {
            voice.Set(volume, volume, source.Pitch);
            return;
        }

        var local = (listener.Facing ?? listener.Transform).InverseTransformDirection(source.Transform.Position - listener.Transform.Position);
        var distance = local.Length();
        var near = 1 - Math.Clamp(distance / Math.Max(0.01f, source.MaxDistance), 0, 1);
        var gain = source.Rolloff == AudioRolloff.Linear ? near : near * near;
        // Equal power: a sound straight ahead keeps 1 on both sides.
        var side = distance < 0.001f ? 0 : local.X / distance * Math.Min(1, distance);
        var left = gain * MathF.Sqrt(Math.Clamp(1 - side * 0.8f, 0, 1));
        var right = gain * MathF.Sqrt(Math.Clamp(1 + side * 0.8f, 0, 1));
        var blend = Math.Clamp(source.SpatialBlend, 0, 1);
        voice.Set(volume * float.Lerp(1, left, blend), volume * float.Lerp(1, right, blend), source.Pitch);
    }

    private static float SoftLimit(float x)
    {
        var size = MathF.Abs(x);
        return size <= 0.8f ? x : MathF.CopySign(0.8f + 0.2f * MathF.Tanh((size - 0.8f) / 0.2f), x);
    }

    /// <summary>Forgets everything, for tests and restarts.</summary>
    public static void Reset()
    {
        Listeners.Clear();
        Playing.Clear();
        lock (VoicesLock)
            Voices.Clear();
    }
}
