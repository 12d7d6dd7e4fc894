using System.Numerics;
using Voxmoor.Content.Blocks;
using Voxmoor.Content.Drawing;

namespace Voxmoor.Content.World.Landscape;

/// <summary>
/// Paints the valley from the game's own tiles by following a ray through every pixel: low sun, long shadows, a lake that
/// mirrors the hills, haze in the distance.
/// </summary>
public static class LandscapePicture
{
    private const int Width = 1280, Height = 720;

    private static readonly Vector3 Eye = new(31, 19.5f, 4);
    private static readonly Vector3 Sun = Vector3.Normalize(new Vector3(-0.75f, 0.55f, 0.12f));
    private static readonly Vector3 Zenith = new(0.36f, 0.58f, 0.95f), Horizon = new(1, 0.86f, 0.68f);
    private static readonly Vector3 SunLight = new(1.12f, 1f, 0.8f), SkyLight = new(0.56f, 0.62f, 0.78f);

    public static ContentFile File(PictureBook book) => new("Images/ProgressbarPicture.png", () => Paint(book).ToPng());

    private static Tile Paint(PictureBook book)
    {
        var valley = new Valley(name => Tints.Apply(name, book[name]));
        Vector3 ahead = Vector3.Normalize(new Vector3(0.33f, -0.2f, 1)), right = Vector3.Normalize(Vector3.Cross(Vector3.UnitY, ahead)), up = Vector3.Cross(ahead, right);
        var colors = new Rgba[Width * Height];
        Parallel.For(0, Height, y =>
        {
            for (int x = 0; x < Width; x++)
            {
                Vector3 sum = default;
                for (int i = 0; i < 4; i++)
                {
                    float a = (x + 0.25f + i % 2 * 0.5f) / Width * 2 - 1, b = 1 - (y + 0.25f + i / 2 * 0.5f) / Height * 2;
                    sum += Look(valley, Eye, Vector3.Normalize(ahead + right * a * 0.95f + up * b * 0.95f * Height / Width), true);
                }
                sum = Vector3.Clamp(sum / 4, Vector3.Zero, Vector3.One) * 255;
                colors[y * Width + x] = new Rgba(Rgba.Byte(sum.X), Rgba.Byte(sum.Y), Rgba.Byte(sum.Z));
            }
        });
        return Tile.Sprite(Width, Height).Each((x, y, _) => colors[y * Width + x]);
    }

    private static Vector3 Look(Valley valley, Vector3 from, Vector3 way, bool mirrors)
    {
        if (Ray.Cast(valley, from, way, !mirrors) is not { } hit) return Sky(way);
        Vector3 color;
        if (hit.Voxel.Shape == VoxelShape.Water)
        {
            // Small waves bend what is mirrored; the steeper the look, the more of the water itself is seen.
            Vector3 at = hit.Point;
            float ripple = MathF.Sin(at.X * 2.1f + MathF.Sin(at.Z * 1.7f) * 1.3f) * 0.018f + MathF.Sin(at.Z * 5.3f + at.X) * 0.01f;
            Vector3 back = Vector3.Normalize(new Vector3(way.X + ripple, -way.Y, way.Z + ripple));
            float mirror = 0.3f + 0.65f * MathF.Pow(1 - MathF.Min(1, -way.Y), 3);
            color = Vector3.Lerp(new Vector3(0.13f, 0.36f, 0.55f), Look(valley, at + new Vector3(0, 0.02f, 0), back, false), mirror);
        }
        else
        {
            Vector3 texel = new Vector3(hit.Color.R, hit.Color.G, hit.Color.B) / 255;
            float facing = hit.Voxel.Shape == VoxelShape.Cross ? 0.7f : MathF.Max(0, Vector3.Dot(hit.Normal, Sun));
            bool lit = facing > 0 && Ray.Cast(valley, hit.Point + hit.Normal * 0.01f, Sun, true) is null;
            float open = hit.Normal.Y > 0 ? 1 : hit.Normal.Y < 0 ? 0.55f : 0.82f;
            color = hit.Voxel.Glows ? texel * new Vector3(1.15f, 1, 0.75f) : texel * (SkyLight * open * Corner(valley, hit) + (lit ? SunLight * facing * 0.85f : Vector3.Zero));
        }
        float haze = 1 - MathF.Exp(-MathF.Max(0, hit.Distance - 12) / 95);
        return Vector3.Lerp(color, Sky(Vector3.Normalize(way with { Y = 0.05f })), haze);
    }

    private static Vector3 Sky(Vector3 way)
    {
        Vector3 color = Vector3.Lerp(Horizon, Zenith, 1 - MathF.Exp(-MathF.Max(0, way.Y) * 4.5f));
        color += new Vector3(0.5f, 0.32f, 0.1f) * MathF.Pow(MathF.Max(0, Vector3.Dot(way, Sun)), 6);
        if (way.Y <= 0.02f) return color;
        // Flat clouds on a grid, as the game has them.
        float u = way.X / way.Y * 6 + 40, v = way.Z / way.Y * 6 + 40;
        float cloud = Dice.At(71, (int)(u / 5), (int)(v / 4)) * 0.7f + Dice.At(72, (int)(u / 2), (int)(v / 2)) * 0.5f;
        return way.Y > 0.09f && cloud > 0.78f ? Vector3.Lerp(color, new Vector3(1, 0.97f, 0.93f), MathF.Min(0.75f, (way.Y - 0.09f) * 6)) : color;
    }

    /// <summary>Corners between blocks get less of the sky.</summary>
    private static float Corner(Valley valley, Ray.Hit hit)
    {
        if (hit.Voxel.Shape == VoxelShape.Cross) return 1;
        Vector3 cell = hit.Point + hit.Normal * 0.5f;
        float dark = 0;
        foreach (Vector3 side in new[] { Vector3.UnitX, -Vector3.UnitX, Vector3.UnitY, -Vector3.UnitY, Vector3.UnitZ, -Vector3.UnitZ })
        {
            if (Vector3.Dot(side, hit.Normal) != 0) continue;
            Vector3 next = cell + side * 0.5f;
            if (!valley.IsSolid((int)MathF.Floor(next.X), (int)MathF.Floor(next.Y), (int)MathF.Floor(next.Z))) continue;
            float along = Vector3.Dot(cell, Vector3.Abs(side));
            float gap = side.X + side.Y + side.Z > 0 ? MathF.Ceiling(along) - along : along - MathF.Floor(along);
            dark = MathF.Max(dark, 0.5f - gap);
        }
        return 1 - dark * 0.9f;
    }
}
