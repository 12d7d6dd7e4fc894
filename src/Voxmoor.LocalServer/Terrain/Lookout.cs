/*
 * Chooses the arrival site and its yaw by scoring places on the terrain that a Shape describes.
 * Find samples heights into a grid around the origin, then rates the inner points in 16
 * directions: View judges the outlook, Bumps the ground nearby. FindLevel uses no grid; it asks
 * the Shape directly and takes the chunk middle with the lowest sum of penalties.
 */
using Voxmoor.LocalServer.World;

namespace Voxmoor.LocalServer.Terrain;

/// <summary>Finds the place to arrive at: dry, open and level ground with water before it and hills behind the water.</summary>
internal static class Lookout
{
    private const int Step = 4;
    private const int Wide = 96;
    private const int Directions = 16;

    public static Site Find(Shape shape)
    {
        var heights = new float[Wide * Wide];
        // Each i fills its own row, so no lock is needed, but HeightAt runs on several threads at
        // once.
        Parallel.For(0, Wide, i =>
        {
            for (var j = 0; j < Wide; j++)
                heights[(i * Wide) + j] = shape.HeightAt((i - (Wide / 2)) * Step, (j - (Wide / 2)) * Step);
        });

        // Stays the answer if no point has a fitting height.
        var best = new Site(0, (int)shape.HeightAt(0, 0) + 1, 0, 0);
        var bestScore = float.MinValue;
        // The margin of 24 keeps View, which reaches 22 points out, inside the array.
        for (var i = 24; i < Wide - 24; i++)
        {
            for (var j = 24; j < Wide - 24; j++)
            {
                var height = heights[(i * Wide) + j];
                if (height is < 65.5f or > 78)
                    continue;
                var bumps = Bumps(heights, i, j, height);
                int x = (i - (Wide / 2)) * Step, z = (j - (Wide / 2)) * Step;
                var biome = shape.BiomeAt(x, z, height);
                var mood = biome switch { Biome.Plains => 9f, Biome.Forest => 4f, Biome.Savanna => 0f, _ => -12f };
                for (var direction = 0; direction < Directions; direction++)
                {
                    var score = View(heights, i, j, height, direction) + mood - (bumps * 3) - ((MathF.Abs(x) + MathF.Abs(z)) * 0.02f);
                    // On a tie the earlier point wins, so the result is repeatable.
                    if (score <= bestScore)
                        continue;
                    bestScore = score;
                    // Direction 4 gives yaw 90, towards positive x, matching the sine and cosine
                    // in View.
                    best = new Site(x, (int)height + 1, z, direction * 360f / Directions);
                }
            }
        }

        return best;
    }

    /// <summary>The middle of the most level chunk on dry land, for a game in which players start far apart and see each other.</summary>
    public static Site FindLevel(Shape shape)
    {
        const int chunks = 14, reach = 24;
        var middles = from i in Enumerable.Range(-chunks, 2 * chunks) from j in Enumerable.Range(-chunks, 2 * chunks) select (X: (i * 16) + 8, Z: (j * 16) + 8);
        var (x, z) = middles.MinBy(middle => Roughness(middle.X, middle.Z));
        return new Site(x, (int)shape.HeightAt(x, z) + 1, z, 0);

        float Roughness(int x, int z)
        {
            var height = shape.HeightAt(x, z);
            // Other biomes are not ruled out: 30 weighs as much as 1.2 blocks of unevenness at
            // each of the 25 samples.
            var sum = shape.BiomeAt(x, z, height) == Biome.Plains ? 0 : 30f;
            for (var dx = -reach; dx <= reach; dx += reach / 2)
            {
                for (var dz = -reach; dz <= reach; dz += reach / 2)
                    sum += shape.HeightAt(x + dx, z + dz) is var there && there < Shape.SeaLevel + 1 ? 20 : MathF.Abs(there - height);
            }

            return sum;
        }
    }

    /// <summary>
    /// The largest height difference within 8 blocks, so a single ledge counts in full.
    /// </summary>
    private static float Bumps(float[] heights, int i, int j, float height)
    {
        float worst = 0;
        for (var di = -2; di <= 2; di++)
        {
            for (var dj = -2; dj <= 2; dj++)
                worst = MathF.Max(worst, MathF.Abs(heights[((i + di) * Wide) + j + dj] - height));
        }

        return worst;
    }

    /// <summary>Looks along three rays side by side: water from 12 to 60 blocks, high ground beyond, nothing in the way.</summary>
    private static float View(float[] heights, int i, int j, float height, int direction)
    {
        float score = 0;
        for (var ray = -1; ray <= 1; ray++)
        {
            var angle = (direction + (ray * 0.9f)) * MathF.Tau / Directions;
            float dx = MathF.Sin(angle), dz = MathF.Cos(angle), highest = 0;
            float eye = height + 2.5f, horizon = float.MinValue;
            var water = 0;
            for (var step = 1; step <= 22; step++)
            {
                var there = heights[((i + (int)MathF.Round(dx * step)) * Wide) + j + (int)MathF.Round(dz * step)];
                // One rise within 16 blocks spoils the whole direction, whatever the other rays
                // see.
                if (step <= 4 && there > height + 1.5f)
                    return -50;
                var isWater = there < Shape.SeaLevel - 0.5f;
                // Slope of the line of sight, taken to the water's surface, not its bed. With the
                // eye at 70, ground at 66 gives -2 at step 2 but -0.5 at step 8, so the farther
                // point shows.
                var rise = (MathF.Max(there, Shape.SeaLevel) - eye) / step;
                if (rise < horizon)
                    continue;
                // In sight: nothing before it stands higher.
                horizon = rise;
                if (isWater && step <= 16)
                    water++;
                if (step >= 6 && !isWater)
                    highest = MathF.Max(highest, there);
            }
            // Both parts are capped, at 15 and 14.4, so neither a wide sea nor a huge mountain
            // wins alone.
            score += (Math.Min(water, 6) * 2.5f) + (Math.Clamp(highest - height, 0, 24) * 0.6f);
        }
        return score;
    }
}
