/*
 * Gives the baby rabbit its own scene resource and texture name, while RabbitMobView still
 * supplies the rest, including the choice of skin from the entity's colour and the highest skin
 * index of 6.
 */
using Testables;
using Testables.Impl;
using Testables.Module;
using Voxmoor.Model.Entity;
using Voxmoor.Service.EntityViewManager;
using Voxmoor.View.Entity.Interpolation;
using Voxmoor.View.Materials;

namespace Voxmoor.View.Entity;

public sealed class RabbitChildMobView(
    [Resource("Entity/RabbitBaby", ScenePath = MapEntityViewManager.MobsHolderName)] TestableSceneObject obj, IRabbitChildMob mob,
    IEngineEventService eventService,
    IMaterialResources materialResources, IEntityMovementInterpolator movementInterpolator)
    : RabbitMobView(obj, mob, eventService, materialResources, movementInterpolator), IRabbitChildMobView
{
    protected override string TextureName => "RabbitBaby";
}
