using GameEngine.Graphics;
using GameEngine.Input;
using GameEngine.Timing;

namespace Voxmoor.Service;

// The mouse: left digs and hits, right builds and uses. What is used by holding on, food or a bow, may be held on either.
public partial class KeyboardInputService
{
    /// <summary>A shorter press of the right button uses what stands there, whatever is in hand.</summary>
    private const float ClickSeconds = 0.2f;

    private const float BuildAgainSeconds = 0.25f;

    /// <summary>What was pressed after a window closed, but before hands count again.</summary>
    private readonly HashSet<MouseButton> _earlyPresses = [];

    private long _startFrame;
    private bool _isUsing;
    private bool _isHolding;
    private MouseButton _heldButton;
    private float _nextBuildTime = float.MaxValue;
    private float _rightPressTime = float.MaxValue;

    private static Vector2 Center => Screen.Size * 0.5f;

    private void ReadMouse()
    {
        if (Mouse.Delta != Vector2.Zero)
        {
            RotationAngle = Service.FingerInputService.Turn(RotationAngle, Mouse.Delta, Service.FingerInputService.LookFactor);
            Look?.Invoke(new Vector3(RotationAngle.Y, RotationAngle.X, 0));
        }

        if (Mouse.Wheel.Y != 0)
            MouseScrolled?.Invoke(Mouse.Wheel.Y);
        if (!FingerInputService.Enabled)
        {
            // The press that closed a window was the window's.
            if (FrameTime.FrameCount != _startFrame)
                _earlyPresses.UnionWith(new[] { MouseButton.Left, MouseButton.Right }.Where(Mouse.WasPressed));
            return;
        }

        ReadLeftButton();
        ReadRightButton();
        _earlyPresses.Clear();
        if (_isHolding)
            FingerInputService.Hold(Center);
    }

    private void ReadLeftButton()
    {
        if (IsPressed(MouseButton.Left) && !_isHolding)
        {
            if (mouseTarget.Value.IsSomebodyAt(Center))
            {
                FingerInputService.Click(Center);
            }
            else
            {
                if (!_isUsing)
                    mouseTarget.Value.SwingAtNothing(Center);
                Hold(MouseButton.Left);
            }
        }

        if (Mouse.WasReleased(MouseButton.Left))
            LetGo(MouseButton.Left);
    }

    private void ReadRightButton()
    {
        var now = FrameTime.Time;
        if (IsPressed(MouseButton.Right) && !_isHolding)
        {
            _rightPressTime = now;
            if (!_isUsing)
                BuildNow(now);
        }

        if (Mouse.WasReleased(MouseButton.Right))
        {
            if (_isUsing && !_isHolding && _rightPressTime < float.MaxValue)
                FingerInputService.Click(Center);
            LetGo(MouseButton.Right);
            _nextBuildTime = _rightPressTime = float.MaxValue;
        }
        else if (_isUsing && !_isHolding && now - _rightPressTime > ClickSeconds)
        {
            Hold(MouseButton.Right);
        }
        else if (!_isUsing && now >= _nextBuildTime)
        {
            BuildNow(now);
        }
    }

    private bool IsPressed(MouseButton button) =>
        Mouse.WasPressed(button) || _earlyPresses.Contains(button) && Mouse.IsDown(button);

    private void Start()
    {
        _startFrame = FrameTime.FrameCount;
        FingerInputService.StartController();
    }

    private void BuildNow(float now)
    {
        _nextBuildTime = now + BuildAgainSeconds;
        FingerInputService.Click(Center);
    }

    private void Hold(MouseButton button)
    {
        _isHolding = true;
        _heldButton = button;
        FingerInputService.Press(Center);
    }

    private void LetGo(MouseButton button)
    {
        if (!_isHolding || _heldButton != button)
            return;
        _isHolding = false;
        FingerInputService.Lift(Center);
    }

    private void ReleaseButtons()
    {
        LetGo(_heldButton);
        _nextBuildTime = _rightPressTime = float.MaxValue;
        _earlyPresses.Clear();
    }
}
