/*
 * Shows a thrown spawn egg whose texture depends on the item it came from. Initialize takes the
 * name from the item and its metadata, then applies it.
 */
using Testables;
using Testables.Impl;
using Testables.Module;
using Voxmoor.Model.Entity;
using Voxmoor.Model.Map.Item;
using Voxmoor.Model.Map.Item.Data;
using Voxmoor.Service.EntityViewManager;
using Voxmoor.View.Entity.Interpolation;
using Voxmoor.View.Materials;

namespace Voxmoor.View.Entity;

public sealed class SpawnEggEntityView(
    [Resource("Entity/Throwable", Name = "SpawnEgg", ScenePath = MapEntityViewManager.ThrowableItemsHolderName)] TestableSceneObject obj,
    IEggEntity model, IEngineEventService eventService, IEntityMovementInterpolator movementInterpolator, IMaterialResources materialResources)
    : EggEntityView(obj, model, eventService, movementInterpolator, materialResources), ISpawnEggEntityView
{
    private string? _textureName;

    /// <summary>
    /// Until Initialize finds a name, the ordinary egg's texture name serves.
    /// </summary>
    protected override string TextureName => _textureName ?? base.TextureName;

    public void Initialize(ItemStack itemStack)
    {
        _textureName = (itemStack.Item as ItemSpawnEgg)?.GetTextureName(itemStack.Metadata);
        if (_textureName == null)
            Log.Error("itemStack.Item isn't ItemSpawnEgg");
        // Also reached after the error, when TextureName yields the base class's name.
        SetTexture();
    }
}
