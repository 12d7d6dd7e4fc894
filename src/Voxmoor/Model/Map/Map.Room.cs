/*
 * Keeps what the server last said about the room and answers from it who may change blocks.
 * UpdateRoom passes a room message to the shared CurrentRoom and copies its fields into the
 * properties here; ClearRoomData takes the room's identity, owner and zones away again.
 * UpdateChunkMetadata does the copying for a single column, whose flags
 * CanApplyItemAtWorldPosition then reads. The privilege of the whole room is judged apart, in
 * GetMapEditPermission, and neither check calls the other.
 */
using Voxmoor.Controller.Game;
using Voxmoor.Model.Core;
using Voxmoor.Protocol;
using Voxmoor.Service;
using Voxmoor.Signals.Map.Model;

namespace Voxmoor.Model.Map;

// What the server said about the room, and who may change what.
public partial class Map
{
    /// <summary>
    /// Marks a room without an owner, and after ClearRoomData also the missing room id. IsOwnedRoom
    /// compares with it.
    /// </summary>
    private const long Nobody = long.MinValue;

    private pMapPrivilege _roomEditPrivilege;

    public pGameMode? GameMode { get; private set; }
    public pMapPrivilege InstantBreakBlocks { get; private set; }
    public bool IsMapRentable { get; private set; }
    public bool IsPlayersCollisionsAllowed { get; private set; }
    public int MoveActionsIntervalMs { get; private set; } = 200;
    public bool PermitsInventoryShopping { get; private set; }
    public long RoomId { get; private set; }
    public long RoomOwnerId { get; private set; }
    public bool SpawnHighlighterEnabled { get; private set; }
    public pPvpMode RoomPvpMode { get; private set; }
    public int ServerId { get; private set; }
    public IReadOnlyList<pSpawnZone> SpawnZones { get; private set; } = [];
    public int WorldHeight { get; private set; }

    public bool IsFriendlyFireAllowed => RoomPvpMode == pPvpMode.FriendlyFire;
    public bool IsPvpDisabled => RoomPvpMode == pPvpMode.PvpDisabled;
    public bool IsOwnedRoom => RoomOwnerId != Nobody;
    public pRoom? Room => CurrentRoom.Get();

    /// <summary>
    /// The message itself lives in the shared context, not in the map, so Room shows whatever was
    /// last stored there.
    /// </summary>
    private static ICurrentRoom CurrentRoom => SharedLoggedInContext.Instance.CurrentRoom;

    /// <summary>Absent fields keep their values, except for the owner and the spawn zones.</summary>
    public void UpdateRoom(pRoom pRoom)
    {
        CurrentRoom.Update(pRoom);
        if (pRoom.HasEditPrivilege)
            _roomEditPrivilege = pRoom.EditPrivilege;
        if (pRoom.HasPvpMode)
            RoomPvpMode = pRoom.PvpMode;
        if (pRoom.HasIsRentable)
            IsMapRentable = pRoom.IsRentable;
        if (pRoom.HasPermitsInventoryShopping)
            PermitsInventoryShopping = pRoom.PermitsInventoryShopping;
        if (pRoom.HasCollidePlayers)
            IsPlayersCollisionsAllowed = pRoom.CollidePlayers;
        if (pRoom.HasChunkHeight)
            WorldHeight = pRoom.ChunkHeight;
        if (pRoom.HasGameMode)
            GameMode = pRoom.GameMode;
        if (pRoom.HasInstantBreak)
            InstantBreakBlocks = pRoom.InstantBreak;
        if (pRoom.HasShowSpawnBorder)
            SpawnHighlighterEnabled = pRoom.ShowSpawnBorder;
        SpawnZones = pRoom.SpawnZones;
        RoomOwnerId = pRoom.HasOwnerId ? pRoom.OwnerId : Nobody;
        if (pRoom.HasId)
            RoomId = pRoom.Id;
        if (pRoom.HasServerId)
            ServerId = pRoom.ServerId;
        // Zero or less keeps the former interval, 200 at first. The return ends the whole method,
        // so an assignment added below it would be skipped for such messages.
        if (pRoom.MoveActionsIntervalMs <= 0)
            return;
        MoveActionsIntervalMs = pRoom.MoveActionsIntervalMs;
        Log.Info(() => $"Setting MoveActionsIntervalMs to {MoveActionsIntervalMs}");
    }

    public void ClearRoomData()
    {
        RoomId = Nobody;
        RoomOwnerId = Nobody;
        CurrentRoom.Clear();
        SpawnZones = [];
        WorldHeight = 0;
        IsMapRentable = false;
        GameMode = null;
        SpawnHighlighterEnabled = false;
    }

    public void UpdateChunkMetadata(IChunk chunk, pChunkDataEvent chunkData)
    {
        chunk.IsSpawnChunk = chunkData.IsSpawn;
        chunk.IsRentable = chunkData.IsRentable;
        chunk.RenterId = chunkData.RenterId;
        chunk.IsPopular = chunkData.IsPopular;
        chunk.RentLeftTime = chunkData.RentTimeLeft;
        // Not every server repeats it.
        if (chunkData.ChangesTtl > 0)
            chunk.TTL = chunkData.ChangesTtl;
        chunk.IsMutableByPlayers = chunkData.IsMutableByPlayers;
        // Without a label the column keeps its danger type, whereas an unknown label makes it
        // Safe.
        if (chunkData.HasLabel)
            chunk.ChunkDangerType = ToDangerType(chunkData.Label);
        // Published last, so that listeners find the column with its new values.
        Publish(new ChunkMetadataUpdatedSignal(chunk));
    }

    /// <summary>
    /// The text must match exactly: "Damage" with a capital gives Safe.
    /// </summary>
    public static ChunkDangerType ToDangerType(string label) => label switch
    {
        "damage" => ChunkDangerType.Dangerous,
        "warning" => ChunkDangerType.Warn,
        _ => ChunkDangerType.Safe,
    };

    /// <summary>
    /// Refuses under Owner and Friends alone; other privileges let everybody edit. With owner 7 and
    /// Friends, user 7 succeeds whatever the status, and user 9 succeeds only when Approved.
    /// </summary>
    public InteractionResult GetMapEditPermission(long forUserId, FriendshipStatus ownerFriendshipStatus) =>
        _roomEditPrivilege switch
        {
            pMapPrivilege.Owner when forUserId != RoomOwnerId => InteractionResult.EditMapForbidden,
            pMapPrivilege.Friends when forUserId != RoomOwnerId && ownerFriendshipStatus != FriendshipStatus.Approved =>
                InteractionResult.EditMapAllowedOnlyForFriends,
            _ => InteractionResult.Success,
        };

    public bool CanApplyItemAtWorldPosition(Vector3i position, out InteractionResult interactionResult)
    {
        var chunk = ColumnOf(position.X, position.Z);
        // The spawn flag is asked first, so a spawn column is refused even when players may
        // otherwise change it.
        interactionResult = chunk.IsSpawnChunk ? InteractionResult.SpawnZone
            : chunk.IsMutableByPlayers ? InteractionResult.Success
            : InteractionResult.EditChunkForbidden;
        return interactionResult == InteractionResult.Success;
    }
}
