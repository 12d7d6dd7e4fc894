/*
 * Prepare writes one chunk message in two forms: bare bytes for the baseline, and through the
 * game's serializer into a memory stream. ReadAndDispatch rewinds that stream, parses it into an
 * event and lets the event call the dispatcher, so its extra cost over ParseAlone is that of the
 * stream's framing, the event object and the dispatch.
 */
using BenchmarkDotNet.Attributes;
using Google.Protobuf;
using Voxmoor.Model.Network.Protobuf;
using Voxmoor.Protocol;
using Voxmoor.Service.Map;
using Voxmoor.Service.Network;
using Zorv.Signal;

namespace Voxmoor.Benchmarks;

/// <summary>A chunk on its way from the stream to the game, against parsing the same message alone.</summary>
[MemoryDiagnoser]
public class ChunkEventBenchmark
{
    private readonly MemoryStream _stream = new();
    private readonly ProcessEventService _dispatcher = new(new CoordinatesOffsetService(), new SignalBus());
    private readonly ProtoEventParser _parser = new(new ProtoEventFactory());
    private byte[] _message = [];

    [GlobalSetup]
    public void Prepare()
    {
        var data = new byte[6_000];
        // The fixed seed gives each run the same payload.
        new Random(1).NextBytes(data);
        var message = new pMessage
        {
            Type = pMessage.Types.Type.ChunkDataEvent,
            ChunkDataEvent = new pChunkDataEvent
            {
                ChunkPosition = new pChunkPosition { X = 5, Z = -7 },
                PackedTdls = ByteString.CopyFrom(data),
                BiomeId = 1,
                IsMutableByPlayers = true,
                OpenBlockEntities =
                {
                    new pBlockEntity { ChunkPosition = new pChunkPosition { X = 5, Z = -7 }, Sign = new pSign { Title = "hello" } },
                },
            },
        };
        _message = message.ToByteArray();
        new ProtoMessageSerializer().Serialize(_stream, message);
        // Gives the event a subscriber that does no work, so the dispatch has someone to call
        // without adding time of its own.
        _dispatcher.ChunkDataEvent += (_, _) => { };
    }

    [Benchmark(Baseline = true)]
    public object ParseAlone() => pMessage.Parser.ParseFrom(_message);

    [Benchmark]
    public void ReadAndDispatch()
    {
        // Writing in Prepare and each parse leave the position behind the message, so without the
        // rewind there'd be nothing left to read.
        _stream.Position = 0;
        _parser.Parse(_stream)!.ProcessEvent(_dispatcher);
    }
}
