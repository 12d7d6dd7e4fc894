namespace Voxmoor.Enums;

/// <summary>The rebuild that a chunklet waits for; the higher one wins.</summary>
public enum DirtyStatus
{
    None = 0,
    LightDirty = 1,
    Dirty = 2,
    PriorityDirty = 3,
}
