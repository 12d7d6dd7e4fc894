using Testables.Interface;

namespace Voxmoor.Service.EntityViewManager;

/// <summary>Keeps views in step with the land they stand on. Positions count chunklets.</summary>
public interface IEntityViewManager : IReleasable
{
    void CheckVisibilityEntity(Vector3i chunkletPosition, bool isChunkletShown);

    /// <summary>Puts all views of a chunklet back at once.</summary>
    void ClearChunkletEntities(Vector3i chunkletPosition);

    void ClearEntities();

    void UpdateEntitiesLight(Vector3i chunkletPosition);

    /// <summary>Takes some frames.</summary>
    void UpdateEntitiesLight();
}
