using GameEngine.Graphics;
using GameEngine.Scene;

namespace Voxmoor.Tools;

/// <summary>Keeps an object turned towards the main camera.</summary>
public class LookAtCamera : Behaviour
{
    private Vector3 _defaultRotation;
    private Transform? _mainCameraTransform;

    /// <summary>Turn about the vertical axis only.</summary>
    public bool AroundYAxis { get; set; }

    /// <summary>With <see cref="AroundYAxis"/>: keep the tilt that the object had at the start.</summary>
    public bool StoreXZAngle { get; set; }

    protected override void OnCreated() => _defaultRotation = Transform.EulerAngles;

    protected override void OnLateUpdate()
    {
        _mainCameraTransform = _mainCameraTransform.OrNull() ?? Camera.Main?.Transform;
        if (_mainCameraTransform == null)
            return;
        Transform.LookAt(_mainCameraTransform.Position);
        if (AroundYAxis)
            Transform.EulerAngles = (StoreXZAngle ? _defaultRotation : Vector3.Zero) with { Y = Transform.EulerAngles.Y };
    }
}
