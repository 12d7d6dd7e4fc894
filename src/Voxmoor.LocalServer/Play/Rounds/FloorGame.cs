using Voxmoor.Data;
using Voxmoor.LocalServer.Play.Items;
using Voxmoor.LocalServer.Play.Players;
using Voxmoor.LocalServer.Play.Rooms;
using Voxmoor.LocalServer.Play.Texts;
using Voxmoor.Protocol;

namespace Voxmoor.LocalServer.Play.Rounds;

/// <summary>A round on floors in the sky that get more and more holes. Only the fall through the last one hurts.</summary>
internal abstract class FloorGame(Room room) : Elimination(room)
{
    private const double StartRadius = 12;

    public override bool DropsItems => false;

    /// <summary>Clients spend one of these blocks for each jump in the air.</summary>
    protected static pItemStack DoubleJumps => Stacks.Make(Ids.SlimeBlockId, 5, metadata: 1);

    protected override double LostHeight => 40;

    public override bool PermitsDamage(int amount) => amount >= Vitals.Deadly && base.PermitsDamage(amount);

    public override Place StartPlace(int number) => OnCircle(number, StartRadius);

    protected override IEnumerable<Line> Board(Player player) =>
        [.. base.Board(player), new Line("Server/AirJumps", player.Inventory.Count(Ids.SlimeBlockId, null, 0, Player.Slots))];
}
