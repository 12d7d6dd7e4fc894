/*
 * Builds BlockData cells from an id or a Block plus metadata and light; the block set is asked
 * only where packed light comes with an id.
 */
namespace Voxmoor.Model.Map.Block;

public class BlockDataFactory(IBlockSet blockSet) : IBlockDataFactory
{
    /// <summary>What is read where no column is loaded.</summary>
    public static readonly BlockData StubBlockData = new(BlockFactory.StubBlockId, 0, 1, 1);

    public BlockData CreateBlockData(short blockId, byte data) => new(blockId, data, 1, 1);

    public BlockData CreateBlockData(short blockId, byte data, byte skyLight, byte blockLight) =>
        new(blockId, data, skyLight, blockLight);

    public BlockData CreateBlockData(Block block, byte data) => new(block, data);

    public BlockData CreateBlockData(short blockId, byte data, byte light) => new(blockSet[blockId], data, light);

    public BlockData CreateBlockData(BlockData blockData, byte newMetadata)
    {
        // The parameter is a copy of the caller's struct, so the caller's cell stays unchanged; id
        // and light carry over.
        blockData.Data = newMetadata;
        return blockData;
    }
}
