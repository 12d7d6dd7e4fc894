using Google.Protobuf;
using Voxmoor.LocalServer.Play.Players;
using Voxmoor.LocalServer.Play.Texts;
using Voxmoor.Protocol;

namespace Voxmoor.LocalServer.Play.Rooms;

/// <summary>The bed that a player used last is one of his home points, and a way through the night when everybody lies down.</summary>
internal sealed class Beds(Room room)
{
    private const int NightTicks = 20 * 60 * 10;
    private const double Turning = 2;

    private IEnumerable<Player> Living => room.Players.Values.Where(player => !player.Vitals.IsDead);

    public void LieDown(Player player)
    {
        if (room.Games.IsMiniGame)
            return;
        if (!room.HasVitals)
        {
            player.Whisper(new Line("Server/SleepOnlyInSurvival"));
            return;
        }

        // There is room for him where he stands, which is more than can be said of the bed.
        MoveHomePoint(player, player.Place.Block.ToMessage());
        if (room.IsDay || room.Record.HasFixedPartOfDay)
        {
            player.Inform(new Line("Server/CantSleepNow"));
            return;
        }
        player.LiesSince = (player.Place, room.Ticks);
        var (lying, living) = (Living.Where(IsLying).ToList(), Living.Count());
        if (lying.Count == living)
            return;
        foreach (var sleeper in lying)
            sleeper.Inform(new Line("Server/PlayersLieDown", lying.Count, living));
    }

    /// <summary>The night ends when everybody lies, also because the last who was up has left or died.</summary>
    public void Tick()
    {
        // Who has got up isn't in bed again only because he comes by, or because he revives there.
        foreach (var riser in room.Players.Values.Where(player => player.Vitals.IsDead || !IsLying(player)))
            riser.LiesSince = null;
        if (room.IsDay || !Living.Any() || !Living.All(IsLying))
            return;
        // Clients learn of it with the answer to their next ping.
        room.Clock.SkipToMorning();
        foreach (var sleeper in room.Players.Values)
        {
            sleeper.LiesSince = null;
            sleeper.Inform(new Line("Server/GoodMorning"));
        }
    }

    /// <summary>Clients don't show players in beds, so a player counts as lying until he walks away.</summary>
    private bool IsLying(Player player) =>
        player.LiesSince is { } bed && room.Ticks - bed.Tick < NightTicks && bed.At.DistanceTo(player.Place) < Turning;

    private void MoveHomePoint(Player player, pBlockPosition position)
    {
        var points = player.HomePoints.HomePoints;
        if (points.Any(point => point.Position.Equals(position)))
            return;
        var before = player.Account.Beds.TryGetValue(room.Id, out var bytes) ? pBlockPosition.Parser.ParseFrom(bytes) : null;
        if (points.FirstOrDefault(point => point.Position.Equals(before)) is { } known)
            known.Position = position;
        else if (points.Count < Player.MostHomePoints)
            points.Add(new pHomePoint { Name = new Line("Server/MyBed").For(player.Account), Position = position });
        player.Account.Beds[room.Id] = position.ToByteArray();
        player.Vitals.Tell(record => record.HomePoints = player.HomePoints.Clone());
    }
}
