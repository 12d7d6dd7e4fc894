using Voxmoor.DI.Modules;
using Voxmoor.Model.Map.Block.Entities;
using Voxmoor.Module.Map.Armor.Controller;
using Voxmoor.Module.Map.Armor.Model;
using Voxmoor.Module.Map.Armor.View;
using Voxmoor.Module.Map.BlockEntities.Brewing;
using Voxmoor.Module.Map.BlockEntities.FurnaceEntity;
using Voxmoor.Module.Map.Craft;
using Voxmoor.Module.Map.Craft.Controller;
using Voxmoor.Module.Map.Craft.Model;
using Voxmoor.Module.Map.Craft.View;
using Voxmoor.Module.Map.EnchantmentTable.Controller;
using Voxmoor.Module.Map.EnchantmentTable.Model;
using Voxmoor.Module.Map.EnchantmentTable.View;
using Voxmoor.Module.Map.Inventory.Controller;
using Voxmoor.Module.Map.Inventory.Model;
using Voxmoor.Module.Map.Inventory.View;
using Voxmoor.Module.Map.MobInventory.Controller;
using Voxmoor.Module.Map.MobInventory.Model;
using Voxmoor.Module.Map.MobInventory.View;
using Voxmoor.Module.Map.Repair.Controller;
using Voxmoor.Module.Map.Repair.Model;
using Voxmoor.Module.Map.Repair.View;
using Voxmoor.Module.Map.StatusEffects.Controller;
using Voxmoor.Module.Map.StatusEffects.View;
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
        BindTools();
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

    private void BindTools()
    {
        Bind<Armor>().Single();
        Bind<ArmorController, ArmorView, ArmorWindowTemplate>(Windows, "ArmorWindow");
        Bind<MobInventory>().Single();
        Bind<MobInventoryController, MobInventoryView, MobInventoryTemplate>(Windows, "MobInventory");
        Bind<Repair>().Single();
        Bind<RepairController, RepairView, RepairWindowTemplate>(Windows, "RepairWindow");
        Bind<EnchantmentTable>().Single();
        Bind<EnchantmentTableController, EnchantmentTableView, EnchantmentTableWindowTemplate>(Windows, "EnchantmentTableWindow");
        Bind<StatusEffectsController, StatusEffectsView, StatusEffectsWindowTemplate>(Windows, "StatusEffectsWindow");
        Bind<StatusEffectListItemView>();
        Bind<StatusEffectListItemTemplate>().ToTemplate("View/Game/Widget/StatusEffectListItem", "StatusEffectListItem");
    }
}
