using Voxmoor.Data;
using Voxmoor.LocalServer.Play.Blocks;
using Voxmoor.LocalServer.Play.Items;
using Voxmoor.LocalServer.Play.Rooms;
using Voxmoor.LocalServer.Play.Texts;
using Voxmoor.LocalServer.World;
using Voxmoor.Protocol;

namespace Voxmoor.LocalServer.Play.Rounds;

/// <summary>A battle in open land. A few chests stand in the middle, before everybody's eyes, and more in a ring around the spawn zone.</summary>
internal sealed class HungerGames(Room room) : Battle(room)
{
    private const int ChestRing = 2;
    private const int ChestsInTheMiddle = 4;
    private const int StartRadius = 7, MiddleRadius = 2;

    protected override Line Aim => new Line("Server/HungerGamesAim");

    protected override IReadOnlyList<pItemStack> Kit => [Stacks.Make(Ids.WoodSwordId), Stacks.Make(Ids.BreadId, 3)];

    protected override int FirstRing => 4;

    /// <summary>On the ground, not in a treetop that hangs over the circle.</summary>
    public override Place StartPlace(int number)
    {
        var radius = StartRadius;
        Place place;
        do
            place = OnTheGround(OnCircle(number, radius--));
        while (radius > MiddleRadius && Room.Chunks[place.Block.Down].Id == Ids.LeavesId);
        return place;
    }

    protected override void Start()
    {
        base.Start();
        for (var number = 0; number < ChestsInTheMiddle; number++)
            PutChest(OnTheGround(OnCircle(number, MiddleRadius)).Block, isBest: false);
        var middle = Room.SpawnPlace.Chunk;
        for (var x = -ChestRing; x <= ChestRing; x++)
        {
            for (var z = -ChestRing; z <= ChestRing; z++)
            {
                // The chests in the corners are the farthest and have the best things.
                if (Math.Max(Math.Abs(x), Math.Abs(z)) == ChestRing && Room.Travel.InTheOpen(new ChunkPos(middle.X + x, middle.Z + z)) is { } place)
                    PutChest(place.Block, isBest: Math.Abs(x) == Math.Abs(z));
            }
        }
    }

    private Place OnTheGround(Place place)
    {
        var cell = place.Block;
        while (!IsOpen(cell) || !IsOpen(cell.Up))
            cell = cell.Up;
        while (cell.Y > 1 && IsOpen(cell.Down))
            cell = cell.Down;
        return place with { Y = cell.Y };

        bool IsOpen(BlockPos at) => Room.Chunks[at] is var (id, data) && Cells.IsOpen(id, data);
    }
}
