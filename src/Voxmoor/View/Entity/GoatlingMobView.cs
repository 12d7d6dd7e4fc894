/*
 * Gives a young goat its own scene object and texture name, and inherits the rest from
 * GoatMobView, the skin limit of 2 included.
 */
using Testables;
using Testables.Impl;
using Testables.Module;
using Voxmoor.Model.Entity;
using Voxmoor.Service.EntityViewManager;
using Voxmoor.View.Entity.Interpolation;
using Voxmoor.View.Materials;

namespace Voxmoor.View.Entity;

public sealed class GoatlingMobView(
    [Resource("Entity/Goatling", ScenePath = MapEntityViewManager.MobsHolderName)] TestableSceneObject obj, IGoatlingMob mob, IEngineEventService eventService,
    IMaterialResources materialResources, IEntityMovementInterpolator movementInterpolator)
    : GoatMobView(obj, mob, eventService, materialResources, movementInterpolator), IGoatlingMobView
{
    /// <summary>
    /// Replaces "Goat", so this value must name the young animal's own texture.
    /// </summary>
    protected override string TextureName => "Goatling";
}
