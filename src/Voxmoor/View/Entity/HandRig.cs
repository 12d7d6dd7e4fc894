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

    /// <summary>How far to the side the hand itself hangs.</summary>
    public float HandOffset { get; set; }

    protected override void OnLateUpdate()
    {
        _camera ??= SceneObject.GetComponentInParent<Camera>()!;
        var part = MathF.Min(1, _camera.Aspect / WideAspect);
        Transform.LocalPosition = Place with { X = (Place.X + HandOffset) * part - HandOffset };
    }
}
