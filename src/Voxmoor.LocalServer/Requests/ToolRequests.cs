/*
 * Serves two tool requests: one sends a message back, the other overwrites a chunk of the player's
 * current room. Both answer success with an event and return null, and Upload returns an error
 * without changing the room when a check fails.
 */
using Voxmoor.Data.Blocks;
using Voxmoor.LocalServer.Play;
using Voxmoor.LocalServer.Play.Players;
using Voxmoor.LocalServer.Play.Rooms;
using Voxmoor.LocalServer.World;
using Voxmoor.Protocol;

namespace Voxmoor.LocalServer.Requests;

/// <summary>Requests of the protocol that only tools make; the game's client never does.</summary>
internal static class ToolRequests
{
    public static ActionError? Echo(Session session, pPlayerTestAction request)
    {
        session.Send(new pPlayerTestEvent { Message = request.Message });
        return null;
    }

    /// <summary>The privileged account replaces the cells of one chunk of the map that it is on.</summary>
    public static ActionError? Upload(Player player, pUploadChunkAction request)
    {
        var (room, chunk) = (player.Room, request.Position.ToChunk());
        if (!room.Realm.Privilege.IsHeldBy(player.Account))
            return ActionError.PermissionDenied;
        if (request.RoomId != room.Id || request.Position == null || !room.Chunks.Contains(chunk))
            return ActionError.InvalidRequest;
        // All cells are checked before the first is set, so one unknown block leaves the chunk as
        // it was. Id 0 passes without a block kind.
        if (ChunkPacker.Unpack(request.PackedTdls.ToByteArray()) is not { } cells || cells.Any(cell => cell.Id != 0 && BlockKinds.Find(cell.Id) == null))
            return ActionError.InvalidBlockType;
        // The index in the unpacked array is also the cell's place within the chunk.
        for (var index = 0; index < cells.Length; index++)
            room.Chunks.Set(BlockPos.Of(chunk, index), cells[index].Id, cells[index].Data);
        // Players whose feed doesn't hold this chunk are passed over.
        foreach (var holder in room.Players.Values.Where(other => other.Feed.Holds(chunk)))
            holder.Feed.Ask(chunk);
        player.Send(new pUploadChunkSucceededEvent { RoomId = room.Id, Position = request.Position, IsFinal = true });
        return null;
    }
}
