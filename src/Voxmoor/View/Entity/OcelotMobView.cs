/*
 * Supplies the ocelot's scene object, texture name and number of tamed skins to
 * TamableMobEntityView, which holds the behaviour; the texture name is Cat although the scene
 * object is Ocelot.
 */
using Testables;
using Testables.Impl;
using Testables.Module;
using Voxmoor.Model.Entity;
using Voxmoor.Service.EntityViewManager;
using Voxmoor.View.Entity.Interpolation;
using Voxmoor.View.Materials;

namespace Voxmoor.View.Entity;

/// <remarks>A cat of any colour, once it is tamed.</remarks>
public class OcelotMobView(
    [Resource("Entity/Ocelot", ScenePath = MapEntityViewManager.MobsHolderName)] TestableSceneObject obj, IOcelotMob mob,
    IEngineEventService eventService, IMaterialResources materialResources, IEntityMovementInterpolator movementInterpolator)
    : TamableMobEntityView(obj, mob, eventService, materialResources, movementInterpolator), IOcelotMobView
{
    protected override string TextureName => "Cat";
    protected override int TamedSkinAmount => 5;
}
