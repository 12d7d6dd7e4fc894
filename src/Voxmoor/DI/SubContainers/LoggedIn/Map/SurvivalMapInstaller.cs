using Voxmoor.DI.Modules;
using Voxmoor.Model.Map.Block.Data;
using Voxmoor.Model.Map.Block.Entities;
using Voxmoor.Module.Map.Craft;
using Voxmoor.Module.Map.Craft.Model;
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
    public override void InstallBindings()
    {
        base.InstallBindings();
        Bind<CraftRecipeFactory>().Single();
        Bind<BlockEntityDispatcher>();
        Bind<SurvivalInventory>().Single();
        Bind<SurvivalInventoryController, SurvivalInventoryView, SurvivalInventoryTemplate>("View/Game/Windows", "SurvivalInventory");
        Bind<Furnace>().Single();
        Bind<BrewingStand>().Single();
        Bind<EnchantmentTable>().Single();
        Bind<Craft>().Single();
    }
}
