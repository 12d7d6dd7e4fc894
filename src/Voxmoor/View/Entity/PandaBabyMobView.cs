/*
 * Fits the panda view to the baby panda's scene object: the resource, the texture name and the
 * item path are replaced, while animations and sounds come from PandaMobView.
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

namespace Voxmoor.View.Entity;

public sealed class PandaBabyMobView(
    [Resource("Entity/PandaBaby", ScenePath = MapEntityViewManager.MobsHolderName)] TestableSceneObject obj, IPandaBabyMob mob,
    IEngineEventService eventService, IMaterialResources materialResources, IEntityMovementInterpolator movementInterpolator,
    IToolMeshFactory toolMeshFactory, IItemSet itemSet)
    : PandaMobView(obj, mob, eventService, materialResources, movementInterpolator, toolMeshFactory, itemSet), IPandaBabyMobView
{
    protected override string TextureName => "PandaBaby";

    /// <summary>
    /// The baby's skeleton has another root, and its food point hangs directly under pawFRB,
    /// without the foot bones of the adult's path.
    /// </summary>
    [Specify("Model/BabyPandaRoot/bodyCtrl/body/pawFRT/pawFRC/pawFRB/foodPoint/ItemContainer")]
    protected override SceneObject ToolSceneObject { get; set; } = null!;
}
