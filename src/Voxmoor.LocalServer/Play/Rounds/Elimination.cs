using Voxmoor.Data;
using Voxmoor.Data.Entities;
using Voxmoor.LocalServer.Common;
using Voxmoor.LocalServer.Play.Blocks;
using Voxmoor.LocalServer.Play.Life;
using Voxmoor.LocalServer.Play.Players;
using Voxmoor.LocalServer.Play.Rooms;
using Voxmoor.LocalServer.Play.Texts;
using Voxmoor.LocalServer.World;
using Voxmoor.Protocol;

namespace Voxmoor.LocalServer.Play.Rounds;

/// <summary>A round in which a player who dies is out, and the last one standing wins.</summary>
internal abstract class Elimination(Room room) : Round(room)
{
    /// <summary>A little more than half of a player's width, so that nobody stays on the very edge of a block.</summary>
    private const double FootReach = 0.35;

    /// <summary>In the air, a client tells ten moves a second. One that is silent for longer doesn't let its player fall.</summary>
    private const long SilentMs = 500;

    /// <summary>How fast those fall whose connection is lost or whose game hangs, in blocks a tick.</summary>
    private readonly Dictionary<Player, double> _speeds = [];

    private readonly Dictionary<Player, int> _kills = [];
    private readonly Dictionary<Player, pGameOverEvent> _results = [];

    public override bool PermitsRespawn => false;

    /// <summary>The players who are still in.</summary>
    protected List<Player> Standing { get; } = [];

    /// <summary>Whether clients of this mode let the dead fly about and watch the rest of the round.</summary>
    protected virtual bool HasSpectators => false;

    /// <summary>Below this height a player has fallen out of the arena.</summary>
    protected virtual double LostHeight => double.MinValue;

    protected abstract IReadOnlyList<pItemStack> Kit { get; }

    public override void Returned(Player player)
    {
        if (_results.ContainsKey(player))
            SendResult(player);
    }

    public override void Left(Player player)
    {
        base.Left(player);
        if (Phase != Phase.Playing || !Standing.Remove(player))
            return;
        Settle(player, isWinner: false, hasLeft: true);
        Decide();
    }

    public override void Moved(Player player, Place from)
    {
        if (player.Place.Y >= LostHeight || player.Vitals.IsDead)
            return;
        if (Phase == Phase.Playing)
            player.Vitals.Hurt(Vitals.Deadly, pDamageType.Fall);
        else if (Phase == Phase.Waiting)
            Room.Travel.Put(player, StartPlace(Members.IndexOf(player)));
    }

    public override void Died(Player player, pEntityDamagedEvent cause, Player? killer)
    {
        if (killer != null)
            _kills[killer] = _kills.GetValueOrDefault(killer) + 1;
        if (!Standing.Remove(player))
            return;
        // The step or gesture by which his client would tell that it shows the map won't come any more.
        if (!player.IsGone)
            Room.Ready(player);
        var result = Finish(player, rank: Standing.Count + 1, isWinner: false);
        (result.DamageType, result.Attacker) = (cause.DamageType, cause.Attacker);
        // Players who are out watch from where they died. Far below the arena they would see nothing.
        if (player.Place.Y < LostHeight)
            Room.Travel.Put(player, Room.SpawnPlace);
        if (!Decide())
            SendResult(player);
    }

    protected override void Start()
    {
        Standing.AddRange(Members);
        Members.ForEach(player => Equip(player, Kit));
    }

    protected override void PlayTick()
    {
        foreach (var player in Standing.ToList())
        {
            var place = player.Place;
            if (Clock.Now - player.MovedAt < SilentMs || player.TransportId != 0 || IsHeld(player))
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
        [new Line("Server/PlayersLeft", Standing.Count), new Line("Server/Time", OnClock(SecondsPlayed))];

    /// <summary>Whether he stands, swims or climbs. The wall that somebody falls along doesn't hold him.</summary>
    private bool IsHeld(Player player)
    {
        var (place, width) = (player.Place, _speeds.ContainsKey(player) ? BodySizes.Player.Width : 2 * FootReach);
        var id = Room.Chunks[place.Block].Id;
        // Clients tell no higher place, even when they stand on the topmost blocks.
        var feet = place.Y > Column.Height - 2 ? place with { Y = Column.Height } : place;
        return Cells.IsWater(id) || id is Ids.LadderId or Ids.VinesId || place.Y - Ground.Below(Room.Chunks, feet, width) <= Box.Skin;
    }

    /// <summary>The blocks that carry a player at this place.</summary>
    protected IEnumerable<BlockPos> Under(Place place)
    {
        double[] sides = [-FootReach, FootReach];
        return sides.SelectMany(x => sides.Select(z => new Place(place.X + x, place.Y - 0.3, place.Z + z).Block))
            .Distinct().Where(block => Room.Chunks[block].Id != Ids.AirId);
    }

    /// <returns>Whether the round is over.</returns>
    private bool Decide()
    {
        if (Standing.Count > 1)
            return false;
        End();
        var winner = Standing.FirstOrDefault();
        if (winner != null)
            Finish(winner, rank: 1, isWinner: true);
        // Players who were out before learn the winner too.
        foreach (var player in Members)
        {
            _results[player].Winner = winner == null ? null : Room.Realm.People.Name(winner.Account);
            SendResult(player);
        }
        return true;
    }

    private pGameOverEvent Finish(Player player, int rank, bool isWinner)
    {
        player.Session.GameReward = Settle(player, isWinner);
        return _results[player] = new pGameOverEvent
        {
            IsWinner = isWinner,
            Rank = rank,
            SecondsPlayed = SecondsPlayed
        };
    }

    private void SendResult(Player player)
    {
        var result = _results[player];
        var coins = player.Session.GameReward ??= 0;
        // His dynamite or his poison may kill when he is out himself.
        result.Kills = _kills.GetValueOrDefault(player);
        result.Reward = coins > 0 ? new pMoney { Amount = coins } : null;
        result.VideoDoublesReward = coins > 0;
        result.CanSpectate = Phase == Phase.Playing && HasSpectators;
        player.Send(result);
    }
}
