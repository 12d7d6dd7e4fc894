using Voxmoor.Data;
using Voxmoor.Data.Entities;
using Voxmoor.LocalServer.Play.Blocks;
using Voxmoor.LocalServer.Play.Items;
using Voxmoor.LocalServer.Play.Players;
using Voxmoor.LocalServer.Play.Rooms;
using Voxmoor.Protocol;

namespace Voxmoor.LocalServer.Play.Life;

/// <summary>Floats where it was put; whoever boards it steers it.</summary>
/// <param name="wood">The metadata of the boat's item.</param>
internal sealed class Boat(Room room, Place place, int wood) : Being(room, pMapEntityType.SmallBoat, place)
{
    /// <summary>The height of the keel above the floor of the topmost cell of water.</summary>
    public const double Waterline = 0.8;

    private const int Strength = 4;
    private const double RiseStep = 0.4, FallStep = 0.8;

    private int _damage;

    public override pMapEntity Describe()
    {
        var record = base.Describe();
        record.Color = wood;
        if (DriverId != 0)
            record.DriverId = DriverId;
        return record;
    }

    /// <summary>The height at which one stands on it.</summary>
    public double Deck => Place.Y + BodySizes.Boat.Height;

    /// <summary>Whether a player there would stand in its hull.</summary>
    public bool Holds(Place feet) => Box.Of(feet, BodySizes.Player).Overlaps(Box.Of(Place, BodySizes.Boat));

    /// <summary>A few blows turn the boat into its item again.</summary>
    public void Hit(int damage, Player attacker)
    {
        var isBroken = (_damage += damage) >= Strength;
        Room.SendToHolders(Place.Chunk,
            new pEntityDamagedEvent { EntityId = Id, AttackerId = attacker.Id, DamageType = pDamageType.Hit, DamageAmount = damage, IsFatal = isBroken });
        if (!isBroken)
            return;
        Room.Riding.Dismount(this);
        Room.Life.Remove(this);
        Room.Life.Drop(Stacks.Make(Ids.BoatId, 1, wood), Place);
    }

    public override void Tick(int tick)
    {
        if (tick % 4 != 0 || DriverId != 0 || Room.Chunks.Peek(Place.Chunk) == null)
            return;
        // Somebody may have built here.
        Place = Ground.Out(Room.Chunks, Place, BodySizes.Boat) ?? Place;
        Place = Place with { Y = Math.Clamp(RestingHeight(), Place.Y - FallStep, Place.Y + RiseStep) };
        TellMove();
        if (Place.Y < -8)
            Room.Life.Remove(this);
    }

    /// <summary>On the water that the boat is in or above, else on the ground.</summary>
    private double RestingHeight()
    {
        var floor = Ground.Below(Room.Chunks, Place);
        var at = Place.Block;
        while (at.Y > floor && !Cells.IsWater(Room.Chunks[at].Id))
            at = at.Down;
        if (!Cells.IsWater(Room.Chunks[at].Id))
            return floor;
        while (Cells.IsWater(Room.Chunks[at.Up].Id))
            at = at.Up;
        return at.Y + Waterline;
    }
}
