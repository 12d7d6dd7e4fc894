using Voxmoor.Data;
using Voxmoor.LocalServer.Play.Items;
using Voxmoor.LocalServer.Play.Players;
using Voxmoor.LocalServer.Play.Rooms;
using Voxmoor.LocalServer.Play.Texts;
using Voxmoor.LocalServer.Terrain;
using Voxmoor.Protocol;

namespace Voxmoor.LocalServer.Play.Rounds;

/// <summary>A battle in the sky: an island with a chest for each player, and the best chests on the one in the middle.</summary>
internal sealed class SkyWars(Room room) : Battle(room)
{
    /// <summary>Each player looks at his chest when the round begins.</summary>
    private const int StepsToChest = 3;

    protected override Line Aim => new Line("Server/SkyWarsAim");

    protected override IReadOnlyList<pItemStack> Kit => [Stacks.Make(Ids.WoodSwordId), Stacks.Make(Ids.WoodenPlanksId, 64), Stacks.Make(Ids.BreadId, 3)];

    protected override int FirstRing => 7;

    protected override double LostHeight => 40;

    public override Place StartPlace(int number) => OnIslands(number, Arena.IslandDistance);

    protected override IEnumerable<Line> Board(Player player) => [.. base.Board(player), new Line("Server/PurchasesLastOneRound")];

    protected override void Start()
    {
        base.Start();
        // Not before the start, which replaces all that the players carry.
        Room.Record.PermitsInventoryShopping = true;
        Room.Change(Room.Record);
        for (var island = 0; island < MostPlayers; island++)
            PutChest(OnIslands(island, Arena.IslandDistance - StepsToChest).Block, isBest: false);
        foreach (var x in (ReadOnlySpan<int>)[-2, 2])
            PutChest(Room.SpawnPlace.Block + (x, 0, 0), isBest: true);
    }

    private Place OnIslands(int number, double radius) => OnCircle(number, radius, Arena.IslandTurn);
}
