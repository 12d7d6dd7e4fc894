using GameEngine.Scene;
using Testables.Interface;

namespace Voxmoor.Controller.Game.HUD;

/// <summary>The arrow that leads somewhere.</summary>
public interface IDirectionArrowController : IUIElementController, IReleasable
{
    /// <summary>The chunk of the target, where there is one.</summary>
    event Action<Vector2i?>? Clicked;

    event Action? Disappeared;

    DirectionArrowType DirectionArrowType { get; }

    /// <param name="globalPosition">In the server's coordinates; without one the arrow looks for itself.</param>
    void Show(Transform anchor, DirectionArrowType type, Vector3? globalPosition);

    /// <summary>Looks anew for the nearest place of its kind.</summary>
    void UpdateTarget();
}
