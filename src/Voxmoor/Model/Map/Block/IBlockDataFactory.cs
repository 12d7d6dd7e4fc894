/*
 * Makes BlockData from a block or its id plus a data byte, with light given as one byte, as two,
 * or left out.
 */
namespace Voxmoor.Model.Map.Block;

public interface IBlockDataFactory
{
    BlockData CreateBlockData(short blockId, byte data);

    BlockData CreateBlockData(short blockId, byte data, byte skyLight, byte blockLight);

    BlockData CreateBlockData(Block block, byte data);

    BlockData CreateBlockData(short blockId, byte data, byte light);

    /// <summary>The same cell with other metadata.</summary>
    BlockData CreateBlockData(BlockData blockData, byte newMetadata);
}
