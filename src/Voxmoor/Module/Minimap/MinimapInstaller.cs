/*
 * Registers the map window's controller, view and template, and the pieces for its list of spawn
 * zones. The list item is bound apart from the window, since SpawnZonesWidget makes items through
 * a factory.
 */
using Voxmoor.DI.Modules;
using Voxmoor.Module.Minimap.Controller;
using Voxmoor.Module.Minimap.View;
using Zorv.Inject;

namespace Voxmoor.Module.Minimap;

public sealed class MinimapInstaller(Action<ILazyDisposable>? onInstantiated = null) : VxmrModuleInstaller<MinimapInstaller>(onInstantiated)
{
    private const string Folder = "View/Game/Windows/Minimap";

    public override void InstallBindings()
    {
        base.InstallBindings();
        Bind<MinimapController, MinimapView, MinimapTemplate>(Folder, "Minimap");
        Bind<MinimapListItemView>();
        Bind<MinimapListItemTemplate>().ToTemplate($"{Folder}/MinimapListItem", "MinimapListItem");
    }
}
