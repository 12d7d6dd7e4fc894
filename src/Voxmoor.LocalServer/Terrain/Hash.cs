namespace Voxmoor.LocalServer.Terrain;

/// <summary>Repeatable chance: a value that depends on the seed and a place only.</summary>
internal static class Hash
{
    public static ulong Next(ref ulong state)
    {
        state += 0x9E3779B97F4A7C15;
        var z = state;
        z = (z ^ (z >> 30)) * 0xBF58476D1CE4E5B9;
        z = (z ^ (z >> 27)) * 0x94D049BB133111EB;
        return z ^ (z >> 31);
    }

    public static ulong Of(long seed, int x, int z, int salt = 0)
    {
        var state = (ulong)seed ^ ((ulong)(uint)x << 32) ^ (uint)z ^ ((ulong)(uint)salt * 0xD6E8FEB86659FD93);
        Next(ref state);
        return Next(ref state);
    }

    /// <summary>The place's chance from 0 to below 1.</summary>
    public static float Chance(long seed, int x, int z, int salt) => (Of(seed, x, z, salt) >> 40) / 16777216f;
}
