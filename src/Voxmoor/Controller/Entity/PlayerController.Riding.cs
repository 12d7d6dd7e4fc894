/*
 * Seats the player on a mob or boat and takes them off again. SetRidingEntity leads the way: it
 * lets go of the old mount, stores the new view in _player, attaches the player's view to the seat
 * and, for an IRidingMob, passes health changes on through RidingMobHealthChanged. Mount is read
 * from _player, so it means the old mount until RidingEntityView is assigned. CollideWithBoat
 * works apart from this and moves a player whom a boat touches.
 */
using Voxmoor.Model.Common;
using Voxmoor.Model.Entity;
using Voxmoor.View.Entity;

namespace Voxmoor.Controller.Entity;

// Sitting on mobs and in boats.
public partial class PlayerController
{
    private const float SeatSetback = 0.15f;

    /// <summary>
    /// The mob whose HealthChanged is subscribed. Held apart from Mount, so the handler comes off
    /// the same object even when RidingEntityView has changed.
    /// </summary>
    private IRidingMob? _mountWithHealth;

    private IRidingEntityView? Mount => _player.RidingEntityView;

    public void SetRidingEntity(IRidingEntityView? view)
    {
        UnsubscribeFromMount();
        if (IsElytraActivated)
            DeactivateElytra();
        // Has to run before the assignment below: it finds the old mount through Mount and ends by
        // clearing RidingEntityView.
        DismountRidingEntity();
        _player.RidingEntityView = view;
        Stop();
        if (view == null)
            return;
        view.RidingEntity.HasPassenger = true;
        if (RidingState == RidingState.ControlledRidingMob)
            UpdatePigForwardAndStrafing();
        UpdateRidingTransform();
        View.UpdateSittingAnimation();
        if (view.RidingEntity is not IRidingMob mob)
            return;
        _mountWithHealth = mob;
        mob.HealthChanged += MountOnHealthChanged;
    }

    public void UpdatePigForwardAndStrafing()
    {
        if (Mount is not IPigMobView)
            return;
        if (RidingState == RidingState.ControlledRidingMob)
            ResetRidingMobRotation();
        else
            Mount.ResetMovement();
        SetForwardAndStrafing(Vector2.Zero);
    }

    public void ResetRidingMobRotation()
    {
        TurnSteeredMob();
        CameraContainer.Rotation = View.GetCameraContainerRotation;
    }

    /// <summary>
    /// Carries the player along by the boat's own step: if the boat went from x 10 to 10.5, a
    /// player at 10.2 goes to 10.7. Nothing happens without a last position, without contact, or
    /// when the map has a colliding box at the target.
    /// </summary>
    public void CollideWithBoat(Vector3? lastServerPosition, IMapEntity boat)
    {
        if (lastServerPosition is not { } last || !Touches(BoundingBox, boat.ServerPositionBoundingBox))
            return;
        var target = Position + boat.ServerPosition - last;
        var side = new Vector3(_player.Width * 0.5f, 0, _player.Width * 0.5f);
        // The with binds tighter than the plus, so the box spans target.Y to target.Y + Height and
        // half the width to each side.
        var box = Bounds.FromMinMax(target - side, target + side with { Y = _player.Height });
        if (_player.Map.GetCollidingBoundingBoxes(box).Count == 0)
            SetPosition(target);
    }

    /// <summary>
    /// Boxes that only share a face count as touching, because the comparisons include equality.
    /// </summary>
    private static bool Touches(Bounds a, Bounds b)
    {
        var (aMin, aMax, bMin, bMax) = (a.Min, a.Max, b.Min, b.Max);
        return aMin.X <= bMax.X && aMax.X >= bMin.X && aMin.Y <= bMax.Y && aMax.Y >= bMin.Y && aMin.Z <= bMax.Z && aMax.Z >= bMin.Z;
    }

    /// <summary>
    /// The reverse of UpdateRidingTransform: there the rider is the mount plus MountedOffset, here
    /// the mount is the rider minus it.
    /// </summary>
    private static void PlaceMount(IRidingEntityView view, Vector3 riderPosition)
    {
        var entity = view.RidingEntity;
        var position = riderPosition - entity.MountedOffset;
        view.UpdatePositionAndRotation(new MapPosition(position, entity.Rotation));
        entity.SetPositionAndBounds(position);
    }

    private void TurnSteeredMob()
    {
        if (RidingState == RidingState.ControlledRidingMob)
            Mount!.SetRotation(new Vector3(0, CurrentRotationY, 0));
    }

    private void DismountRidingEntity()
    {
        if (Mount is not { } mount)
            return;
        var entity = mount.RidingEntity;
        mount.ResetMovement();
        entity.HasPassenger = false;
        View.SetParentTransform((Testables.Interface.ITransform?)null);
        if (CameraContainer.Transform.Parent is { } parent)
            View.SetBodyParentTransform(parent.SceneObject);
        View.SetLocalScale(1);
        // A boat leaves the player on top of its server box. After a mob, a living player keeps
        // the current position.
        if (mount is IBoatEntityView)
            _player.SetPositionAndBounds(Position with { Y = entity.ServerPositionBoundingBox.Max.Y });
        else if (!IsAlive)
            // The dead don't slide down from the seat.
            _player.SetPositionAndBounds(Position with { Y = entity.BoundingBox.Min.Y });
        View.ResetSceneObjectPosition();
        _player.RidingEntityView = null;
        View.UpdateSittingAnimation();
    }

    /// <summary>
    /// Needs a mount, so SetRidingEntity returns before this call when the view is null. The scale
    /// cancels that of the mount: a ModelScale.Y of 2 gives the rider a local scale of 0.5.
    /// </summary>
    private void UpdateRidingTransform()
    {
        var mount = Mount!;
        View.SetParentTransform(mount.MountedPointGO);
        _player.SetPositionAndBounds(mount.Obj.Transform.Position + mount.RidingEntity.MountedOffset);
        // It would lead from where the player stood, and put the mount that much below the ground.
        _player.InitializeInterpolator();
        View.ResetSceneObjectPosition();
        View.LocalPosition -= new Vector3(0, 0, SeatSetback);
        View.SetBodyParentTransform(mount.MountedPointGO);
        // The rider keeps its size on a small or large mob.
        View.SetLocalScale(1 / mount.ModelScale.Y);
    }

    private void UnsubscribeFromMount()
    {
        if (_mountWithHealth != null)
            _mountWithHealth.HealthChanged -= MountOnHealthChanged;
        _mountWithHealth = null;
    }

    private void MountOnHealthChanged()
    {
        if (_mountWithHealth is { } mob)
            RidingMobHealthChanged?.Invoke(mob.Health, mob.MaxHealth);
    }
}
