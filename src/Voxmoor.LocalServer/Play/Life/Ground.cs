using Voxmoor.Data;
using Voxmoor.LocalServer.Play.Blocks;
using Voxmoor.LocalServer.Play.Rooms;
using Voxmoor.LocalServer.World;

namespace Voxmoor.LocalServer.Play.Life;

/// <summary>Where feet find hold.</summary>
internal static class Ground
{
    /// <summary>The highest floor at or under the place; far below the map when there is none.</summary>
    public static double Below(ChunkStore chunks, Place place)
    {
        var block = place.Block with { Y = Math.Min((int)Math.Floor(place.Y + 0.01), Column.Height - 1) };
        if (chunks.Peek(block.Chunk) == null)
            return place.Y;
        for (var at = block; at.Y >= 0; at = at.Down)
        {
            var (id, data) = chunks[at];
            var top = Cells.Top(id, data);
            if (top > 0 && at.Y + top <= place.Y + 0.01)
                return at.Y + top;
        }
        return -100;
    }

    /// <summary>Whether something solid is at that very point.</summary>
    public static bool Fills(ChunkStore chunks, Place point)
    {
        var at = point.Block;
        var (id, data) = chunks[at];
        return point.Y < at.Y + Cells.Top(id, data);
    }

    /// <summary>Whether nothing solid stands between an eye and a point; the block that holds the point is no obstacle.</summary>
    public static bool IsInView(ChunkStore chunks, Place eye, Place point)
    {
        var steps = (int)Math.Ceiling(2 * eye.DistanceTo(point));
        return Enumerable.Range(1, Math.Max(0, steps - 1)).All(step =>
        {
            var share = (double)step / steps;
            var at = new Place(eye.X + (share * (point.X - eye.X)), eye.Y + (share * (point.Y - eye.Y)), eye.Z + (share * (point.Z - eye.Z)));
            return at.Block == point.Block || !Fills(chunks, at);
        });
    }

    /// <summary>The free cell on natural ground under a place in the sky; nothing over water, trees and roofs.</summary>
    public static BlockPos? OpenSpot(ChunkStore chunks, Place sky)
    {
        var at = (sky with { Y = Below(chunks, sky) }).Block;
        var there = chunks[at].Id;
        var isNatural = chunks[at.Down].Id is Ids.DirtWithGrassId or Ids.SandId or Ids.SnowBlockId;
        return at.Y >= 2 && isNatural && !Cells.IsFluid(there) && Cells.IsReplaceable(there) ? at : null;
    }

    /// <summary>The height at which a body that comes from <paramref name="place"/> would stand there, or nothing if it can't.</summary>
    public static double? StepTo(ChunkStore chunks, Place place, double x, double z, double height, double climb = 1.05, double drop = 3.5)
    {
        var target = place with { X = x, Z = z, Y = place.Y + climb };
        if (chunks.Peek(target.Chunk) == null)
            return null;
        var floor = Below(chunks, target);
        if (place.Y - floor > drop)
            return null;
        // Room for the body above that floor.
        for (var y = floor + 0.01; y < floor + height; y += 1)
        {
            var at = (target with { Y = y }).Block;
            var (id, data) = chunks[at];
            var top = Cells.Top(id, data);
            if (top > 0 && at.Y + top > floor + 0.05)
                return null;
        }
        return floor;
    }
}
