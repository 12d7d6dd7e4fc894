/*
 * Tests the path of a projectile against blocks, enemies, mobs and the player, and reports the
 * time of the first hit. The stretch since the last check is cut into sections. For each, five
 * rays start from the projectile's box, and the blocks and bodies near the section are gathered
 * and measured along them. Blocks come first, so that a body behind a wall isn't hit. The lists
 * and the ray array are shared by the private methods and refilled per section, so calls must not
 * overlap.
 */
using Testables.Interface;
using Voxmoor.Controller.Entity;
using Voxmoor.Model.Entity;
using Voxmoor.Model.Map;
using Voxmoor.Model.Map.Block;
using Voxmoor.Service.Map;
using Voxmoor.View.Entity;

namespace Voxmoor.Service.Collision;

/// <summary>Finds where arrows and other projectiles hit, so that nobody waits for the server to see it.</summary>
public sealed class ProjectileCollisionService(
    IMap map, ICollisionEntityService<IMapEntityView> collisionMapEntityService, ICollisionEntityService<IEnemyView> collisionEnemyService,
    IPlayerController playerController, IRayBoxCollisionService rayBoxCollisionService) : IProjectileCollisionService
{
    /// <summary>
    /// A flight from tick 10 to 11 is tested in steps of 0.25. Short straight pieces follow a
    /// curved path more closely than one long ray.
    /// </summary>
    private const int AmountSectionsPerTick = 4;
    private const float SmallestTime = 0.001f;
    private const float SmallestLength = 0.00001f;

    private readonly List<Bounds> _collidedBlocks = [];
    private readonly List<(long Id, Bounds Box)> _collidedEntities = [];
    private readonly Vector3[] _sourceRayPositions = new Vector3[5];

    public void ProjectileEntityCheckIntersection(
        IProjectileEntityView projectile, IReadOnlyDictionary<Vector3i, List<IEnemyView>> enemiesInChunklets,
        IReadOnlyDictionary<Vector3i, List<IMapEntityView>> mapEntitiesInChunklets)
    {
        if (!projectile.NeedsCollisionCheck)
            return;
        // Exactly one of the two calls follows a check: a hit gets its time and kind, and a miss
        // lets the projectile move its state on.
        if (FindHit(projectile, enemiesInChunklets, mapEntitiesInChunklets) is { } hit)
            projectile.SetHitTime(hit.Time, hit.InBody);
        else
            projectile.UpdateServerPositionAndTicksSinceShot();
    }

    public IList<IReleasable> Release()
    {
        _collidedBlocks.Clear();
        _collidedEntities.Clear();
        // There is nothing further for the caller to release.
        return [];
    }

    private (float Time, bool InBody)? FindHit(
        IProjectileEntityView projectile, IReadOnlyDictionary<Vector3i, List<IEnemyView>> enemies,
        IReadOnlyDictionary<Vector3i, List<IMapEntityView>> mapEntities)
    {
        var (start, end) = (projectile.TicksSinceShot, projectile.ElapsedTicks);
        // Hardly any time has passed, so there is no path to test, and it counts as a miss.
        if (MathU.Abs(end - start) < SmallestTime)
            return null;
        var inBody = false;
        // What an earlier section saw further on still counts in the next ones.
        var nearest = float.MaxValue;
        var step = (end - start) / AmountSectionsPerTick;
        var extents = projectile.MapEntity.BoundingBox.Extents;
        for (var i = 0; i < AmountSectionsPerTick; i++)
        {
            var time = start + i * step;
            var (from, to) = (projectile.CalculatePosition(time), projectile.CalculatePosition(time + step));
            var way = to - from;
            var length = way.Length();
            // Dividing by a length near zero would give a useless direction, so a standing
            // projectile gets a zero vector.
            var direction = length > SmallestLength ? way / length : Vector3.Zero;
            PlaceRays(new Bounds(from, extents), direction);
            var swept = Bounds.FromMinMax(Vector3.Min(from - extents, to), Vector3.Max(from + extents, to));
            // Outside the height of the map the search ends as a miss, and the remaining sections
            // aren't tested.
            if (swept.Center.Y < 0 || swept.Center.Y > Model.Map.Map.MaxBlockY)
                return null;
            SelectBlocks(swept);
            SelectEntities(swept, projectile.ShooterId, enemies, mapEntities);

            foreach (var box in _collidedBlocks)
            {
                // The shortest distance of the five rays counts, so a block that just a corner
                // touches still stops the projectile.
                foreach (var origin in _sourceRayPositions)
                    nearest = MathU.Min(nearest, rayBoxCollisionService.RayBoxIntersection(new Ray(origin, direction), box));
            }

            foreach (var (id, box) in _collidedEntities)
            {
                foreach (var origin in _sourceRayPositions)
                {
                    var distance = rayBoxCollisionService.RayBoxIntersection(new Ray(origin, direction), box);
                    // Bodies behind the nearest obstacle so far are skipped and don't use up
                    // piercing.
                    if (distance >= nearest)
                        continue;
                    projectile.PiercingIds.Add(id);
                    // With a PiercingLevel of 0 the first id already stops the projectile. With 1,
                    // a count of 1 lets it fly on and a count of 2 stops it.
                    if (projectile.PiercingIds.Count > projectile.PiercingLevel)
                        (nearest, inBody) = (distance, true);
                }
            }

            // Turns distance into time. At time 10.25 with a step of 0.25, a length of 2 and a hit
            // at 0.5, the result is 10.25 + 0.25 / 2 * 0.5 = 10.3125. A negative distance counts
            // as 0, and a projectile that hardly moves gets the section's start, which avoids
            // dividing by zero.
            if (nearest <= length)
                return (time + (length > SmallestLength ? step / length * MathU.Max(0, nearest) : 0), inBody);
        }

        return null;
    }

    /// <summary>The middle, and the corners of the upright diagonal that faces the way.</summary>
    private void PlaceRays(Bounds box, Vector3 direction)
    {
        var (c, e) = (box.Center, box.Extents);
        // For a direction of +X and +Z, side is -e.Z, so the corners lie at (-X, +Z) and (+X, -Z),
        // across the way. Opposite signs choose the other diagonal.
        var side = MathU.Sign(direction.X) == MathU.Sign(direction.Z) ? -e.Z : e.Z;
        _sourceRayPositions[0] = c;
        _sourceRayPositions[1] = c + new Vector3(-e.X, -e.Y, -side);
        _sourceRayPositions[2] = c + new Vector3(-e.X, e.Y, -side);
        _sourceRayPositions[3] = c + new Vector3(e.X, e.Y, side);
        _sourceRayPositions[4] = c + new Vector3(e.X, -e.Y, side);
    }

    private void SelectBlocks(Bounds swept)
    {
        _collidedBlocks.Clear();
        foreach (var box in map.GetCollidingBoundingBoxes(swept))
        {
            // Looks up the block at the middle of the box and leaves out stub blocks, which must
            // not stop a projectile.
            if (map.GetBlockData(Vector3i.Engine2MapPosition(box.Center)).Id != BlockFactory.StubBlockId)
                _collidedBlocks.Add(box);
        }
    }

    private void SelectEntities(
        Bounds swept, long shooterId, IReadOnlyDictionary<Vector3i, List<IEnemyView>> enemies,
        IReadOnlyDictionary<Vector3i, List<IMapEntityView>> mapEntities)
    {
        // Leaves the shooter out of all three sources, or a shot would hit its own shooter at the
        // start.
        _collidedEntities.Clear();
        Add(collisionEnemyService.GetEntitiesWithinAABB(static _ => true, swept, enemies));
        // Of the map entities just mobs count; others are flown through.
        Add(collisionMapEntityService.GetEntitiesWithinAABB(static view => view is IMobEntityView, swept, mapEntities));
        // The player's own box comes from the controller and is tested here directly, without the
        // chunklet search.
        if (playerController.Id != shooterId && playerController.BoundingBox.Overlaps(swept))
            _collidedEntities.Add((playerController.Id, playerController.BoundingBox));

        void Add(List<IEntity> found)
        {
            foreach (var entity in found)
            {
                if (entity.Id != shooterId)
                    _collidedEntities.Add((entity.Id, entity.BoundingBox));
            }
        }
    }
}
