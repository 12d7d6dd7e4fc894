namespace Voxmoor.LocalServer.World;

/// <summary>Makes the untouched chunks of a map. Called from several threads at once.</summary>
public interface IChunkSource
{
    Site Spawn { get; }

    /// <summary>Where those who travel to a region come out, if there is a portal.</summary>
    Site? PortalIn(ChunkPos regionMiddle) => null;

    Column Make(ChunkPos position);
}
