/*
 * Shows a thrown splash potion whose texture follows the item. Callers use the Initialize overload
 * with an ItemStack, which settles the texture name and then runs the shared initialisation.
 */
using Testables;
using Testables.Impl;
using Testables.Module;
using Voxmoor.Model.Entity;
using Voxmoor.Model.Map.Item;
using Voxmoor.Model.Map.Item.Data;
using Voxmoor.Protocol;
using Voxmoor.Service.Audio;
using Voxmoor.Service.EntityViewManager;
using Voxmoor.View.Entity.Interpolation;
using Voxmoor.View.Materials;

namespace Voxmoor.View.Entity;

public sealed class SplashEntityView(
    [Resource("Entity/Throwable", Name = "Splash", ScenePath = MapEntityViewManager.ThrowableItemsHolderName)] TestableSceneObject obj,
    ISplashEntity model, IEngineEventService eventService, IEntityMovementInterpolator movementInterpolator, IMaterialResources materialResources)
    : ThrowableEntityView(obj, model, eventService, movementInterpolator, materialResources), ISplashEntityView
{
    /// <summary>
    /// Field initialisers run before the base constructor, so TextureName is not null even there.
    /// </summary>
    private string _textureName = "splash_water";

    protected override string TextureName => _textureName;

    public void Initialize(ItemStack itemStack, pMapEntity mapEntity, int movesIntervalMs, ISoundPlayer soundPlayer)
    {
        // Clears the name left by an earlier use, which would otherwise remain when the item isn't
        // a splash potion.
        _textureName = "splash_water";
        if (itemStack.Item is ItemSplash splash)
            _textureName = splash.GetTextureName(itemStack.Metadata);
        else
            Log.Error($"itemStack.Item as ItemSplash == null{itemStack.Item.Id}");
        Initialize(mapEntity, movesIntervalMs, soundPlayer);
    }
}
