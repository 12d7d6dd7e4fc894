using Voxmoor.Data.Blocks;
using Voxmoor.Data.Entities;
using Voxmoor.LocalServer.Play.Rooms;

namespace Voxmoor.LocalServer.Play.Life;

/// <summary>A part of a map, between two corners.</summary>
internal readonly record struct Box(double MinX, double MinY, double MinZ, double MaxX, double MaxY, double MaxZ)
{
    /// <summary>What a body may overlap without being in it: clients tell places in hundredths.</summary>
    public const double Skin = 0.01;

    /// <summary>The width of a mere point. On the border of two cells it is in both, or things would fall through the world.</summary>
    private const double Point = 1e-6;

    /// <summary>What a body fills that stands there, without its skin: touching a wall or a floor is not being in it.</summary>
    public static Box Of(Place feet, BodySize body)
    {
        var reach = Math.Max(Point, (body.Width / 2) - Skin);
        return new Box(feet.X - reach, feet.Y + Skin, feet.Z - reach, feet.X + reach, feet.Y + Math.Max(Skin + Point, body.Height - Skin), feet.Z + reach);
    }

    /// <summary>A box of a cell, on the map.</summary>
    public static Box In(int x, int y, int z, SolidBox box) =>
        new(x + box.Min.X, y + box.Min.Y, z + box.Min.Z, x + box.Max.X, y + box.Max.Y, z + box.Max.Z);

    public bool Overlaps(in Box other) =>
        MinX < other.MaxX && MaxX > other.MinX && MinY < other.MaxY && MaxY > other.MinY && MinZ < other.MaxZ && MaxZ > other.MinZ;

    /// <summary>All that it passes on its way sideways.</summary>
    public Box Swept(double dx, double dz) =>
        new(MinX + Math.Min(dx, 0), MinY, MinZ + Math.Min(dz, 0), MaxX + Math.Max(dx, 0), MaxY, MaxZ + Math.Max(dz, 0));

    /// <summary>The share of a line that lies before this box; more than 1 when the line misses it.</summary>
    public double Entry(Place from, Place to)
    {
        var (entry, exit) = (0.0, 1.0);
        return Cut(from.X, to.X, MinX, MaxX) && Cut(from.Y, to.Y, MinY, MaxY) && Cut(from.Z, to.Z, MinZ, MaxZ) ? entry : 2;

        bool Cut(double start, double end, double min, double max)
        {
            var way = end - start;
            if (way == 0)
                return start > min && start < max;
            var (a, b) = ((min - start) / way, (max - start) / way);
            (entry, exit) = (Math.Max(entry, Math.Min(a, b)), Math.Min(exit, Math.Max(a, b)));
            return entry < exit;
        }
    }
}
