using System.Reflection;
using Google.Protobuf.Collections;
using Google.Protobuf.Reflection;
using Voxmoor.Protocol;

namespace Voxmoor.Model.Network.Protobuf.Checks;

/// <summary>
/// What the game can use of each record. The limits are wide: they keep loops and memory bounded, and judge no rule of the game. A record
/// is refused only when nothing sensible is left of it, as of a position that lies nowhere.
/// </summary>
internal static class RecordRules
{
    private const int MaxChunk = 1 << 20, MinHeight = 16, MaxHeight = 512, MaxCell = 16 * 16 * MaxHeight;
    private const int MaxPoints = 1000, MaxRows = 1000;

    /// <summary>A thousand years, so that it can be added to a date.</summary>
    private const long MaxMilliseconds = 1000 * 365 * 86_400_000L;

    /// <summary>Records that the schema doesn't mark as optional are always sent, except these.</summary>
    public static bool IsRequired(FieldDescriptor field) => field is { FieldType: FieldType.Message, IsRepeated: false, ContainingOneof: null }
        && $"{field.ContainingType.Name}.{field.Name}" is not ("pMyClanEvent.clan" or "pFriendChatEvent.source" or "pClanApplicant.user"
            or "pItemStack.item" or "pMixItemsHint.ingredients" or "pMixItemsHint.result" or "pProjectileEntity.initial_position"
            or "pProjectileEntity.initial_velocity" or "pProjectileEntity.acceleration" or "pTradeContract.my_items" or "pTradeContract.partner_items"
            or "pMapEntity.position");

    /// <summary>Numbers beyond it are cut to the nearest that the game can use. Null takes every number.</summary>
    public static (double Least, double Most)? RangeOf(FieldDescriptor field) => $"{field.ContainingType.Name}.{field.Name}" switch
    {
        "pPlayer.health" or "pPlayer.oxygen_points" => (-MaxPoints, MaxPoints),
        "pPlayer.absorption" or "pPlayer.armor_points" or "pPlayer.food_points" => (0, MaxPoints),
        "pPlayer.hand_slot" => (0, 8),
        "pPlayer.movement_speed" => (-100, 100),
        "pPlayer.max_jump_height" => (0, 64),
        "pStatusEffect.level" => (0, 255),
        "pVector.x" or "pVector.y" or "pVector.z" => (-16, 16),
        "pRoom.move_actions_interval_ms" or "pProtocolSettings.entity_moves_interval_ms" => (0, 60_000),
        "pProtocolSettings.max_chunk_rent_days" => (0, 10_000),
        "pProtocolSettings.max_put_block_distance" or "pProtocolSettings.max_hit_distance" or "pProtocolSettings.max_chat_message_length"
            or "pProtocolSettings.idle_timeout_sec" => (0, int.MaxValue),
        "pChunkDataEvent.players_count" => (0, MaxRows),
        "pChunkDataEvent.changes_ttl" or "pChunkDataEvent.rent_time_left" or "pRentedChunk.rent_time_left" or "pFest.time_left"
            or "pTask.deadline_time" or "pUserAccount.regular_bonus_time_left" or "pUserAccount.free_nickname_change_time_left"
            => (-MaxMilliseconds, MaxMilliseconds),
        "pLeaderBoardEvent.seconds_till_reset" => (-MaxMilliseconds / 1000, MaxMilliseconds / 1000),
        _ => field.FieldType is FieldType.Float or FieldType.Double ? (-1e6, 1e6) : null,
    };

    /// <summary>What a list has beyond it is left out.</summary>
    public static int MaxLengthOf(FieldDescriptor list) => $"{list.ContainingType.Name}.{list.Name}" switch
    {
        "pStatusEffects.status_effects" or "pTextMessageEvent.body" => 64,
        "pInventory.item_stacks" or "pHomePoints.home_points" or "pWayPoints.way_points" or "pFindUserSucceededEvent.result" => MaxRows,
        _ => 10_000,
    };

    /// <summary>What <see cref="Allow(pChunkPosition)"/> and its like, one for each kind of record, say after the records inside have passed.</summary>
    public static MethodInfo? LimitsOf(Type kind) => typeof(RecordRules).GetMethod(nameof(Allow), [kind]);

    /// <summary>Rewrites what a server may say in several ways into the one form that the game reads, before anything else is asked.</summary>
    public static MethodInfo? NormalFormOf(Type kind) => typeof(RecordRules).GetMethod(nameof(Normalize), [kind]);

    public static bool Allow(pChunkPosition chunk) => chunk is { X: >= -MaxChunk and <= MaxChunk, Z: >= -MaxChunk and <= MaxChunk };

    public static bool Allow(pMapPosition position) => position is { X: >= -256 and <= 256, Y: >= -4096 and <= 4096, Z: >= -256 and <= 256 };

    public static bool Allow(pBlockPosition position) => position.BlockIndex is >= 0 and < MaxCell;

    public static bool Allow(pBlockEntity entity) => entity.BlockIndex is >= 0 and < MaxCell;

    public static bool Allow(pRoom room) => Enum.IsDefined(room.GameMode);

    public static bool Allow(pRoomDataEvent data) => data.Player is null or { Position: not null } && data.Room is null or { ChunkHeight: <= MaxHeight }
        && (data.MinChunk == null || data.MaxChunk == null || (data.MinChunk.X <= data.MaxChunk.X && data.MinChunk.Z <= data.MaxChunk.Z));

    public static bool Allow(pPlayerUpdatedEvent update) => update.Player.User != null;

    // An entity that is only named, as an attacker is, needs no position.
    public static bool Allow(pMapEntityUpdatedEvent update) => update.Entity.Position != null;

    public static bool Allow(pPlayerListEvent list) => list.Players.All(player => player.User != null);

    public static bool Allow(pMapChatEvent chat) => chat.Source is null or { User: not null };

    public static bool Allow(pTradeEvent trade) => trade.SourcePlayer.User != null;

    public static bool Allow(pLeaderBoardEvent board) => board.Leaders.All(leader => leader.User != null);

    public static bool Allow(pPutBlockEvent change) => change.BlockIndex is >= 0 and < MaxCell;

    public static bool Allow(pBlockEntityUpdatedEvent update) => update.Entity.ChunkPosition != null;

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
