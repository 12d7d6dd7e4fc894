using Voxmoor.Model.Map.Block;
using Voxmoor.Protocol;

namespace Voxmoor.Model.Map;

/// <remarks>
/// Two orders of cells: the client's has z fastest, then y, then x; the server's has y fastest, then z, then x.
/// </remarks>
public class ChunkContent : IChunkContent
{
    private static int[] _serverIndices = [];

    public event Action<IChunkContent>? Disposing;

    /// <summary>The server's index of a cell by the client's.</summary>
    public static IReadOnlyList<int> ClientToServerBlockIndexMapping
    {
        get
        {
            if (_serverIndices.Length != Chunk.BLOCKS_COUNT)
                RecalculateBlockIndexMapping();
            return _serverIndices;
        }
    }

    /// <summary>What the server allows, as the last settings said.</summary>
    public static IReadOnlyList<BlockProps> ValidBlockTypes { get; set; } = [];

    public bool AroundDependDataCalculated { get; set; }
    public byte[][] Biomes { get; set; } = Square<byte>();
    public BlockData[] Blocks { get; set; } = new BlockData[Chunk.BLOCKS_COUNT];
    public bool CanPrecipitate { get; set; }
    public long DailyRentPrice { get; set; }
    public short[][] HeightMap { get; set; } = Square<short>();
    public ChunkDangerType ChunkDangerType { get; set; }
    public bool IsMutableByPlayers { get; set; }
    public bool IsRentable { get; set; }
    public bool IsPopular { get; set; }
    public List<pBlockEntity> OpenBlockEntities { get; set; } = [];
    public bool PermitsPvp { get; set; }
    public int PlayersCount { get; set; }
    public short[][] PrecipitationHeightMap { get; set; } = Square<short>();
    public long RenterId { get; set; }
    public long RentTimeLeft { get; set; }
    public float Temperature { get; set; }
    public long TTL { get; set; }

    /// <summary>After a change of the world's height.</summary>
    public static void RecalculateBlockIndexMapping()
    {
        if (_serverIndices.Length == Chunk.BLOCKS_COUNT)
            return;
        var indices = new int[Chunk.BLOCKS_COUNT];
        for (var x = 0; x < Chunk.SIZE_X; x++)
        {
            for (var y = 0; y < Chunk.SIZE_Y; y++)
            {
                for (var z = 0; z < Chunk.SIZE_Z; z++)
                    indices[Chunk.IndexOf(x, y, z)] = (x * Chunk.SIZE_Z + z) * Chunk.SIZE_Y + y;
            }
        }

        _serverIndices = indices;
    }

    public void Dispose() => Disposing?.Invoke(this);

    /// <summary>Makes it ready for the next column; cells and values are overwritten by the next filling.</summary>
    public void Reset()
    {
        foreach (var row in HeightMap.Concat(PrecipitationHeightMap))
            Array.Clear(row);
        OpenBlockEntities = [];
    }

    private static T[][] Square<T>() => [.. Enumerable.Range(0, Chunk.SIZE_X).Select(_ => new T[Chunk.SIZE_Z])];
}
