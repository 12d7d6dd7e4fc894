using Voxmoor.Model.Entity;
using Voxmoor.View.Entity;

namespace Voxmoor.Service.Collision;

/// <summary>Finds entities by their boxes.</summary>
public interface ICollisionEntityService<T> where T : class, IMapEntityView
{
    /// <param name="kind">Which views count.</param>
    /// <returns>Those that are shown and overlap the box.</returns>
    List<IEntity> GetEntitiesWithinAABB(Func<T, bool> kind, Bounds box, IReadOnlyDictionary<Vector3i, List<T>> entitiesInChunklets);
}
