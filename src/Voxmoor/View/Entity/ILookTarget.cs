namespace Voxmoor.View.Entity;

/// <summary>Something that traders and mobs turn their heads to.</summary>
public interface ILookTarget
{
    Vector3 LookTargetPosition { get; }
    Quaternion LookTargetRotation { get; }
}
