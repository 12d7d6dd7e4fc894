/*
 * Adds the creative inventory, with its window, and the minimap to a map's container.
 */
using Voxmoor.DI.Modules;
using Voxmoor.Module.Map.Inventory.Controller;
using Voxmoor.Module.Map.Inventory.Model;
using Voxmoor.Module.Map.Inventory.View;
using Voxmoor.Module.Minimap;
using Zorv.Inject;

namespace Voxmoor.DI.SubContainers.LoggedIn.Map;

/// <summary>What only creative maps have.</summary>
public sealed class CreativeMapInstaller(Action<ILazyDisposable>? onInstantiated = null)
    : VxmrModuleInstaller<CreativeMapInstaller>(onInstantiated)
{
    public override void InstallBindings()
    {
        base.InstallBindings();
        // Bound ahead of the controller, because Bind with three types may resolve the controller
        // on the spot while the start phases are in progress.
        Bind<CreativeInventory>().Single();
        // Uses the defaults: placed under UIRoot, with an eager controller.
        Bind<CreativeInventoryController, CreativeInventoryView, CreativeInventoryTemplate>("View/Game/Windows", "CreativeInventory");
        Install<MinimapInstaller>();
    }
}
