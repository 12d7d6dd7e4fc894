/*
 * Gives the game code read access to limits, recipes and timings that the server decides. Units
 * differ between members, so check the name or comment before comparing two of them.
 */
using Voxmoor.Model.Map;
using Voxmoor.Protocol;

namespace Voxmoor.Model.Options;

/// <summary>The rules that the server gives on every connection.</summary>
public interface ISetupProtocolSettings
{
    IReadOnlyList<pCraftingRecipe> CraftRecipes { get; }

    /// <summary>In seconds.</summary>
    float EatingTime { get; }

    IReadOnlyList<pFurnaceRecipe> FurnaceRecipes { get; }

    /// <summary>Always negative.</summary>
    float GravityAcceleration { get; }

    float InteractionDistance { get; }

    /// <summary>0 is off.</summary>
    long KeepAliveTimeoutInMilliseconds { get; }

    /// <summary>
    /// Holds whole template records, not just their ids.
    /// </summary>
    IReadOnlyList<pMapTemplate> MapTemplateIds { get; }
    int MaxChatMessageLength { get; }
    int MaxChunkRentDays { get; }
    int MaxChunksPerRentAction { get; }
    float MaxHitDistance { get; }
    int MaxSubscribedChunk { get; }
    /// <summary>
    /// In milliseconds, unlike EatingTime.
    /// </summary>
    int PlayerDeathPointRespawnDelayMillisecond { get; }
    float SafeHeightToFall { get; }
    float PickUpRadius { get; }
    string FacebookAppId { get; }

    /// <summary>0 is off.</summary>
    long MaxIdleTimeInMilliseconds { get; }

    int MaxNicknameLength { get; }
    int MinNicknameLength { get; }
    /// <summary>
    /// Counted in ticks, not in milliseconds.
    /// </summary>
    int MinTicksBetweenHits { get; }

    /// <summary>At least 1.</summary>
    int EntityMovesIntervalMilliseconds { get; }

    /// <summary>
    /// For comparison with a squared distance, which saves the square root. It must match
    /// PickUpRadius: a radius of 1.5 goes with 2.25.
    /// </summary>
    float PickUpRadiusSqr { get; }
    long PingIntervalInMilliseconds { get; }
    IReadOnlyList<int> ValidItemTypes { get; }
    IReadOnlyList<BlockProps> ValidBlocks { get; }
    int FreeNicknameChangeDays { get; }
}
