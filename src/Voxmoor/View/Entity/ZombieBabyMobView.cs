/*
 * Shows a baby zombie as a ZombieMobView with its own texture name and a MaxSkinIndex of 5. Its
 * scene object comes by way of the ZombieMobTemplate, not from a resource named here.
 */
using Testables.Impl;
using Voxmoor.Model.Entity;
using Voxmoor.Model.Map.Item;
using Voxmoor.View.Entity.Interpolation;
using Voxmoor.View.Entity.Mobs;
using Voxmoor.View.Materials;

namespace Voxmoor.View.Entity;

public sealed class ZombieBabyMobView(
    ZombieMobTemplate template, IZombieBabyMob mob, IEntityMovementInterpolator movementInterpolator, IEngineEventService eventService,
    IItemSet itemSet, IMaterialResources materialResources, IToolMeshFactory toolMeshFactory)
    : ZombieMobView(template, mob, movementInterpolator, eventService, itemSet, materialResources, toolMeshFactory), IZombieBabyMobView
{
    protected override string TextureName => "ZombieBaby";
    protected override int MaxSkinIndex => 5;
}
