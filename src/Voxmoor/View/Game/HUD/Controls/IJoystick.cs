using GameEngine.Scene;
using Testables.Interface;

namespace Voxmoor.View.Game.HUD.Controls;

/// <summary>The pad that moves the player.</summary>
public interface IJoystick : ITestableComponent, IReleasable
{
    event Action? ForwardDoublePressed;

    /// <summary>x to the right, y forward, and the finger.</summary>
    event Action<Vector2, int>? PositionChanged;

    event Action? SneakButtonDoubleClicked;

    /// <summary>How far the pad reaches from the corner of the screen.</summary>
    Vector2 Size { get; }

    Transform Transform { get; }

    void EnableSneakButton(bool enabled);

    void SetScale(float scale);

    void SetSneakMode(bool active);

    /// <summary>Lets go of the finger.</summary>
    void Stop();
}
