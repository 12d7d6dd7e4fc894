using Voxmoor.DI.Modules;
using Voxmoor.Model.Map.Block.Entities;
using Voxmoor.Module.Map.BlockEntities.Brewing;
using Voxmoor.Module.Map.BlockEntities.FurnaceEntity;
using Voxmoor.Module.Map.Craft;
using Voxmoor.Module.Map.Craft.Controller;
using Voxmoor.Module.Map.Craft.Model;
using Voxmoor.Module.Map.Craft.View;
using Voxmoor.Module.Map.Inventory.Controller;
using Voxmoor.Module.Map.Inventory.Model;
using Voxmoor.Module.Map.Inventory.View;
using Voxmoor.Service.Map;
using Zorv.Inject;

namespace Voxmoor.DI.SubContainers.LoggedIn.Map;

/// <summary>What maps have on which players gather what they need.</summary>
public sealed class SurvivalMapInstaller(Action<ILazyDisposable>? onInstantiated = null)
    : VxmrModuleInstaller<SurvivalMapInstaller>(onInstantiated)
{
    private const string Windows = "View/Game/Windows";

    public override void InstallBindings()
    {
        base.InstallBindings();
        Bind<SurvivalInventory>().Single();
        Bind<SurvivalInventoryController, SurvivalInventoryView, SurvivalInventoryTemplate>(Windows, "SurvivalInventory");
        BindBlocks();
        BindCraft();
    }

    private void BindBlocks()
    {
        Bind<BlockEntityDispatcher>();
        Bind<PaletteBlockEntity>().Single();
        Bind<PaletteBlockEntityController, PaletteBlockEntityView, PaletteBlockEntityTemplate>(Windows, "PaletteBlockEntity");
        Bind<PrivateChest>().Single();
        Bind<PrivateChestController, PrivateChestView, PrivateChestTemplate>(Windows, "PrivateChest");
        Bind<Furnace>().Single();
        Bind<FurnaceController, FurnaceView, FurnaceWindowTemplate>(Windows, "FurnaceWindow");
        Bind<BrewingStand>().Single();
        Bind<BrewingStandController, BrewingStandView, BrewingStandWindowTemplate>(Windows, "BrewingStandWindow");
    }

    private void BindCraft()
    {
        Bind<CraftRecipeFactory>().Single();
        Bind<Craft>().Single();
        Bind<CraftController, CraftView, CraftWindowTemplate>(Windows, "CraftWindow");
        Bind<CraftListItemView>();
        Bind<CraftListItemTemplate>().ToTemplate("View/Game/Widget/CraftListItem", "CraftListItem");
    }
}
