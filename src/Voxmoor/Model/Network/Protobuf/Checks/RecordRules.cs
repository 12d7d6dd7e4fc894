using System.Reflection;
using Google.Protobuf.Collections;
using Google.Protobuf.Reflection;
using Voxmoor.Protocol;

namespace Voxmoor.Model.Network.Protobuf.Checks;

/// <summary>What the game can use of each record. The limits are wide: they keep loops and memory bounded, and judge no rule of the game.</summary>
internal static class RecordRules
{
    private const int MaxChunk = 1 << 20, MinHeight = 16, MaxHeight = 512, MaxCell = 16 * 16 * MaxHeight;
    private const int MaxPoints = 1000, MaxSlots = 1024, MaxRows = 1000, MaxSeconds = 86_400;

    /// <summary>Records that the schema doesn't mark as optional are always sent, except these.</summary>
    public static bool IsRequired(FieldDescriptor field) => field is { FieldType: FieldType.Message, IsRepeated: false, ContainingOneof: null }
        && $"{field.ContainingType.Name}.{field.Name}" is not ("pMyClanEvent.clan" or "pFriendChatEvent.source" or "pClanApplicant.user"
            or "pItemStack.item" or "pMixItemsHint.ingredients" or "pMixItemsHint.result" or "pProjectileEntity.initial_position"
            or "pProjectileEntity.initial_velocity" or "pProjectileEntity.acceleration" or "pTradeContract.my_items" or "pTradeContract.partner_items"
            or "pMapEntity.position");

    /// <summary>What <see cref="Allow(pChunkPosition)"/> and its like, one for each kind of record, say after the records inside have passed.</summary>
    public static MethodInfo? LimitsOf(Type kind) => typeof(RecordRules).GetMethod(nameof(Allow), [kind]);

    /// <summary>Rewrites what a server may say in several ways into the one form that the game reads, before anything else is asked.</summary>
    public static MethodInfo? NormalFormOf(Type kind) => typeof(RecordRules).GetMethod(nameof(Normalize), [kind]);

    public static bool Allow(pChunkPosition chunk) => chunk is { X: >= -MaxChunk and <= MaxChunk, Z: >= -MaxChunk and <= MaxChunk };

    public static bool Allow(pMapPosition position) => position is { X: >= -256 and <= 256, Y: >= -4096 and <= 4096, Z: >= -256 and <= 256 };

    public static bool Allow(pBlockPosition position) => position.BlockIndex is >= 0 and < MaxCell;

    public static bool Allow(pVector vector) => vector is { X: >= -16 and <= 16, Y: >= -16 and <= 16, Z: >= -16 and <= 16 };

    public static bool Allow(pItemStack stack) => stack.Size >= 0;

    public static bool Allow(pInventory inventory) => inventory.ItemStacks.Count <= MaxSlots;

    public static bool Allow(pStatusEffects effects) => effects.StatusEffects.Count <= 64;

    public static bool Allow(pStatusEffect effect) => effect.Level is >= 0 and <= 255;

    public static bool Allow(pPlayer player) => player is
    {
        Health: >= -MaxPoints and <= MaxPoints, Absorption: >= 0 and <= MaxPoints, ArmorPoints: >= 0 and <= MaxPoints,
        FoodPoints: >= 0 and <= MaxPoints, OxygenPoints: >= -MaxPoints and <= MaxPoints, HandSlot: >= 0 and <= 8,
        MovementSpeed: >= -100 and <= 100, HitSpeed: >= 0 and <= 1000, MaxJumpHeight: >= 0 and <= 64,
    };

    public static bool Allow(pHomePoints points) => points.HomePoints.Count <= MaxRows;

    public static bool Allow(pWayPoints points) => points.WayPoints.Count <= MaxRows;

    public static bool Allow(pRentedChunk chunk) => IsSpan(chunk.RentTimeLeft);

    public static bool Allow(pFest fest) => IsSpan(fest.TimeLeft);

    public static bool Allow(pUserAccount account) => IsSpan(account.RegularBonusTimeLeft) && IsSpan(account.FreeNicknameChangeTimeLeft);

    public static bool Allow(pLightning lightning) => lightning is { StrikesCount: >= 0 and <= 100, Ttl: >= 0 and <= 60_000 };

    public static bool Allow(pProjectileEntity projectile) => projectile.TicksSinceShot >= 0;

    public static bool Allow(pBlockEntity entity) => entity.BlockIndex is >= 0 and < MaxCell;

    public static bool Allow(pRoom room) => room.MoveActionsIntervalMs is >= 0 and <= 60_000 && Enum.IsDefined(room.GameMode);

    public static bool Allow(pProtocolSettings settings) => settings is
    {
        PingIntervalSec: >= 0 and <= MaxSeconds, KeepAliveTimeoutSec: >= 0 and <= MaxSeconds, IdleTimeoutSec: >= 0 and <= 10 * MaxSeconds,
        GravityAcceleration: 0 or (>= -1 and <= -0.001f), MaxPutBlockDistance: >= 0 and <= 128, MaxHitDistance: >= 0 and <= 128,
        MaxChunkRentDays: >= 0 and <= 10_000, EntityMovesIntervalMs: >= 0 and <= 60_000, MaxChatMessageLength: >= 0,
    };

    public static bool Allow(pRoomDataEvent data) => data.Player is null or { Position: not null } && data.Room is null or { ChunkHeight: <= MaxHeight }
        && (data.MinChunk == null || data.MaxChunk == null || (data.MinChunk.X <= data.MaxChunk.X && data.MinChunk.Z <= data.MaxChunk.Z));

    public static bool Allow(pPlayerUpdatedEvent update) => update.Player.User != null;

    // An entity that is only named, as an attacker is, needs no position.
    public static bool Allow(pMapEntityUpdatedEvent update) => update.Entity.Position != null;

    public static bool Allow(pPlayerListEvent list) => list.Players.All(player => player.User != null);

    public static bool Allow(pMapChatEvent chat) => chat.Source is null or { User: not null };

    public static bool Allow(pTradeEvent trade) => trade.SourcePlayer.User != null;

    public static bool Allow(pLeaderBoardEvent board) =>
        board.Leaders.All(leader => leader.User != null) && IsSpan(board.SecondsTillReset * 1000.0);

    public static bool Allow(pChunkDataEvent chunk) => chunk.PlayersCount <= MaxRows && IsSpan(chunk.RentTimeLeft);

    public static bool Allow(pPutBlockEvent change) => change.BlockIndex is >= 0 and < MaxCell;

    public static bool Allow(pBlockEntityUpdatedEvent update) => update.Entity.ChunkPosition != null;

    public static bool Allow(pTextMessageEvent text) => text.Body.Count <= 64;

    // People and clans are known by their ids. A list that repeats one is not taken, and what was known before stays.
    public static bool Allow(pFriendListEvent list) => AreUnique(list.List.Select(friend => friend.User.Id));

    public static bool Allow(pFindUserSucceededEvent found) => AreUnique(found.Result.Select(user => user.Id));

    public static bool Allow(pClansListEvent list) => AreUnique(list.Clans.Select(clan => clan.Id));

    public static bool Allow(pClanInvitationsEvent list) => AreUnique(list.Clans.Select(clan => clan.Id));

    public static bool Allow(pMyClanEvent mine) => mine.Clan == null || AreUnique(mine.Clan.Members.Select(member => member.Id));

    // The stack makes it a dropped item, whatever the type says.
    public static void Normalize(pMapEntity entity)
    {
        if (entity is { ItemEntity: not null, Type: not pMapEntityType.SplashPotion })
            entity.Type = pMapEntityType.ItemEntity;
    }

    // Columns are cut into cubes and addressed by bits. Without a height they have the usual one.
    public static void Normalize(pRoom room)
    {
        if (room.ChunkHeight < MinHeight)
            room.ClearChunkHeight();
        else
            room.ChunkHeight = 1 << BitOperations.Log2((uint)room.ChunkHeight);
    }

    // A room of a newer kind of game costs only itself, not the list or the user that names it.
    public static void Normalize(pRoomListEvent list) => RemoveUnknown(list.Rooms);

    public static void Normalize(pFoundRoomListEvent list) => RemoveUnknown(list.Rooms);

    public static void Normalize(pUser user)
    {
        if (user.Room is { } room && !Enum.IsDefined(room.GameMode))
            user.Room = null;
    }

    public static void Normalize(pMapLeftEvent left)
    {
        if (left.NextRoom is { } room && !Enum.IsDefined(room.GameMode))
            left.NextRoom = null;
    }

    /// <summary>At most a thousand years, so that the span can be added to a date.</summary>
    private static bool IsSpan(double milliseconds) => Math.Abs(milliseconds) <= 1000 * 365 * 1000.0 * MaxSeconds;

    private static bool AreUnique(IEnumerable<long> ids)
    {
        var known = new HashSet<long>();
        return ids.All(known.Add);
    }

    private static void RemoveUnknown(RepeatedField<pRoom> rooms)
    {
        var known = rooms.Where(room => Enum.IsDefined(room.GameMode)).ToList();
        rooms.Clear();
        rooms.AddRange(known);
    }
}
