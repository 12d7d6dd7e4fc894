namespace Voxmoor.Model.Map.Block.Builder;

/// <summary>What chunklet builds ask of every kind thousands of times, kept as bits by id.</summary>
public sealed class BlockTraits(IBlockSet blockSet)
{
    private const byte Known = 1;
    private const byte Opaque = 2;
    private const byte HidesFaces = 4;
    private const byte Stub = 8;
    private const byte Plain = 16;
    private const byte Undrawn = 32;

    private static readonly int[] Steps =
    [
        ChunkletCells.StepZ, -ChunkletCells.StepZ, ChunkletCells.StepX, -ChunkletCells.StepX, ChunkletCells.StepY,
        -ChunkletCells.StepY,
    ];

    private readonly byte[] _bits = new byte[ushort.MaxValue + 1];

    public bool IsOpaque(short id) => (BitsOf(id) & Opaque) != 0;

    /// <summary>Whether a cell of the kind hides the faces that touch it.</summary>
    public bool CoversNeighbours(short id) => (BitsOf(id) & HidesFaces) != 0;

    /// <summary>
    /// The same answer as <see cref="Block.GetVisibleFaces"/>, without questions when the kind is a plain cube.
    /// </summary>
    /// <param name="corner">The lowest corner of the chunklet; the cell's place in it follows.</param>
    /// <returns>False when there is certainly nothing to draw. Some kinds draw more than their mask tells.</returns>
    public bool TryGetVisibleFaces(
        ChunkletCells cells, int index, Vector3i corner, int x, int y, int z, out byte mask, out int vertexCount)
    {
        var cell = cells[index];
        var bits = BitsOf(cell.Id);
        mask = 0;
        vertexCount = 0;
        if ((bits & Undrawn) != 0)
            return false;
        if ((bits & Plain) == 0)
        {
            mask = blockSet[cell.Id].GetVisibleFaces(cell, corner + new Vector3i(x, y, z), out vertexCount, 0);
            return true;
        }

        if (cells.IsEnclosed(x, y, z))
            return false;
        for (var i = 0; i < Steps.Length; i++)
        {
            var neighbour = cells[index + Steps[i]].Id;
            if (neighbour != cell.Id && (BitsOf(neighbour) & (HidesFaces | Stub)) == 0)
            {
                mask |= (byte)(1 << i);
                vertexCount += 4;
            }
        }

        return mask != 0;
    }

    private byte BitsOf(short id)
    {
        var bits = _bits[(ushort)id];
        return bits != 0 ? bits : Learn(id);
    }

    private byte Learn(short id)
    {
        var block = blockSet[id];
        var bits = Known;
        if (block.IsFullyOpaque)
            bits |= Opaque;
        if (block is { IsSolid: true, IsFullyOpaque: true })
            bits |= HidesFaces;
        if (block.IsStub)
            bits |= Stub;
        if (block.IsEmpty || block.IsStub)
            bits |= Undrawn;
        // Asked of the type itself: a kind that overrides the method but forgot to say so elsewhere would be drawn as a cube.
        if (block.GetType().GetMethod(nameof(Block.GetVisibleFaces), [typeof(BlockData), typeof(Vector3i), typeof(int).MakeByRefType(), typeof(byte)])!
            .DeclaringType == typeof(Block))
        {
            bits |= Plain;
        }

        return _bits[(ushort)id] = bits;
    }
}
