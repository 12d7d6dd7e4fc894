using Voxmoor.Data;
using Voxmoor.Data.Entities;
using Voxmoor.LocalServer.Play.Blocks;
using Voxmoor.LocalServer.Play.Rooms;
using Voxmoor.LocalServer.World;
using static Voxmoor.Model.Map.Block.BlocksDataValue;

namespace Voxmoor.LocalServer.Play.Life;

/// <summary>What is solid on a map, and what isn't: for bodies that stand, walk and fall, and for what sees and flies.</summary>
internal static class Ground
{
    /// <summary>How far below the map a void is, for who falls there.</summary>
    private const double Void = -100;

    /// <summary>How high a body jumps.</summary>
    public const double Jump = 1.05;

    /// <summary>Bodies stop so far before what bars them, so that they aren't in it.</summary>
    private const double Hair = 1e-5;

    /// <summary>Whether nothing solid is where a body would stand.</summary>
    public static bool HasRoom(ChunkStore chunks, Place feet, BodySize body) => !new Solids(chunks, Box.Of(feet, body)).MoveNext();

    /// <summary>Where a body that falls there lands: on the highest floor at or under its feet, and far below the map when there is none.</summary>
    /// <param name="floats">Water carries, too.</param>
    public static double Below(ChunkStore chunks, Place feet, double width = 0, bool floats = false)
    {
        var foot = Box.Of(feet, new BodySize(0, (float)width));
        var floor = Void;
        for (var x = (int)Math.Floor(foot.MinX); x <= (int)Math.Floor(foot.MaxX); x++)
        {
            for (var z = (int)Math.Floor(foot.MinZ); z <= (int)Math.Floor(foot.MaxZ); z++)
            {
                if (chunks.Peek(ChunkPos.OfBlock(x, z)) is not { } column)
                    return feet.Y;
                // What is higher than its cell can still be the floor of the cell above.
                for (var y = Math.Min((int)Math.Floor(foot.MinY), Column.Height - 1); y >= 0 && y + 1.5 > floor; y--)
                {
                    foreach (var inCell in Solids.In(chunks, column, x, y, z))
                    {
                        var box = Box.In(x, y, z, inCell);
                        if (box.MaxY > floor && box.MaxY <= foot.MinY && foot.Overlaps(box with { MinY = foot.MinY, MaxY = foot.MaxY }))
                            floor = box.MaxY;
                    }
                    if (floats && Cells.IsWater(column.Ids[Column.IndexOf(x & 15, y, z & 15)]))
                        floor = Math.Max(floor, Math.Min(y, feet.Y));
                }
            }
        }
        return floor;
    }

    /// <summary>Whether a place is in the cell of a fence, a wall or a closed gate, or anywhere over it.</summary>
    /// <param name="from">Whoever comes from above a pane may stand on it.</param>
    public static bool IsOverFence(ChunkStore chunks, Place place, Place from)
    {
        if (chunks.Peek(place.Chunk) == null)
            return false;
        for (var cell = place.Block; cell.Y >= 0; cell = cell.Down)
        {
            var (id, data) = chunks[cell];
            if (Switches.IsGate(id) ? (data & Open) == 0 : Cells.IsFence(id) && (cell.Y >= from.Block.Y || !Cells.IsPane(id)))
                return true;
            if (!Cells.IsOpen(id, data))
                return false;
        }
        return false;
    }

    /// <summary>Where a body comes that moves sideways: along what bars it, and up steps. It doesn't fall on its way.</summary>
    /// <param name="climb">How high the steps may be.</param>
    /// <param name="flies">It climbs in the air, too. Others must stand, or swim.</param>
    public static Place Move(ChunkStore chunks, Place start, double dx, double dz, BodySize body, double climb, bool flies = false)
    {
        if (!new Solids(chunks, Box.Of(start, body).Swept(dx, dz)).MoveNext())
            return start with { X = start.X + dx, Z = start.Z + dz };
        var to = Slide(start, dx, 0);
        to = Slide(to, 0, dz);
        // What barred the first half may be past now.
        return Slide(to, start.X + dx - to.X, 0);

        Place Slide(Place at, double x, double z)
        {
            var share = 0.0;
            for (var step = at; Math.Abs(x + z) > Hair; (x, z) = (x * (1 - share), z * (1 - share)))
            {
                (share, var top) = Gap(chunks, Box.Of(step, body), x, z);
                // It rises only if that takes it on.
                if (share * Math.Abs(x + z) > Hair)
                    at = step with { X = step.X + (x * share), Z = step.Z + (z * share) };
                // It climbs from where its middle stands, and not from a ledge that only its side still touches.
                if (share == 1 || top > (flies ? at.Y : Below(chunks, at, floats: true)) + climb
                    || !HasRoom(chunks, at, body with { Height = body.Height + (float)(top - at.Y) }))
                {
                    break;
                }
                step = at with { Y = top };
            }
            return at;
        }
    }

    /// <summary>The share of a way along one axis that is free, and how high one must climb over what bars the rest.</summary>
    private static (double Share, double Top) Gap(ChunkStore chunks, Box body, double dx, double dz)
    {
        var way = Math.Abs(dx + dz);
        var (free, top) = (way, 0.0);
        var solids = new Solids(chunks, body.Swept(dx, dz));
        while (solids.MoveNext())
        {
            var box = solids.Current;
            var (ahead, behind) = dx > 0 ? (box.MinX - body.MaxX, body.MinX - box.MaxX)
                : dx < 0 ? (body.MinX - box.MaxX, box.MinX - body.MaxX)
                : dz > 0 ? (box.MinZ - body.MaxZ, body.MinZ - box.MaxZ)
                : (body.MinZ - box.MaxZ, box.MinZ - body.MaxZ);
            // What it is in doesn't keep it from coming out.
            if (ahead < behind || ahead > free + Hair)
                continue;
            top = ahead < free - Hair ? solids.Hurdle : Math.Max(top, solids.Hurdle);
            free = Math.Clamp(ahead - Hair, 0, free);
        }
        return (free / way, top);
    }

    /// <summary>Whether nothing solid stands between an eye and a point.</summary>
    public static bool IsInView(ChunkStore chunks, Place eye, Place point) => Reach(chunks, eye, point) == 1;

    /// <summary>The share of a straight line that is free.</summary>
    /// <param name="open">A cell in which nothing counts.</param>
    public static double Reach(ChunkStore chunks, Place start, Place to, BlockPos? open = null)
    {
        // A hair to one side or to the other: that is free beside a wall or a corner, but not where two blocks touch at an edge or a face.
        var reach = Cast(chunks, Beside(start, Hair), Beside(to, Hair), open);
        return reach == 1 ? 1 : Math.Max(reach, Cast(chunks, Beside(start, -Hair), Beside(to, -Hair), open));

        static Place Beside(Place at, double by) => at with { X = at.X + by, Y = at.Y + (1.4 * by), Z = at.Z - (3.1 * by) };
    }

    private static double Cast(ChunkStore chunks, Place start, Place to, BlockPos? open)
    {
        // Piece by piece, so that a long line asks only for the cells beside it.
        var pieces = (int)Math.Ceiling(start.DistanceTo(to));
        for (var i = 0; i < pieces; i++)
        {
            var end = (i + 1.0) / pieces;
            var (nearest, a, b) = (2.0, start.Towards(to, (double)i / pieces), start.Towards(to, end));
            var solids = new Solids(chunks, new Box(
                Math.Min(a.X, b.X), Math.Min(a.Y, b.Y), Math.Min(a.Z, b.Z), Math.Max(a.X, b.X), Math.Max(a.Y, b.Y), Math.Max(a.Z, b.Z)));
            while (solids.MoveNext())
            {
                if (solids.Cell != open)
                    nearest = Math.Min(nearest, solids.Current.Entry(start, to));
            }
            if (nearest <= end)
                return nearest;
        }
        return 1;
    }

    /// <summary>The nearest place for a body round which something has closed: a little aside, or else in a cell near by.</summary>
    /// <param name="isFit">Whether it could stay there.</param>
    public static Place? Out(ChunkStore chunks, Place feet, BodySize body, Func<Place, bool>? isFit = null)
    {
        isFit ??= static _ => true;
        return Aside(chunks, feet, body) is { } aside && isFit(aside)
            ? aside
            : Nearby(chunks, feet, body, 4, isFit, static _ => true, floats: true);
    }

    /// <summary>The place for a body where it fills a point that is free: with its feet there, or else lower.</summary>
    public static Place? Around(ChunkStore chunks, Place point, BodySize body) =>
        Aside(chunks, point, body) ?? Aside(chunks, point with { Y = Math.Max(Below(chunks, point), point.Y - body.Height) }, body);

    /// <summary>Out of what it is in by the shortest way, as long as its middle stays where its body was.</summary>
    private static Place? Aside(ChunkStore chunks, Place feet, BodySize body)
    {
        var at = feet;
        // With its skin: clients let players into a wall that they are in.
        var whole = body with { Width = body.Width + (float)(2 * Box.Skin) };
        for (var attempt = 0; attempt < 4; attempt++)
        {
            var here = Box.Of(at, whole);
            var solids = new Solids(chunks, here);
            if (!solids.MoveNext())
                return at;
            var box = solids.Current;
            double east = box.MaxX - here.MinX + Hair, west = box.MinX - here.MaxX - Hair;
            double north = box.MaxZ - here.MinZ + Hair, south = box.MinZ - here.MaxZ - Hair;
            double x = east < -west ? east : west, z = north < -south ? north : south;
            at = Math.Abs(x) < Math.Abs(z) ? at with { X = at.X + x } : at with { Z = at.Z + z };
            if (Math.Max(Math.Abs(at.X - feet.X), Math.Abs(at.Z - feet.Z)) > (body.Width / 2) + Box.Skin)
                return null;
        }
        return null;
    }

    /// <summary>
    /// The middle of the nearest cell that suits, and that a body reaches on foot: never the far side of a wall, unless it is stuck in leaves.
    /// </summary>
    /// <param name="cells">How many cells it may go.</param>
    /// <param name="isFit">Whether it could stand there, and go on.</param>
    /// <param name="floats">Water carries, too.</param>
    public static Place? Nearby(
        ChunkStore chunks, Place place, BodySize body, int cells, Func<Place, bool> isFit, Func<Place, bool> suits, bool floats = false)
    {
        var seen = new HashSet<BlockPos> { place.Block };
        var open = new Queue<(Place At, int Steps)>([(place, 0)]);
        // The nearest side first: behind the others there may be a fence.
        var sides = BlockPos.Flat.OrderBy(side => place.SquareTo(Place.On(place.Block + side))).ToArray();
        while (open.TryDequeue(out var from))
        {
            var isFree = HasRoom(chunks, from.At, body);
            foreach (var side in sides)
            {
                var cell = Place.On(from.At.Block + side);
                var beside = from.At with { X = cell.X, Z = cell.Z };
                if (FloorAt(chunks, beside, body, Jump, Jump, floats) is not { } floor)
                {
                    // Out of a crown that has grown round it, it gets through the leaves.
                    if (!isFree && from.Steps + 1 < cells && IsInLeaves(beside.Block) && seen.Add(beside.Block))
                        open.Enqueue((beside, from.Steps + 1));
                    continue;
                }
                beside = beside with { Y = floor };
                // Who is shut in gets out on any side.
                if (seen.Contains(beside.Block) || (isFree && !Leads(from.At, beside)) || !isFit(beside))
                    continue;
                seen.Add(beside.Block);
                if (suits(beside))
                    return beside;
                if (from.Steps + 1 < cells)
                    open.Enqueue((beside, from.Steps + 1));
            }
        }
        return null;

        // A crown may begin at its head, over snow or a slab, but a fence under leaves is a fence.
        bool IsInLeaves(BlockPos feet) => chunks.Peek(feet.Chunk) is { } column && (chunks[feet].Id == Ids.LeavesId
            || (chunks[feet.Up].Id == Ids.LeavesId && Solids.In(chunks, column, feet.X, feet.Y, feet.Z).All(box => box.Max.Y < 1)));

        bool Leads(Place from, Place to) =>
            Move(chunks, from, to.X - from.X, to.Z - from.Z, body, Jump) is var end && Math.Abs(end.X - to.X) + Math.Abs(end.Z - to.Z) < Box.Skin;
    }

    /// <summary>The free cell on natural ground under a place in the sky; nothing over water, trees and roofs.</summary>
    public static BlockPos? OpenSpot(ChunkStore chunks, Place sky)
    {
        var at = (sky with { Y = Below(chunks, sky) }).Block;
        var there = chunks[at].Id;
        var isNatural = chunks[at.Down].Id is Ids.DirtWithGrassId or Ids.SandId or Ids.SnowBlockId;
        return at.Y >= 2 && isNatural && !Cells.IsFluid(there) && Cells.IsReplaceable(there) ? at : null;
    }

    /// <summary>The floor beside a place on which a body that appears there would stand, or nothing if it can't.</summary>
    public static double? FloorAt(ChunkStore chunks, Place place, BodySize body, double above, double below, bool floats = false)
    {
        var floor = Below(chunks, place with { Y = place.Y + above }, body.Width, floats);
        return place.Y - floor <= below && HasRoom(chunks, place with { Y = floor }, body) ? floor : null;
    }
}
