using System.Numerics;

namespace GameEngine.Audio;

/// <summary>
/// A clip that sounds. The main thread sets its gains and speed once a frame; the mixing thread reads them and moves on
/// smoothly, so that nothing clicks.
/// </summary>
internal sealed class Voice(AudioClip clip)
{
    /// <summary>Seconds in which a sound ends that doesn't go on.</summary>
    private const float FadeSeconds = 0.01f;

    private const float LoudStart = 0.1f;

    private readonly Task<ISamples> _samples = clip.Open();
    private double _position;
    private Vector2? _gain;
    private volatile bool _stopping;
    private volatile bool _ended;
    private volatile float _targetLeft;
    private volatile float _targetRight;
    private volatile float _speed = 1;
    private volatile bool _paused;

    public bool Loop { get; set; }

    public bool HasEnded => _ended || _stopping;

    public bool IsPaused
    {
        get => _paused;
        set => _paused = value;
    }

    private double FramesPerSecond => Math.Max(0.01, _speed) * clip.SampleRate;

    public void Set(float left, float right, float speed)
    {
        _targetLeft = left;
        _targetRight = right;
        _speed = speed;
    }

    /// <summary>Fades out within the next buffer.</summary>
    public void Stop() => _stopping = true;

    /// <summary>Adds this voice to a stereo buffer. False when it has nothing more to say.</summary>
    public bool Mix(Span<float> stereo, int sampleRate)
    {
        if (_ended)
            return false;
        if (!_samples.IsCompleted)
            return !_stopping;
        var samples = _samples.Result;
        var frames = stereo.Length / 2;
        var target = _stopping || _paused ? Vector2.Zero : new Vector2(_targetLeft, _targetRight);
        // What was cut out of a longer sound begins softly.
        var gain = _gain ?? (MathF.Abs(samples[0].X) > LoudStart ? Vector2.Zero : target);
        if (_paused && gain == Vector2.Zero)
            return !_stopping;
        var gainStep = (target - gain) / frames;
        var count = clip.FrameCount;
        var step = FramesPerSecond / sampleRate;
        var fade = clip.SampleRate * FadeSeconds;
        for (var i = 0; i < frames; i++)
        {
            if (!WrapOrEnd())
                return false;
            var index = (int)_position;
            var next = index + 1 < count ? index + 1 : Loop ? 0 : index;
            gain += gainStep;
            var end = Loop ? 1 : Math.Min(1, (float)(count - _position) / fade);
            var frame = Vector2.Lerp(samples[index], samples[next], (float)(_position - index)) * gain * end;
            stereo[i * 2] += frame.X;
            stereo[i * 2 + 1] += frame.Y;
            _position += step;
        }

        _gain = target;
        return !_stopping;
    }

    /// <summary>Moves on unheard, which needs no samples. False when it has nothing more to say.</summary>
    public bool Skip(float seconds)
    {
        if (!_paused)
            _position += seconds * FramesPerSecond;
        return !_stopping && WrapOrEnd();
    }

    private bool WrapOrEnd()
    {
        if (_position < clip.FrameCount)
            return true;
        if (Loop)
            _position %= clip.FrameCount;
        else
            _ended = true;
        return !_ended;
    }
}
