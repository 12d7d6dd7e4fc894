namespace Voxmoor.Enums;

/// <summary>How much of the land around the player has arrived.</summary>
public enum TeleportChunkLoadState
{
    /// <summary>The chunk that the player lands in.</summary>
    FirstChunkLoaded = 0,
    AllChunkLoaded = 1,
    NotAllChunksLoaded = 2,
}
