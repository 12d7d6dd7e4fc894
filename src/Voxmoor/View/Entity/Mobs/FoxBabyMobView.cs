/*
 * Fits the fox view to the baby fox's scene object: the scene resource, the texture name and the
 * place of the held item are replaced, while the sounds, the pose flags and the animation event
 * handling are inherited from FoxMobView.
 */
using GameEngine.Scene;
using Testables;
using Testables.Impl;
using Testables.Module;
using Voxmoor.Model.Entity;
using Voxmoor.Model.Map.Item;
using Voxmoor.Service.EntityViewManager;
using Voxmoor.View.Entity.Interpolation;
using Voxmoor.View.Materials;

namespace Voxmoor.View.Entity.Mobs;

public sealed class FoxBabyMobView(
    [Resource("Entity/FoxBaby", ScenePath = MapEntityViewManager.MobsHolderName)] TestableSceneObject obj, IFoxBabyMob mob,
    IEngineEventService eventService, IMaterialResources materialResources, IEntityMovementInterpolator movementInterpolator,
    IToolMeshFactory toolMeshFactory, IItemSet itemSet)
    : FoxMobView(obj, mob, eventService, materialResources, movementInterpolator, toolMeshFactory, itemSet), IFoxBabyMobView
{
    protected override string TextureName => "FoxBaby";

    /// <summary>
    /// The baby's skeleton has a root of its own, babyFoxRoot, so the adult's path would not match
    /// this hierarchy.
    /// </summary>
    [Specify("Model/babyFoxRoot/bodyCtrl/body/head/foodPivot/ItemContainer/Item")]
    protected override SceneObject ToolSceneObject { get; set; } = null!;
}
