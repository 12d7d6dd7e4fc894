using Voxmoor.Controller.Map;
using Voxmoor.Enums.View;
using Voxmoor.Model.Map.Block;

namespace Voxmoor.Model.Map;

/// <summary>
/// A column of the world, 16 by 16 cells and as high as the map. Positions are local: x and z in 0 to 15. Reads outside
/// its height give the stub cell, writes are ignored.
/// </summary>
public interface IChunk
{
    event Action<IChunk>? Disposed;

    /// <summary>Light and biomes have taken the neighbour columns into account.</summary>
    bool AroundDependDataCalculated { get; set; }

    /// <summary>The biome in its middle.</summary>
    byte BiomeId { get; }

    /// <summary>By x, then z.</summary>
    byte[][] Biomes { get; set; }

    /// <summary>The cells; none for the stub and after disposal. Any thread may read them.</summary>
    BlockData[]? Blocks { get; }

    bool CanPrecipitate { get; }

    /// <summary>From the ground up; none before the first initialization and after disposal.</summary>
    IChunklet[]? Chunklets { get; }

    long DailyRentPrice { get; set; }

    /// <summary>By x, then z: one above the highest cell that swallows light.</summary>
    short[][] HeightMap { get; }

    bool IsDisposed { get; }

    bool IsGrayscale { get; set; }

    ChunkDangerType ChunkDangerType { get; set; }

    bool IsMutableByPlayers { get; set; }

    /// <summary>Only then the map hands the column out.</summary>
    bool IsReady { get; set; }

    bool IsRentable { get; set; }

    bool IsPopular { get; set; }

    bool IsSpawnChunk { get; set; }

    /// <summary>Stands for every column that isn't loaded.</summary>
    bool IsStub { get; }

    /// <summary>Changes by the server wait until the column is rebuilt.</summary>
    bool LockedForRebuild { get; set; }

    bool PermitsPvp { get; }

    int PlayersCount { get; }

    Vector2i Position { get; }

    /// <summary>The same place as the server counts. It never changes: after a move of the client's origin there are new columns.</summary>
    Vector2i ServerPosition { get; }

    /// <summary>By x, then z: where rain and snow stop.</summary>
    short[][] PrecipitationHeightMap { get; }

    long RenterId { get; set; }

    /// <summary>In milliseconds.</summary>
    long RentLeftTime { get; set; }

    /// <summary>Found out a moment after the chunk has come, or has a new renter.</summary>
    ChunkRentStatus RentStatus { get; set; }

    string StringRentLeftTime { get; }

    string StringTTL { get; }

    /// <summary>One for each chunklet; whoever writes its cells holds it.</summary>
    object[]? SyncObjects { get; }

    float Temperature { get; }

    /// <summary>How long changes last here, in milliseconds.</summary>
    long TTL { get; set; }

    bool CanBlockSeeTheSky(Vector3i position);

    void Dispose();

    BlockData GetBlockData(int x, int y, int z);

    BlockData GetBlockData(Vector3i pos);

    short GetBlockId(int x, int y, int z);

    short HighestNonEmptyBlockPositionY(int x, int z);

    /// <summary>Takes a filled content and works out everything that follows from its cells.</summary>
    void Initialize(Vector2i pos, IChunkContent content, IChunkletsController chunkletsController, IBlockSet blockSet);

    bool IsRentedBy(long playerId);

    void SetBlockData(BlockData blockData, int x, int y, int z);

    void SetBlockData(BlockData blockData, Vector3i pos);

    /// <summary>Takes over the light of a cell; what stands there stays.</summary>
    void SetBlockLite(BlockData blockData, int x, int y, int z);

    /// <summary>Sets one of the two lights of a cell and leaves the rest as it is.</summary>
    void SetLight(LightType lightType, int x, int y, int z, int lightValue);

    /// <summary>Changes the metadata of a cell only while it is still the one that the caller has seen.</summary>
    bool TryReplaceMetadata(BlockData expected, byte metadata, Vector3i pos);

    /// <summary>Asks every cell for its particles. Call it once the map shows this column.</summary>
    void FindParticles();

    void UpdateHasBlockOnHeightMapOnChunklets();

    /// <summary>In the background; jobs of one column may overlap, and end with it.</summary>
    void ExecLater(Action action);

    void ExecInMain(Action action, bool immediate);
}
