namespace Voxmoor.Service.Path;

/// <summary>The points that a search still has to look at, the one nearest to the target first.</summary>
public interface IPath
{
    int Count { get; set; }
    bool IsPathEmpty { get; }

    PathPoint AddPoint(PathPoint pathPoint);

    void ChangeDistance(PathPoint pathPoint, float distance);

    PathPoint? Dequeue();

    void ClearPath();
}
