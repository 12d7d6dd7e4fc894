using System.Numerics;
using Voxmoor.Content.Drawing;
using Voxmoor.Data.Bodies;

namespace Voxmoor.Content.Mobs;

/// <summary>
/// The skin of a body, painted where it lies on the body: patches and shades go on around all corners. Parts are named by the
/// body's plan, several between blanks; "*" is everything. Places on a side are counted from its upper left corner as one looks
/// at it.
/// </summary>
public sealed class Hide
{
    /// <summary>Pixels for each texel, so that skins are as fine as blocks.</summary>
    public const int Fineness = 2;

    private readonly BodyBox[] _boxes;
    private readonly int _seed;

    public Hide(BodyPlan plan, int seed, string picture = "")
    {
        var (width, height) = plan.SizeOf(picture);
        Picture = Tile.Sprite(width * Fineness, height * Fineness);
        _boxes = [.. plan.Boxes.Where(box => box.Picture == picture && !box.Mirrored)];
        _seed = seed;
    }

    public Tile Picture { get; }

    /// <summary>Fur, skin or cloth: lighter above, darker below.</summary>
    public Hide Coat(string parts, Ramp ramp, float rough = 1) => Each(parts, (at, side, box, _) => ramp[Tone(at, side, box, rough)]);

    public Hide Coat(string parts, int rgb, float rough = 1, float contrast = 1) => Coat(parts, Ramp.Of(rgb, contrast), rough);

    /// <summary>Another colour wherever the body is so.</summary>
    public Hide Where(string parts, Func<Vector3, bool> where, Ramp ramp, float rough = 1) =>
        Each(parts, (at, side, box, old) => where(at) ? ramp[Tone(at, side, box, rough)] : old);

    public Hide Where(string parts, Func<Vector3, bool> where, int rgb, float rough = 1) => Where(parts, where, Ramp.Of(rgb), rough);

    /// <summary>Irregular patches that go around corners.</summary>
    /// <param name="size">In texels.</param>
    public Hide Patches(string parts, int rgb, float size, float share, int salt = 0) =>
        Where(parts, at => Noise(_seed + salt * 31, at / size) > 1 - share, Ramp.Of(rgb));

    public Hide Rect(string part, BodySide side, int x, int y, int width, int height, Rgba color)
    {
        foreach (var box in Named(part))
        {
            var place = box.TextureOf(side);
            for (int j = Math.Max(0, y); j < Math.Min(y + height, place.Height * Fineness); j++)
            {
                for (int i = Math.Max(0, x); i < Math.Min(x + width, place.Width * Fineness); i++)
                    Picture[place.X * Fineness + i, place.Y * Fineness + j] = color;
            }
        }

        return this;
    }

    public Hide Rect(string part, BodySide side, int x, int y, int width, int height, int rgb) => Rect(part, side, x, y, width, height, Rgba.Hex(rgb));

    /// <summary>The same on the left and the right of the front.</summary>
    public Hide Both(string part, int x, int y, int width, int height, int rgb)
    {
        int all = Named(part).First().Width * Fineness;
        return Rect(part, BodySide.Front, x, y, width, height, rgb).Rect(part, BodySide.Front, all - x - width, y, width, height, rgb);
    }

    /// <summary>Large dark eyes with a light in them.</summary>
    public Hide Eyes(string part, int x, int y, int iris = 0x1E1820, int width = 2, int height = 3, int white = -1)
    {
        int all = Named(part).First().Width * Fineness;
        if (white >= 0)
            Both(part, x - 1, y, width + 1, height, white);
        Both(part, x, y, width, height, iris);
        return Rect(part, BodySide.Front, x, y, 1, 1, 0xFFFFFF).Rect(part, BodySide.Front, all - x - width, y, 1, 1, 0xFFFFFF);
    }

    /// <summary>Eyes around the edges of the face, for those whose muzzle covers its middle.</summary>
    /// <param name="lid">Hides their upper half.</param>
    /// <param name="slit">A flat pupil in light eyes.</param>
    public Hide WideEyes(string part, int y, int height, int iris, int lid = -1, int slit = -1)
    {
        const int around = 3;
        int front = Named(part).First().Depth * Fineness - around;
        void Band(int top, int rows, int rgb) =>
            Both(part, 0, top, 2, rows, rgb).Rect(part, BodySide.Right, front, top, around, rows, rgb).Rect(part, BodySide.Left, 0, top, around, rows, rgb);
        Band(y, height, iris);
        if (slit >= 0)
            Band(y + 1, 1, slit);
        else
            Rect(part, BodySide.Right, front + 1, y + height / 2, 1, 1, 0xFFFFFF).Rect(part, BodySide.Left, around - 2, y + height / 2, 1, 1, 0xFFFFFF);
        if (lid >= 0)
            Band(y, height / 2, lid);
        return this;
    }

    public Hide Stamp(string part, BodySide side, int x, int y, Ramp digits, string art, Ramp? letters = null)
    {
        foreach (var box in Named(part))
            Picture.Stamp(box.TextureOf(side).X * Fineness + x, box.TextureOf(side).Y * Fineness + y, digits, art, letters);
        return this;
    }

    public Hide Clear(string parts, Func<Vector3, BodySide, bool> where) => Each(parts, (at, side, _, old) => where(at, side) ? Rgba.Clear : old);

    public Hide Each(string parts, Func<Vector3, BodySide, BodyBox, Rgba, Rgba> paint)
    {
        foreach (var box in Named(parts))
        {
            foreach (BodySide side in Enum.GetValues<BodySide>())
            {
                var place = box.TextureOf(side);
                int width = place.Width * Fineness, height = place.Height * Fineness;
                for (int y = 0; y < height; y++)
                {
                    for (int x = 0; x < width; x++)
                    {
                        int px = place.X * Fineness + x, py = place.Y * Fineness + y;
                        Picture[px, py] = paint(box.PointOf(side, (x + 0.5f) / width, (y + 0.5f) / height), side, box, Picture[px, py]);
                    }
                }
            }
        }

        return this;
    }

    /// <summary>For bodies whose eyes shine in the dark: the picture's alpha tells what does.</summary>
    public Hide ShinesWhere(Func<Rgba, bool> shines)
    {
        Picture.Each((_, _, c) => c.WithAlpha(shines(c) ? 255 : 0));
        return this;
    }

    /// <summary>Soft hills between 0 and 1 in space.</summary>
    public static float Noise(int seed, Vector3 p)
    {
        var cell = new Vector3(MathF.Floor(p.X), MathF.Floor(p.Y), MathF.Floor(p.Z));
        Vector3 t = p - cell;
        t = t * t * (new Vector3(3) - 2 * t);
        float Corner(int x, int y, int z) => Dice.At(seed + (int)(cell.Z + z) * 7919, (int)cell.X + x, (int)cell.Y + y);
        float Row(int y, int z) => Corner(0, y, z) + (Corner(1, y, z) - Corner(0, y, z)) * t.X;
        float Plane(int z) => Row(0, z) + (Row(1, z) - Row(0, z)) * t.Y;
        return Plane(0) + (Plane(1) - Plane(0)) * t.Z;
    }

    private float Tone(Vector3 at, BodySide side, BodyBox box, float rough)
    {
        float grain = (Dice.At(_seed + (int)MathF.Floor(at.Z + 500), (int)MathF.Floor(at.X + 500), (int)MathF.Floor(at.Y * 0.7f + 500)) - 0.5f) * 1.7f * rough;
        float fine = (Dice.At(_seed + 5 + (int)(at.Z * 2 + 900), (int)(at.X * 2 + 900), (int)(at.Y * 2 + 900)) - 0.5f) * 0.7f * rough;
        float high = side is BodySide.Top ? 0.7f : side is BodySide.Bottom ? -1.1f : (at.Y - box.Center.Y) / Math.Max(2, box.Size.Y) * 1.5f;
        return Ramp.Middle + grain + fine + high;
    }

    private IEnumerable<BodyBox> Named(string parts) => parts == "*" ? _boxes : _boxes.Where(box => parts.Split(' ').Contains(box.Part));
}
