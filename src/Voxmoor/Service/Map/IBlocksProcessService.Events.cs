using Testables.Interface;
using Voxmoor.Model.Core;
using Voxmoor.Model.Map.Block;
using Voxmoor.Protocol;

namespace Voxmoor.Service.Map;

// What the server changes, and when. Main thread only.
public partial interface IBlocksProcessService : IReleasable
{
    /// <summary>Rain stops at another height; the world column. May come from any thread.</summary>
    event Action<Vector2i>? PrecipitationHeightMapChanged;

    void ProcessModifiedBlockEvent(BlockInfo blockInfo);

    void ProcessBlockEntityUpdatedEvent(pBlockEntity blockEntity);

    /// <summary>While the server changes much of a column, its changes wait and are then shown at once.</summary>
    void UpdateLockedForRebuildChunkState(Vector2i chunkPosition, bool shouldBeLocked);

    /// <summary>The column is there now.</summary>
    void ProcessDelayedUpdateBlockOnChunk(Vector2i chunkPosition);

    void ClearDelayedUpdateBlockFromChunk(Vector2i chunkPosition);

    void ClearDelayedUpdateBlockProcessDict();

    void ApplyItemToBlock(Vector3i globalPosition, pItem handItem, int tdl);

    /// <summary>Plants what the player holds, or takes the plant out.</summary>
    void PutCurrentItemIntoFlowerPot(Vector3i worldPos, IPlayerInventory inventory);

    void SetFancyGraphics(bool fancyGraphics);
}
