/*
 * Measures the frame rate while recording is on. Every engine update adds the frame's rate to a
 * running sum, and about once a second the mean goes into a list from which the overall average is
 * taken. Stopping keeps the list, so a later StartRecord continues it; only Reset empties it.
 */
using GameEngine.Timing;
using Testables.Impl;
using Voxmoor.Model.Persistence;

namespace Voxmoor;

public class AverageFPS : IAverageFPS
{
    // One average for each second.
    private readonly List<float> _allFps = [];
    private float _accum;
    private int _frames;
    /// <summary>
    /// Counts the averages, not the frames, since StartRecord or the last interval report.
    /// </summary>
    private int _framesAdded;
    private float _lastTime;
    private bool _needRecord;

    public AverageFPS(IEngineEventService engineEventService) => engineEventService.Update += OnUpdate;

    public void StartRecord()
    {
        _needRecord = true;
        _framesAdded = 0;
        _lastTime = FrameTime.Time;
    }

    public void StopRecord() => _needRecord = false;

    public void Reset()
    {
        _allFps.Clear();
        _needRecord = false;
    }

    /// <summary>
    /// Every second weighs the same, however many frames it had. With an empty list the result is
    /// NaN.
    /// </summary>
    public float GetAverageFPS() => _allFps.Sum() / _allFps.Count;

    public void Show()
    {
        Loggers.Options.Info(() => $"Frames: {_allFps.Count}");
        Loggers.Options.Info(() => $"Average FPS: {GetAverageFPS()}");
    }

    private void OnUpdate()
    {
        // A frame without length has no rate, and would spoil every later average.
        if (!_needRecord || FrameTime.DeltaTime <= 0)
            return;
        // At a time scale of 1, frames of 0.01 and 0.03 seconds add 100 and 33.3, so their mean is
        // 66.7.
        _accum += FrameTime.TimeScale / FrameTime.DeltaTime;
        _frames++;
        if (FrameTime.Time - _lastTime >= 1)
        {
            _allFps.Add(_accum / _frames);
            _lastTime = FrameTime.Time;
            _accum = 0;
            _frames = 0;
            _framesAdded++;
        }

        // The interval is a number of averages, and 0 turns the report off. With 10 and a list of
        // 30, it covers "20 - 30".
        var interval = Prefs.AverageFPSInterval.Value;
        if (interval == 0 || _framesAdded != interval)
            return;
        Loggers.Options.Info(() => $"Current interval({_allFps.Count - interval} - {_allFps.Count})");
        Loggers.Options.Info(() => $"Average FPS: {_allFps.TakeLast(interval).Sum() / interval}");
        _framesAdded = 0;
    }
}
