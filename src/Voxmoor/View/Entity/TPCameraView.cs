/*
 * Places the third-person camera on each update and turns the body and head with it. SetPlayerBody
 * has to come before Init, which already turns the body. UpdateCamera sets the rotation first,
 * because GetCameraDistance measures the free room with the camera's frustum corners, and then
 * moves the camera back along its view. Standing players pass through StopRoll, TurnBody and
 * SetHeadRotation, while gliding or swimming ones are leaned by the tween in _bodyTweenRotation.
 * Subclasses can replace the yaw, height and clamping steps.
 */
using GameEngine.Graphics;
using GameEngine.Scene;
using GameEngine.Tweening;
using GameEngine.Ui;
using Testables.Interface;
using Voxmoor.Enums.View;
using Voxmoor.Model.Entity;
using Voxmoor.Service.Map;
using Voxmoor.Service.Tools;

namespace Voxmoor.View.Entity;

/// <summary>
/// Behind and above the player, nearer wherever blocks are in the way. The body follows the view at a distance, and the head
/// bridges the rest: both are turned here, after the animator.
/// </summary>
public class TPCameraView(IPlayer player, IToolsService toolsService, IRayBoxCollisionService rayCast)
    : PlayerCameraView(player, toolsService)
{
    /// <summary>Nearer than this the camera would sit in the head.</summary>
    private const float MinRadius = 0.86f;

    private const float DefaultHeight = 1;
    private const float LyingHeight = 0.25f;
    private const float HeadRadius = 0.25f;
    private const float DistanceToWall = 0.1f;
    private const float AimDistance = 100;
    /// <summary>
    /// Shorter ways get a zero direction, since normalising a vector of no length gives NaN.
    /// </summary>
    private const float SmallestWay = 0.00001f;
    private const float GreatestRoll = 45;
    private const float RollSeconds = 0.5f;
    private const float StraightenSeconds = 0.3f;

    /// <summary>
    /// The order matters: GetCameraDistance pairs corner i with CameraFrustumCorners[i], so both
    /// have to go round the same way.
    /// </summary>
    private static readonly Vector3[] QuadCorners =
    [
        new(-HeadRadius, -HeadRadius, 0), new(-HeadRadius, HeadRadius, 0), new(HeadRadius, HeadRadius, 0),
        new(HeadRadius, -HeadRadius, 0),
    ];

    /// <summary>
    /// Kept between updates to avoid allocating an array each time.
    /// </summary>
    private readonly Vector3[] _playerQuad = new Vector3[4];
    private ValueTween<Quaternion>? _bodyTweenRotation;

    public override Vector3 GetAimingDirection => AimAlong(Camera.ScreenPointToRay(CenterOfScreen));
    public override float DistanceToCamera => 3.5f;
    public override CameraMode ViewMode => CameraMode.ThirdPerson;

    protected IPlayerBody PlayerBody { get; private set; } = null!;
    protected ITransform BodyTransform { get; private set; } = null!;
    protected virtual float CameraLocalYaw => YawOf(CameraObj.LocalRotation);
    protected virtual float CameraHeight => IsLying ? LyingHeight : Player.HeadHeight + DefaultHeight;
    protected virtual Quaternion CameraTargetRotation => Player.CameraTargetRotation;
    protected bool IsLying => Player.IsElytraActivated || Player.IsSwimming;

    public override void SetPlayerBody(IPlayerBody playerBody)
    {
        PlayerBody = playerBody;
        BodyTransform = playerBody.Obj.Transform;
    }

    public override void Init(Camera camera, ITransform cameraObj, TweenPosition tweenCamera, TweenRotation tweenRotationCamera)
    {
        base.Init(camera, cameraObj, tweenCamera, tweenRotationCamera);
        BodyTransform.Rotation = Rotations.FromEuler(0, Player.Rotation.Y, 0);
    }

    public override void Reset() => ResetCamera();

    /// <summary>
    /// Compares directions on the ground plane, so height doesn't count. The position may lie up to
    /// half of ThirdPersonInteractionAngle to either side of the body's facing.
    /// </summary>
    public override bool CanInteract(Vector3 position)
    {
        var way = Flat(position - Player.BoundingBox.Center);
        var facing = Flat(BodyTransform.Forward);
        var lengths = way.Length() * facing.Length();
        // Straight above or below the player there is no horizontal direction to compare, and the
        // position is accepted.
        if (lengths < 1e-15f)
            return true;
        // Rounding can push the cosine slightly past 1, for which Acos gives NaN.
        var cosine = MathU.Clamp(Vector2.Dot(way, facing) / lengths, -1, 1);
        return MathU.Acos(cosine) * MathU.Rad2Deg <= GameConstants.ThirdPersonInteractionAngle / 2;
    }

    public override void UpdateCamera()
    {
        if (!IsInit)
            return;
        CameraObj.Rotation = CameraContainerRotation;
        var pivotHeight = CameraHeight;
        var distance = GetCameraDistance(CameraContainerRotation);
        var isInHead = !IsLying && distance < MinRadius;
        // In a layer that this camera doesn't draw.
        PlayerBody.Helmet.Obj.Layer = PlayerBody.HeadItem.Obj.Layer = isInHead ? Layers.Sky : Layers.Entity;
        if (IsLying)
        {
            PlayerBody.Head.LocalRotation = Quaternion.Identity;
            PlayerBodySmoothRotation();
        }
        else
        {
            // Has to precede TurnBody, or a tween still running would overwrite the new body
            // rotation.
            StopRoll();
            var angles = Rotations.ToEuler(CameraTargetRotation);
            TurnBody(angles.Y);
            // DeltaAngle turns an Euler angle into a signed one, so a pitch of 350 becomes -10
            // before it is clamped.
            SetHeadRotation(MathU.Clamp(MathU.DeltaAngle(0, angles.X), -GameConstants.ThirdPersonMaxHeadAngle, GameConstants.ThirdPersonMaxHeadAngle));
            if (isInHead)
                (pivotHeight, distance) = (Player.HeadHeight, 0);
        }

        // Replaces the trial position that GetCameraDistance left behind, so the corners are
        // calculated anew afterwards.
        CameraObj.Position = BodyTransform.Position + new Vector3(0, pivotHeight, 0) - CameraObj.Forward * distance;
        CalculateCameraFrustumCorners();
    }

    public override IList<IReleasable> Release()
    {
        // A tween left running would go on writing to the body after release.
        _bodyTweenRotation?.Kill();
        _bodyTweenRotation = null;
        return [];
    }

    protected static float YawOf(Quaternion rotation) => Rotations.ToEuler(rotation).Y;

    /// <summary>From the head to what a ray meets, so that arrows fly there.</summary>
    protected Vector3 AimAlong(Ray ray)
    {
        // The ray starts at the camera, away from the head, so the direction is taken anew from
        // the head to the point hit, or to a point 100 units along the ray.
        var head = PlayerBody.Head.Position;
        var target = rayCast.IntersectBlockCollisionBox(ray, AimDistance) ?? ray.At(AimDistance);
        return Direction(target - head);
    }

    /// <summary>The head looks where the camera does, and nods.</summary>
    protected virtual void SetHeadRotation(float pitch) =>
        PlayerBody.Head.Rotation = Rotations.FromEuler(0, YawOf(CameraObj.Rotation), 0) * Rotations.FromEuler(pitch, 0, 0);

    /// <summary>
    /// Turns the body just far enough to leave the head at its limit. If the limit were 50, a body
    /// at 0 and a target of 70 would put the body at 20.
    /// </summary>
    protected virtual Quaternion ClampBodyRotation(float targetYaw, float delta) =>
        Rotations.FromEuler(0, targetYaw - MathU.Sign(delta) * GameConstants.ThirdPersonMaxHeadAngle, 0);

    protected virtual float GetBodyDeltaYaw(float targetYaw) => MathU.DeltaAngle(YawOf(BodyTransform.LocalRotation), targetYaw);

    private static Vector2 Flat(Vector3 v) => new(v.X, v.Z);

    private static Vector3 Direction(Vector3 way) => way.Length() > SmallestWay ? Vector3.Normalize(way) : Vector3.Zero;

    private void TurnBody(float targetYaw)
    {
        var delta = GetBodyDeltaYaw(targetYaw);
        // On a controlled mount the body stays aligned with its parent. Otherwise charging a
        // weapon turns it to the player's yaw at once, and without either it moves when the head
        // reaches its limit.
        if (Player.RidingState is RidingState.ControlledRidingMob or RidingState.ControlledBoat)
            BodyTransform.LocalRotation = Quaternion.Identity;
        else if (Player.RangeWeaponIsCharging || Player.TryingToShootWithCrossbow)
            BodyTransform.Rotation = Rotations.FromEuler(0, Player.Rotation.Y, 0);
        else if (MathU.Abs(delta) >= GameConstants.ThirdPersonMaxHeadAngle)
            BodyTransform.LocalRotation = ClampBodyRotation(targetYaw, delta);
    }

    /// <summary>How far behind the pivot there is room for the camera.</summary>
    private float GetCameraDistance(Quaternion rotation)
    {
        var back = Vector3.Transform(-Vector3.UnitZ, rotation);
        var full = DistanceToCamera;
        var head = Player.Position + new Vector3(0, Player.HeadHeight, 0);
        var pivot = Player.Position + new Vector3(0, CameraHeight, 0);
        var free = full;
        // Looks for a ceiling between head and pivot. With one 0.6 above the head and the camera
        // looking straight down, way is 0.6 and the result 0.5, which is under MinRadius, so
        // UpdateCamera moves the camera into the head.
        if (Meet(head, pivot) is { } above)
        {
            var way = Vector3.Dot(back, above - head);
            if (way < full)
                return MathU.Max(way - DistanceToWall, 0);
            free = way;
        }

        // Tries the full distance, because the frustum corners used below depend on where the
        // camera stands.
        CameraObj.Position = pivot + back * full;
        CalculateCameraFrustumCorners();
        // Four rays from a small square around the pivot to the frustum corners find blocks that a
        // single central ray would miss. The nearest hit, measured along the view, wins.
        for (var i = 0; i < _playerQuad.Length; i++)
        {
            _playerQuad[i] = pivot + Vector3.Transform(QuadCorners[i], rotation);
            if (Meet(_playerQuad[i], CameraFrustumCorners[i]) is { } hit)
                free = MathU.Min(free, Vector3.Dot(back, hit - _playerQuad[i]));
        }

        // The wall gap comes off even when nothing is hit: 3.5 gives 3.4, and a hit at 2 gives
        // 1.9.
        return MathU.Clamp(free - DistanceToWall, 0, full);
    }

    private Vector3? Meet(Vector3 from, Vector3 to) =>
        rayCast.IntersectBlockCollisionBox(new Ray(from, Direction(to - from)), Vector3.Distance(from, to));

    /// <summary>Those who glide or swim lean into their turns.</summary>
    private void PlayerBodySmoothRotation()
    {
        // The difference serves as the roll too: a camera at yaw 30 and a body at 10 give -20, so
        // the target is yaw 30 with a roll of -20.
        var delta = MathU.DeltaAngle(CameraLocalYaw, YawOf(BodyTransform.LocalRotation));
        if (MathU.Abs(delta) < 1)
            return;
        var target = Rotations.FromEuler(0, CameraLocalYaw, MathU.Clamp(delta, -GreatestRoll, GreatestRoll));
        // Retargeting the running tween lets a continued turn flow on without starting over.
        if (_bodyTweenRotation is { IsActive: true } running)
        {
            running.ChangeEnd(target);
            return;
        }

        // Once the lean is reached, a second tween removes the roll and keeps the yaw the body
        // then has. Clearing the field lets the next turn start afresh.
        _bodyTweenRotation = TurnBodyTo(target, RollSeconds).OnComplete(() =>
            _bodyTweenRotation = TurnBodyTo(Rotations.FromEuler(0, YawOf(BodyTransform.LocalRotation), 0), StraightenSeconds)
                .OnComplete(() => _bodyTweenRotation = null));
    }

    private ValueTween<Quaternion> TurnBodyTo(Quaternion target, float seconds) => Tweens
        .To(() => BodyTransform.LocalRotation, value => BodyTransform.LocalRotation = value, target, seconds)
        .SetEase(Ease.Linear);

    /// <summary>Who lands in the middle of a turn would stand there leaning.</summary>
    private void StopRoll()
    {
        if (_bodyTweenRotation == null)
            return;
        _bodyTweenRotation.Kill();
        _bodyTweenRotation = null;
        BodyTransform.LocalRotation = Rotations.FromEuler(0, YawOf(BodyTransform.LocalRotation), 0);
    }
}
