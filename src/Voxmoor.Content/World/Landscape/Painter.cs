/*
 * Paint sends four rays through each pixel and averages what Look returns. Look asks Ray.Cast for
 * the nearest hit: a miss gives Sky, water calls Look again for its mirror image, and other
 * surfaces add up sky light, sun and lamps. Haze then blends the result towards the sky. Rows run
 * in parallel and share the scene and mood, so nothing called from here may change them.
 */
using System.Numerics;
using Voxmoor.Content.Drawing;

namespace Voxmoor.Content.World.Landscape;

/// <summary>
/// Paints a scene from the game's own tiles by following a ray through every pixel: long shadows, water that mirrors the
/// hills, haze in the distance.
/// </summary>
internal sealed class Painter(VoxelScene scene, Mood mood)
{
    /// <param name="ahead">Where the picture's middle looks.</param>
    /// <param name="wide">Half the picture's width, one block away.</param>
    public Tile Paint(int width, int height, Vector3 eye, Vector3 ahead, float wide)
    {
        ahead = Vector3.Normalize(ahead);
        // The eye must not look straight up or down: the cross product would be zero and could not
        // be normalised.
        Vector3 right = Vector3.Normalize(Vector3.Cross(Vector3.UnitY, ahead)), up = Vector3.Cross(ahead, right);
        // Each row writes only its own slots, so the threads need no lock; the tile is filled
        // after all are done.
        var colors = new Rgba[width * height];
        Parallel.For(0, height, y =>
        {
            for (int x = 0; x < width; x++)
            {
                Vector3 sum = default;
                for (int i = 0; i < 4; i++)
                {
                    // The four samples sit at 0.25 and 0.75 of the pixel both ways. Both results
                    // run from -1 to 1, and b is turned round because rows count downwards.
                    float a = (x + 0.25f + i % 2 * 0.5f) / width * 2 - 1, b = 1 - (y + 0.25f + i / 2 * 0.5f) / height * 2;
                    sum += Look(eye, Vector3.Normalize(ahead + right * a * wide + up * b * wide * height / width), true);
                }
                sum = Vector3.Clamp(sum / 4, Vector3.Zero, Vector3.One) * 255;
                colors[y * width + x] = new Rgba(Rgba.Byte(sum.X), Rgba.Byte(sum.Y), Rgba.Byte(sum.Z));
            }
        });
        return Tile.Sprite(width, height).Each((x, y, _) => colors[y * width + x]);
    }

    private Vector3 Look(Vector3 from, Vector3 way, bool mirrors)
    {
        if (Ray.Cast(scene, from, way, !mirrors) is not { } hit)
            return Sky(way);
        Vector3 color;
        if (hit.Shape == VoxelShape.Water)
        {
            // Small waves bend what is mirrored; the steeper the look, the more of the water itself is seen.
            Vector3 at = hit.Point;
            float ripple = MathF.Sin(at.X * 2.1f + MathF.Sin(at.Z * 1.7f) * 1.3f) * 0.018f + MathF.Sin(at.Z * 5.3f + at.X) * 0.01f;
            Vector3 back = Vector3.Normalize(new Vector3(way.X + ripple, -way.Y, way.Z + ripple));
            // Looking straight down mirrors 0.3, a flat look nearly 0.95; at a way.Y of -0.5 it is
            // about 0.38.
            float mirror = 0.3f + 0.65f * MathF.Pow(1 - MathF.Min(1, -way.Y), 3);
            // The mirrored ray starts a little above the water, clear of the surface it leaves.
            color = Vector3.Lerp(new Vector3(0.13f, 0.36f, 0.55f), Look(at + new Vector3(0, 0.02f, 0), back, false), mirror);
        }
        else
        {
            Vector3 texel = new Vector3(hit.Color.R, hit.Color.G, hit.Color.B) / 255;
            // Crossed shapes get a fixed share of sun, whichever way their normal points.
            float facing = hit.Shape == VoxelShape.Cross ? 0.7f : MathF.Max(0, Vector3.Dot(hit.Normal, mood.Sun));
            // Faces turned from the sun skip the shadow ray. The small step along the normal keeps
            // a face from shading itself.
            bool lit = facing > 0 && Ray.Cast(scene, hit.Point + hit.Normal * 0.01f, mood.Sun, true) == null;
            float open = hit.Normal.Y > 0 ? 1 : hit.Normal.Y < 0 ? 0.55f : 0.82f;
            color = hit.Glows
                ? texel * new Vector3(1.15f, 1, 0.75f)
                : texel * (mood.SkyLight * open * Corner(hit) + (lit ? mood.SunLight * facing * 0.85f : Vector3.Zero) + Lamps(hit));
        }
        // With a haze of 95, a hit at 107 blocks is 63 percent haze.
        float haze = 1 - MathF.Exp(-MathF.Max(0, hit.Distance - 12) / mood.Haze);
        return Vector3.Lerp(color, Sky(Vector3.Normalize(way with { Y = 0.05f })), haze);
    }

    private Vector3 Lamps(Ray.Hit hit)
    {
        Vector3 sum = default;
        foreach ((Vector3 place, Vector3 color, float reach) in scene.Lamps)
        {
            Vector3 way = place - hit.Point;
            // Fades to nothing at the lamp's reach; squared below, so half way leaves a quarter. A
            // face turned away still keeps 45 percent of that.
            float far = way.Length(), near = MathF.Max(0, 1 - far / reach);
            if (near > 0)
                sum += color * (near * near * (0.45f + 0.55f * MathF.Max(0, Vector3.Dot(way / MathF.Max(far, 0.01f), hit.Normal))));
        }
        return sum;
    }

    private Vector3 Sky(Vector3 way)
    {
        Vector3 color = Vector3.Lerp(mood.Horizon, mood.Zenith, 1 - MathF.Exp(-MathF.Max(0, way.Y) * 4.5f));
        if (mood.IsNight)
        {
            // The larger of the two distances makes the moon a square. The opposite direction has
            // the same ratios, hence the test of way.Z.
            float moon = MathF.Max(MathF.Abs(way.X / way.Z - 0.42f), MathF.Abs(way.Y / way.Z - 0.46f));
            if (way.Z > 0 && moon < 0.045f)
                return new Vector3(0.92f, 0.94f, 1);
            // Directions fall into small cells and each cell has one fixed draw, so stars stay in
            // place from ray to ray.
            int a = (int)MathF.Floor(way.X / (MathF.Abs(way.Z) + 0.2f) * 90), b = (int)MathF.Floor(way.Y / (MathF.Abs(way.Z) + 0.2f) * 90);
            return way.Y > 0.05f && Dice.At(73, a, b) > 0.992f ? new Vector3(0.8f, 0.84f, 1) : color;
        }
        color += new Vector3(0.5f, 0.32f, 0.1f) * MathF.Pow(MathF.Max(0, Vector3.Dot(way, mood.Sun)), 6);
        // Leaves before the divisions by way.Y, which would run away near the horizon.
        if (way.Y <= 0.02f || !mood.HasClouds)
            return color;
        // Flat clouds on a grid, as the game has them.
        float u = way.X / way.Y * 6 + 40, v = way.Z / way.Y * 6 + 40;
        // Large and small cells are added, so that clouds get ragged, blocky edges.
        float cloud = Dice.At(71, (int)(u / 5), (int)(v / 4)) * 0.7f + Dice.At(72, (int)(u / 2), (int)(v / 2)) * 0.5f;
        // Clouds fade in above 0.09, are strongest from about 0.22 to 0.42 and are gone at 0.62.
        return way.Y > 0.09f && cloud > 0.78f
            ? Vector3.Lerp(color, new Vector3(1, 0.97f, 0.93f), MathF.Min(0.75f, (way.Y - 0.09f) * 6) * Math.Clamp((0.62f - way.Y) * 5, 0, 1))
            : color;
    }

    /// <summary>Corners between blocks get less of the sky.</summary>
    private float Corner(Ray.Hit hit)
    {
        if (hit.Shape != VoxelShape.Cube)
            return 1;
        // Half a block out from the face, in the middle layer of the cell before it.
        Vector3 cell = hit.Point + hit.Normal * 0.5f;
        float dark = 0;
        foreach (Vector3 side in new[] { Vector3.UnitX, -Vector3.UnitX, Vector3.UnitY, -Vector3.UnitY, Vector3.UnitZ, -Vector3.UnitZ })
        {
            if (Vector3.Dot(side, hit.Normal) != 0)
                continue;
            Vector3 next = cell + side * 0.5f;
            if (!scene.IsSolid((int)MathF.Floor(next.X), (int)MathF.Floor(next.Y), (int)MathF.Floor(next.Z)))
                continue;
            float along = Vector3.Dot(cell, Vector3.Abs(side));
            // How far the point is from the solid neighbour: at 3.8 towards larger x the gap is
            // 0.2, so dark is 0.3 and 73 percent of the sky light stays.
            float gap = side.X + side.Y + side.Z > 0 ? MathF.Ceiling(along) - along : along - MathF.Floor(along);
            // The nearest wall counts alone, so the result never falls below 0.55.
            dark = MathF.Max(dark, 0.5f - gap);
        }
        return 1 - dark * 0.9f;
    }
}
