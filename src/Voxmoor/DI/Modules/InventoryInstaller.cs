/*
 * Binds the item slots, their icons and the animation of moving items into the container that
 * installs it. Slot widgets, list views and icons aren't marked Single, as many of them exist
 * together, while the animation factory and the animator are shared.
 */
using Voxmoor.Module.Map.BlockEntities;
using Voxmoor.Module.Map.Inventories;
using Voxmoor.Module.Map.Inventory.View;
using Zorv.Inject;

namespace Voxmoor.DI.Modules;

/// <summary>Slots, their pictures and how items fly: what all item windows of a map share.</summary>
public sealed class InventoryInstaller(Action<ILazyDisposable>? onInstantiated = null) : VxmrModuleInstaller<InventoryInstaller>(onInstantiated)
{
    private const string Widgets = "View/Game/Widget";

    public override void InstallBindings()
    {
        base.InstallBindings();
        Bind<SlotAnimationFactory>().Single();
        Bind<SlotMovementAnimation>();
        Bind<InventorySlotWidget>();
        Bind<SlotListItemView>();
        // AtOnce only marks the animator to be made when the container is filled, so the templates
        // bound below are ready by then.
        Bind<SlotsMovementAnimator>().Single().AtOnce();
        Bind<InventorySlotTemplate>().ToTemplate($"{Widgets}/InventorySlot", "InventorySlot");
        Bind<ItemIconTemplate>().ToPlacedTemplate(Widgets, "ItemIcon", "UIRoot");
    }
}
