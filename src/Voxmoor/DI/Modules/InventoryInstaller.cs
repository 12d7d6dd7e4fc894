using Voxmoor.Module.Map.Inventory.Controller;
using Voxmoor.Module.Map.Inventory.Model;
using Voxmoor.Module.Map.Inventory.View;
using Zorv.Inject;

namespace Voxmoor.DI.Modules;

/// <summary>Slots, their pictures and how items fly: what all item windows of a map share.</summary>
public sealed class InventoryInstaller(Action<ILazyDisposable>? onInstantiated = null) : VxmrModuleInstaller<InventoryInstaller>(onInstantiated)
{
    private const string Widgets = "View/Game/Widget";
    private const string Windows = "View/Game/Windows";

    public override void InstallBindings()
    {
        base.InstallBindings();
        Bind<SlotAnimationFactory>().Single();
        Bind<SlotMovementAnimation>();
        Bind<InventorySlotWidget>();
        Bind<InventorySlotTemplate>().ToTemplate($"{Widgets}/InventorySlot", "InventorySlot");
        Bind<ItemIconTemplate>().ToPlacedTemplate(Widgets, "ItemIcon", "UIRoot");
    }

    /// <summary>The player's own window, where there is everything for nothing.</summary>
    public void BindCreative()
    {
        Container.Bind<ICreativeInventory>().To<CreativeInventory>().Single();
        Bind<CreativeInventoryController, CreativeInventoryView, CreativeInventoryTemplate>(Windows, "CreativeInventory");
    }

    public void BindSurvival()
    {
        Container.Bind<ISurvivalInventory>().To<SurvivalInventory>().Single();
        Bind<SurvivalInventoryController, SurvivalInventoryView, SurvivalInventoryTemplate>(Windows, "SurvivalInventory");
    }
}
