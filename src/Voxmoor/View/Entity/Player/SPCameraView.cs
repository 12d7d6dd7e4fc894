/*
 * Turns the third-person camera round, so that it stands before the player and looks back. The
 * base class does the work, and the overrides supply rotations and directions that are reversed
 * between camera and player.
 */
using Voxmoor.Enums.View;
using Voxmoor.Model.Entity;
using Voxmoor.Service.Map;
using Voxmoor.Service.Tools;

namespace Voxmoor.View.Entity.Player;

/// <summary>In front of the player, looking back.</summary>
public class SPCameraView(IPlayer player, IToolsService toolsService, IRayBoxCollisionService rayCast)
    : TPCameraView(player, toolsService, rayCast)
{
    /// <summary>
    /// A player yaw of 30 gives a container yaw of 210; the pitch is then applied about the turned
    /// axis.
    /// </summary>
    public override Quaternion CameraContainerRotation =>
        Rotations.FromEuler(0, Player.Rotation.Y + 180, 0) * Rotations.FromEuler(Player.Rotation.X, 0, 0);

    public override Vector3 GetAimingDirection => AimAlong(new Ray(PlayerBody.Head.Position, -CameraObj.Forward));
    public override float DistanceToCamera => 3;
    public override CameraMode ViewMode => CameraMode.SecondPerson;

    protected override float CameraLocalYaw => YawOf(CameraObj.LocalRotation.InverseYaw());
    protected override float CameraHeight => Player.HeadHeight;
    protected override Quaternion CameraTargetRotation => Rotations.AngleAxis(180, Vector3.UnitY) * Player.CameraTargetRotation;

    /// <summary>
    /// Camera yaw 210 gives 390, which is 30 again. The pitch is negated because head and camera
    /// face each other.
    /// </summary>
    protected override void SetHeadRotation(float pitch) => PlayerBody.Head.Rotation =
        Rotations.FromEuler(0, YawOf(CameraObj.Rotation) + 180, 0) * Rotations.FromEuler(-pitch, 0, 0);

    protected override Quaternion ClampBodyRotation(float targetYaw, float delta) =>
        base.ClampBodyRotation(targetYaw, delta).InverseYaw();

    protected override float GetBodyDeltaYaw(float targetYaw) =>
        MathU.DeltaAngle(YawOf(BodyTransform.LocalRotation.InverseYaw()), targetYaw);
}
