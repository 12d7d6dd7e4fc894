using System.Runtime.CompilerServices;

namespace Voxmoor.LocalServer.Terrain;

/// <summary>
/// The land before anything grows on it: how high it is and which climate it has, as functions of the place alone,
/// so that every chunk can be made on its own and still fits its neighbours.
/// </summary>
internal sealed class Shape(long seed)
{
    /// <summary>The first free height above open water.</summary>
    public const int SeaLevel = 63;

    /// <summary>The map reaches this far from its middle; it ends in the sea.</summary>
    public const int Reach = 512;

    private const float High = 100, Limit = 119;

    private readonly Noise _warp = new(seed ^ 0x11);
    private readonly Noise _land = new(seed ^ 0x22);
    private readonly Noise _hills = new(seed ^ 0x33);
    private readonly Noise _mountains = new(seed ^ 0x44);
    private readonly Noise _river = new(seed ^ 0x55);
    private readonly Noise _warmth = new(seed ^ 0x66);
    private readonly Noise _damp = new(seed ^ 0x77);
    private readonly Noise _lakes = new(seed ^ 0x88);

    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    public float HeightAt(int blockX, int blockZ)
    {
        float x = blockX + (10 * _warp.At(blockX / 53f, blockZ / 53f));
        float z = blockZ + (10 * _warp.At((blockX / 53f) + 91, (blockZ / 53f) - 37));

        // A rounded square with a ragged outline: the coast must not follow the map's border.
        float ex = x / Reach, ez = z / Reach;
        var edge = MathF.Sqrt(MathF.Sqrt((ex * ex * ex * ex) + (ez * ez * ez * ez))) + (0.16f * _warp.Layers(x / 190f, z / 190f, 3));
        var land = (1.3f * _land.Layers(x / 330f, z / 330f, 3)) + 0.28f - (1.7f * Step(0.66f, 0.93f, edge));
        land -= Step(0.93f, 0.99f, MathF.Max(MathF.Abs(blockX), MathF.Abs(blockZ)) / Reach);
        // The middle, where players arrive, is never open sea.
        land += 0.3f * (1 - Step(0.05f, 0.3f, edge));

        var height = Base(land);
        var inland = Step(0.02f, 0.3f, land);
        var rough = Step(-0.5f, 0.6f, _hills.At((x / 240f) + 7, z / 240f));
        height += inland * (2f + (11 * rough)) * (_hills.Layers(x / 95f, z / 95f, 4) + 0.25f);

        // Rivers wind along the zero line of a noise. Mountains keep away from them: valleys are there to be walked.
        var river = MathF.Abs(_river.Layers(x / 290f, z / 290f, 2));
        var range = Step(0.03f, 0.36f, river) * Step(-0.05f, 0.75f, _mountains.At(x / 250f, z / 250f)) * Step(0.1f, 0.42f, land);
        if (range > 0)
        {
            var ridge = 1 - MathF.Abs(_mountains.Layers((x / 170f) + 300, z / 170f, 4) * 1.4f);
            height += range * (4 + (54 * ridge * ridge));
        }

        var lake = _lakes.At(x / 85f, z / 85f);
        if (lake < -0.25f)
            height = Mix(height, MathF.Min(height, 57.5f), Step(-0.25f, -0.72f, lake) * (1 - Step(0, 0.5f, range)));

        const float reach = 0.17f;
        if (river < reach && land > -0.15f)
        {
            var bed = Step(0.02f, 0.045f, river);
            var valley = Mix(58.5f, 64.2f, bed);
            height = Mix(MathF.Min(height, valley), height, Step(0.045f, reach, river) * bed);
        }
        // Near the limit heights lean towards it: no summit is cut off.
        if (height > High)
            height = Limit - ((Limit - High) * MathF.Exp((High - height) / (Limit - High)));
        return MathF.Max(height, 34);
    }

    public Biome BiomeAt(int x, int z, float height)
    {
        var warmth = 0.5f + (0.95f * _warmth.Layers(x / 300f, z / 300f, 2));
        var damp = 0.5f + (0.95f * _damp.Layers(x / 260f, z / 260f, 2));
        // Mild land around the middle: players arrive among meadows and woods.
        var middle = 1 - Step(60, 190, MathF.Sqrt(((float)x * x) + ((float)z * z)));
        warmth = Mix(warmth, 0.53f, middle);
        damp = Mix(damp, Math.Clamp(damp, 0.3f, 0.7f), middle);
        warmth -= MathF.Max(0, height - 84) * 0.012f;

        return warmth switch
        {
            < 0.2f => damp < 0.5f ? Biome.IcePlains : Biome.ColdTaiga,
            < 0.37f => Biome.Taiga,
            < 0.68f => damp switch
            {
                < 0.47f => Biome.Plains,
                < 0.68f => Biome.Forest,
                _ => height < 68 ? Biome.Swamp : Biome.ForestHills,
            },
            _ => damp switch { < 0.42f => Biome.Desert, < 0.6f => Biome.Savanna, _ => Biome.Jungle },
        };
    }

    public static float Step(float from, float to, float value)
    {
        var t = Math.Clamp((value - from) / (to - from), 0, 1);
        return t * t * (3 - (2 * t));
    }

    public static float Mix(float a, float b, float part) => a + ((b - a) * part);

    private static readonly (float Land, float Height)[] Profile =
        [(-1.5f, 38), (-0.5f, 46), (-0.16f, 56), (-0.03f, 61.5f), (0.03f, 64), (0.14f, 66), (0.5f, 72), (1.4f, 80)];

    private static float Base(float land)
    {
        for (var i = 1; i < Profile.Length; i++)
        {
            var (from, low) = Profile[i - 1];
            var (to, high) = Profile[i];
            if (land < to)
                return Mix(low, high, Math.Clamp((land - from) / (to - from), 0, 1));
        }
        return Profile[^1].Height;
    }
}
