/*
 * Shared base of chicken views, which turns vertical speed into the falling movement on engine
 * updates.
 */
using Testables;
using Testables.Impl;
using Voxmoor.Model.Entity;
using Voxmoor.View.Entity.Interpolation;
using Voxmoor.View.Materials;

namespace Voxmoor.View.Entity;

/// <remarks>Flaps while it falls.</remarks>
public abstract class ChickenMobView(
    TestableSceneObject obj, IChickenMob mob, IEngineEventService eventService, IMaterialResources materialResources,
    IEntityMovementInterpolator movementInterpolator)
    : BreedableMobEntityView(obj, mob, eventService, materialResources, movementInterpolator)
{
    protected override int MaxSkinIndex => 2;

    protected override void EngineEventServiceOnUpdate()
    {
        base.EngineEventServiceOnUpdate();
        // The absolute value makes rising count as well as dropping, and the small threshold keeps
        // rounding noise from starting the movement.
        SetMovement(MobMovementType.Fall, MathU.Abs(Velocity.Y) > MathU.Epsilon);
    }
}
