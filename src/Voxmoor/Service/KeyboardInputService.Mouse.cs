using GameEngine.Graphics;
using GameEngine.Input;
using GameEngine.Timing;
using Voxmoor.Service.UserInput;

namespace Voxmoor.Service;

// The mouse: left digs and hits, right builds and uses. A bow is drawn with either.
public partial class KeyboardInputService
{
    /// <summary>A shorter press of the right button uses what stands there, whatever is in hand.</summary>
    private const float ClickSeconds = 0.2f;

    /// <summary>However short, a click holds this long: enough to break a plant or to throw.</summary>
    private const float ShortestHoldSeconds = 0.22f;

    private const float BuildAgainSeconds = 0.25f;

    private bool _isHolding;
    private MouseButton _heldButton;
    private float _holdTime;

    /// <summary>What is in hand is used by holding a button.</summary>
    private bool _isForUse;
    private bool _wasHeldButtonReleased;
    private float _nextBuildTime = float.MaxValue;
    private float _rightPressTime = float.MaxValue;

    public bool IsUsing => IsHolding(MouseButton.Right);

    private static Vector2 Center => Screen.Size * 0.5f;

    private IMouseTarget Target => mouseTarget.Value;

    private void ReadMouse()
    {
        if (Mouse.Delta != Vector2.Zero)
        {
            RotationAngle = Service.FingerInputService.Turn(RotationAngle, Mouse.Delta, Service.FingerInputService.LookFactor);
            Look?.Invoke(new Vector3(RotationAngle.Y, RotationAngle.X, 0));
        }

        if (Mouse.Wheel.Y != 0)
            MouseScrolled?.Invoke(Mouse.Wheel.Y);
        ReadLeftButton();
        ReadRightButton();
        if (_isHolding)
            FingerInputService.Hold(Center);
        if (_wasHeldButtonReleased && FrameTime.Time - _holdTime >= ShortestHoldSeconds)
            LetGo();
    }

    private void ReadLeftButton()
    {
        if (Mouse.WasPressed(MouseButton.Left) && (!_isHolding || _wasHeldButtonReleased))
        {
            if (Target.IsSomebodyAt(Center))
            {
                LetGo();
                FingerInputService.Click(Center);
            }
            else
            {
                if (Target.UseAt(Center) == MouseUse.Build)
                    Target.SwingAtNothing(Center);
                Hold(MouseButton.Left);
            }
        }

        if (Mouse.WasReleased(MouseButton.Left) && IsHolding(MouseButton.Left))
            _wasHeldButtonReleased = true;
    }

    private void ReadRightButton()
    {
        var now = FrameTime.Time;
        var isNew = Mouse.WasPressed(MouseButton.Right) && (!_isHolding || _wasHeldButtonReleased);
        if (isNew)
        {
            LetGo();
            // A loaded crossbow shoots whatever is in front of it, and does nothing else until the next press.
            if (Target.HasLoadedWeapon)
                FingerInputService.Click(Center);
            else
                _rightPressTime = now;
        }

        if (_rightPressTime == float.MaxValue)
            return;
        var use = Target.UseAt(Center);
        var isReleased = Mouse.WasReleased(MouseButton.Right);
        if (IsHolding(MouseButton.Right))
        {
            // The last of the food or the snowballs is gone: the empty hand must not go on to dig.
            if (use == MouseUse.Build)
                LetGo();
        }
        else if (!_isHolding)
        {
            // Only a button that is still down is held: a slow frame can bring the release long after it happened.
            if (use == MouseUse.Throw && isNew || use == MouseUse.Hold && !isReleased && now - _rightPressTime > ClickSeconds)
                Hold(MouseButton.Right);
            else if (use == MouseUse.Hold ? isReleased : isNew || !isReleased && now >= _nextBuildTime)
                Use(isFirst: _nextBuildTime == float.MaxValue);
        }

        if (!isReleased)
            return;
        _wasHeldButtonReleased |= IsHolding(MouseButton.Right);
        _nextBuildTime = _rightPressTime = float.MaxValue;
    }

    private bool IsHolding(MouseButton button) => _isHolding && _heldButton == button;

    /// <summary>A creature is fed, mounted or talked to, as by its key; it is never hit.</summary>
    private void Use(bool isFirst)
    {
        _nextBuildTime = FrameTime.Time + BuildAgainSeconds;
        if (!Target.IsSomebodyAt(Center))
            FingerInputService.Click(Center);
        else if (isFirst)
            F3Pressed?.Invoke();
    }

    private void Hold(MouseButton button)
    {
        // Quick clicks in a row are one hold.
        var goesOn = IsHolding(button);
        if (!goesOn)
            LetGo();
        (_isHolding, _heldButton, _holdTime, _wasHeldButtonReleased) = (true, button, FrameTime.Time, false);
        if (goesOn)
            return;
        FingerInputService.SetUsingMode(_isForUse && IsUsing);
        FingerInputService.Press(Center);
    }

    private void LetGo()
    {
        if (!_isHolding)
            return;
        _isHolding = _wasHeldButtonReleased = false;
        FingerInputService.Lift(Center);
    }

    private void ReleaseButtons()
    {
        LetGo();
        _nextBuildTime = _rightPressTime = float.MaxValue;
    }
}
