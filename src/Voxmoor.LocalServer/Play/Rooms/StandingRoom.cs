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

    /// <summary>How far from the middle a body still finds hold: clients let it stand on the very edge.</summary>
    private static readonly double FootReach = (BodySizes.Player.Width / 2) - 0.001;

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

    /// <summary>Whether a body that was there before can be there again. Nobody may have loaded that land yet.</summary>
    public bool Holds(Place feet, BodySize body)
    {
        MakeLand(feet);
        return Ground.HasRoom(room.Chunks, feet, body);
    }

    private Place? Nearby(Place place, int cells, Func<Place, bool> suits) =>
        Ground.Nearby(room.Chunks, place, BodySizes.Player, cells, IsFit, suits);

    private bool IsFit(Place at) => Settle(at) == at;

    private bool IsFree(Place at, double distance, long arriving) =>
        room.Players.Values.All(player => player.Id == arriving || player.Place.DistanceTo(at) >= distance);

    /// <summary>The place itself if one can live there, else one beside it, the ground below it, or the first place above it.</summary>
    public Place FreePlace(Place wanted)
    {
        if (!wanted.IsFinite || !room.Chunks.Contains(wanted.Chunk))
            wanted = room.SpawnPlace;
        MakeLand(wanted);
        // Clients tell no higher place, even when they stand on the topmost blocks.
        if (wanted.Y > Column.Height - 2 && !Cells.IsOpen(room.Chunks[wanted.Block with { Y = Column.Height - 1 }].Id))
            wanted = wanted with { Y = Column.Height };
        wanted = wanted with { Y = Math.Max(wanted.Y, 1) };
        var middle = Place.On(wanted.Block);
        middle = wanted with { X = middle.X, Z = middle.Z };
        if ((Stay(wanted) ?? Stay(middle) ?? Ground.Out(room.Chunks, wanted, BodySizes.Player, IsFit) ?? Settle(wanted)) is { } near)
            return near;
        for (var y = wanted.Block.Y + 1; y <= Column.Height; y++)
        {
            if (Settle(wanted with { Y = y }) is { } above)
                return above;
        }

        return room.SpawnPlace;

        Place? Stay(Place at) => Settle(at) is { } end && end.Y >= at.Y ? end : null;
    }

    /// <summary>Only land that exists can be searched.</summary>
    private void MakeLand(Place around)
    {
        foreach (var (x, z) in (ReadOnlySpan<(int, int)>)[(-1, -1), (-1, 1), (1, -1), (1, 1)])
        {
            var chunk = (around.Block + (x * CellsFromPlayers, 0, z * CellsFromPlayers)).Chunk;
            if (room.Chunks.Contains(chunk))
                room.Chunks.ColumnAt(chunk);
        }
    }

    /// <summary>Where a body that appears there comes to rest; nothing if it is stuck there or, where health counts, burns.</summary>
    private Place? Settle(Place at)
    {
        var (chunks, body) = (room.Chunks, BodySizes.Player);
        at = at with { Y = Math.Max(at.Y, Ground.Below(chunks, at with { Y = at.Y + Step }, body.Width)) };
        if (room.Life.All.Values.OfType<Boat>().FirstOrDefault(boat => boat.Holds(at)) is { } boat)
            at = at with { Y = boat.Deck };
        if (!Ground.HasRoom(chunks, at, body))
            return null;
        if (!room.HasVitals)
            return at;
        if (Sides(at).SelectMany(Heights).Any(point => Cells.Burns(chunks[point.Block].Id)))
            return null;
        var floor = Ground.Below(chunks, at, (float)(2 * (FootReach + Box.Skin)));
        return Sides(at).Max(side => Hold(side, floor)) switch
        {
            null => null,
            // Over a void he falls on.
            >= 0 and var hold when at.Y - hold > Settings.SafeFall => at with { Y = hold },
            _ => at,
        };
    }

    /// <summary>The height at which somebody who falls there to that floor is held; nothing over lava or fire.</summary>
    private double? Hold(Place from, double floor)
    {
        for (var at = from.Block; at.Y >= Math.Max(floor, 0); at = at.Down)
        {
            var id = room.Chunks[at].Id;
            if (Cells.Burns(id))
                return null;
            if (Cells.IsWater(id) || id is Ids.LadderId or Ids.VinesId)
                return at.Y;
        }
        return floor;
    }

    private static IEnumerable<Place> Heights(Place feet) =>
        new[] { 0, BodySizes.PlayerHeight / 2, BodySizes.PlayerHeight }.Select(height => feet with { Y = feet.Y + height });

    private static IEnumerable<Place> Sides(Place middle) =>
        new[] { (0, 0), (FootReach, FootReach), (FootReach, -FootReach), (-FootReach, FootReach), (-FootReach, -FootReach) }
            .Select(way => middle with { X = middle.X + way.Item1, Z = middle.Z + way.Item2 });
}
