using System.IO.Compression;
using System.Runtime.InteropServices;
using Voxmoor.LocalServer.Common;

namespace Voxmoor.LocalServer.World;

/// <summary>Land whose changed chunks lie in a folder, one file for each; the rest is made anew whenever it is needed.</summary>
internal sealed class SavedLand(IChunkSource land, string folder, SaveFolder files) : IChunkSource
{
    private const int IdBytes = Column.CellCount * sizeof(short), CellBytes = IdBytes + Column.CellCount;

    public Site Spawn => land.Spawn;

    public Site? PortalIn(ChunkPos regionMiddle) => land.PortalIn(regionMiddle);

    public string Folder => folder;

    public Column MakeUntouched(ChunkPos position) => land.Make(position);

    public Column Make(ChunkPos position)
    {
        var column = land.Make(position);
        if (files.Read(PathOf(position), Unpack) is { } cells)
        {
            Buffer.BlockCopy(cells, 0, column.Ids, 0, IdBytes);
            Buffer.BlockCopy(cells, IdBytes, column.Data, 0, Column.CellCount);
        }
        return column;
    }

    /// <summary>Copies the cells at once and leaves the packing to the writing thread.</summary>
    public SavedFile Save(Column column)
    {
        var version = column.Version;
        var cells = new byte[CellBytes];
        MemoryMarshal.AsBytes(column.Ids.AsSpan()).CopyTo(cells);
        column.Data.CopyTo(cells, IdBytes);
        return new SavedFile(PathOf(column.Position), () => Pack(cells), () => column.SavedVersion = version);
    }

    private static byte[] Pack(byte[] cells)
    {
        var packed = new MemoryStream();
        using (var stream = new ZLibStream(packed, CompressionLevel.Fastest))
            stream.Write(cells);
        return packed.ToArray();
    }

    private static byte[] Unpack(byte[] packed)
    {
        using var stream = new ZLibStream(new MemoryStream(packed), CompressionMode.Decompress);
        var cells = new byte[CellBytes];
        stream.ReadExactly(cells);
        // The checksum is compared when the end is read.
        return stream.ReadByte() < 0 ? cells : throw new InvalidDataException("More cells than a chunk has");
    }

    private string PathOf(ChunkPos position) => Path.Combine(folder, $"{position.X}.{position.Z}.chunk");
}
