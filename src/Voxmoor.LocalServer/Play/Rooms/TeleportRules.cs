using Voxmoor.Data;
using Voxmoor.LocalServer.Play.Players;
using Voxmoor.LocalServer.Terrain;
using Voxmoor.Protocol;

namespace Voxmoor.LocalServer.Play.Rooms;

/// <summary>Builders go anywhere. Where lives are at stake, a teleport is no way out of a fight and no way to a stranger.</summary>
internal static class TeleportRules
{
    public static ActionError? Check(Player player, pTeleportAction request)
    {
        var room = player.Room;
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
        var isRegion = request.TargetChunkPosition?.ToChunk() is { } chunk && Generator.RegionMiddles().Contains(chunk);
        return isRegion && room.IsNear(player.Place, Ids.NetherPortalId) ? null : ActionError.InvalidTeleportPosition;
    }
}
