using Voxmoor.Data;
using Voxmoor.Data.Entities;
using Voxmoor.LocalServer.Common;
using Voxmoor.LocalServer.Play.Items;
using Voxmoor.LocalServer.Play.Life;
using Voxmoor.LocalServer.Play.Players;
using Voxmoor.LocalServer.Play.Rooms;
using Voxmoor.LocalServer.Play.Texts;
using Voxmoor.LocalServer.World;
using Voxmoor.Protocol;

namespace Voxmoor.LocalServer.Play.Rounds;

/// <summary>A round on floors in the sky that get more and more holes. Only the fall through the last one hurts.</summary>
internal abstract class FloorGame(Room room) : Elimination(room)
{
    /// <summary>A little more than half of a player's width, so that nobody stays on the very edge of a block.</summary>
    private const double FootReach = 0.35;

    private const double StartRadius = 12;

    /// <summary>In the air, a client tells ten moves a second. One that is silent for longer doesn't let its player fall.</summary>
    private const long SilentMs = 500;

    /// <summary>How fast those fall whose connection is lost or whose game hangs, in blocks a tick.</summary>
    private readonly Dictionary<Player, double> _speeds = [];

    public override bool DropsItems => false;

    /// <summary>Clients spend one of these blocks for each jump in the air.</summary>
    protected static pItemStack DoubleJumps => Stacks.Make(Ids.SlimeBlockId, 5, metadata: 1);

    protected override double LostHeight => 40;

    public override bool PermitsDamage(int amount) => amount >= Vitals.Deadly && base.PermitsDamage(amount);

    public override Place StartPlace(int number) => OnCircle(number, StartRadius);

    protected override void PlayTick()
    {
        foreach (var player in Standing.ToList())
        {
            var place = player.Place;
            if (Clock.Now - player.MovedAt < SilentMs || Under(place).Any())
            {
                _speeds.Remove(player);
                continue;
            }
            // As fast as with a client: one that only stood still goes on from there.
            var speed = _speeds[player] = _speeds.GetValueOrDefault(player) - Settings.Gravity;
            player.Place = place with { Y = Math.Max(Ground.Below(Room.Chunks, place, BodySizes.Player.Width), place.Y - speed) };
            Room.Moved(player, place, new pPlayerMoveAction { MovedAt = Clock.Now, Duration = 1000 / TicksPerSecond });
        }
    }

    protected override IEnumerable<Line> Board(Player player) =>
        [.. base.Board(player), new Line("Server/AirJumps", player.Inventory.Count(Ids.SlimeBlockId, null, 0, Player.Slots))];

    /// <summary>The blocks that carry a player at this place.</summary>
    protected IEnumerable<BlockPos> Under(Place place)
    {
        double[] sides = [-FootReach, FootReach];
        return sides.SelectMany(x => sides.Select(z => new Place(place.X + x, place.Y - 0.3, place.Z + z).Block))
            .Distinct().Where(block => Room.Chunks[block].Id != Ids.AirId);
    }
}
