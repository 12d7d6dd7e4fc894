namespace Voxmoor.Service.Path;

/// <summary>A finished path that an entity walks point by point.</summary>
public interface IPathEntity
{
    int CurrentPathIndex { get; set; }
    int PathLength { get; }
    IPathPoint[] Points { get; }
    IPathPoint? FinalPathPoint { get; }
    bool IsFinished { get; }

    IPathPoint GetPathPointFromIndex(int index);

    void IncrementPathIndex();

    /// <summary>Where an entity of this width stands on a point.</summary>
    Vector3 GetVectorFromIndex(float entityWidth, int index);

    /// <summary>The same for the current point.</summary>
    Vector3 GetPosition(float entityWidth);

    /// <summary>Compares x and z only.</summary>
    bool IsDestinationSame(Vector3 vec3);

    bool IsSamePath(IPathEntity? pathEntity);
}
