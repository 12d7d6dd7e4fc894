/*
 * Prepare generates nine columns, lights and packs the middle one, and keeps the result both as
 * bare bytes and inside a message. The two benchmarks then read the same packed data into buffers
 * made beforehand, so what Decode takes beyond Unpack is the decoder's work on top of
 * decompression.
 */
using System.IO.Compression;
using BenchmarkDotNet.Attributes;
using Google.Protobuf;
using Voxmoor.LocalServer.Terrain;
using Voxmoor.LocalServer.World;
using Voxmoor.Model.Map;
using Voxmoor.Protocol;
using Voxmoor.Service.ChunkContent;

namespace Voxmoor.Benchmarks;

/// <summary>Reads the cells and heights of a column as it came from the server, against unpacking its bytes alone.</summary>
[MemoryDiagnoser]
[InProcess]
public class ChunkDecode
{
    /// <summary>
    /// Holds four bytes for each cell. ReadExactly throws if the unpacked data is shorter than
    /// this.
    /// </summary>
    private readonly byte[] _planes = new byte[Column.CellCount * 4];
    private readonly ChunkContent _content = new();
    private ChunkDecoder _decoder = null!;
    private pChunkDataEvent _message = null!;
    private byte[] _packed = [];

    [GlobalSetup]
    public void Prepare()
    {
        var world = new SampleWorld();
        var generator = new Generator(7);
        // The index counts through a 3 x 3 square: 0 gives (-1, -1), 4 gives (0, 0) and 8 gives
        // (1, 1). That's why around[4] is the one to pack.
        var around = Enumerable.Range(0, 9).Select(i => generator.Make(new ChunkPos(i / 3 - 1, i % 3 - 1))).ToArray();
        var light = new byte[Column.CellCount];
        new Lighting().Compute(around, light);
        _packed = ChunkPacker.Pack(around[4], light);
        _message = new pChunkDataEvent { PackedTdls = ByteString.CopyFrom(_packed) };
        _decoder = new ChunkDecoder(world.Blocks);
        _decoder.PreCalculate();
    }

    [Benchmark(Baseline = true)]
    public void Unpack()
    {
        using var gzip = new GZipStream(new MemoryStream(_packed), CompressionMode.Decompress);
        gzip.ReadExactly(_planes);
    }

    [Benchmark]
    public void Decode() => _decoder.Decode(_message, _content);
}
