/*
 * Steers the camera from the player's eye height and target rotation. Init must run before walking
 * sway or Reset has an effect, as both check IsInit. UpdateCamera then eases towards the target
 * rotation, while Reset jumps to it and ends a running twitch. Two tweens lie on top: position for
 * the walking sway, rotation for the twitch.
 */
using GameEngine.Graphics;
using GameEngine.Ui;
using Testables.Interface;
using Voxmoor.Enums.View;
using Voxmoor.Model.Entity;
using Voxmoor.Service.Tools;

namespace Voxmoor.View.Entity;

/// <summary>At the player's eyes.</summary>
public class FPCameraView(IPlayer player, IToolsService toolsService) : PlayerCameraView(player, toolsService)
{
    /// <summary>The part of a turn that is made in a frame of 1/60 s.</summary>
    private const float CameraRotationSpeed = 0.3f;

    public override Vector3 GetAimingDirection => Camera.ScreenPointToRay(CenterOfScreen).Direction;
    public override float DistanceToCamera => 0;
    public override CameraMode ViewMode => CameraMode.FirstPerson;

    public override void Init(Camera camera, ITransform cameraObj, TweenPosition tweenCamera, TweenRotation tweenRotationCamera)
    {
        // The base call goes first, because PlayCameraWalkAnimation returns at once while IsInit
        // is false.
        base.Init(camera, cameraObj, tweenCamera, tweenRotationCamera);
        PlayCameraWalkAnimation(false);
    }

    public override void PlayCameraWalkAnimation(bool isWalking)
    {
        if (!IsInit)
            return;
        if (isWalking)
            TweenPositionCamera.Enabled = true;
        // A sway that is under way ends first.
        TweenPositionCamera.Style = isWalking ? TweenStyle.Loop : TweenStyle.Once;
    }

    public override void TwitchCamera()
    {
        // Rewinding lets a twitch that comes during another one start over in full.
        TweenRotationCamera.ResetToBeginning();
        TweenRotationCamera.PlayForward();
    }

    public override void UpdateCamera()
    {
        // What turns by itself must not run ahead of the view.
        var part = Player.RidingState is RidingState.UncontrolledRiding or RidingState.ControlledBoat ? 1 : PerFrame.Share(CameraRotationSpeed);
        // With a share of 0.3, a gap of 10 degrees shrinks to 7 and then to 4.9; a share of 1
        // closes it at once.
        CameraObj.LocalRotation = Quaternion.Slerp(CameraObj.LocalRotation, Player.CameraTargetRotation, part);
        PlaceAtEyes();
    }

    public override void Reset()
    {
        if (!IsInit)
            return;
        CameraObj.LocalRotation = Player.CameraTargetRotation;
        PlaceAtEyes();
        ResetCamera();
    }

    public override IList<IReleasable> Release()
    {
        ResetCamera();
        PlayCameraWalkAnimation(false);
        return [];
    }

    protected override void ResetCamera()
    {
        // The pattern also fails on null, so a missing, dead or idle tween is left alone.
        if (IsInit && TweenRotationCamera is { IsAlive: true, Enabled: true })
            TweenRotationCamera.Finish();
        base.ResetCamera();
    }

    private void PlaceAtEyes()
    {
        CameraObj.LocalPosition = new Vector3(0, Player.HeadHeight, 0);
        CalculateCameraFrustumCorners();
    }
}
