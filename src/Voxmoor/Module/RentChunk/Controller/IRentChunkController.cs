using Voxmoor.Model.Map;
using Voxmoor.Module.RentChunk.Model;

namespace Voxmoor.Module.RentChunk.Controller;

public interface IRentChunkController
{
    void OnChunkButtonPressed(ChunkButtonViewModel model, bool state);

    void OnMyLandsButtonClicked();

    void OnRentButtonClicked(IList<IChunk> selectedChunks);

    void OnTeleportButtonClicked();

    /// <summary>The land is only seen from so high without fog.</summary>
    void OnVisibilityChanged(bool isVisible);
}
