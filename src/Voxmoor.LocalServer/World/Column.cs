namespace Voxmoor.LocalServer.World;

/// <summary>The cells of one chunk, y fastest, then z, then x: the order in which they travel.</summary>
public sealed class Column(ChunkPos position)
{
    public const int Height = 128;
    public const int CellCount = 16 * 16 * Height;

    public ChunkPos Position { get; } = position;

    public readonly short[] Ids = new short[CellCount];
    public readonly byte[] Data = new byte[CellCount];

    private volatile LightFacts? _light;

    /// <summary>Grows with every change after the column was made.</summary>
    public int Version;

    /// <summary>The last version that was written to the disk.</summary>
    public volatile int SavedVersion;

    /// <summary>Waits to be written: it must keep the cells before they change.</summary>
    internal Snapshot? Snapshot;

    /// <summary>Whether the game goes on in it since it was made or loaded.</summary>
    public bool IsAwake { get; set; }

    internal LightFacts Light
    {
        get
        {
            var known = _light;
            return known != null && known.Version == Volatile.Read(ref Version) ? known : _light = new LightFacts(this);
        }
    }

    public int BiomeId { get; set; }
    public float Temperature { get; set; }
    public bool CanPrecipitate { get; set; }

    public static int IndexOf(int x, int y, int z) => (((x << 4) | z) * Height) + y;

    public static (int X, int Y, int Z) Unpack(int index)
    {
        var column = index / Height;
        return (column >> 4, index % Height, column & 15);
    }

    public void Set(int x, int y, int z, int id, int data = 0)
    {
        var index = IndexOf(x, y, z);
        Ids[index] = (short)id;
        Data[index] = (byte)data;
    }
}
