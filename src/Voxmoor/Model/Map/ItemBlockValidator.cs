/*
 * Checks items and block metadata against the lists in the server's protocol settings. The lists
 * are read anew at each call, so answers follow the current settings. When settings arrive, block
 * hardness is updated and Reinitialized then tells listeners such as ItemSet to check again.
 */
using Voxmoor.Model.Map.Block;
using Voxmoor.Service.Tools;

namespace Voxmoor.Model.Map;

public class ItemBlockValidator : IItemBlockValidator
{
    private readonly IToolsService _toolsService;
    private readonly IBlockSet _blockSet;

    public ItemBlockValidator(IToolsService toolsService, IBlockSet blockSet)
    {
        _toolsService = toolsService;
        _blockSet = blockSet;
        // Hardness comes first, so that listeners already find the new values.
        toolsService.ProtocolSettingsInitialized += () =>
        {
            UpdateBlocksHardness(_blockSet);
            Reinitialized?.Invoke();
        };
        // Covers settings that came before this object; with no blocks listed it does nothing.
        UpdateBlocksHardness(blockSet);
    }

    public event Action? Reinitialized;

    public IReadOnlyList<BlockProps> ValidBlocks => _toolsService.SetupProtocolSettings.ValidBlocks ?? [];

    public IReadOnlyList<int> ValidItemTypes => _toolsService.SetupProtocolSettings.ValidItemTypes ?? [];

    /// <summary>
    /// An item 300 that puts block 60 needs both 300 among the item types and 60 among the blocks.
    /// If both ids are equal, the item list alone decides.
    /// </summary>
    public bool IsItemValid(Item.Item item) => ValidItemTypes.Contains(item.Id)
        && (item.Id == item.BlockId || ValidBlocks.Any(block => block.Id == item.BlockId));

    public byte TrimMetadata(BlockData blockDataToBuild)
    {
        var block = ValidBlocks.FirstOrDefault(block => block.Id == blockDataToBuild.Id);
        var metadata = (byte)block.TrimData(blockDataToBuild.Metadata);
        // A changed value is logged as an error, yet the caller still gets the trimmed one.
        if (metadata != blockDataToBuild.Metadata)
        {
            var available = block.DataVariants == null ? $"max {block.MaxData}" : string.Join(",", block.DataVariants);
            Loggers.Map.Error($"Try to put block id: {blockDataToBuild.Id} with incorrect metadata: "
                + $"{blockDataToBuild.Metadata} Available metadata: {available} trimmed metadata: {metadata}");
        }

        return metadata;
    }

    private void UpdateBlocksHardness(IBlockSet blockSet)
    {
        foreach (var block in ValidBlocks)
            blockSet[block.Id].SetHardness(block.Hardness);
    }
}
