using GameEngine.Graphics;
using GameEngine.Scene;

namespace Voxmoor.View.Entity;

/// <summary>Holds a hand where the camera above it sees it, however narrow the window is.</summary>
public class HandRig : Behaviour
{
    private const float WideAspect = 16 / 9f;

    private Camera? _camera;

    /// <summary>Where it is in a wide window.</summary>
    public Vector3 Place { get; set; }

    /// <summary>Hangs from it to the side. Its clips take it to the mouth or before the eyes.</summary>
    public Transform Hand { get; set; } = null!;

    protected override void OnLateUpdate()
    {
        _camera ??= SceneObject.GetComponentInParent<Camera>()!;
        var part = MathF.Min(1, _camera.Aspect / WideAspect);
        var offset = Hand.LocalPosition.X * Transform.LocalScale.X;
        Transform.LocalPosition = Place with { X = (Place.X + offset) * part - offset };
    }
}
