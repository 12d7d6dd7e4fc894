/*
 * Gives ChestedMobView what it needs for a donkey: the scene object, the texture names of body and
 * chests, and the two chest renderers. Showing, hiding and colouring them is done in that base
 * class.
 */
using GameEngine.Graphics;
using Testables;
using Testables.Impl;
using Testables.Module;
using Voxmoor.Model.Entity;
using Voxmoor.Model.Map.Item;
using Voxmoor.Service.EntityViewManager;
using Voxmoor.View.Entity.Interpolation;
using Voxmoor.View.Materials;

namespace Voxmoor.View.Entity.Mobs;

public class DonkeyMobView(
    [Resource("Entity/Donkey", ScenePath = MapEntityViewManager.MobsHolderName)] TestableSceneObject obj, IDonkeyMob donkey,
    IEngineEventService eventService, IMaterialResources materialResources, IEntityMovementInterpolator movementInterpolator,
    IItemStackFactory itemStackFactory)
    : ChestedMobView(obj, donkey, eventService, materialResources, movementInterpolator, itemStackFactory), IDonkeyMobView
{
    /// <summary>
    /// The path must match the node in the scene object, as must the one below.
    /// </summary>
    [Specify("Model/root/body/ChestL")] private readonly Renderer _leftChest = null!;
    [Specify("Model/root/body/ChestR")] private readonly Renderer _rightChest = null!;

    protected override string TextureName => "Donkey";
    protected override string ChestName => "DonkeyChest";
    /// <summary>
    /// Builds a new list on each read, so callers shouldn't keep it to compare by reference.
    /// </summary>
    protected override IReadOnlyList<Renderer> ChestRenderers => [_leftChest, _rightChest];
}
