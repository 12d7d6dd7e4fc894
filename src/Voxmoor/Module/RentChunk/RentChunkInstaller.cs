/*
 * Registers what the rent windows are made of: the shared model, three windows with their
 * controllers and templates, and the views and templates of the items they list.
 */
using Voxmoor.DI.Modules;
using Voxmoor.Module.RentChunk.Controller;
using Voxmoor.Module.RentChunk.View;
using Zorv.Inject;

namespace Voxmoor.Module.RentChunk;

/// <summary>Land of one's own: the map on which it's chosen, the period, and the list of what the player has.</summary>
public sealed class RentChunkInstaller(Action<ILazyDisposable>? onInstantiated = null) : VxmrModuleInstaller<RentChunkInstaller>(onInstantiated)
{
    private const string Folder = "View/RentChunk";

    public override void InstallBindings()
    {
        base.InstallBindings();
        // A single instance, because the map window and the list must read the same rents that the
        // updates write.
        Bind<Model.RentChunk>().Single();
        Bind<RentChunkController, RentChunkView, RentChunkTemplate>(Folder, "RentChunk");
        Bind<RentedChunksListController, RentedChunksListDialog, RentedChunksListTemplate>(Folder, "RentedChunksListWindow");
        Bind<RentPeriodSelectionController, RentPeriodSelectionDialog, RentPeriodSelectionTemplate>(Folder, "RentPeriodSelection");
        // Item views are bound without a window of their own; the widgets make them through
        // IGenericFactory, and their templates are bound separately below.
        Bind<ChunkButtonView>();
        Bind<RentedChunkListItemView>();
        Bind<ChunkButtonTemplate>().ToTemplate($"{Folder}/ChunkButton", "ChunkButton");
        Bind<RentedChunkListItemTemplate>().ToTemplate($"{Folder}/RentedChunkListItem", "RentedChunkListItem");
    }
}
