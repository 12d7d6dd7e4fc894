/*
 * Binds the spider scene object to the behaviour in ArachnidMobView and supplies the texture
 * family and skin limit; the class isn't sealed, so a derived view can override both again.
 */
using Testables;
using Testables.Impl;
using Testables.Module;
using Voxmoor.Model.Entity;
using Voxmoor.Service.EntityViewManager;
using Voxmoor.View.Entity.Interpolation;
using Voxmoor.View.Materials;

namespace Voxmoor.View.Entity;

public class SpiderMobView(
    [Resource("Entity/Spider", ScenePath = MapEntityViewManager.MobsHolderName)] TestableSceneObject obj, ISpiderMob mob, IEngineEventService eventService,
    IMaterialResources materialResources, IEntityMovementInterpolator movementInterpolator)
    : ArachnidMobView(obj, mob, eventService, materialResources, movementInterpolator), ISpiderMobView
{
    protected override string TextureName => "Spider";
    protected override int MaxSkinIndex => 2;
}
