using Testables.Interface;
using Voxmoor.View.Entity;

namespace Voxmoor.Service.EntityViewManager;

/// <summary>The views of everything that the server moves on the map.</summary>
public partial interface IEntityViewService : IReleasable
{
    event Action<ILivingMapEntityView>? ActiveParticlesUpdated;
    event Action? EntityNearPlayerUpdated;
    event Action<IMapEntityView>? EntityRemoved;

    IReadOnlyDictionary<Vector3i, List<IEnemyView>> EnemiesInChunklets { get; }
    IReadOnlyDictionary<Vector3i, List<IMapEntityView>> MapEntitiesInChunklets { get; }
}
