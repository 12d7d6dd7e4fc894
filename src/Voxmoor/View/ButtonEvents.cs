/*
 * Turns reports of a button going down and up into clicks, double clicks, holds and long presses,
 * for one button at a time. OnToolButtonPress starts following a button and subscribes to the
 * engine's frame update, which adds up the held time and reports progress. Letting go, or passing
 * the long-press limit, decides which events are raised, and Reset then ends the following.
 */
using GameEngine.Timing;
using Testables.Impl;

namespace Voxmoor.View;

public class ButtonEvents<T>(IEngineEventService eventService) : IButtonEvents<T>
{
    private const float ClickTimeout = 0.2f;
    private const float DoubleClickTimeout = 0.5f;
    private const float LongPressTimeout = 2;

    private readonly IEngineEventService _eventService = eventService;
    private float _elapsedTime;
    private long _pressFrame;

    /// <summary>No button is followed.</summary>
    private bool _isReset = true;
    private T? _prevClickedButton;
    private float _prevClickedTime = float.NegativeInfinity;
    private T? _processedButton;
    private float _progress;

    public event Action<T>? Clicked;
    public event Action<T>? DoubleClicked;
    public event Action<T>? LongPress;
    public event Action<T, float>? Pressed;
    public event Action<T, float>? ProgressChanged;

    public void OnToolButtonPress(T? button, bool state)
    {
        if (button == null)
        {
            Reset();
            return;
        }

        // While one button is followed, the press of another is ignored, but its release ends the
        // following without an event.
        if (!_isReset && !Equals(button, _processedButton))
        {
            if (!state)
                Reset();
            return;
        }

        // Repeated reports change nothing. This also swallows the release that comes after a long
        // press, which has already reset the state.
        if (state == !_isReset)
            return;
        if (state)
        {
            _isReset = false;
            _processedButton = button;
            _pressFrame = FrameTime.FrameCount;
            _eventService.Update += EventServiceOnUpdate;
            return;
        }

        // Held for 0.1 seconds it is a click; let go after 0.5 seconds it is a hold with progress
        // 0.25, that is 0.5 / 2.
        if (_elapsedTime < ClickTimeout)
            Click(button);
        else
            Pressed?.Invoke(button, _progress);
        Reset();
    }

    public void Release()
    {
        Clicked = DoubleClicked = LongPress = null;
        Pressed = ProgressChanged = null;
        Reset();
    }

    private void EventServiceOnUpdate()
    {
        // The time before the press doesn't count: where frames take long, clicks would become holds.
        if (FrameTime.FrameCount == _pressFrame)
            return;
        var button = _processedButton!;
        _elapsedTime += FrameTime.DeltaTime;
        if (_elapsedTime >= ClickTimeout)
        {
            _progress = Math.Clamp(_elapsedTime / LongPressTimeout, 0, 1);
            ProgressChanged?.Invoke(button, _progress);
        }

        // A ProgressChanged handler may have ended the following, and then no long press may come
        // after it.
        if (_elapsedTime <= LongPressTimeout || _isReset)
            return;
        Pressed?.Invoke(button, 1);
        LongPress?.Invoke(button);
        Reset();
    }

    private void Click(T button)
    {
        Clicked?.Invoke(button);
        var now = FrameTime.Time;
        // The second click raises Clicked as well as DoubleClicked. The first click can't count as
        // double, since the time since negative infinity is infinite.
        if (Equals(button, _prevClickedButton) && now - _prevClickedTime < DoubleClickTimeout)
            DoubleClicked?.Invoke(button);
        _prevClickedButton = button;
        _prevClickedTime = now;
    }

    private void Reset()
    {
        _elapsedTime = 0;
        _eventService.Update -= EventServiceOnUpdate;
        _processedButton = default;
        _isReset = true;
    }
}
