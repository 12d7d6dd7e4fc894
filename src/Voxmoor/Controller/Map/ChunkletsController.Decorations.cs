using System.Collections.Concurrent;
using Voxmoor.Model.Map;
using Voxmoor.Model.Map.Block;
using Voxmoor.Model.Map.Item;
using Voxmoor.Protocol;

namespace Voxmoor.Controller.Map;

// What cells carry beside their mesh, by world position.
public partial class ChunkletsController
{
    public ConcurrentDictionary<Vector3i, CauldronInfo> CauldronsInfos { get; } = new();

    public ConcurrentDictionary<Vector3i, ItemStack> FlowerPotsContent { get; } = new();

    public void AddEnchantmentBook(Vector3i worldPosition)
    {
    }

    public void SetCauldronInfo(pCauldron cauldron, Vector3i worldPosition)
    {
    }

    public void SetFlowerPotContent(pItemStack stack, Vector3i worldPosition) =>
        FlowerPotsContent[worldPosition] = _itemStackFactory.CreateItemStack(stack);

    public void UpdateSignBlock(pBlockEntity entity)
    {
    }

    public void AddNamedBlock(Vector3i worldPosition, string name)
    {
    }

    public void AddChestHighlighterAt(Vector3i worldPosition, Block block, byte metadata)
    {
    }

    public void TryToRemoveChestHighlighter(Vector3i worldPosition)
    {
    }

    public void AddPrivateChestAt(Vector3i worldPosition)
    {
    }

    public void RemoveDecorations(short blockId, Vector3i worldPosition)
    {
    }

    private void ClearDecorations(Vector3i chunkletPosition)
    {
        RemoveOf(CauldronsInfos, chunkletPosition);
        RemoveOf(FlowerPotsContent, chunkletPosition);
    }

    private void ClearAllDecorations()
    {
        CauldronsInfos.Clear();
        FlowerPotsContent.Clear();
    }

    private static void RemoveOf<T>(
        ConcurrentDictionary<Vector3i, T> table, Vector3i chunkletPosition, Action<Vector3i, T>? onRemoved = null)
    {
        if (table.IsEmpty)
            return;
        foreach (var (position, _) in table)
            if (Chunklet.ToChunkletPosition(position) == chunkletPosition && table.TryRemove(position, out var value))
                onRemoved?.Invoke(position, value);
    }
}
