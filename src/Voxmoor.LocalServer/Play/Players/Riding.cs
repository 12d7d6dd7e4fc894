using Voxmoor.Data.Entities;
using Voxmoor.LocalServer.Play.Life;
using Voxmoor.LocalServer.Play.Rooms;
using Voxmoor.LocalServer.Play.Texts;
using Voxmoor.Protocol;

namespace Voxmoor.LocalServer.Play.Players;

/// <summary>Who sits on what. Only the mount knows it.</summary>
internal sealed class Riding(Room room)
{
    private const int BuckTicks = 20 * 4;
    private const double SeatReach = 4;
    private static readonly Line StillWild = new("Server/StillWild");

    public bool Change(Player player, Being being)
    {
        var getsOff = MountOf(player) == being;
        Dismount(player);
        if (getsOff)
            return true;
        if (!TakeSeat(player, being))
            return false;
        Tell(player, being, player.Id);
        player.Inform(being switch
        {
            Mob { Kind.Rears: true, OwnerId: 0 } mob => HowToTame(mob, player),
            Mob { Type: pMapEntityType.Pig, IsSaddled: true } => new Line("Server/PigNeverStops"),
            _ when IsSteered(being) => new Line("Server/SneakToGetOff"),
            _ => new Line("Server/SaddleToSteer"),
        });
        return true;
    }

    private bool TakeSeat(Player player, Being being)
    {
        // Whose connection is lost may lose his seat, too.
        if (being is not (Boat or Mob { Kind.CanBeRidden: true, IsBaby: false }) || room.Players.ContainsKey(being.DriverId))
            return false;
        being.DriverId = player.Id;
        if (being is Mob mob)
        {
            mob.CalmDown();
            if (mob is { Kind.Rears: true, OwnerId: 0 })
                room.After(BuckTicks, () => Buck(mob, player.Id));
        }
        return true;
    }

    public Being? MountOf(Player player) => room.Life.All.Values.FirstOrDefault(being => being.DriverId == player.Id);

    /// <summary>Who left the map on a mount finds himself on it again, unless it is taken, gone or far away.</summary>
    public bool Return(Player player, long mount)
    {
        if (room.Life.Find<Being>(mount) is not { } being || being.Place.DistanceTo(player.Place) > SeatReach || !HasRoom(being) || !TakeSeat(player, being))
            return false;
        var seat = SeatOf(being);
        player.Place = player.Place with { X = seat.X, Y = seat.Y, Z = seat.Z };
        TellDriver(being, player.Id);
        return true;
    }

    /// <summary>Goes on where he sat before his connection was lost, unless the seat is taken, gone or walled in.</summary>
    public void Resume(Player player)
    {
        if (MountOf(player) is { } being && !(HasRoom(being) && TakeSeat(player, being)))
            Dismount(player);
    }

    /// <summary>A wild mount either gives in to its rider, or rears and throws him off.</summary>
    private void Buck(Mob mount, long riderId)
    {
        if (mount.OwnerId != 0 || mount.DriverId != riderId || !room.Players.TryGetValue(riderId, out var rider))
            return;
        if (mount.TryToTame(rider))
        {
            rider.Inform(new Line("Server/TamedByRiding"));
            return;
        }
        Dismount(rider);
        mount.Rear();
        rider.Inform(HowToTame(mount, rider));
    }

    private static Line HowToTame(Mob mount, Player rider) => mount.CanBeTamedBy(rider) ? StillWild : Mob.BroughtByAnother;

    public void Dismount(Player player)
    {
        if (MountOf(player) is not { } being)
            return;
        // His client measured him in the saddle, and tells only of changes.
        player.Contacts.Walled = player.Vitals.IsWalled;
        being.DriverId = 0;
        Tell(player, being, 0);
    }

    public void Dismount(Being being)
    {
        if (room.Players.TryGetValue(being.DriverId, out var rider))
            Dismount(rider);
    }

    /// <summary>What a rider steers goes where he goes.</summary>
    /// <param name="rows">A boat's rider does nothing else. Any other step was on its way before he got on, and must not drag the boat ashore.</param>
    public void Follow(Player player, bool rows)
    {
        if (MountOf(player) is not { } being || !IsSteered(being) || (being is Boat && !rows))
            return;
        being.Place = player.Place with { Pitch = 0, Y = player.Place.Y - SeatHeight(being) };
    }

    private static double SeatHeight(Being being) => being is Mob mob ? BodySizes.SeatOf((float)mob.Height) : 0;

    private static Place SeatOf(Being being) => being.Place with { Y = being.Place.Y + SeatHeight(being) };

    /// <summary>Nobody has built where its rider sits. He may have to bend his head.</summary>
    private bool HasRoom(Being being) => room.StandingRoom.Holds(SeatOf(being), BodySizes.Player with { Height = 1.1f });

    /// <summary>A rider may saddle what he sits on, and steers it from then on.</summary>
    public void Saddled(Mob mob) => TellDriver(mob, mob.DriverId);

    /// <summary>A mob without a saddle carries whom it likes, but isn't steered.</summary>
    private static bool IsSteered(Being being) => being is Boat or Mob { IsSaddled: true };

    private static void TellDriver(Being being, long driver) => being.Tell(record => record.DriverId = IsSteered(being) ? driver : 0);

    private void Tell(Player player, Being being, long driver)
    {
        TellDriver(being, driver);
        player.Vitals.Tell(record => record.TransportId = player.TransportId);
        player.TellOthers(record => record.TransportId = player.TransportId);
    }
}
