/*
 * Finds where a ray first meets the boxes of the map's blocks, and on which side of a block a
 * point lies. The three public queries differ only in the Target they hand to Intersection, which
 * walks the ray from cell to cell and keeps the nearest hit. Meet asks the map for one cell's
 * boxes and measures each with RayBoxIntersection, where float.MaxValue means a miss. Distances
 * count in lengths of the ray's direction, so they are world units only when that has length one.
 * GetBlockSide is a separate step on a hit point, and nothing is kept between calls.
 */
using Voxmoor.Model.Common;
using Voxmoor.Model.Map;
using Voxmoor.Model.Map.Block;

namespace Voxmoor.Service.Map;

/// <remarks>
/// Follows the ray from cell to cell. Boxes may be bigger than their cell, so the neighbours of each cell are looked at too.
/// </remarks>
public class RayBoxCollisionService(IMap map) : IRayBoxCollisionService
{
    /// <summary>
    /// Serves twice: as the smallest gap at which two coordinates differ, and as the least amount
    /// by which a hit must lie before the ray's end.
    /// </summary>
    private const float Tolerance = 0.000001f;
    /// <summary>
    /// Squared, so a direction shorter than 0.00001 counts as none.
    /// </summary>
    private const float MinSquaredLength = 1e-10f;

    /// <summary>More cells than any ray of the game crosses. A ray that is not a number has no other end.</summary>
    private const int MaxSteps = 2048;

    /// <summary>A hit that is further than this behind the present cell can't be beaten any more.</summary>
    private const float NeighbourReach = 2;

    /// <summary>No box is bigger, around the middle of its cell.</summary>
    private static readonly Vector3 Reach = new(2.5f);

    private enum Target
    {
        CollisionBoxes,
        SelectedBoxes,
        SelectedBoxesAndLiquids,
    }

    public Vector3? IntersectBlockCollisionBox(Ray ray, float distance) =>
        Intersection(ray, distance, Target.CollisionBoxes)?.HitPoint;

    /// <summary>
    /// The side in the result is always None; GetBlockSide works it out from the hit point.
    /// </summary>
    public RaycastBlockInfo? IntersectBlockHighlightingBox(Ray ray, float distance) =>
        Intersection(ray, distance, Target.SelectedBoxes);

    public RaycastBlockInfo? IntersectBlockHighlightingBoxIncludingLiquids(Ray ray, float distance) =>
        Intersection(ray, distance, Target.SelectedBoxesAndLiquids);

    public float RayBoxIntersection(Ray ray, Vector3 center, Vector3 size) =>
        RayBoxIntersection(ray, Bounds.FromCenterSize(center, size));

    /// <summary>
    /// Cuts the ray by the box's two planes on each axis and keeps the stretch common to all three.
    /// With origin 0, direction 2 and a box from 4 to 6 on one axis, that stretch runs from 2 to 3,
    /// and the answer is 2. An empty stretch is a miss.
    /// </summary>
    public float RayBoxIntersection(Ray ray, Bounds box)
    {
        if (ray.Direction.LengthSquared() < MinSquaredLength)
            return 0;
        // Starting at 0 makes an origin inside the box give 0, and a box behind the ray a miss:
        // from -3 to -1, leave becomes -1, which is less than enter.
        var (enter, leave) = (0f, float.MaxValue);
        for (var axis = 0; axis < 3; axis++)
        {
            var (low, high) = (box.Min[axis] - ray.Origin[axis], box.Max[axis] - ray.Origin[axis]);
            // A ray parallel to these planes never crosses them, and dividing by zero would spoil
            // the comparison. It misses unless the origin lies between them; touching a plane
            // counts as between.
            if (ray.Direction[axis] == 0)
            {
                if (low > 0 || high < 0)
                    return float.MaxValue;
                continue;
            }

            var (a, b) = (low / ray.Direction[axis], high / ray.Direction[axis]);
            enter = MathU.Max(enter, MathU.Min(a, b));
            leave = MathU.Min(leave, MathU.Max(a, b));
        }

        return enter <= leave ? enter : float.MaxValue;
    }

    public CardinalDirections GetBlockSide(Vector3 intersection, Vector3i targetPos)
    {
        var cell = map.GetBlockData(targetPos);
        var block = map.GetBlock(cell.Id);
        if (block.IsEmpty || block.IsStub)
        {
            Log.Warn($"GetBlockSide for empty block at position: {targetPos}");
            return CardinalDirections.None;
        }

        var boxes = block.GetSelectedBoundingBoxes(targetPos, cell.Metadata);
        if (boxes.Length == 0)
        {
            // A liquid without boxes can only be hit through the full cube that Meet gives it, and
            // it answers Top whichever face was met.
            if (block.IsLiquid)
                return CardinalDirections.Top;
            Log.Warn($"GetBlockSide for block: {block.Id} without boundingBoxes");
            return CardinalDirections.None;
        }

        // The first match wins, so the order decides on edges: a point on both the highest X and
        // the highest Y gives East, not Top.
        foreach (var box in boxes)
        {
            var (min, max) = (box.Min, box.Max);
            if (IsSame(intersection.X, max.X))
                return CardinalDirections.East;
            if (IsSame(intersection.X, min.X))
                return CardinalDirections.West;
            if (IsSame(intersection.Y, max.Y))
                return CardinalDirections.Top;
            if (IsSame(intersection.Y, min.Y))
                return CardinalDirections.Bottom;
            if (IsSame(intersection.Z, max.Z))
                return CardinalDirections.North;
            if (IsSame(intersection.Z, min.Z))
                return CardinalDirections.South;
        }

        Log.Warn($"GetBlockSide can't find correct side for block: {block.Id} at "
            + $"[position: {targetPos}; intersectionPos: {intersection}]");
        return CardinalDirections.None;
    }

    /// <summary>
    /// Floor keeps this right below zero: -0.25 lies 0.75 above -1 and gives Top. Exactly 0.5 gives
    /// Bottom.
    /// </summary>
    public EnumBlockHalf GetHalfPartOfSide(Vector3 intersection) =>
        intersection.Y - MathF.Floor(intersection.Y) > 0.5f ? EnumBlockHalf.Top : EnumBlockHalf.Bottom;

    // Far from the origin a coordinate has fewer places behind the point.
    private static bool IsSame(float a, float b) => MathF.Abs(a - b) < MathF.Max(Tolerance, MathF.Abs(b) * 1e-6f);

    private RaycastBlockInfo? Intersection(Ray ray, float distance, Target target)
    {
        var best = distance;
        Vector3i? hit = null;
        var cell = Vector3i.Engine2MapPosition(ray.Origin);
        var (start, end) = (cell, Vector3i.Engine2MapPosition(ray.At(distance)));
        // Look keeps to the cells between start and end on each axis. From (0, 64, 0) to (4, 64,
        // 0), only x 0 and 1 remain of these 27 cells.
        Look(cell - Vector3i.One, cell + Vector3i.One);
        // For each axis, the distance at which the ray leaves the present cell. From 0.25 in cell
        // 0 with direction 0.5 that is 1.5, and after one step 3.5.
        var next = new Vector3(ToBorder(ray, cell, 0), ToBorder(ray, cell, 1), ToBorder(ray, cell, 2));
        for (var steps = 0; steps < MaxSteps; steps++)
        {
            var axis = next.X <= next.Y && next.X <= next.Z ? 0 : next.Y <= next.Z ? 1 : 2;
            // The walk goes on a little past the best hit, because the box of a later cell may
            // stick out towards the origin. float.MaxValue on the nearest axis means that the ray
            // moves along none of them.
            if (next[axis] > best + NeighbourReach || next[axis] == float.MaxValue)
                break;
            var step = ray.Direction[axis] > 0 ? 1 : -1;
            var move = new Vector3i(axis == 0 ? step : 0, axis == 1 ? step : 0, axis == 2 ? step : 0);
            cell += move;
            next[axis] = ToBorder(ray, cell, axis);
            // Only the cells in front haven't been looked at yet.
            var flat = new Vector3i(axis == 0 ? 0 : 1, axis == 1 ? 0 : 1, axis == 2 ? 0 : 1);
            // A step from x 3 to x 4 looks at the nine cells around the ray at x 5, since those at
            // x 4 were seen one look earlier.
            Look(cell + move - flat, cell + move + flat);
        }

        // A box met just at the full distance doesn't count as a hit.
        return hit is { } position && distance - best >= Tolerance
            ? new RaycastBlockInfo(position, ray.Origin + ray.Direction * best, best, CardinalDirections.None)
            : null;

        void Look(Vector3i min, Vector3i max)
        {
            for (var z = Math.Max(min.Z, Math.Min(start.Z, end.Z)); z <= Math.Min(max.Z, Math.Max(start.Z, end.Z)); z++)
            {
                for (var y = Math.Max(min.Y, Math.Min(start.Y, end.Y)); y <= Math.Min(max.Y, Math.Max(start.Y, end.Y)); y++)
                {
                    for (var x = Math.Max(min.X, Math.Min(start.X, end.X)); x <= Math.Min(max.X, Math.Max(start.X, end.X)); x++)
                    {
                        var position = new Vector3i(x, y, z);
                        var at = Meet(ray, position, target);
                        // Equal distances go to IsBefore, which makes the result independent of
                        // the order of the walk. Without a hit so far, equal means at the ray's
                        // very end, and that is passed over.
                        if (at > best || (at == best && (hit == null || !IsBefore(position, hit.Value, ray.At(at).Y))))
                            continue;
                        best = at;
                        hit = position;
                    }
                }
            }
        }
    }

    /// <summary>Among equally near cells the lowest wins, by z, then x; but of a door's halves, which share one box, the one at that height.</summary>
    private static bool IsBefore(Vector3i a, Vector3i b, float height) =>
        a.Z != b.Z ? a.Z < b.Z : a.Y != b.Y ? a.Y == MathU.FloorToInt(height) : a.X < b.X;

    /// <summary>How far it is to the end of a cell along one axis.</summary>
    private static float ToBorder(Ray ray, Vector3i cell, int axis) => ray.Direction[axis] switch
    {
        0 => float.MaxValue,
        > 0 => (cell[axis] + 1 - ray.Origin[axis]) / ray.Direction[axis],
        _ => (cell[axis] - ray.Origin[axis]) / ray.Direction[axis],
    };

    private float Meet(Ray ray, Vector3i position, Target target)
    {
        var cell = map.GetBlockData(position);
        // Only a fluid with metadata 0 is taken as a full cube; others go on to the checks below.
        if (target == Target.SelectedBoxesAndLiquids && cell.IsFluid && cell.Metadata == 0)
            return RayBoxIntersection(ray, (Vector3)position + Block.HalfOne, Vector3.One);
        // The second question spares most cells the making of their boxes.
        if (!cell.IsDestroyable || RayBoxIntersection(ray, (Vector3)position + Block.HalfOne, Reach) == float.MaxValue)
            return float.MaxValue;
        var block = map.GetBlock(cell.Id);
        var boxes = target == Target.CollisionBoxes
            ? block.GetCollisionBoundingBoxes(position, cell.Metadata)
            : block.GetSelectedBoundingBoxes(position, cell.Metadata);
        // Stays at float.MaxValue for a block without boxes, so such a block is never hit.
        var nearest = float.MaxValue;
        foreach (var box in boxes)
            nearest = MathU.Min(nearest, RayBoxIntersection(ray, box));
        return nearest;
    }
}
