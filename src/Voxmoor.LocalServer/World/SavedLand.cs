using System.IO.Compression;
using Voxmoor.LocalServer.Common;

namespace Voxmoor.LocalServer.World;

/// <summary>Land whose changed chunks lie in a folder, one file for each; the rest is made anew whenever it is needed.</summary>
internal sealed class SavedLand(IChunkSource land, string folder, SaveFolder files) : IChunkSource
{
    /// <summary>Of the chunk that is being written.</summary>
    private readonly byte[] _cells = new byte[Snapshot.Size];

    public Site Spawn => land.Spawn;

    public Site? PortalIn(ChunkPos regionMiddle) => land.PortalIn(regionMiddle);

    public string Folder => folder;

    public Column MakeUntouched(ChunkPos position) => land.Make(position);

    public Column Make(ChunkPos position)
    {
        var column = land.Make(position);
        if (files.Read(PathOf(position), Unpack) is { } cells)
        {
            Buffer.BlockCopy(cells, 0, column.Ids, 0, Snapshot.IdBytes);
            Buffer.BlockCopy(cells, Snapshot.IdBytes, column.Data, 0, Column.CellCount);
        }
        return column;
    }

    /// <summary>The cells as they are now. The writing thread copies and packs them.</summary>
    public SavedFile Save(Column column)
    {
        var version = column.Version;
        var snapshot = column.Snapshot ??= new Snapshot(column);
        return new SavedFile(PathOf(column.Position), () => Pack(snapshot), () => column.SavedVersion = version);
    }

    private byte[] Pack(Snapshot snapshot)
    {
        snapshot.Read(_cells);
        var packed = new MemoryStream();
        using (var stream = new ZLibStream(packed, CompressionLevel.Fastest))
            stream.Write(_cells);
        return packed.ToArray();
    }

    private static byte[] Unpack(byte[] packed)
    {
        using var stream = new ZLibStream(new MemoryStream(packed), CompressionMode.Decompress);
        var cells = new byte[Snapshot.Size];
        stream.ReadExactly(cells);
        // The checksum is compared when the end is read.
        return stream.ReadByte() < 0 ? cells : throw new InvalidDataException("More cells than a chunk has");
    }

    private string PathOf(ChunkPos position) => Path.Combine(folder, $"{position.X}.{position.Z}.chunk");
}
