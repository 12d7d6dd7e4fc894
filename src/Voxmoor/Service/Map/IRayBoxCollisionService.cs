using Voxmoor.Model.Common;

namespace Voxmoor.Service.Map;

/// <summary>Meets blocks with rays. Directions have length 1. Main thread only.</summary>
public interface IRayBoxCollisionService
{
    /// <summary>Where a ray meets what stops bodies.</summary>
    Vector3? IntersectBlockCollisionBox(Ray ray, float distance);

    /// <summary>What a player points at. The side is left open.</summary>
    RaycastBlockInfo? IntersectBlockHighlightingBox(Ray ray, float distance);

    /// <summary>The same, but springs of water and lava stop the ray too.</summary>
    RaycastBlockInfo? IntersectBlockHighlightingBoxIncludingLiquids(Ray ray, float distance);

    /// <returns><see cref="float.MaxValue"/> when the ray misses the box, 0 when it starts inside.</returns>
    float RayBoxIntersection(Ray ray, Bounds box);

    float RayBoxIntersection(Ray ray, Vector3 center, Vector3 size);

    /// <summary>The side of a block on which a point lies.</summary>
    CardinalDirections GetBlockSide(Vector3 intersection, Vector3i targetPos);

    EnumBlockHalf GetHalfPartOfSide(Vector3 intersection);
}
