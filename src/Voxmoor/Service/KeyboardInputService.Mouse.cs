using GameEngine.Graphics;
using GameEngine.Input;
using GameEngine.Loop;
using Voxmoor.Service.UserInput;

namespace Voxmoor.Service;

// The mouse: left digs and hits, right builds and uses. What is used by holding on, food or a bow, may be held on either.
public partial class KeyboardInputService
{
    /// <summary>A shorter press of the right button uses what stands there, whatever is in hand.</summary>
    private const float ClickSeconds = 0.2f;

    private const float BuildAgainSeconds = 0.25f;

    private bool _isUsing;
    private bool _isHolding;
    private MouseButton _heldButton;
    private float _nextBuildTime = float.MaxValue;
    private float _rightPressTime = float.MaxValue;

    public event Action<Vector2>? Build
    {
        add => FingerInputService.Build += value;
        remove => FingerInputService.Build -= value;
    }

    public event Action<Vector2, DigEventArgs>? Dig
    {
        add => FingerInputService.Dig += value;
        remove => FingerInputService.Dig -= value;
    }

    public event Action<int, Vector2>? DigStart
    {
        add => FingerInputService.DigStart += value;
        remove => FingerInputService.DigStart -= value;
    }

    public event Action<int>? DigStop
    {
        add => FingerInputService.DigStop += value;
        remove => FingerInputService.DigStop -= value;
    }

    public event Action<int, Vector2>? DragBegin
    {
        add => FingerInputService.DragBegin += value;
        remove => FingerInputService.DragBegin -= value;
    }

    public event Action<int, Vector2>? DragEnd
    {
        add => FingerInputService.DragEnd += value;
        remove => FingerInputService.DragEnd -= value;
    }

    public event Action<Vector2>? DragMove
    {
        add => FingerInputService.DragMove += value;
        remove => FingerInputService.DragMove -= value;
    }

    public event Action<bool, Vector2>? Select
    {
        add => FingerInputService.Select += value;
        remove => FingerInputService.Select -= value;
    }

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
        // The press that closed a window comes before this.
        if (!FingerInputService.Enabled)
            return;
        ReadLeftButton();
        ReadRightButton();
        if (_isHolding)
            FingerInputService.Hold(Center);
    }

    private void ReadLeftButton()
    {
        if (Mouse.WasPressed(MouseButton.Left) && !_isHolding)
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
        if (Mouse.WasPressed(MouseButton.Right) && !_isHolding)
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
    }
}
