namespace GameEngine.Audio;

/// <summary>
/// A clip that sounds. The main thread sets its gains and speed once a frame; the mixing thread reads them and moves on
/// smoothly, so that nothing clicks.
/// </summary>
internal sealed class Voice(AudioClip clip)
{
    /// <summary>Seconds in which a sound ends that doesn't go on.</summary>
    private const float FadeSeconds = 0.01f;

    private const float LoudStart = 0.02f;

    private double _position;
    private float _left = -1;
    private float _right = -1;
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
        if (_ended) return false;
        var frames = stereo.Length / 2;
        var targetLeft = _stopping || _paused ? 0 : _targetLeft;
        var targetRight = _stopping || _paused ? 0 : _targetRight;
        // What was cut out of a longer sound begins softly.
        if (_left < 0) (_left, _right) = clip.Samples is [> LoudStart or < -LoudStart, ..] ? (0, 0) : (targetLeft, targetRight);
        if (_paused && _left == 0 && _right == 0) return !_stopping;
        var stepLeft = (targetLeft - _left) / frames;
        var stepRight = (targetRight - _right) / frames;
        var samples = clip.Samples;
        var channels = clip.Channels;
        var count = samples.Length / channels;
        var step = Math.Max(0.01, _speed) * clip.SampleRate / sampleRate;
        var fade = clip.SampleRate * FadeSeconds;
        for (var i = 0; i < frames; i++)
        {
            if (_position >= count)
            {
                if (!Loop || count == 0)
                {
                    _ended = true;
                    return false;
                }

                _position -= count;
            }

            var index = (int)_position;
            var next = index + 1 < count ? index + 1 : Loop ? 0 : index;
            var part = (float)(_position - index);
            var l = samples[index * channels] + (samples[next * channels] - samples[index * channels]) * part;
            var second = channels - 1;
            var r = channels == 1 ? l : samples[index * channels + second] + (samples[next * channels + second] - samples[index * channels + second]) * part;
            _left += stepLeft;
            _right += stepRight;
            var end = Loop ? 1 : Math.Min(1, (float)(count - _position) / fade);
            stereo[i * 2] += l * _left * end;
            stereo[i * 2 + 1] += r * _right * end;
            _position += step;
        }

        (_left, _right) = (targetLeft, targetRight);
        if (!_stopping) return true;
        _ended = true;
        return false;
    }
}
