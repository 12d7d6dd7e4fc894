using Voxmoor.Controller.Game;
using Voxmoor.Model.Core;
using Voxmoor.Model.Map.Block;
using Voxmoor.Protocol;
using Voxmoor.Service.Map;

namespace Voxmoor.Model.Map;

/// <summary>
/// The world that the player is in. Positions are those of blocks unless they name chunks, from the client's origin. Where
/// nothing is loaded it reads as stub cells; writes there are ignored.
/// </summary>
public interface IMap : IMapBase
{
    /// <summary>Everything shines at full light.</summary>
    bool DisableLightRecalculate { get; set; }

    Vector2i CentralChunk { get; }
    pGameMode? GameMode { get; }
    bool HasSpawnChunks { get; }

    /// <summary>Who breaks blocks with one hit.</summary>
    pMapPrivilege InstantBreakBlocks { get; }

    bool IsFriendlyFireAllowed { get; }
    bool IsMapRentable { get; }
    bool IsOwnedRoom { get; }
    bool IsPlayersCollisionsAllowed { get; }
    bool IsPvpDisabled { get; }
    Vector2i MaxChunk { get; }
    Vector2i MinChunk { get; }
    int MoveActionsIntervalMs { get; }

    /// <summary>The chunklets near the player.</summary>
    Bounds3i NearChunklets { get; set; }

    bool PermitsInventoryShopping { get; }

    /// <summary>There is a window of columns.</summary>
    bool Ready { get; }

    long RoomId { get; }
    long RoomOwnerId { get; }
    bool SpawnHighlighterEnabled { get; }
    pPvpMode RoomPvpMode { get; }
    int ServerId { get; }

    /// <summary>How many columns <see cref="GetChunksPositions"/> lists.</summary>
    int Size { get; }

    IReadOnlyList<pSpawnZone> SpawnZones { get; }
    bool SupportsStatusEffectVisualization { get; set; }
    int WorldHeight { get; }
    pRoom? Room { get; }

    /// <summary>Whether the column allows changes by players.</summary>
    bool CanApplyItemAtWorldPosition(Vector3i position, out InteractionResult interactionResult);

    bool CanBlockSeeTheSky(int x, int y, int z);

    bool CanBlockSeeTheSky(Vector3i position);

    /// <summary>Whether what stands there is as big as a whole block.</summary>
    bool CheckAverageLength(int x, int y, int z);

    bool CheckIsNeighborChunksReady(Vector2i position);

    void ClearRoomData();

    bool CollidedWithBlocks(Bounds box);

    Vector2i? FindNearestNonSpawnChunkPosition(Vector3i worldPosition, Vector2i chunkPosition);

    Block.Block GetBlock(int x, int y, int z);

    Block.Block GetBlock(Vector3i position);

    /// <summary>The kind with this id.</summary>
    Block.Block GetBlock(int id);

    BlockData GetBlockData(int x, int y, int z);

    BlockData GetBlockData(Vector3i pos);

    /// <summary>The light that the block there gives.</summary>
    int GetBlockGlowValue(int x, int y, int z);

    byte GetBlockLightOpacity(int x, int y, int z);

    BlockMaterial GetBlockMaterial(int x, int y, int z);

    BlockMaterial GetBlockMaterial(Vector3i position);

    IChunk GetChunk(int x, int z);

    /// <summary>The column even when it isn't ready yet.</summary>
    IChunk? GetChunkInstance(Vector2i chunkPos);

    /// <param name="pos">Counts chunklets.</param>
    IChunklet GetChunkletData(Vector3i pos);

    List<Vector2i> GetChunksPositions();

    /// <summary>The boxes of blocks that a box overlaps. The next call overwrites the list; main thread only.</summary>
    List<Bounds> GetCollidingBoundingBoxes(Bounds box);

    InteractionResult GetMapEditPermission(long forUserId, FriendshipStatus ownerFriendshipStatus);

    /// <summary>The columns to drop when the window moves.</summary>
    List<Vector2i> GetOldChunks(Bounds2i newBounds);

    short GetPrecipitationHeight(Vector3i worldPosition);

    int GetSavedLight(LightType lightType, int x, int y, int z);

    /// <summary>Counts chunks.</summary>
    Couple<Vector2, Vector2i> GetSpawnZoneCenterAndSize();

    void InitBlockBuilder(short blockId);

    bool IsAnyLiquid(Bounds box);

    bool IsChunkPresent(int posX, int posZ);

    bool IsChunkPresent(Vector2i position);

    bool IsInBounds(Vector2i chunkPosition);

    bool IsInDoubleLookRadius(Vector2i position);

    /// <summary>Neither empty nor buried.</summary>
    bool IsVisibleChunklet(IChunklet chunklet);

    /// <summary>Puts a block through the service that knows all consequences.</summary>
    void PutBlockData(
        short blockId, byte metaData, Vector3i pos, bool sendEvent, bool notifyNeighbour, pBlockEntity? blockEntity = null);

    void RemoveBlockData(Vector3i pos, bool sendEvent, bool notifyNeighbour);

    void Resize(Bounds2i newBounds);

    /// <summary>Writes a cell and nothing else.</summary>
    void SetBlockData(BlockData blockData, Vector3i worldPosition);

    /// <summary>Takes over the light of a cell.</summary>
    void SetBlockLite(BlockData block, Vector3i pos);

    /// <summary>Changes metadata only while the cell is still the one that the caller has seen.</summary>
    bool TryReplaceMetadata(BlockData expected, byte metadata, Vector3i worldPosition);

    void SetBlockProcessService(IBlocksProcessService blocksProcessService);

    void SetCoordinateOffsetService(ICoordinatesOffsetService coordinatesOffsetService);

    void SetLightValue(LightType lightType, int x, int y, int z, int lightValue);

    /// <param name="mapBounds">In the server's chunk positions.</param>
    void InitBounds(Bounds2i mapBounds);

    void UpdateChunkMetadata(IChunk chunk, pChunkDataEvent chunkData);
}
