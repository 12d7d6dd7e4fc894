/*
 * Holds what the player's camera modes share: the engine camera, its container, the two tweens,
 * and the reach and ray for interaction. Derived classes supply the distance, the aim and the
 * placement of the camera. Init must run before anything that touches the camera, since those
 * properties are null until then, and IsInit tells whether it has.
 */
using GameEngine.Graphics;
using GameEngine.Ui;
using Testables.Interface;
using Voxmoor.Enums.View;
using Voxmoor.Model.Entity;
using Voxmoor.Service.Tools;

namespace Voxmoor.View.Entity;

public abstract class PlayerCameraView(IPlayer player, IToolsService toolsService) : IPlayerCameraView
{
    protected const float NearClipPlane = 0.1f;

    private readonly Vector3[] _corners = new Vector3[4];

    public virtual Quaternion CameraContainerRotation => Rotations.FromEuler(Player.Rotation);
    /// <summary>
    /// One array refilled in place by CalculateCameraFrustumCorners, so a holder of it sees the
    /// next result; all corners are zero before the first call.
    /// </summary>
    public Vector3[] CameraFrustumCorners { get; } = new Vector3[4];
    public abstract Vector3 GetAimingDirection { get; }
    /// <summary>
    /// Reach is measured from the camera, so its distance is added: 4 away with a reach of 5 gives
    /// 9.
    /// </summary>
    public virtual float InteractionLength => DistanceToCamera + ToolsService.SetupProtocolSettings.InteractionDistance;
    public bool IsInit { get; private set; }
    public abstract float DistanceToCamera { get; }
    public abstract CameraMode ViewMode { get; }

    protected IPlayer Player { get; } = player;
    protected IToolsService ToolsService { get; } = toolsService;
    protected Camera Camera { get; private set; } = null!;
    protected ITransform CameraObj { get; private set; } = null!;
    protected TweenPosition TweenPositionCamera { get; private set; } = null!;
    protected TweenRotation TweenRotationCamera { get; private set; } = null!;

    // The window may change its size at any time.
    protected static Vector2 CenterOfScreen => Screen.Size * 0.5f;

    public virtual void PlayCameraWalkAnimation(bool isWalking)
    {
    }

    public virtual bool CanInteract(Vector3 position) => true;

    public virtual Ray GetRayFromHead(Vector2 screenPoint) => Camera.ScreenPointToRay(screenPoint);

    public virtual void Init(Camera camera, ITransform cameraObj, TweenPosition tweenCamera, TweenRotation tweenRotationCamera)
    {
        Camera = camera;
        CameraObj = cameraObj;
        TweenPositionCamera = tweenCamera;
        TweenRotationCamera = tweenRotationCamera;
        camera.Near = NearClipPlane;
        IsInit = true;
        // Comes last because the derived class may use everything assigned above.
        UpdateCamera();
    }

    public abstract void Reset();

    public virtual void SetPlayerBody(IPlayerBody playerBody)
    {
    }

    public void SetThirdCameraDistance(int distance)
    {
    }

    public virtual void TwitchCamera()
    {
    }

    public abstract void UpdateCamera();

    public virtual IList<IReleasable> Release() => [];

    protected virtual void ResetCamera()
    {
        // Can be called before Init, when there is no camera to turn yet.
        if (IsInit)
            Camera.Transform.LocalRotation = Quaternion.Identity;
    }

    protected void CalculateCameraFrustumCorners()
    {
        // The corners come in the camera's local space; each is turned by the container and moved
        // to its position to become a world point.
        Camera.GetFrustumCorners(NearClipPlane, _corners);
        for (var i = 0; i < _corners.Length; i++)
            CameraFrustumCorners[i] = CameraObj.Position + CameraObj.TransformDirection(_corners[i]);
    }
}
