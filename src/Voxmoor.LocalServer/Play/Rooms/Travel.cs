using Voxmoor.LocalServer.Common;
using Voxmoor.LocalServer.Play.Blocks;
using Voxmoor.LocalServer.Play.Players;
using Voxmoor.LocalServer.Play.Texts;
using Voxmoor.LocalServer.World;
using Voxmoor.Protocol;

namespace Voxmoor.LocalServer.Play.Rooms;

/// <summary>Moves that the server makes: teleports and returns from death.</summary>
internal sealed class Travel(Room room)
{
    private const int SpareTicks = 20 * 15;

    /// <summary>Time for the land to appear and for a look around, before the robbers beside a treasure see who has come.</summary>
    private const int LookAroundTicks = 20 * 10;

    /// <summary>Clients draw players a moment behind their moves, so the effect of an arrival waits that long.</summary>
    private const int ArrivalTicks = 10;

    /// <summary>In blocks. After a teleport to a player this near everything looks the same, so a line in the chat explains it.</summary>
    private const double Beside = 4;

    /// <summary>Cells that the server has pointed out to the players, who may teleport there for nothing.</summary>
    public HashSet<BlockPos> Offered { get; } = [];

    /// <summary>A free place at the top of a chunk.</summary>
    public Place? InChunk(ChunkPos chunk)
    {
        if (!room.Chunks.Contains(chunk))
            return null;
        var column = room.Chunks.ColumnAt(chunk);
        foreach (var (x, z) in (ReadOnlySpan<(int, int)>)[(8, 8), (4, 4), (12, 12), (4, 12), (12, 4)])
        {
            for (var y = Column.Height - 3; y > 1; y--)
            {
                int id = column.Ids[Column.IndexOf(x, y, z)];
                if (Cells.IsFluid(id))
                    break;
                if (!Cells.IsOpen(id))
                    return Place.On(new BlockPos(chunk.MinX + x, y + 1, chunk.MinZ + z));
            }
        }
        return null;
    }

    /// <summary>On the ground, where there is any under the open sky: not on a roof or in a treetop.</summary>
    public Place? InTheOpen(ChunkPos chunk) => room.Chunks.Contains(chunk) ? Clearing.In(room.Chunks.ColumnAt(chunk)) ?? InChunk(chunk) : null;

    public ActionError? Teleport(Player player, pTeleportAction request)
    {
        if (TeleportRules.Check(player, request) is { } refusal)
            return refusal;
        Place? target;
        if (request.HasTargetUserId)
        {
            if (!room.Players.TryGetValue(request.TargetUserId, out var other))
                return ActionError.NeighbourNotOnMap;
            target = other.Upright;
            if (player.Place.DistanceTo(other.Place) < Beside)
                player.Inform(new Line("Server/FriendIsBeside", other.Account.Nickname));
        }
        else if (request.TargetChunkPosition is { } position && request.HasTargetBlockIndex)
        {
            if (position.ToBlock(request.TargetBlockIndex) is not { } block || !room.Chunks.Contains(block.Chunk))
                return ActionError.InvalidTeleportPosition;
            var isHome = player.HomePoints.HomePoints.Any(point => point.Position.Equals(block.ToMessage()));
            if (!isHome && !room.IsCreative && !Offered.Contains(block))
                return ActionError.InvalidTeleportPosition;
            if (isHome && !room.IsCreative && !player.Session.Realm.Shops.Pay(player.Session, pProductType.Teleport))
                return ActionError.InsufficientFunds;
            target = (block == room.Treasure.At ? room.Treasure.Lookout(block) : null) ?? Place.On(block);
        }
        else
        {
            var land = request.TargetChunkPosition?.ToChunk() ?? room.Rents.FindFree(player.Place.Chunk);
            target = land is not { } chunk || !room.Chunks.Contains(chunk) ? null
                : room.Land.PortalIn(chunk) is { } portal ? Place.At(portal)
                : InTheOpen(chunk);
        }
        if (target is not { } wanted)
            return ActionError.InvalidTeleportPosition;
        var place = room.StandingRoom.Near(wanted, player.Id);
        if (!request.HasTargetUserId && !request.HasTargetBlockIndex && !room.Rents.MayBuild(player, place.Chunk))
            return ActionError.PrivateChunkRestriction;
        Teleport(player, place);
        return null;
    }

    public void Teleport(Player player, Place place)
    {
        var from = player.Place;
        Show(HandGesture.TeleportOut);
        Arrive(player, place);
        player.SparedTill = Math.Max(player.SparedTill, room.Ticks + LookAroundTicks);
        room.After(ArrivalTicks, () => Show(HandGesture.TeleportIn));
        player.Send(new pTeleportSucceededEvent { PlayerPosition = place.ToMessage() });

        // Clients show one effect at a time for a player, so each gets that of the nearer end of the way.
        void Show(HandGesture gesture) => room.SendWhere(
            new pPlayerUpdatedEvent { Player = new pPlayer { User = new pUser { Id = player.Id }, Gesture = gesture } },
            other => other != player && other.IsReady && player.CanBeSeen && gesture == NearerEnd(other.Place));

        HandGesture NearerEnd(Place watcher) => watcher.SquareTo(from) < watcher.SquareTo(place) ? HandGesture.TeleportOut : HandGesture.TeleportIn;
    }

    public void Put(Player player, Place place)
    {
        Arrive(player, place);
        player.Send(new pPositionChangedEvent { PlayerPosition = place.ToMessage() });
    }

    private void Arrive(Player player, Place place)
    {
        room.Riding.Dismount(player);
        var from = player.Place;
        player.Place = place;
        player.MovedAt = Clock.Now;
        player.Belongings.Follow();
        room.Moved(player, from, new pPlayerMoveAction { PlayerPosition = place.ToMessage(), MovedAt = Clock.Now, Duration = 0 }, isJump: true);
    }

    public ActionError? Respawn(Player player, pRespawnAction request)
    {
        if (!player.Vitals.IsDead)
            return ActionError.InvalidVitalStatus;
        if (player.IsOut)
            return ActionError.GameModeRestriction;
        var place = room.SpawnPlace;
        if (request.Position is { } wanted && wanted.ChunkPosition.ToBlock(wanted.BlockIndex) is { } block)
        {
            // His own home points are free; the place where he died costs coins or a video, and nothing else is to be had.
            var isHome = player.HomePoints.HomePoints.Any(point => point.Position.Equals(wanted));
            if (!isHome && (!player.Vitals.MayRiseInPlace || Place.On(block).DistanceTo(player.Place) > 4))
                return ActionError.InvalidPlayerPosition;
            if (!isHome && request.IsPaid && !player.Session.Realm.Shops.Pay(player.Session, pProductType.PremiumRespawn))
                return ActionError.InsufficientFunds;
            place = Place.On(block);
        }
        place = room.StandingRoom.Near(place, player.Id);
        var diedAt = player.Place;
        player.Vitals.Revive();
        player.SparedTill = room.Ticks + SpareTicks;
        Arrive(player, place);
        var record = new pPlayer { Position = place.ToMessage(), Inventory = player.Inventory.ToMessage() };
        player.Vitals.Write(record);
        player.Send(new pMyPlayerUpdatedEvent { Player = record });
        player.TellOthers(seen => (seen.Position, seen.Health) = (place.ToMessage(), player.Vitals.Health));
        room.Games.Respawned(player);
        room.Treasure.Respawned(player, diedAt);
        return null;
    }
}
