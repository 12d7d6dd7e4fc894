using System.Collections.Concurrent;
using Voxmoor.Model.Map;
using Voxmoor.Model.Map.Block;
using Voxmoor.Model.Map.Item;
using Voxmoor.Protocol;

namespace Voxmoor.Controller.Map;

/// <summary>Builds and shows the chunklets, and the things in the world that aren't part of their meshes.</summary>
public partial interface IChunkletsController
{
    /// <summary>One chunklet for each 16 cells of the column's height.</summary>
    IChunklet[] CreateChunklets(IChunk chunk);

    /// <summary>The open book over an enchanting table.</summary>
    void AddEnchantmentBook(Vector3i worldPosition);

    void SetCauldronInfo(pCauldron cauldron, Vector3i worldPosition);

    void SetFlowerPotContent(pItemStack stack, Vector3i worldPosition);

    /// <summary>Main thread only.</summary>
    void UpdateSignBlock(pBlockEntity entity);

    /// <summary>A name over a block.</summary>
    void AddNamedBlock(Vector3i worldPosition, string name);

    /// <summary>A block is gone, and what it carried beside its mesh goes too.</summary>
    void RemoveDecorations(short blockId, Vector3i worldPosition);

    /// <summary>By world position; builds read them on any thread.</summary>
    ConcurrentDictionary<Vector3i, CauldronInfo> CauldronsInfos { get; }

    /// <summary>What flower pots hold, by world position; builds read them on any thread.</summary>
    ConcurrentDictionary<Vector3i, ItemStack> FlowerPotsContent { get; }

    // Builds report these on their threads; the main thread acts on them later.

    /// <summary>Shows a chest that draws the eye in place of the one in the mesh.</summary>
    void AddChestHighlighterAt(Vector3i worldPosition, Block block, byte metadata);

    void TryToRemoveChestHighlighter(Vector3i worldPosition);

    void AddPrivateChestAt(Vector3i worldPosition);
}
