/*
 * Orders points by DistanceToTarget, with the smallest in slot 0 and the children of slot i in 2i
 * + 1 and 2i + 2. AddPoint appends and sorts towards the root; Dequeue takes the root, puts the
 * last point there and sorts it down. Place keeps each point's Index equal to its slot, which lets
 * ChangeDistance find a point without a search.
 */
namespace Voxmoor.Service.Path;

/// <summary>A binary heap in an array.</summary>
public class Path : IPath
{
    private PathPoint?[] _pathPoints = new PathPoint?[8];

    public int Count { get; set; }

    public bool IsPathEmpty => Count == 0;

    public PathPoint AddPoint(PathPoint pathPoint)
    {
        // A point has just one Index, so it can't hold two slots.
        if (pathPoint.IsAsigned)
            throw new ArgumentException("Point is already in a heap");
        if (Count == _pathPoints.Length)
            Array.Resize(ref _pathPoints, Count * 2);
        Place(pathPoint, Count++);
        SortBack(pathPoint.Index);
        return pathPoint;
    }

    /// <summary>
    /// The point must be in this heap. Setting its DistanceToTarget directly would leave the order
    /// broken.
    /// </summary>
    public void ChangeDistance(PathPoint pathPoint, float distance)
    {
        var before = pathPoint.DistanceToTarget;
        pathPoint.DistanceToTarget = distance;
        if (distance < before)
            SortBack(pathPoint.Index);
        else
            SortForward(pathPoint.Index);
    }

    public PathPoint? Dequeue()
    {
        if (IsPathEmpty)
            return null;
        var first = _pathPoints[0]!;
        Count--;
        _pathPoints[0] = _pathPoints[Count];
        _pathPoints[Count] = null;
        if (Count > 0)
            SortForward(0);
        // Marks the point as free, so that it can be added again.
        first.Index = -1;
        return first;
    }

    public void ClearPath() => Count = 0;

    private void SortBack(int index)
    {
        if (_pathPoints[index] is not { } point)
            return;
        while (index > 0)
        {
            var parent = (index - 1) / 2;
            if (point.DistanceToTarget >= _pathPoints[parent]!.DistanceToTarget)
                break;
            // Parents move down, and the point is written once at the end. A new 3 below 5 and
            // root 1 moves the 5 down and stops under the 1.
            Place(_pathPoints[parent]!, index);
            index = parent;
        }

        Place(point, index);
    }

    private void SortForward(int index)
    {
        var point = _pathPoints[index]!;
        while (2 * index + 1 < Count)
        {
            var child = 2 * index + 1;
            // Picks the nearer child, the right one on a tie; a parent must not be farther than
            // either.
            if (child + 1 < Count && _pathPoints[child + 1]!.DistanceToTarget <= _pathPoints[child]!.DistanceToTarget)
                child++;
            if (point.DistanceToTarget <= _pathPoints[child]!.DistanceToTarget)
                break;
            Place(_pathPoints[child]!, index);
            index = child;
        }

        Place(point, index);
    }

    private void Place(PathPoint point, int index)
    {
        _pathPoints[index] = point;
        point.Index = index;
    }
}
