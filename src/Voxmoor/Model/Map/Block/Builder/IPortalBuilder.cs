namespace Voxmoor.Model.Map.Block.Builder;

/// <summary>The effect of the portal that was built last. Main thread only.</summary>
public interface IPortalBuilder : IBlockBuilder
{
    /// <summary>Of the effect; none before the first portal.</summary>
    Vector3i? ChunkletPosition { get; }

    /// <summary>Shows the effect only while its column is there.</summary>
    void CheckVisibility();

    void DeactivatePortal();

    bool IsPortalOnChunklet(Vector3i position);
}
