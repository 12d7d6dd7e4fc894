using Voxmoor.LocalServer.Play.Blocks;
using Voxmoor.LocalServer.World;

namespace Voxmoor.LocalServer.Play.Rooms;

/// <summary>Finds places where somebody who arrives can stand.</summary>
internal sealed class StandingRoom(Room room)
{
    private const double FromPlayers = 1.5;
    private const double TouchingPlayers = 1;
    private const int CellsFromPlayers = 3;

    /// <summary>A place to arrive at: as near to the wanted one as there is room, and not inside another player.</summary>
    public Place Near(Place wanted, long arriving)
    {
        var place = FreePlace(wanted);
        if (IsFree(place, TouchingPlayers))
            return place;
        return Nearby(place, CellsFromPlayers, at => IsFree(at, FromPlayers))
            ?? Nearby(place, CellsFromPlayers, at => IsFree(at, TouchingPlayers))
            ?? place;

        bool IsFree(Place at, double distance) => room.Players.Values.All(player => player.Id == arriving || player.Place.DistanceTo(at) >= distance);
    }

    /// <summary>The place itself, one beside it, or the first free one above it, so that nobody arrives inside a wall.</summary>
    private Place FreePlace(Place wanted)
    {
        if (!wanted.IsFinite || !room.Chunks.Contains(wanted.Chunk))
            wanted = room.SpawnPlace;
        var block = wanted.Block with { Y = Math.Clamp(wanted.Block.Y, 1, Column.Height - 3) };
        if (!HasRoom(block) && Nearby(wanted, 1, static _ => true) is { } near)
            return near;
        while (block.Y < Column.Height - 3 && !HasRoom(block))
            block = block.Up;
        return block.Y == wanted.Block.Y ? wanted : wanted with { Y = block.Y };
    }

    /// <summary>The nearest cell to stand in that one reaches on foot, and so never the far side of a wall.</summary>
    private Place? Nearby(Place place, int cells, Func<Place, bool> suits)
    {
        var seen = new HashSet<BlockPos> { place.Block };
        var open = new Queue<(BlockPos At, int Steps)>([(place.Block, 0)]);
        while (open.TryDequeue(out var from))
        {
            foreach (var (x, z) in (ReadOnlySpan<(int, int)>)[(1, 0), (0, 1), (-1, 0), (0, -1)])
            {
                for (var rise = 1; rise >= -1; rise--)
                {
                    var block = from.At + (x, rise, z);
                    if (!CanStand(block) || !seen.Add(block))
                        continue;
                    var beside = place with { X = block.X + 0.5, Y = block.Y, Z = block.Z + 0.5 };
                    if (suits(beside))
                        return beside;
                    if (from.Steps + 1 < cells)
                        open.Enqueue((block, from.Steps + 1));
                }
            }
        }
        return null;
    }

    private bool CanStand(BlockPos feet) =>
        room.Chunks.Contains(feet.Chunk) && feet.Y is > 0 and < Column.Height - 2 && HasRoom(feet) && Cells.IsCube(room.Chunks[feet.Down].Id);

    private bool HasRoom(BlockPos feet) => Cells.IsOpen(room.Chunks[feet].Id) && Cells.IsOpen(room.Chunks[feet.Up].Id);
}
