using Voxmoor.Data;
using Voxmoor.Data.Entities;
using Voxmoor.LocalServer.Play.Blocks;
using Voxmoor.LocalServer.Play.Life;
using Voxmoor.LocalServer.World;

namespace Voxmoor.LocalServer.Play.Rooms;

/// <summary>Finds places where somebody who arrives can live.</summary>
internal sealed class StandingRoom(Room room)
{
    private const double FromPlayers = 1.5;
    private const double TouchingPlayers = 1;
    private const int CellsFromPlayers = 3;

    /// <summary>Feet that are no deeper than this in something belong on top of it.</summary>
    private const double Step = 0.6;

    /// <summary>What a body only touches doesn't count.</summary>
    private const double Touch = 0.05;

    /// <summary>Creatures don't get onto fences, but players do.</summary>
    private const double FenceTop = 1.12;

    /// <summary>How far from the middle a body still finds hold. Clients tell places in hundredths.</summary>
    private static readonly double FootReach = (BodySizes.Player.Width / 2) - 0.01;

    /// <summary>A place to arrive at: as near to the wanted one as there is room, and not inside another player.</summary>
    public Place Near(Place wanted, long arriving)
    {
        var place = FreePlace(wanted);
        return IsFree(place, TouchingPlayers, arriving) ? place : Beside(place, arriving) ?? place;
    }

    /// <summary>A place that one reaches from there in a few steps, and no player's.</summary>
    public Place? Beside(Place place, long arriving) =>
        Nearby(place, CellsFromPlayers, at => IsFree(at, FromPlayers, arriving))
        ?? Nearby(place, CellsFromPlayers, at => IsFree(at, TouchingPlayers, arriving));

    private bool IsFree(Place at, double distance, long arriving) =>
        room.Players.Values.All(player => player.Id == arriving || player.Place.DistanceTo(at) >= distance);

    /// <summary>The place itself if one can live there, else the ground below it, a place beside it, or the first one above it.</summary>
    public Place FreePlace(Place wanted)
    {
        if (!wanted.IsFinite || !room.Chunks.Contains(wanted.Chunk))
            wanted = room.SpawnPlace;
        // Clients tell no higher place, even when they stand on the topmost blocks.
        if (wanted.Y > Column.Height - 2 && TopOf(wanted.Block with { Y = Column.Height - 1 }) > 0)
            wanted = wanted with { Y = Column.Height };
        wanted = wanted with { Y = Math.Max(wanted.Y, 1) };
        if ((Settle(wanted) ?? Stand(wanted.Block, wanted) ?? Nearby(wanted, 1, static _ => true)) is { } near)
            return near;
        for (var y = wanted.Block.Y + 1; y <= Column.Height; y++)
        {
            if (Settle(wanted with { Y = y }) is { } above)
                return above;
        }

        return room.SpawnPlace;
    }

    /// <summary>The nearest cell to stand in that one reaches on foot, and so never the far side of a wall.</summary>
    private Place? Nearby(Place place, int cells, Func<Place, bool> suits)
    {
        var seen = new HashSet<BlockPos> { place.Block };
        var open = new Queue<(BlockPos At, int Steps)>([(place.Block, 0)]);
        // The nearest side first: behind the others there may be a fence.
        (int, int, int)[] sides = [(1, 0, 0), (0, 0, 1), (-1, 0, 0), (0, 0, -1)];
        sides = [.. sides.OrderBy(side => place.SquareTo(Place.On(place.Block + side)))];
        while (open.TryDequeue(out var from))
        {
            foreach (var (x, _, z) in sides)
            {
                for (var rise = 1; rise >= -1; rise--)
                {
                    var block = from.At + (x, rise, z);
                    if (seen.Contains(block) || Stand(block, place) is not { } beside)
                        continue;
                    seen.Add(block);
                    if (suits(beside))
                        return beside;
                    if (from.Steps + 1 < cells)
                        open.Enqueue((block, from.Steps + 1));
                }
            }
        }
        return null;
    }

    /// <summary>The middle of a cell whose floor carries a body, or of what lies on that floor.</summary>
    private Place? Stand(BlockPos feet, Place look)
    {
        if (!room.Chunks.Contains(feet.Chunk) || feet.Y is < 1 or > Column.Height)
            return null;
        var place = Settle(look with { X = feet.X + 0.5, Y = feet.Y, Z = feet.Z + 0.5 });
        return place?.Y > feet.Y || (place?.Y == feet.Y && TopOf(feet.Down) == 1) ? place : null;
    }

    /// <summary>Where a body that appears there comes to rest; nothing if it is stuck there or, where health counts, burns.</summary>
    private Place? Settle(Place at)
    {
        var floor = at.Block.Y + TopOf(at.Block);
        if (floor > at.Y && floor <= at.Y + Step)
            at = at with { Y = floor };
        if (IsStuck(at) || room.Life.All.Values.OfType<Boat>().Any(boat => boat.Holds(at)))
            return null;
        if (!room.HasVitals)
            return at;
        if (Sides(at).SelectMany(Heights).Any(point => Cells.Burns(room.Chunks[point.Block].Id)))
            return null;
        return Sides(at).Max(Hold) switch
        {
            null => null,
            // Over a void he falls on.
            >= 0 and var hold when at.Y - hold > Settings.SafeFall => at with { Y = hold },
            _ => at,
        };
    }

    private bool IsStuck(Place at)
    {
        double feet = at.Y + Touch, head = at.Y + BodySizes.PlayerHeight - Touch;
        for (var cell = at.Block; cell.Y < head; cell = cell.Up)
        {
            var (id, data) = room.Chunks[cell];
            if (TopOf(cell) is > 0 and var top && feet < cell.Y + top && head > cell.Y + Cells.Bottom(id, data))
                return true;
        }
        return false;
    }

    /// <summary>The height at which somebody who falls there is held: below the map over a void, and nothing over lava or fire or in a wall.</summary>
    private double? Hold(Place from)
    {
        for (var at = from.Block; at.Y >= 0; at = at.Down)
        {
            var id = room.Chunks[at].Id;
            if (Cells.Burns(id))
                return null;
            if (Cells.IsWater(id) || id is Ids.LadderId or Ids.VinesId)
                return at.Y;
            var top = at.Y + Math.Min(TopOf(at), FenceTop);
            if (top > at.Y)
                return top <= from.Y + Touch ? top : null;
        }
        return -1;
    }

    /// <summary>A closed door leaves room for a body in its cell.</summary>
    private double TopOf(BlockPos at)
    {
        var (id, data) = room.Chunks[at];
        return Halves.IsDoor(id) ? 0 : Cells.Top(id, data);
    }

    private static IEnumerable<Place> Heights(Place feet) =>
        new[] { Touch, BodySizes.PlayerHeight / 2, BodySizes.PlayerHeight - Touch }.Select(height => feet with { Y = feet.Y + height });

    private static IEnumerable<Place> Sides(Place middle) =>
        new[] { (0, 0), (FootReach, FootReach), (FootReach, -FootReach), (-FootReach, FootReach), (-FootReach, -FootReach) }
            .Select(way => middle with { X = middle.X + way.Item1, Z = middle.Z + way.Item2 });
}
