namespace Voxmoor.Model.Map.Block.Builder;

/// <summary>
/// The cells of one chunklet and one layer of cells around it, copied when its build begins. Reads are then plain array
/// reads, and faces and light see the same world even while others change it. Each thread has one.
/// </summary>
public sealed class ChunkletCells
{
    public const int StepX = Size * Size;
    public const int StepY = Size;
    public const int StepZ = 1;

    private const int Size = Chunklet.SizeX + 2;

    private readonly BlockData[] _cells = new BlockData[Size * Size * Size];

    /// <summary>By row along z: a bit for each cell that covers the faces beside it, the highest for the first one.</summary>
    private readonly int[] _covering = new int[Size * Size];

    /// <summary>The same for cells that are covered on all six sides.</summary>
    private readonly int[] _enclosed = new int[Size * Size];

    private BlockTraits _traits = null!;
    private Vector3i _origin;

    public BlockData this[int index] => _cells[index];

    /// <summary>Of a cell of the chunklet, by its place there.</summary>
    public static int IndexOf(int x, int y, int z) => (x + 1) * StepX + (y + 1) * StepY + z + 1;

    /// <param name="worldPosition">The chunklet's lowest corner.</param>
    public void Load(IMap map, BlockTraits traits, Vector3i worldPosition)
    {
        _traits = traits;
        _origin = worldPosition - Vector3i.One;
        var (chunkX, chunkZ) = (worldPosition.X >> Chunk.SIZE_X_BITS, worldPosition.Z >> Chunk.SIZE_Z_BITS);
        var (west, middle, east) = (chunkX - 1, chunkX, chunkX + 1);
        LoadColumns(map, west, chunkZ, 15, 0, 1);
        LoadColumns(map, middle, chunkZ, 0, 1, Chunk.SIZE_X);
        LoadColumns(map, east, chunkZ, 0, Size - 1, 1);
        FindEnclosed();
    }

    /// <summary>The same for the same kinds and states, whatever light falls on them.</summary>
    public int GetShape()
    {
        var hash = 17;
        foreach (var cell in _cells)
            hash = hash * 31 + (cell.ToInt32() & ~0xFF00);
        return hash;
    }

    /// <summary>Whether neighbours cover all six faces of a cell of the chunklet.</summary>
    public bool IsEnclosed(int x, int y, int z) => (_enclosed[(x + 1) * Size + y + 1] >> Size - 2 - z & 1) != 0;

    public int IndexOf(Vector3i worldPosition)
    {
        var local = worldPosition - _origin;
        return local.X * StepX + local.Y * StepY + local.Z;
    }

    public bool Contains(Vector3i worldPosition)
    {
        var local = worldPosition - _origin;
        return (uint)local.X < Size && (uint)local.Y < Size && (uint)local.Z < Size;
    }

    public bool IsOpaque(int index) => _traits.IsOpaque(_cells[index].Id);

    /// <summary>Of a cell that isn't opaque: one in bits 16 and up, its block light in 8 to 15, its sky light below. Else 0.</summary>
    public int GetOpenLight(int index)
    {
        var cell = _cells[index];
        return _traits.IsOpaque(cell.Id) ? 0 : 0x10000 | (cell.Light & 0xF0) << 4 | cell.Light & 0x0F;
    }

    // Most of the land lies where nobody sees it. Whole rows at once tell that much sooner than each cell's neighbours.
    private void FindEnclosed()
    {
        for (var row = 0; row < _covering.Length; row++)
        {
            var covering = 0;
            foreach (var cell in _cells.AsSpan(row * Size, Size))
                covering = covering << 1 | (_traits.CoversNeighbours(cell.Id) ? 1 : 0);
            _covering[row] = covering;
        }

        for (var row = Size + 1; row < _covering.Length - Size - 1; row++)
        {
            _enclosed[row] = _covering[row] << 1 & _covering[row] >> 1 & _covering[row - 1] & _covering[row + 1]
                & _covering[row - Size] & _covering[row + Size];
        }
    }

    // Cells of three columns of chunks that follow each other to the north; a row along z lies together in both arrays.
    private void LoadColumns(IMap map, int chunkX, int chunkZ, int fromX, int toX, int count)
    {
        var south = map.GetChunk(chunkX, chunkZ - 1).Blocks;
        var middle = map.GetChunk(chunkX, chunkZ).Blocks;
        var north = map.GetChunk(chunkX, chunkZ + 1).Blocks;
        for (var x = 0; x < count; x++)
        {
            for (var y = 0; y < Size; y++)
            {
                var row = _cells.AsSpan((toX + x) * StepX + y * StepY, Size);
                var worldY = _origin.Y + y;
                if ((uint)worldY >= (uint)Chunk.SIZE_Y)
                {
                    row.Fill(BlockDataFactory.StubBlockData);
                    continue;
                }

                var from = Chunk.IndexOf(fromX + x, worldY, 0);
                row[0] = south == null ? BlockDataFactory.StubBlockData : south[from + 15];
                row[^1] = north == null ? BlockDataFactory.StubBlockData : north[from];
                if (middle == null)
                    row[1..^1].Fill(BlockDataFactory.StubBlockData);
                else
                    middle.AsSpan(from, Chunk.SIZE_Z).CopyTo(row[1..]);
            }
        }
    }
}
