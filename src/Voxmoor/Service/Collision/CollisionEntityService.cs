/*
 * Finds the entities in a box without going through the whole map. It works out which chunklets
 * the box can touch, looks these up in the caller's dictionary and tests the views found there one
 * by one.
 */
using Voxmoor.Model.Entity;
using Voxmoor.View.Entity;

namespace Voxmoor.Service.Collision;

public sealed class CollisionEntityService<T> : CollisionEntityServiceBase, ICollisionEntityService<T> where T : class, IMapEntityView
{
    public List<IEntity> GetEntitiesWithinAABB(Func<T, bool> kind, Bounds box, IReadOnlyDictionary<Vector3i, List<T>> entitiesInChunklets)
    {
        var found = new List<IEntity>();
        // Bodies reach beyond the chunklet that they stand in.
        var reach = new Vector3(GameConstants.MaxEntityRadius, 0, GameConstants.MaxEntityRadius);
        var min = Vector3i.Engine2MapPosition(box.Min - reach);
        var max = Vector3i.Engine2MapPosition(box.Max + reach);
        // A chunklet is 16 blocks wide, and the shift rounds down for negative numbers too: x from
        // -3 to 20 gives chunklets -1 to 1.
        for (var x = min.X >> 4; x <= max.X >> 4; x++)
        {
            for (var z = min.Z >> 4; z <= max.Z >> 4; z++)
            {
                // The box doesn't narrow the height, so the whole column is searched.
                for (var y = 0; y < Model.Map.Map.MaxChunkletY; y++)
                {
                    if (entitiesInChunklets.TryGetValue(new Vector3i(x, y, z), out var views))
                        Scan(views);
                }
            }
        }

        return found;

        void Scan(List<T> views)
        {
            foreach (var view in views)
            {
                // Tests against the box as given; the added reach served just to choose chunklets.
                if (kind(view) && view.Enabled && view.MapEntity.BoundingBox.Overlaps(box))
                    found.Add(view.MapEntity);
            }
        }
    }
}
