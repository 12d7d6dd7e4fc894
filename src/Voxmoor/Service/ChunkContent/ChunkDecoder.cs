using System.IO.Compression;
using Voxmoor.Model.Map;
using Voxmoor.Model.Map.Block;
using Voxmoor.Protocol;
using MapModel = Voxmoor.Model.Map.Map;

namespace Voxmoor.Service.ChunkContent;

/// <summary>
/// Reads the cells of one column. They come compressed, as four planes of bytes: low byte of the id, metadata, light, and
/// high byte of the id, which may be left out. Several threads decode at the same time.
/// </summary>
public sealed class ChunkDecoder(IBlockSet blockSet, IBlockDataFactory blockDataFactory)
{
    private PreCalcValue[] _blockPosArray = [];
    private ThreadLocal<byte[]> _threadLocalDecompressedData = new(() => []);

    public void PreCalculate()
    {
        if (_blockPosArray.Length == Chunk.BLOCKS_COUNT)
            return;
        var table = new PreCalcValue[Chunk.BLOCKS_COUNT];
        var i = 0;
        for (var x = 0; x < Chunk.SIZE_X; x++)
            for (var z = 0; z < Chunk.SIZE_Z; z++)
                for (var y = 0; y < Chunk.SIZE_Y; y++)
                    table[i++] = new PreCalcValue(Chunk.IndexOf(x, y, z));
        _threadLocalDecompressedData = new ThreadLocal<byte[]>(() => new byte[4 * table.Length]);
        _blockPosArray = table;
    }

    public void Decode(pChunkDataEvent message, IChunkContent content)
    {
        CopyMetadata(message, content);
        var planes = UnGZip(message.PackedTdls.Memory);
        var table = _blockPosArray;
        var count = table.Length;
        var cells = content.Blocks;
        for (var i = 0; i < count; i++)
        {
            var id = (short)(planes[3 * count + i] << 8 | planes[i]);
            cells[table[i].BlockIndex] = blockDataFactory.CreateBlockData(id, planes[count + i], planes[2 * count + i]);
        }

        for (var x = 0; x < Chunk.SIZE_X; x++)
            for (var z = 0; z < Chunk.SIZE_Z; z++)
                CalculateHeight(x, z, content);
    }

    private static void CopyMetadata(pChunkDataEvent message, IChunkContent content)
    {
        content.TTL = message.ChangesTtl;
        content.RenterId = message.RenterId;
        content.RentTimeLeft = message.RentTimeLeft;
        content.IsRentable = message.IsRentable;
        content.OpenBlockEntities = [.. message.OpenBlockEntities];
        content.DailyRentPrice = message.DailyRentPrice;
        content.PermitsPvp = message.PermitsPvp;
        content.Temperature = message.Temperature;
        content.CanPrecipitate = message.CanPrecipitate;
        content.IsMutableByPlayers = message.IsMutableByPlayers;
        content.PlayersCount = message.PlayersCount;
        content.IsPopular = message.IsPopular;
        content.AroundDependDataCalculated = false;
        content.ChunkDangerType = message.HasLabel ? MapModel.ToDangerType(message.Label) : ChunkDangerType.Safe;
        foreach (var row in content.Biomes)
            Array.Fill(row, unchecked((byte)message.BiomeId));
        if (message.RenterId != 0)
            Loggers.Map.Info(() => $"renter: {message.RenterId}; days: {message.RentTimeLeft}");
    }

    private byte[] UnGZip(ReadOnlyMemory<byte> packed)
    {
        var buffer = _threadLocalDecompressedData.Value!;
        Array.Clear(buffer);
        using var stream = new ReadonlyMemoryStream(packed);
        using var gzip = new GZipStream(stream, CompressionMode.Decompress);
        var length = gzip.ReadAtLeast(buffer, buffer.Length, throwOnEndOfStream: false);
        if (length != buffer.Length && length != buffer.Length / 4 * 3)
            throw new InvalidDataException(
                $"Decompressed length less than decompressedDataBuffer.Length {length} < {buffer.Length}");
        return buffer;
    }

    /// <summary>The lowest layer never counts.</summary>
    private void CalculateHeight(int x, int z, IChunkContent content)
    {
        var (isHeightFound, isPrecipitationFound) = (false, false);
        for (var y = Chunk.SIZE_Y - 1; y > 0 && !(isHeightFound && isPrecipitationFound); y--)
        {
            var cell = content.Blocks[Chunk.IndexOf(x, y, z)];
            if (cell.IsEmpty)
                continue;
            var block = blockSet[cell.Id];
            if (!isHeightFound && ColumnHeights.StopsLight(cell, block))
            {
                isHeightFound = true;
                content.HeightMap[x][z] = (short)(y + 1);
            }

            if (!isPrecipitationFound && ColumnHeights.StopsRain(block))
            {
                isPrecipitationFound = true;
                content.PrecipitationHeightMap[x][z] = (short)(y + 1);
            }
        }
    }
}
