namespace Voxmoor.Model.Common;

/// <summary>The block that a ray has met.</summary>
public record struct RaycastBlockInfo(Vector3i BlockPosition, Vector3 HitPoint, float HitDistance, CardinalDirections Side);
