using Voxmoor.Model.Map.Block;

namespace Voxmoor.Model.Map;

// How cells change. Whatever was read before the lock may be outdated inside it, so only the part that a writer means to
// change is changed; and readers take no lock, so a cell is stored in one go.
public partial class Chunk
{
    public void SetBlockData(BlockData blockData, Vector3i pos) => SetBlockData(blockData, pos.X, pos.Y, pos.Z);

    public void SetBlockData(BlockData blockData, int x, int y, int z)
    {
        if (LockFor(y) is not { } sync)
            return;
        lock (sync)
        {
            if (Blocks is not { } blocks || Chunklets is not { } chunklets)
                return;
            ref var cell = ref blocks[IndexOf(x, y, z)];
            var chunklet = chunklets[y >> Chunklet.SizeYBits];
            var newBlock = _blockSet[blockData.Id];
            var wasOpaque = _blockSet[cell.Id].IsFullyOpaque;
            if (wasOpaque != newBlock.IsFullyOpaque)
                chunklet.SolidBlocksCount += wasOpaque ? -1 : 1;
            if (cell.IsEmpty != blockData.IsEmpty)
                chunklet.EmptyBlocksCount += cell.IsEmpty ? -1 : 1;
            cell = blockData;
            RenewParticlesAround(new Vector3i(x, y, z));
        }
    }

    public void SetBlockLite(BlockData blockData, int x, int y, int z)
    {
        if (LockFor(y) is not { } sync)
            return;
        lock (sync)
        {
            if (Blocks is not { } blocks)
                return;
            ref var cell = ref blocks[IndexOf(x, y, z)];
            cell = cell with { Light = blockData.Light };
        }
    }

    public void SetLight(LightType lightType, int x, int y, int z, int lightValue)
    {
        if (LockFor(y) is not { } sync)
            return;
        lock (sync)
        {
            if (Blocks is not { } blocks)
                return;
            ref var cell = ref blocks[IndexOf(x, y, z)];
            cell = lightType == LightType.Block
                ? cell with { BlockLight = (byte)lightValue }
                : cell with { SkyLight = (byte)lightValue };
        }
    }

    public bool TryReplaceMetadata(BlockData expected, byte metadata, Vector3i pos)
    {
        if (LockFor(pos.Y) is not { } sync)
            return false;
        lock (sync)
        {
            if (Blocks is not { } blocks)
                return false;
            ref var cell = ref blocks[IndexOf(pos.X, pos.Y, pos.Z)];
            if (cell.Id != expected.Id || cell.Metadata != expected.Metadata)
                return false;
            cell = cell with { Data = metadata };
            RenewParticlesAround(pos);
            return true;
        }
    }

    /// <summary>None outside the column's height and after disposal; inside the lock, look whether the cells are still there.</summary>
    private object? LockFor(int y) =>
        (uint)y < (uint)SIZE_Y && SyncObjects is { } locks ? locks[y >> Chunklet.SizeYBits] : null;
}
