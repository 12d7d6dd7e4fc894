using System.IO.Compression;
using Voxmoor.Data;

namespace Voxmoor.LocalServer.World;

/// <summary>Packs cells and light for the wire: four planes (low id byte, data, light, high id byte), compressed together.</summary>
internal static class ChunkPacker
{
    /// <summary>
    /// The bits in the cell of a leaf that is about to fall, and of one that somebody put there. Clients don't get them: they would draw
    /// another tree's leaf.
    /// </summary>
    public const int LooseLeaf = 8, PutLeaf = 16;

    /// <summary>The bit in the cell of a door, dispenser or the like that has power. Clients know no such data.</summary>
    public const int Powered = 128;

    [ThreadStatic] private static byte[]? s_planes;

    /// <summary>What clients get of a cell's data.</summary>
    public static int Shown(int id, int data) => id switch
    {
        Ids.LeavesId => data & ~(LooseLeaf | PutLeaf),
        // Their colours need all bits.
        Ids.BannerId or Ids.WallBannerId => data,
        _ => data & ~Powered,
    };

    public static byte[] Pack(Column column, ReadOnlySpan<byte> light)
    {
        const int n = Column.CellCount;
        var planes = s_planes ??= new byte[n * 4];
        for (var i = 0; i < n; i++)
        {
            planes[i] = (byte)column.Ids[i];
            planes[n + i] = (byte)Shown(column.Ids[i], column.Data[i]);
            planes[(3 * n) + i] = (byte)(column.Ids[i] >> 8);
        }
        light.CopyTo(planes.AsSpan(2 * n));
        var packed = new MemoryStream(16384);
        using (var gzip = new GZipStream(packed, CompressionLevel.Fastest, leaveOpen: true))
            gzip.Write(planes);
        return packed.ToArray();
    }

    /// <summary>The cells without their light; nothing when the bytes are no packed chunk.</summary>
    public static (int Id, int Data)[]? Unpack(byte[] packed)
    {
        const int n = Column.CellCount;
        var planes = new byte[n * 4];
        try
        {
            using var gzip = new GZipStream(new MemoryStream(packed), CompressionMode.Decompress);
            gzip.ReadExactly(planes);
        }
        catch (Exception e) when (e is InvalidDataException or EndOfStreamException)
        {
            return null;
        }
        return [.. Enumerable.Range(0, n).Select(i => (planes[i] | (planes[(3 * n) + i] << 8), (int)planes[n + i]))];
    }
}
