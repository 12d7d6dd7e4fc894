using System.Collections.Concurrent;
using Voxmoor.View.Entity;

namespace Voxmoor.Service.EntityViewManager;

/// <summary>Keeps the views of one family of entities.</summary>
public interface IEntityViewManagerBase<T> : IEntityViewManager where T : class, IMapEntityView
{
    event Action<ILivingMapEntityView>? ActiveParticlesUpdated;

    /// <summary>Also tells whether it is in another block now.</summary>
    event Action<ILivingMapEntityView, bool>? EntityPositionChanged;

    event Action<IMapEntityView>? EntityRemoved;
    event Action<ILivingMapEntityView>? LivingEntityAdded;

    IReadOnlyDictionary<long, T> AllEntities { get; }
    ConcurrentDictionary<Vector3i, List<T>> EntitiesInChunklets { get; }

    void AnimateMapEntitiesOnChunklet(Vector3i chunkletPosition, bool enableAnimation);

    /// <summary>Its view is asked for and not there yet.</summary>
    bool IsCreatingMapEntity(long id);

    void RemoveEntity(long id);

    void SetObserverPosition(Vector3 position);

    /// <summary>Call it before the entity's server position changes.</summary>
    void UpdateMapEntityChunkletPosition(T view, Vector3 newPosition);

    void UpdateEntitiesOnNearChunklets(Bounds3i old, Bounds3i @new);
}
