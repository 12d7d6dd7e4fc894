using Voxmoor.Data;
using Voxmoor.LocalServer.Play.Players;
using Voxmoor.Protocol;

namespace Voxmoor.LocalServer.Play.Rooms;

/// <summary>Builders go anywhere. Where lives are at stake, a teleport is no way out of a fight and no way to a stranger.</summary>
internal static class TeleportRules
{
    private const int PortalReach = 6;

    public static ActionError? Check(Player player, pTeleportAction request)
    {
        var room = player.Room;
        // A request names a place or a player, or asks for free land.
        bool[] targets = [request.TargetChunkPosition != null, request.HasTargetUserId, request.NeedsWritableChunk];
        if (targets.Count(isNamed => isNamed) != 1 || (request.HasTargetBlockIndex && request.TargetChunkPosition == null))
            return ActionError.InvalidRequest;
        if (request.HasTargetUserId && !room.Record.AcceptsTeleport)
            return ActionError.TeleportIsForbidden;
        if (room.IsCreative)
            return null;
        if (room.Games.IsMiniGame || player.Vitals.IsDead)
            return ActionError.TeleportIsForbidden;
        if (player.Vitals.IsInBattle)
            return ActionError.InBattleRestriction;
        if (request.HasTargetUserId)
            return player.Account.Friends.GetValueOrDefault(request.TargetUserId)?.AllowsTeleport() == true ? null : ActionError.TeleportIsForbidden;
        // Single cells are checked where they are paid for.
        if (request is { TargetChunkPosition: not null, HasTargetBlockIndex: true })
            return null;
        var isRegion = request.TargetChunkPosition?.ToChunk() is { } chunk && Regions.IsOpen(player, chunk);
        return isRegion && room.CountNear(player.Place, Ids.NetherPortalId, PortalReach) > 0 ? null : ActionError.InvalidTeleportPosition;
    }
}
