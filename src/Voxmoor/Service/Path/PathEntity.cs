/*
 * Steps through a fixed array of points with a cursor. A walker heads for GetPosition, calls
 * IncrementPathIndex on arrival and stops once IsFinished is true; past that, GetPosition would
 * index outside the array.
 */
namespace Voxmoor.Service.Path;

public class PathEntity(IPathPoint[] arrayOfPathPoint) : IPathEntity
{
    public int CurrentPathIndex { get; set; }
    public int PathLength { get; } = arrayOfPathPoint.Length;
    public IPathPoint[] Points { get; } = arrayOfPathPoint;
    public IPathPoint? FinalPathPoint => PathLength < 1 ? null : Points[PathLength - 1];
    public bool IsFinished => CurrentPathIndex >= PathLength;

    public IPathPoint GetPathPointFromIndex(int index) => Points[index];

    public void IncrementPathIndex() => CurrentPathIndex++;

    public Vector3 GetVectorFromIndex(float entityWidth, int index)
    {
        // A width of 0.6 gives 0.8, so a point at x 4 leads to 4.8.
        var half = (entityWidth + 1) * 0.5f;
        var point = Points[index];
        return new Vector3(point.X + half, point.Y, point.Z + half);
    }

    public Vector3 GetPosition(float entityWidth) => GetVectorFromIndex(entityWidth, CurrentPathIndex);

    /// <summary>
    /// The casts drop the fraction, so 4.8 matches a point at 4. An empty path matches no place.
    /// </summary>
    public bool IsDestinationSame(Vector3 vec3) =>
        FinalPathPoint is { } last && last.X == (int)vec3.X && last.Z == (int)vec3.Z;

    /// <summary>
    /// Lengths are compared first, because Zip stops at the shorter path and would accept a mere
    /// beginning.
    /// </summary>
    public bool IsSamePath(IPathEntity? pathEntity) =>
        pathEntity != null && pathEntity.PathLength == PathLength &&
        Points.Zip(pathEntity.Points).All(pair => (pair.First.X, pair.First.Y, pair.First.Z) == (pair.Second.X, pair.Second.Y, pair.Second.Z));
}
