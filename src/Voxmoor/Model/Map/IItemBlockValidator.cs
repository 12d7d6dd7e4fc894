using Voxmoor.Model.Map.Block;

namespace Voxmoor.Model.Map;

/// <summary>Keeps to what the server says exists.</summary>
public interface IItemBlockValidator
{
    /// <summary>New settings came.</summary>
    event Action? Reinitialized;

    IReadOnlyList<BlockProps> ValidBlocks { get; }

    IReadOnlyList<int> ValidItemTypes { get; }

    bool IsItemValid(Item.Item item);

    /// <summary>The metadata that the server accepts and that comes next to the cell's.</summary>
    byte TrimMetadata(BlockData blockDataToBuild);
}
