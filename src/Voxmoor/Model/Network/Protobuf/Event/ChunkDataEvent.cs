/*
 * Brings a chunk's position and its whole payload to the service, under the chunk task.
 */
using Voxmoor.Protocol;
using Voxmoor.Service.Network;

namespace Voxmoor.Model.Network.Protobuf.Event;

/// <summary>All cells of a chunk, or only what is known about it.</summary>
public sealed class ChunkDataEvent(pChunkDataEvent payload) : ProtoEvent<pChunkDataEvent>(payload)
{
    public Vector2i ChunkPosition => ProtoFactory.ToVector2i(Event.ChunkPosition);

    public override bool IsSpam => true;

    /// <summary>
    /// The handler must not count on running in the main thread.
    /// </summary>
    public override bool RunInMainThread => false;

    public override ParentTask Task => Tasks.Chunks;

    public override void ProcessEvent(IProcessEventService service) =>
        service.ProcessChunkDataEvent(ChunkPosition, Event);

    /// <summary>
    /// Leaves out the cells, so the text stays short however large the chunk is.
    /// </summary>
    public override string ToString() =>
        $"ChunkDataEvent: [{ChunkPosition}, isSpawn={Event.IsSpawn}, pvp={Event.PermitsPvp}, " +
        $"isMutableByPlayers={Event.IsMutableByPlayers}]";
}
