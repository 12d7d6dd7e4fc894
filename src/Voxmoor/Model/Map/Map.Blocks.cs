/*
 * Finds the chunk column and the local place for a world position, and reads or writes cells
 * there. Block properties take one step more, from the id in the cell to the block set. Writes go
 * two ways: SetBlockData, SetBlockLite and SetLightValue act on the column directly, while
 * PutBlockData and RemoveBlockData hand over to the blocks service with flags for the event and
 * the neighbours.
 */
using Voxmoor.Model.Map.Block;
using Voxmoor.Protocol;

namespace Voxmoor.Model.Map;

// Cells and what stands in them.
public partial class Map
{
    /// <summary>
    /// Shift and mask also hold for negative positions: x = -1 gives column -1 and place 15, where
    /// division would give column 0.
    /// </summary>
    public BlockData GetBlockData(int x, int y, int z) =>
        GetChunk(x >> Chunk.SIZE_X_BITS, z >> Chunk.SIZE_Z_BITS).GetBlockData(x & 15, y, z & 15);

    public BlockData GetBlockData(Vector3i pos) => GetBlockData(pos.X, pos.Y, pos.Z);

    public Block.Block GetBlock(int x, int y, int z) => _blockSet[GetBlockData(x, y, z).Id];

    public Block.Block GetBlock(Vector3i position) => GetBlock(position.X, position.Y, position.Z);

    public Block.Block GetBlock(int id) => _blockSet[id];

    public BlockMaterial GetBlockMaterial(int x, int y, int z) => GetBlock(x, y, z).Material;

    public BlockMaterial GetBlockMaterial(Vector3i position) => GetBlock(position).Material;

    /// <summary>
    /// A block that is not in Luminous glows with 0.
    /// </summary>
    public int GetBlockGlowValue(int x, int y, int z) => BlockSet.Luminous.GetValueOrDefault(GetBlockData(x, y, z).Id);

    public byte GetBlockLightOpacity(int x, int y, int z) => GetBlock(x, y, z).LightOpacity;

    /// <summary>
    /// Any type other than Block reads as sky light, whereas SetLightValue ignores types it does
    /// not know.
    /// </summary>
    public int GetSavedLight(LightType lightType, int x, int y, int z)
    {
        var cell = GetBlockData(x, y, z);
        return lightType == LightType.Block ? cell.BlockLight : cell.SkyLight;
    }

    public void SetLightValue(LightType lightType, int x, int y, int z, int lightValue)
    {
        if (lightType is LightType.Block or LightType.Sky)
            ColumnOf(x, z).SetLight(lightType, x & 15, y, z & 15, lightValue);
    }

    public void SetBlockData(BlockData blockData, Vector3i worldPosition) =>
        ColumnOf(worldPosition.X, worldPosition.Z).SetBlockData(blockData, Chunk.ToLocalPosition(worldPosition));

    public void SetBlockLite(BlockData block, Vector3i pos) =>
        ColumnOf(pos.X, pos.Z).SetBlockLite(block, pos.X & 15, pos.Y, pos.Z & 15);

    public bool TryReplaceMetadata(BlockData expected, byte metadata, Vector3i worldPosition) =>
        ColumnOf(worldPosition.X, worldPosition.Z)
            .TryReplaceMetadata(expected, metadata, Chunk.ToLocalPosition(worldPosition));

    /// <summary>
    /// The cast to uint turns a negative Y into a huge number, so one comparison refuses both ends:
    /// -1 and MaxBlockY are dropped, 0 and MaxBlockY - 1 pass. Without a blocks service the call
    /// does nothing.
    /// </summary>
    public void PutBlockData(
        short blockId, byte metaData, Vector3i pos, bool sendEvent, bool notifyNeighbour, pBlockEntity? blockEntity = null)
    {
        // Above the world the packed position would name another cell.
        if ((uint)pos.Y < (uint)MaxBlockY)
            _blocksProcessService?.PutBlockData(blockId, metaData, pos, sendEvent, notifyNeighbour, blockEntity);
    }

    public void RemoveBlockData(Vector3i pos, bool sendEvent, bool notifyNeighbour) =>
        _blocksProcessService?.RemoveBlockData(pos, sendEvent, notifyNeighbour);

    public void InitBlockBuilder(short blockId) => _blockSet.InitBlockBuilder(blockId);

    public bool CanBlockSeeTheSky(int x, int y, int z) => CanBlockSeeTheSky(new Vector3i(x, y, z));

    public bool CanBlockSeeTheSky(Vector3i position) =>
        ColumnOf(position.X, position.Z).CanBlockSeeTheSky(Chunk.ToLocalPosition(position));

    /// <summary>
    /// The map is indexed by local x first and then z; swapped, it would answer for another place
    /// in the column.
    /// </summary>
    public short GetPrecipitationHeight(Vector3i worldPosition) =>
        ColumnOf(worldPosition.X, worldPosition.Z).PrecipitationHeightMap[worldPosition.X & 15][worldPosition.Z & 15];

    private IChunk ColumnOf(int x, int z) => GetChunk(x >> Chunk.SIZE_X_BITS, z >> Chunk.SIZE_Z_BITS);
}
