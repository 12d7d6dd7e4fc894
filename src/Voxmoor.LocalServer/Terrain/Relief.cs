namespace Voxmoor.LocalServer.Terrain;

/// <summary>Height and biome of a chunk's 256 places: what trees and buildings of neighbouring chunks must know too.</summary>
internal sealed class Relief
{
    public readonly short[] Heights = new short[256];
    public readonly Biome[] Biomes = new Biome[256];

    /// <summary>How much the land rises or falls within one step.</summary>
    public readonly byte[] Slopes = new byte[256];

    public Relief(Shape shape, int minX, int minZ)
    {
        Span<float> wide = stackalloc float[18 * 18];
        for (var x = 0; x < 18; x++)
        {
            for (var z = 0; z < 18; z++)
                wide[(x * 18) + z] = shape.HeightAt(minX + x - 1, minZ + z - 1);
        }

        for (var x = 0; x < 16; x++)
        {
            for (var z = 0; z < 16; z++)
            {
                var middle = ((x + 1) * 18) + z + 1;
                var height = wide[middle];
                var slope = MathF.Max(MathF.Abs(wide[middle + 1] - wide[middle - 1]), MathF.Abs(wide[middle + 18] - wide[middle - 18])) / 2;
                Heights[(x << 4) | z] = (short)height;
                Slopes[(x << 4) | z] = (byte)MathF.Min(255, slope * 10);
                Biomes[(x << 4) | z] = shape.BiomeAt(minX + x, minZ + z, height);
            }
        }
    }
}
