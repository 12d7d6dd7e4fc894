using Voxmoor.Data;
using Voxmoor.LocalServer.Play.Blocks;
using Voxmoor.LocalServer.Play.Rooms;
using Voxmoor.LocalServer.World;

namespace Voxmoor.LocalServer.Play.Life;

/// <summary>Where feet find hold.</summary>
internal static class Ground
{
    /// <summary>The highest floor at or under the place; far below the map when there is none.</summary>
    /// <param name="floats">Water carries, too.</param>
    public static double Below(ChunkStore chunks, Place place, bool floats = false)
    {
        var block = place.Block with { Y = Math.Min((int)Math.Floor(place.Y + 0.01), Column.Height - 1) };
        if (chunks.Peek(block.Chunk) is not { } column)
            return place.Y;
        for (; block.Y >= 0; block = block.Down)
        {
            var id = column.Ids[block.Index];
            var top = Cells.Top(id, column.Data[block.Index]);
            if (top > 0 && block.Y + top <= place.Y + 0.01)
                return block.Y + top;
            if (floats && Cells.IsWater(id))
                return Math.Min(block.Y, place.Y);
        }
        return -100;
    }

    /// <summary>The same under a whole body: its edges find hold, too.</summary>
    public static double Below(ChunkStore chunks, Place place, double width)
    {
        var (min, max) = Footprint(place, width);
        var floor = double.MinValue;
        for (var x = min.X; x <= max.X; x++)
        {
            for (var z = min.Z; z <= max.Z; z++)
                floor = Math.Max(floor, Below(chunks, place with { X = x, Z = z }));
        }
        return floor;
    }

    /// <summary>Whether nothing solid is where a body would stand.</summary>
    public static bool HasRoom(ChunkStore chunks, Place place, double height, double width = 0)
    {
        var (min, max) = Footprint(place, width);
        for (var x = min.X; x <= max.X; x++)
        {
            for (var z = min.Z; z <= max.Z; z++)
            {
                if (chunks.Peek(ChunkPos.OfBlock(x, z)) is not { } column)
                    return false;
                for (var y = Math.Max(0, place.Y + 0.01); y < Math.Min(place.Y + height, Column.Height); y += 1)
                {
                    var at = new BlockPos(x, (int)Math.Floor(y), z);
                    var top = Cells.Top(column.Ids[at.Index], column.Data[at.Index]);
                    if (top > 0 && at.Y + top > place.Y + 0.05)
                        return false;
                }
            }
        }
        return true;
    }

    /// <summary>The columns that a body touches. Touching a wall is not being in it.</summary>
    private static (BlockPos Min, BlockPos Max) Footprint(Place place, double width)
    {
        var reach = Math.Max(0, (width / 2) - 0.005);
        return ((place with { X = place.X - reach, Z = place.Z - reach }).Block, (place with { X = place.X + reach, Z = place.Z + reach }).Block);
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
        var last = eye;
        for (var step = 1; step <= steps; step++)
        {
            var share = (double)step / steps;
            var next = step == steps
                ? point
                : new Place(eye.X + (share * (point.X - eye.X)), eye.Y + (share * (point.Y - eye.Y)), eye.Z + (share * (point.Z - eye.Z)));
            if ((next.Block != point.Block && Fills(chunks, next)) || !HasGap(chunks, last, next))
                return false;
            last = next;
        }
        return true;
    }

    /// <summary>Whether a short line passes the corners between its ends: there is no gap where two blocks touch only at an edge.</summary>
    public static bool HasGap(ChunkStore chunks, Place from, Place to)
    {
        var (start, end) = (from.Block, to.Block);
        bool x = start.X != end.X, y = start.Y != end.Y, z = start.Z != end.Z;
        if ((x ? 1 : 0) + (y ? 1 : 0) + (z ? 1 : 0) < 2)
            return true;
        return (x && Leads(to with { X = from.X })) || (y && Leads(to with { Y = from.Y })) || (z && Leads(to with { Z = from.Z }));

        bool Leads(Place between) => !Fills(chunks, between) && HasGap(chunks, from, between);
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
        return HasRoom(chunks, target with { Y = floor }, height) ? floor : null;
    }
}
