/*
 * Takes a headless client into a room and then reads and changes blocks there by world position.
 * Join asks for the room, waits on the main thread until the room handler has stored the player
 * and the room, and only then subscribes to the chunks around him, whose unpacked cells the chunk
 * handler files by position. BlockAt reads those cells, while Put and ExpectBlock work with the
 * server's answers, collected in Changes. Join has to come before the rest, since Player and the
 * chunks are empty until then.
 */
using System.Collections.Concurrent;
using System.IO.Compression;
using Voxmoor.Enums;
using Voxmoor.Model.Map;
using Voxmoor.Model.Map.Block;
using Voxmoor.Model.Network.Protobuf.Elements;
using Voxmoor.Model.Network.Protobuf.Event;
using Voxmoor.Protocol;
using Voxmoor.Service.Network;
using Voxmoor.Tools;
using Voxmoor.Tools.Extensions;
using Voxmoor.Tools.Map;
using Xunit;

namespace Voxmoor.Tests.Network;

/// <summary>Enters maps with a headless client and knows the land around it, all in the client's coordinates.</summary>
public sealed class Visitor
{
    private const int Radius = 2;

    private readonly MainThread _mainThread;
    private readonly ConcurrentDictionary<Vector2i, byte[]> _chunks = new();
    /// <summary>
    /// Arrivals, not positions: a chunk that is sent twice raises this but not the size of the
    /// dictionary, which is how Join notices it.
    /// </summary>
    private int _chunkCount;

    public Visitor(MainThread mainThread, HeadlessClient client)
    {
        _mainThread = mainThread;
        Client = client;
        client.Events.RoomDataEvent += OnRoomData;
        client.Events.ChunkDataEvent += OnChunkData;
        client.Events.MapLeft += _ => client.State.SetState(ApplicationState.LoggedIn);
        client.Events.MyPlayerUpdated += player => Player!.MergeFrom(player);
        client.Events.ModifiedBlock += (block, _) => Changes.Add(block);
    }

    public HeadlessClient Client { get; }
    public IProcessActionService Actions => Client.Actions;
    public pRoom? Room { get; private set; }
    public pPlayer? Player { get; private set; }
    public List<BlockInfo> Changes { get; } = [];

    /// <summary>The cell below the player's feet.</summary>
    public Vector3i Ground => Player!.Position.ToVector3I() - Vector3i.Up;

    public void Join(long roomId)
    {
        Room = null;
        _chunks.Clear();
        _chunkCount = 0;
        Actions.JoinMapAction(roomId);
        _mainThread.WaitFor(() => Room != null, "the room");
        var center = (Vector2i)Player!.Position.ChunkPosition;
        var wanted = new List<Vector2i>();
        new Bounds2i(center, Radius).GetVectorsIntoList(wanted);
        Actions.SubscribeChunksAction([.. wanted]);
        _mainThread.WaitFor(() => _chunks.Count == wanted.Count, "all chunks");
        Assert.Equal(wanted.Count, _chunkCount);
        Assert.All(wanted, position => Assert.True(_chunks.ContainsKey(position)));
        Actions.PlayerActivatedAction();
    }

    public int BlockAt(Vector3i position)
    {
        var cells = _chunks[Chunk.ToChunkPosition(position)];
        var index = TDLBlockParser.PackPos(Chunk.ToLocalPosition(position));
        // Two bytes make a block number: the low one lies in the first BLOCKS_COUNT bytes, the
        // high one three such lengths further on. Low 44 and high 1 give 44 + 256 = 300.
        return cells[index] | cells[3 * Chunk.BLOCKS_COUNT + index] << 8;
    }

    public void Put(Vector3i position, short block) =>
        Actions.PutBlockAction(Chunk.ToLocalPosition(position), Chunk.ToChunkPosition(position), block, 0);

    /// <summary>Waits until the server has said what a cell holds now.</summary>
    public void ExpectBlock(Vector3i position, short block)
    {
        _mainThread.WaitFor(
            () => Changes.Any(change => change.WorldPosition == position), $"block {block} at {position}");
        Assert.Equal(block, Changes.Last(change => change.WorldPosition == position).BlockType);
        // Forgets the changes of other cells too, so the next call waits for one that comes after
        // this.
        Changes.Clear();
    }

    private void OnRoomData(RoomDataEvent e)
    {
        if (e.Player == null)
            return;
        // The player's chunk becomes the origin, before anything else is converted.
        Client.Offset.Reset();
        Client.Offset.Initialize(e.Player.Position.ChunkPosition, true);
        e.Player.Position.UnpackRotationAndApplyOffset(Client.Offset);
        Player = e.Player;
        Assert.True(e.MapBounds.Contains(Client.Offset.RemoveOffset((Vector2i)Player.Position.ChunkPosition)));
        Client.State.SetState(ApplicationState.OnMap);
        // Set last, because Join waits for the room and then reads Player at once.
        Room = e.Room;
    }

    private void OnChunkData(Vector2i position, pChunkDataEvent chunk)
    {
        using var gzip = new GZipStream(new MemoryStream(chunk.PackedTdls.ToByteArray()), CompressionMode.Decompress);
        var cells = new MemoryStream();
        gzip.CopyTo(cells);
        // Counted before it is stored, so the count is complete when Join sees the last position.
        Interlocked.Increment(ref _chunkCount);
        _chunks[position] = cells.ToArray();
    }
}
