/*
 * Seats the player on a mount and takes him off again. SetRidingEntity first undoes any earlier
 * seat, then links both sides, reparents the view to the mount and the body to its mounting point.
 * DismountRidingEntity reverses these steps, and also runs when the mount asks to be pooled. The
 * sitting flag is passed to the animator by UpdateSittingAnimation.
 */
using Testables.Impl;
using AnimatorParams = Voxmoor.Model.Common.AnimatorParams;

namespace Voxmoor.View.Entity;

// Sitting on mobs and in boats.
public abstract partial class EnemyView
{
    private bool _isSitting;

    public void SetRidingEntity(IRidingEntityView? view)
    {
        if (view == Enemy.RidingEntityView)
            return;
        DismountRidingEntity();
        StopWalkAnimation();
        // Set before UpdateRidingMobRotation, which takes the mount from here, and after the
        // dismount, which still needs the old one.
        Enemy.RidingEntityView = view;
        if (view == null)
            return;
        view.ResetMovement();
        view.RidingEntity.HasPassenger = true;
        // Without this the player would stay attached to a mount that has gone back to the pool.
        view.PutToPoolRequest += RidingEntityViewOnPutToPoolRequest;
        UpdateRidingMobRotation();
        _isSitting = true;
        this.SetParentTransform(view.Obj.Transform, 1);
        this.SetPosition(view.Obj.Transform.Position + view.RidingEntity.MountedOffset);
        // The rider keeps its size on a small or large mob.
        CurrentPlayerBody.SetParentTransform(new EngineTransform(view.MountedPointGO), 1 / view.ModelScale.Y);
    }

    public void UpdateRidingMobRotation()
    {
        // A mere passenger must not turn the mount.
        if (Enemy.RidingState is not (RidingState.ControlledRidingMob or RidingState.ControlledBoat))
            return;
        // Takes just the yaw, so looking up or down doesn't tilt the mount.
        var rotation = Rotations.FromEuler(0, _headRotation.Y, 0);
        var view = Enemy.RidingEntityView!;
        view.RidingEntity.Rotation = Rotations.ToEuler(rotation);
        view.Obj.Transform.Rotation = rotation;
        view.ResetMovement();
        CurrentPlayerBody.SetRotation(rotation);
    }

    private void DismountRidingEntity()
    {
        if (Enemy.RidingEntityView is not { } view)
            return;
        view.PutToPoolRequest -= RidingEntityViewOnPutToPoolRequest;
        view.RidingEntity.HasPassenger = false;
        view.ResetMovement();
        _isSitting = false;
        SetParent(_defaultParentTransform);
        SetLocalScale(1);
        // The body was attached to the mounting point separately from the view, so it needs its
        // own way back.
        CurrentPlayerBody.SetParentTransform(_bodyParentTransform, 1);
        // His own moves tell how he slides down from the seat. The dead make none, and the last ones would lift him again.
        if (Dead)
        {
            Enemy.SetPositionAndBounds(Enemy.Position - view.RidingEntity.MountedOffset);
            InitializeMovement(Enemy.Position, _headRotation);
        }

        this.SetPosition(Enemy.Position);
    }

    private void RidingEntityViewOnPutToPoolRequest(IMapEntityView view) => SetRidingEntity(null);

    private void UpdateSittingAnimation()
    {
        if (!Animator.IsActiveAndEnabled)
            return;
        var isInBoat = Enemy.RidingState == RidingState.ControlledBoat;
        // At most one of the two flags is on; both go off after dismounting.
        Animator.SetBool(AnimatorParams.IsSitting, !isInBoat && _isSitting);
        Animator.SetBool(AnimatorParams.SitInBoat, isInBoat && _isSitting);
        if (!isInBoat)
            return;
        // The boat receives the same forward and sideways values as the player's animator.
        var way = UpdateForwardAndStrafing();
        (Enemy.RidingEntityView as IBoatEntityView)?.UpdateForwardAndStrafing(way.Z, way.X);
    }
}
