using Testables.Interface;
using Voxmoor.View.Entity;

namespace Voxmoor.Service.Collision;

public interface IProjectileCollisionService : IReleasable
{
    /// <summary>Tests the stretch that a projectile flew in the last tick, and tells it when it hits something.</summary>
    void ProjectileEntityCheckIntersection(
        IProjectileEntityView projectile, IReadOnlyDictionary<Vector3i, List<IEnemyView>> enemiesInChunklets,
        IReadOnlyDictionary<Vector3i, List<IMapEntityView>> mapEntitiesInChunklets);
}
