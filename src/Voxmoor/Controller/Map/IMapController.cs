using Testables.Interface;
using Voxmoor.Controller.Entity;
using Voxmoor.Protocol;

namespace Voxmoor.Controller.Map;

/// <summary>
/// Keeps the land around the player loaded, and says when it is there. Positions are the client's unless they are called
/// the server's. Everything happens on the main thread.
/// </summary>
public partial interface IMapController : IReleasable
{
    /// <summary>Ask the server for these chunks.</summary>
    event Action<List<Vector2i>>? SubscribeChunks;

    /// <summary>Give these chunks back. Without the flag the positions are the server's already.</summary>
    event Action<List<Vector2i>, bool>? UnsubscribeChunks;

    /// <summary>Comes again with every later chunk: listeners that want it once leave.</summary>
    event Action<TeleportChunkLoadState>? AllRequestedChunksLoaded;

    /// <summary>
    /// More chunks are subscribed than the map can hold, or the ground under the player never came: the map can't be played on.
    /// </summary>
    event Action? MaxChunksCountExceeded;

    event Action<Vector2i>? ChunkReady;

    event Action<Vector3i>? ChunkletBuilt;

    /// <summary>Everything that the player sees close by is built. Comes again and again.</summary>
    event Action? ChunkletsAroundPlayerBuilt;

    /// <summary>Comes again and again.</summary>
    event Action? AllChunkletsBuilt;

    /// <summary>Once for each map.</summary>
    event Action? InitialBuildChunksCompleted;

    /// <summary>By how many percent the loading has gone on; 100 in sum.</summary>
    event Action<int>? ProgressBarValueChanged;

    event Action<Vector3i, bool>? ChunkletVisibilityChanged;

    /// <summary>The flag tells that the whole map is removed, with the other players on it.</summary>
    event Action<Vector3i, bool>? ChunkletDisposed;

    event Action<Vector2i>? ChunkDisposed;

    bool IsAllChunksBuilt { get; }

    /// <summary>While the server moves the player, nothing is asked for.</summary>
    bool SkipSubscriptionChunks { get; set; }

    void SetPlayerController(IPlayerController playerController);

    /// <summary>Counts from the next change of the radius on.</summary>
    void SetRequestChunksAlgorithm(RequestChunksAlgorithm algorithm);

    /// <param name="chunkletLookRadius">In chunks.</param>
    void SetLookRadius(int chunkletLookRadius);

    void InitHeight(int worldHeight);

    /// <summary>Begins a map.</summary>
    void Initialize(pMapPosition playerPosition, int maxLookRadius);

    /// <summary>Moves the window to the player and asks for what is missing in it.</summary>
    /// <param name="oldChunkPositionsToUnsubscribe">To give back beside those that leave the window.</param>
    /// <param name="forceRequestChunks">Asks for everything, loaded or not.</param>
    /// <param name="removePreviousOffsetForUnsubscription">The old positions are from before the origin moved.</param>
    void SyncChunkPositions(
        List<Vector2i>? oldChunkPositionsToUnsubscribe, bool forceRequestChunks, bool removePreviousOffsetForUnsubscription);

    /// <summary>The same, but old positions that belong to the window stay.</summary>
    void SyncChunkPositionsFiltered(
        List<Vector2i>? oldChunkPositionsToUnsubscribe, bool forceRequestChunks, bool removePreviousOffsetForUnsubscription);

    /// <summary>The server refused chunks: they are asked for again soon.</summary>
    /// <param name="subscribed">What it sends all the same.</param>
    void ProcessSubscriptionRefused(IReadOnlyCollection<Vector2i> subscribed);

    void Rebuild();

    /// <summary>The player was teleported.</summary>
    /// <param name="delayedSubscription">Called when the old land is gone, before anything new is announced.</param>
    void SubscribeChunk(Vector2i chunkPosition, Action delayedSubscription, bool isTeleportToNearChunk);

    /// <summary>Asks for the land around the first chunk.</summary>
    void SubscribeChunksAfterTeleport();

    bool IsSubscribed(Vector2i chunkPosition);

    void CheckWhetherAllRequestedChunksLoaded();

    void DumpMapStateToReport();

    void RebuildChunklets();

    void RebuildMapLight();

    void UpdateChunkletsLOD();

    void CheckChunkletsBuiltAroundPlayer();

    bool CheckWhetherAllChunkletsBuilt();

    /// <summary>Ends the map.</summary>
    void Destroy();

    void ProcessConnectionLost();

    void RestoreSessionProcess();
}
