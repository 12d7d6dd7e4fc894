namespace Voxmoor.LocalServer.World;

/// <summary>Makes the untouched chunks of a map. Called from several threads at once.</summary>
public interface IChunkSource
{
    Site Spawn { get; }

    Column Make(ChunkPos position);
}
