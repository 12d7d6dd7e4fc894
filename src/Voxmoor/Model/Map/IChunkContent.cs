/*
 * Carries what makes up one column, from cells, biomes and height maps to rent and the rules for
 * players. A filled content goes to IChunk.Initialize, which works out the rest from its cells.
 * Disposing hands the content itself to its subscribers, so they can tell which storage came back.
 */
using Voxmoor.Model.Map.Block;
using Voxmoor.Protocol;

namespace Voxmoor.Model.Map;

/// <summary>The pooled storage of one column.</summary>
public interface IChunkContent
{
    /// <summary>The column gives it back.</summary>
    event Action<IChunkContent>? Disposing;

    bool AroundDependDataCalculated { get; set; }
    byte[][] Biomes { get; set; }
    BlockData[] Blocks { get; set; }
    bool CanPrecipitate { get; set; }
    long DailyRentPrice { get; set; }
    short[][] HeightMap { get; set; }
    ChunkDangerType ChunkDangerType { get; set; }
    bool IsMutableByPlayers { get; set; }
    bool IsRentable { get; set; }
    bool IsPopular { get; set; }
    List<pBlockEntity> OpenBlockEntities { get; set; }
    bool PermitsPvp { get; set; }
    int PlayersCount { get; set; }
    short[][] PrecipitationHeightMap { get; set; }
    long RenterId { get; set; }
    long RentTimeLeft { get; set; }
    float Temperature { get; set; }
    long TTL { get; set; }

    void Dispose();

    void Reset();
}
