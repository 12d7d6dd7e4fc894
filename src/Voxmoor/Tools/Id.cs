namespace Voxmoor.Tools;

/// <summary>Numbers that are unique in this run and don't repeat those of earlier runs.</summary>
public static class Id
{
    private static long _id = DateTime.Now.Ticks;

    public static long Next() => Interlocked.Increment(ref _id);
}
