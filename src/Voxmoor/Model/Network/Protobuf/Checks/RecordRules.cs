using Google.Protobuf;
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

    /// <summary>Asked after the records inside have passed.</summary>
    public static bool Allow(IMessage record) => record switch
    {
        pChunkPosition chunk => chunk is { X: >= -MaxChunk and <= MaxChunk, Z: >= -MaxChunk and <= MaxChunk },
        pMapPosition position => position is { X: >= -256 and <= 256, Y: >= -4096 and <= 4096, Z: >= -256 and <= 256 },
        pBlockPosition position => position.BlockIndex is >= 0 and < MaxCell,
        pVector vector => vector is { X: >= -16 and <= 16, Y: >= -16 and <= 16, Z: >= -16 and <= 16 },
        pItemStack stack => stack.Size >= 0,
        pInventory inventory => inventory.ItemStacks.Count <= MaxSlots,
        pStatusEffects effects => effects.StatusEffects.Count <= 64,
        pStatusEffect effect => effect.Level is >= 0 and <= 255,
        pPlayer player => player is
        {
            Health: >= -MaxPoints and <= MaxPoints, Absorption: >= 0 and <= MaxPoints, ArmorPoints: >= 0 and <= MaxPoints,
            FoodPoints: >= 0 and <= MaxPoints, OxygenPoints: >= -MaxPoints and <= MaxPoints, HandSlot: >= 0 and <= 8,
            MovementSpeed: >= -100 and <= 100, HitSpeed: >= 0 and <= 1000, MaxJumpHeight: >= 0 and <= 64,
        },
        pHomePoints points => points.HomePoints.Count <= MaxRows,
        pWayPoints points => points.WayPoints.Count <= MaxRows,
        pRentedChunk chunk => IsSpan(chunk.RentTimeLeft),
        pFest fest => IsSpan(fest.TimeLeft),
        pUserAccount account => IsSpan(account.RegularBonusTimeLeft) && IsSpan(account.FreeNicknameChangeTimeLeft),
        pShop { Type: pShopType.DailyBonusShop } bonuses => bonuses.Items.All(day => day.Price != null),
        pShopItem { Type: pProductType.PremiumRespawn or pProductType.PrivateChestSlot } service => service.Price != null,
        pLightning lightning => lightning is { StrikesCount: >= 0 and <= 100, Ttl: >= 0 and <= 60_000 },
        pProjectileEntity projectile => projectile.TicksSinceShot >= 0,
        pBlockEntity entity => entity.BlockIndex is >= 0 and < MaxCell,
        pRoom room => room.MoveActionsIntervalMs is >= 0 and <= 60_000 && Enum.IsDefined(room.GameMode),
        pProtocolSettings settings => settings is
        {
            PingIntervalSec: >= 0 and <= MaxSeconds, KeepAliveTimeoutSec: >= 0 and <= MaxSeconds, IdleTimeoutSec: >= 0 and <= 10 * MaxSeconds,
            GravityAcceleration: 0 or (>= -1 and <= -0.001f), MaxPutBlockDistance: >= 0 and <= 128, MaxHitDistance: >= 0 and <= 128,
            MaxChunkRentDays: >= 0 and <= 10_000, EntityMovesIntervalMs: >= 0 and <= 60_000, MaxChatMessageLength: >= 0,
        },
        _ => AllowEvent(record),
    };

    /// <summary>Rewrites what a server may say in several ways into the one form that the game reads.</summary>
    public static void Normalize(IMessage record)
    {
        switch (record)
        {
            // The stack makes it a dropped item, whatever the type says.
            case pMapEntity { ItemEntity: not null, Type: not pMapEntityType.SplashPotion } entity:
                entity.Type = pMapEntityType.ItemEntity;
                break;
            // Columns are cut into cubes and addressed by bits. Without a height they have the usual one.
            case pRoom { ChunkHeight: < MinHeight } room:
                room.ClearChunkHeight();
                break;
            case pRoom room:
                room.ChunkHeight = 1 << BitOperations.Log2((uint)room.ChunkHeight);
                break;
            // A room of a newer kind of game costs only itself, not the list or the user that names it.
            case pRoomListEvent list:
                RemoveUnknown(list.Rooms);
                break;
            case pFoundRoomListEvent list:
                RemoveUnknown(list.Rooms);
                break;
            case pUser { Room: { } room } user when !Enum.IsDefined(room.GameMode):
                user.Room = null;
                break;
            case pMapLeftEvent { NextRoom: { } room } left when !Enum.IsDefined(room.GameMode):
                left.NextRoom = null;
                break;
        }
    }

    private static bool AllowEvent(IMessage payload) => payload switch
    {
        pRoomDataEvent data => data.Player is null or { Position: not null } && data.Room is null or { ChunkHeight: <= MaxHeight }
            && (data.MinChunk == null || data.MaxChunk == null || (data.MinChunk.X <= data.MaxChunk.X && data.MinChunk.Z <= data.MaxChunk.Z)),
        pPlayerUpdatedEvent update => update.Player.User != null,
        // An entity that is only named, as an attacker is, needs no position.
        pMapEntityUpdatedEvent update => update.Entity.Position != null,
        pPlayerListEvent list => list.Players.All(player => player.User != null),
        pPlayerMoveFailedEvent refusal => refusal.RollbackPosition != null,
        pMapChatEvent chat => chat.Source is null or { User: not null },
        pTradeEvent trade => trade.SourcePlayer.User != null,
        pLeaderBoardEvent board => board.Leaders.All(leader => leader.User != null) && IsSpan(board.SecondsTillReset * 1000.0),
        pChunkDataEvent chunk => chunk.PlayersCount <= MaxRows && IsSpan(chunk.RentTimeLeft),
        pPutBlockEvent change => change.BlockIndex is >= 0 and < MaxCell,
        pBlockEntityUpdatedEvent update => update.Entity.ChunkPosition != null,
        pTextMessageEvent text => text.Body.Count <= 64,
        _ => true,
    };

    /// <summary>At most a thousand years, so that the span can be added to a date.</summary>
    private static bool IsSpan(double milliseconds) => Math.Abs(milliseconds) <= 1000 * 365 * 1000.0 * MaxSeconds;

    private static void RemoveUnknown(RepeatedField<pRoom> rooms)
    {
        var known = rooms.Where(room => Enum.IsDefined(room.GameMode)).ToList();
        rooms.Clear();
        rooms.AddRange(known);
    }
}
