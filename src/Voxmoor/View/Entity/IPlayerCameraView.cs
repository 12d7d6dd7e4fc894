using GameEngine.Graphics;
using GameEngine.Ui;
using Testables.Interface;
using Voxmoor.Enums.View;

namespace Voxmoor.View.Entity;

/// <summary>Where the player sees from, and what is aimed at. Points on the screen are pixels.</summary>
public interface IPlayerCameraView : IReleasable
{
    /// <summary>How the player looks, whatever is shown.</summary>
    Quaternion CameraContainerRotation { get; }

    /// <summary>The corners of what lies nearest before the camera, in the world.</summary>
    Vector3[] CameraFrustumCorners { get; }

    Vector3 GetAimingDirection { get; }

    /// <summary>How far from the camera blocks can be reached.</summary>
    float InteractionLength { get; }

    bool IsInit { get; }
    float DistanceToCamera { get; }
    CameraMode ViewMode { get; }

    void PlayCameraWalkAnimation(bool isWalking);

    /// <summary>Whether the body could turn to a place.</summary>
    bool CanInteract(Vector3 position);

    Ray GetRayFromHead(Vector2 screenPoint);

    void Init(Camera camera, ITransform cameraObj, TweenPosition tweenCamera, TweenRotation tweenRotationCamera);

    void Reset();

    void SetPlayerBody(IPlayerBody playerBody);

    void SetThirdCameraDistance(int distance);

    void TwitchCamera();

    /// <summary>Once a frame, after everything that moves.</summary>
    void UpdateCamera();
}
