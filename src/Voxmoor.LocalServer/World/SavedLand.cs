using System.IO.Compression;
using System.Runtime.InteropServices;
using Voxmoor.LocalServer.Common;

namespace Voxmoor.LocalServer.World;

/// <summary>Land whose changed chunks lie in a folder, one file for each; the rest is made anew whenever it is needed.</summary>
internal sealed class SavedLand(IChunkSource land, string folder, ILog log) : IChunkSource
{
    private const int IdBytes = Column.CellCount * sizeof(short);

    public Site Spawn => land.Spawn;

    public string Folder => folder;

    public Column Make(ChunkPos position)
    {
        var column = land.Make(position);
        var path = PathOf(position);
        if (!File.Exists(path))
            return column;
        try
        {
            using var file = new ZLibStream(File.OpenRead(path), CompressionMode.Decompress);
            var cells = new byte[IdBytes + Column.CellCount];
            file.ReadExactly(cells);
            Buffer.BlockCopy(cells, 0, column.Ids, 0, IdBytes);
            Buffer.BlockCopy(cells, IdBytes, column.Data, 0, Column.CellCount);
        }
        catch (Exception e) when (e is InvalidDataException or EndOfStreamException)
        {
            File.Move(path, path + ".damaged", overwrite: true);
            log.Write($"A chunk could not be read and is as it was at the beginning: {Path.GetFileName(path)}");
        }
        return column;
    }

    /// <summary>Copies the cells at once; the answer writes them, on any thread.</summary>
    public Action Save(Column column)
    {
        var version = column.Version;
        var cells = new byte[IdBytes + Column.CellCount];
        MemoryMarshal.AsBytes(column.Ids.AsSpan()).CopyTo(cells);
        column.Data.CopyTo(cells, IdBytes);
        return () =>
        {
            var packed = new MemoryStream();
            using (var stream = new ZLibStream(packed, CompressionLevel.Fastest))
                stream.Write(cells);
            PrivateFile.Write(PathOf(column.Position), packed.ToArray());
            column.SavedVersion = version;
        };
    }

    private string PathOf(ChunkPos position) => Path.Combine(folder, $"{position.X}.{position.Z}.chunk");
}
