using System.Numerics;

namespace Voxmoor.Data.Blocks;

/// <summary>Plants stand beside the middle of their cells, so that they don't form rows.</summary>
public static class PlantShifts
{
    private const float Range = 0.5f;

    /// <summary>By the low four bits of a coordinate.</summary>
    private static readonly float[] Values = [.. Enumerable.Range(0, 16).Select(i => (float)Math.Round((i / 15.0 - 0.5) * Range, 2))];

    public static Vector3 At(int x, int z) => new(Values[x & 15], 0, Values[z & 15]);
}
