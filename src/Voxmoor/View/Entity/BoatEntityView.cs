/*
 * Shows a boat that is moved either by the server's positions or by the local player who steers
 * it. The model's ControlledByPlayer flag picks the path, both when a position arrives and on
 * engine updates. While the player steers, UpdateForwardAndStrafing stores the strafe input and
 * the engine update turns the boat by it. ResetMovement and OnPutToPool bring the boat back to
 * rest, the second also clearing driver and passenger.
 */
using GameEngine.Animation;
using GameEngine.Graphics;
using GameEngine.Scene;
using GameEngine.Timing;
using Testables;
using Testables.Impl;
using Testables.Module;
using Voxmoor.Model.Common;
using Voxmoor.Model.Entity;
using Voxmoor.Protocol;
using Voxmoor.Service.Audio;
using Voxmoor.Service.EntityViewManager;
using Voxmoor.View.Entity.Interpolation;
using Voxmoor.View.Materials;
using AnimatorParams = Voxmoor.Model.Common.AnimatorParams;

namespace Voxmoor.View.Entity;

public sealed class BoatEntityView : LivingMapEntityView, IBoatEntityView
{
    /// <summary>Degrees a second with full strafing.</summary>
    private const float TurnSpeed = 100;

    [Specify("Model")] private readonly Animator _animator = null!;
    [Specify("Model/boat")] private readonly Renderer _boatRenderer = null!;
    [Specify("Model/boat/PlayerPoint")] private readonly SceneObject _mountedPoint = null!;

    private readonly IBoatEntity _boatEntity;
    /// <summary>
    /// Last strafe input, kept between calls because the engine update applies it over time. It
    /// keeps turning a steered boat until a call passes zero.
    /// </summary>
    private float _strafe;

    public BoatEntityView(
        [Resource("Entity/Boat", ScenePath = MapEntityViewManager.BoatsHolderName)] TestableSceneObject obj, IBoatEntity model,
        IEngineEventService eventService, IEntityMovementInterpolator movementInterpolator, IMaterialResources materialResources)
        : base(obj, model, eventService, movementInterpolator, materialResources)
    {
        _boatEntity = model;
        Renderer = _boatRenderer;
    }

    public Vector3 ModelScale => Vector3.One;
    public SceneObject MountedPointGO => _mountedPoint;
    public IRidingEntity RidingEntity => _boatEntity;

    protected override Animator Animator => _animator;
    protected override string TextureName => "SmallBoat";
    protected override int MaxSkinIndex => 5;

    public override void Initialize(pMapEntity mapEntity, int movesIntervalMs, ISoundPlayer soundPlayer)
    {
        base.Initialize(mapEntity, movesIntervalMs, soundPlayer);
        // The model may come from an earlier use in which the boat was destroyed, so it is marked
        // alive and the view is enabled again.
        _boatEntity.Dead = false;
        Enabled = true;
    }

    /// <summary>
    /// Reports the boat as ready at once and leaves out the base class's handling of removal.
    /// </summary>
    public override void TryToRemoveEntity() => OnReadyToRemove();

    public override void UpdatePositionAndRotation(MapPosition mapPosition)
    {
        if (_boatEntity.ControlledByPlayer)
            FollowDriver(mapPosition.WorldPosition);
        else
            base.UpdatePositionAndRotation(mapPosition);
    }

    public void UpdateForwardAndStrafing(float forward, float strafe)
    {
        // Stored before the animator check, so a boat whose animator is inactive still turns.
        _strafe = strafe;
        if (!Animator.IsActiveAndEnabled)
            return;
        Animator.SetFloat(AnimatorParams.Forward, forward);
        Animator.SetFloat(AnimatorParams.Strafe, strafe);
    }

    /// <summary>
    /// Required of the view but empty, as the boat shows no jump.
    /// </summary>
    public void PlayJumpAnimation(bool state)
    {
    }

    public void ResetMovement()
    {
        // Starts the movement anew from where the model already is, so the boat does not jump; the
        // zero input below then stops both turning and paddling.
        InitializeMovement(_boatEntity.Position, _boatEntity.Rotation);
        UpdateForwardAndStrafing(0, 0);
    }

    public override void OnPutToPool()
    {
        // The model is reset along with the view, so that the next boat does not start out as
        // steered by the player or with an old driver.
        _boatEntity.SpeedMultiplier = BoatEntity.DefaultSpeedMultiplier;
        (_boatEntity.ControlledByPlayer, _boatEntity.HasPassenger, _boatEntity.DriverId) = (false, false, 0);
        base.OnPutToPool();
    }

    protected override void EngineEventServiceOnUpdate()
    {
        // For a steered boat the base update is skipped, so the turn below is what this method
        // does to it. From 350 degrees, full strafe for 0.2 seconds adds 20, and 370 wraps to 10.
        if (!_boatEntity.ControlledByPlayer)
            base.EngineEventServiceOnUpdate();
        else if (_strafe != 0)
            SetRotation(_boatEntity.Rotation with { Y = MathU.Repeat(_boatEntity.Rotation.Y + _strafe * TurnSpeed * FrameTime.DeltaTime, 360) });
    }
}
