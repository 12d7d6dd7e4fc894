/*
 * Unpacks a column's four byte planes and turns them into cells and height maps. Decode copies the
 * metadata, unpacks into a buffer of the current thread, and then takes one slab of equal x at a
 * time: JoinPlanes builds the cells in the server's order and Turn writes them in the client's.
 * Only then are the heights searched, since they read the finished cells. PreCalculate has to run
 * first and after each change of height, because both the buffers and the plane offsets depend on
 * the number of cells.
 */
using System.IO.Compression;
using System.Runtime.InteropServices;
using System.Runtime.Intrinsics;
using Voxmoor.Model.Map;
using Voxmoor.Model.Map.Block;
using Voxmoor.Protocol;
using Voxmoor.Tools.Utils;
using MapModel = Voxmoor.Model.Map.Map;

namespace Voxmoor.Service.ChunkContent;

/// <summary>
/// Reads the cells of one column. They come compressed, as four planes of bytes: low byte of the id, metadata, light, and
/// high byte of the id, which may be left out. Several threads decode at the same time.
/// </summary>
public sealed class ChunkDecoder(IBlockSet blockSet)
{
    private const int PlanesCount = 4;

    /// <summary>
    /// One buffer for each thread, so that simultaneous decodings don't overwrite each other. It is
    /// empty until PreCalculate has run.
    /// </summary>
    private ThreadLocal<byte[]> _threadLocalDecompressedData = new(() => []);
    /// <summary>
    /// The length of one plane, and so the distance between the four bytes of a cell in the buffer.
    /// </summary>
    private int _cellsCount;

    /// <summary>Whenever the height of the world has changed.</summary>
    public void PreCalculate()
    {
        if (_cellsCount == Chunk.BLOCKS_COUNT)
            return;
        var size = PlanesCount * Chunk.BLOCKS_COUNT;
        // A new ThreadLocal makes each thread allocate a buffer of the new size at its next
        // decoding; the old arrays would keep the old size.
        _threadLocalDecompressedData = new ThreadLocal<byte[]>(() => new byte[size]);
        _cellsCount = Chunk.BLOCKS_COUNT;
    }

    /// <summary>Air that nobody may change, with none of the renter, danger and climate of the column that had the content before.</summary>
    public static void MakeEmpty(IChunkContent content)
    {
        Array.Clear(content.Blocks);
        CopyMetadata(new pChunkDataEvent { IsMutableByPlayers = false }, content);
    }

    public void Decode(pChunkDataEvent message, IChunkContent content)
    {
        CopyMetadata(message, content);
        var planes = UnGZip(message.PackedTdls.Memory);
        // With sides of 16 and a height of 256 this is 65536 / 16 = 4096 cells, or 16 KiB on the
        // stack; it grows with the height.
        var slabSize = _cellsCount / Chunk.SIZE_X;
        Span<uint> slab = stackalloc uint[slabSize];
        for (var x = 0; x < Chunk.SIZE_X; x++)
        {
            JoinPlanes(planes, x * slabSize, slab);
            Turn(slab, MemoryMarshal.Cast<BlockData, uint>(content.Blocks.AsSpan(x * slabSize, slabSize)));
        }

        // FindTop reads the planes, not the cells, because there the bytes of one place lie next
        // to each other from bottom to top.
        for (var x = 0; x < Chunk.SIZE_X; x++)
        {
            for (var z = 0; z < Chunk.SIZE_Z; z++)
                CalculateHeight(x, z, FindTop(planes, (x * Chunk.SIZE_Z + z) * Chunk.SIZE_Y), content);
        }
    }

    /// <summary>Puts the four bytes of each cell together.</summary>
    private void JoinPlanes(byte[] planes, int start, Span<uint> cells)
    {
        // Id bytes 0x34 (low) and 0x12 (high), metadata 0x05 and light 0xF0 become 0x1234F005: the
        // id in the upper half, then light, then metadata.
        var low = planes.AsSpan(start, cells.Length);
        var data = planes.AsSpan(_cellsCount + start, cells.Length);
        var light = planes.AsSpan(2 * _cellsCount + start, cells.Length);
        var high = planes.AsSpan(3 * _cellsCount + start, cells.Length);
        // Takes 16 cells at a time, so the slab's length has to be a multiple of 16; a shorter
        // rest would make Vector128.Create throw.
        for (var i = 0; i < cells.Length; i += Vector128<byte>.Count)
        {
            // Bytes are widened to 16 bits first, since a shift by 8 would push them out of their
            // own lanes.
            var (dataLow, dataHigh) = Vector128.Widen(Vector128.Create<byte>(data[i..]));
            var (lightLow, lightHigh) = Vector128.Widen(Vector128.Create<byte>(light[i..]));
            var (idLow, idHigh) = Vector128.Widen(Vector128.Create<byte>(low[i..]));
            var (id2Low, id2High) = Vector128.Widen(Vector128.Create<byte>(high[i..]));
            Store(dataLow | lightLow << 8, idLow | id2Low << 8, cells[i..]);
            Store(dataHigh | lightHigh << 8, idHigh | id2High << 8, cells[(i + 8)..]);
        }

        static void Store(Vector128<ushort> state, Vector128<ushort> ids, Span<uint> cells)
        {
            var (stateLow, stateHigh) = Vector128.Widen(state);
            var (idsLow, idsHigh) = Vector128.Widen(ids);
            (stateLow | idsLow << 16).CopyTo(cells);
            (stateHigh | idsHigh << 16).CopyTo(cells[4..]);
        }
    }

    /// <summary>The server counts upwards first, the client to the north. Four places at a time.</summary>
    private static void Turn(ReadOnlySpan<uint> slab, Span<uint> cells)
    {
        // Cell z * height + y moves to y * SIZE_Z + z. With SIZE_Z 16 and height 256, the cell at
        // z = 2 and y = 3 goes from 515 to 50.
        var height = slab.Length / Chunk.SIZE_Z;
        for (var z = 0; z < Chunk.SIZE_Z; z += 4)
        {
            var first = slab.Slice(z * height, height);
            var second = slab.Slice((z + 1) * height, height);
            var third = slab.Slice((z + 2) * height, height);
            var fourth = slab.Slice((z + 3) * height, height);
            // StoreUnsafe checks no bounds: cells has to be as long as slab, and SIZE_Z a multiple
            // of 4, for the last write to stay inside.
            ref var target = ref cells[z];
            for (var y = 0; y < first.Length && y < second.Length && y < third.Length && y < fourth.Length; y++)
                Vector128.Create(first[y], second[y], third[y], fourth[y]).StoreUnsafe(ref target, (nuint)(y * Chunk.SIZE_Z));
        }
    }

    /// <summary>The highest cell of a place that isn't empty.</summary>
    private int FindTop(byte[] planes, int start) => Math.Max(
        planes.AsSpan(start, Chunk.SIZE_Y).LastIndexOfAnyExcept((byte)0),
        planes.AsSpan(3 * _cellsCount + start, Chunk.SIZE_Y).LastIndexOfAnyExcept((byte)0));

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
        // Lets BiomeEdges treat the column again, as the biomes below are reset to the single one
        // of the message.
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
        using var stream = new ReadonlyMemoryStream(packed);
        using var gzip = new GZipStream(stream, CompressionMode.Decompress);
        var length = gzip.ReadFully(buffer, canReadLess: true).Length;
        // Either all four planes or exactly three, when the high bytes are left out: for 65536
        // cells, 262144 or 196608 bytes. Other lengths are refused.
        if (length != buffer.Length && length != buffer.Length / 4 * 3)
        {
            throw new InvalidDataException(
                $"Decompressed length less than decompressedDataBuffer.Length {length} < {buffer.Length}");
        }

        // The buffer still holds this thread's previous column; without clearing, its high bytes
        // would end up in the new ids.
        buffer.AsSpan(length).Clear();
        return buffer;
    }

    /// <summary>The lowest layer never counts.</summary>
    private void CalculateHeight(int x, int z, int top, IChunkContent content)
    {
        // The two heights are found independently. If the cell at 70 stops only rain and the one
        // at 63 stops light, the maps get 71 and 64, each one above its cell.
        var (isHeightFound, isPrecipitationFound) = (false, false);
        // For a place with nothing but air top is -1, so the loop doesn't run and both maps keep
        // the values they had.
        for (var y = top; y > 0 && !(isHeightFound && isPrecipitationFound); y--)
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
