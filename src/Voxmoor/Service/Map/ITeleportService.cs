using Testables.Interface;
using Voxmoor.Protocol;

namespace Voxmoor.Service.Map;

/// <summary>Asks the server to put the player somewhere else, and holds everything still meanwhile. Positions are the server's.</summary>
public interface ITeleportService : IReleasable
{
    /// <summary>Where the player is now.</summary>
    event Action<pMapPosition>? TeleportSucceeded;

    event Action<ActionError>? TeleportFailed;

    /// <summary>The land around the new place comes in.</summary>
    event Action<TeleportChunkLoadState>? AllRequestedChunksLoaded;

    bool IsTeleporting { get; }

    void TeleportToChunk(Vector2i chunkPos);

    void TeleportToMapPosition(pMapPosition pMapPosition);

    void TeleportToHomePoint(pBlockPosition blockPosition);

    void TeleportToPlayer(long playerId);

    void TeleportToNearestRentableChunk();

    /// <summary>The chat command itself carries the request.</summary>
    void StartChatCommandTeleport(bool isDebug);

    /// <summary>Everything is there, or the connection is lost.</summary>
    void FinishTeleport();
}
