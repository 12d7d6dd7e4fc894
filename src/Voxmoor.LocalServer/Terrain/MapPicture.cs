namespace Voxmoor.LocalServer.Terrain;

/// <summary>
/// The land from above, a pixel for each block: its surface in colours, lit from the north-west, so that hills stand out.
/// What players built isn't on it.
/// </summary>
internal sealed class MapPicture(long seed)
{
    public const int Size = 2 * Shape.Reach;

    private readonly Shape _shape = new(seed);
    private readonly Noise _woods = new(seed ^ 0x3003);

    /// <summary>Red, green, blue and opacity of each block, row by row from the north-west.</summary>
    public byte[] Draw()
    {
        var pixels = new byte[Size * Size * 4];
        Parallel.For(0, Size / 16, row =>
        {
            for (var column = 0; column < Size / 16; column++)
                Draw(pixels, column * 16, row * 16);
        });
        return pixels;
    }

    private void Draw(byte[] pixels, int left, int bottom)
    {
        var (minX, minZ) = (left - Shape.Reach, bottom - Shape.Reach);
        var relief = new Relief(_shape, minX, minZ);
        for (var place = 0; place < 256; place++)
        {
            var (x, z) = (place >> 4, place & 15);
            var height = relief.Heights[place];
            var (red, green, blue) = height < Shape.SeaLevel - 1 ? Water(height) : Land(relief, place, minX + x, minZ + z);
            var light = height < Shape.SeaLevel - 1 ? 1 : Light(relief, x, z);
            var at = (((Size - 1 - bottom - z) * Size) + left + x) * 4;
            pixels[at] = (byte)Math.Min(255, red * light);
            pixels[at + 1] = (byte)Math.Min(255, green * light);
            pixels[at + 2] = (byte)Math.Min(255, blue * light);
            pixels[at + 3] = 255;
        }
    }

    private static (int Red, int Green, int Blue) Water(int height)
    {
        // In steps, like the depth lines of a drawn chart.
        var depth = Math.Min((Shape.SeaLevel - height) / 4, 5);
        return (62 - (depth * 6), 122 - (depth * 10), 190 - (depth * 11));
    }

    private (int Red, int Green, int Blue) Land(Relief relief, int place, int x, int z)
    {
        var (biome, height) = (relief.Biomes[place], relief.Heights[place]);
        if (biome != Biome.Desert && ((relief.Slopes[place] > 17 && height > 74) || height > 106))
            return (138, 136, 134);
        if (height <= Shape.SeaLevel && biome != Biome.Swamp)
            return (218, 204, 150);
        var grove = _woods.At(x / 52f, z / 52f);
        var isTree = Hash.Of(0, x >> 1, z >> 1, 5) % 100 < biome switch
        {
            Biome.Plains => grove > 0.32f ? 40ul : 2,
            Biome.Forest or Biome.ForestHills or Biome.Taiga or Biome.ColdTaiga => (ulong)Math.Clamp(45 + (grove * 50), 4, 90),
            Biome.Jungle => 75,
            Biome.Savanna or Biome.Swamp => 14,
            _ => 0,
        };
        return biome switch
        {
            Biome.Desert => (224, 210, 154),
            Biome.Savanna => isTree ? (118, 128, 52) : (176, 168, 86),
            Biome.Swamp => isTree ? (62, 82, 44) : (98, 112, 62),
            Biome.Jungle => isTree ? (40, 108, 28) : (78, 150, 46),
            Biome.Taiga => isTree ? (48, 84, 58) : (108, 146, 96),
            Biome.IcePlains or Biome.ColdTaiga => isTree ? (96, 126, 116) : (232, 240, 244),
            _ => isTree ? (62, 108, 40) : (124, 172, 74),
        };
    }

    private static float Light(Relief relief, int x, int z)
    {
        // The last row of a chunk has no neighbour here, so it takes the slope of the row before it.
        var (fromX, fromZ) = (Math.Max(x, 1), Math.Min(z, 14));
        var rise = relief.Heights[(fromX << 4) | fromZ] - relief.Heights[((fromX - 1) << 4) | (fromZ + 1)];
        return Math.Clamp(1 + (rise * 0.11f), 0.72f, 1.22f) * (0.9f + ((relief.Heights[(x << 4) | z] - Shape.SeaLevel) * 0.003f));
    }
}
