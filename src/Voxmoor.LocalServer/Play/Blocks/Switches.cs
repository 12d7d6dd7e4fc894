using Voxmoor.Data;
using Voxmoor.Data.Blocks;
using Voxmoor.Data.Entities;
using Voxmoor.Enums;
using Voxmoor.LocalServer.Play.Items;
using Voxmoor.LocalServer.Play.Life;
using Voxmoor.LocalServer.Play.Players;
using Voxmoor.LocalServer.Play.Rooms;
using Voxmoor.LocalServer.World;
using Voxmoor.Protocol;

namespace Voxmoor.LocalServer.Play.Blocks;

/// <summary>
/// Blocks that do something when used: doors swing, levers flip, buttons and plates spring back, cakes get smaller. Clients
/// have shown the change already; what is sent is the resulting value.
/// </summary>
internal sealed class Switches(Room room)
{
    private const int PressTicks = 20, GlowTicks = 60;

    /// <summary>A note block sounds its note again when it gets this bit.</summary>
    private const int Replay = 32;

    public static bool IsTrapDoor(int id) => BlockKinds.Find(id)?.Group == ItemGroup.TrapDoor;

    public static bool IsGate(int id) => BlockKinds.Find(id)?.Group == ItemGroup.FenceGates;

    public static bool Opens(int id) => Halves.IsDoor(id) || IsTrapDoor(id) || IsGate(id);

    private static bool IsTrodden(int id) => BlockSupports.IsPlate(id) || id == Ids.TripwireId;

    public bool Use(Player player, BlockPos at, int id, int data)
    {
        if (Halves.IsDoor(id) && id != Ids.IronDoorId)
            return Swing(at, id, data, player.Id);
        if (IsGate(id))
            return Set(player, at, id, TurnedAway(data, player) ^ 4);
        if ((IsTrapDoor(id) && id != Ids.IronTrapDoorId) || id == Ids.ComparatorId)
            return Set(player, at, id, data ^ 4);
        if (BlockSupports.IsButton(id))
            return (data & 8) != 0 || Set(player, at, id, data | 8);
        if (IsTrodden(id))
            return (data & 1) != 0 || Set(player, at, id, data | 1);
        switch (id)
        {
            case Ids.LeverId:
                return Set(player, at, id, data ^ 8);
            case Ids.DaylightDetectorId:
                return Set(player, at, id, data ^ 32);
            case Ids.NoteBlockId:
                return Set(player, at, id, (data & ~31) | (((data & 31) + 1) % 25));
            case Ids.RepeaterId:
                return Set(player, at, id, (data & ~12) | ((data + 4) & 12));
            case Ids.RedstoneOreId:
                return Set(player, at, Ids.GlowingRedstoneOreId, data);
            case Ids.CakeId:
                if (!player.Vitals.Eat(points: 2))
                    return false;
                room.Progress.Count(player, pTaskType.Consume, Ids.CakeItemId);
                return data >= 6 ? Set(player, at, 0, 0) : Set(player, at, id, data + 1);
            case Ids.BedBlockId:
                room.Beds.LieDown(player);
                return true;
            default:
                return false;
        }
    }

    /// <summary>A closed gate that is opened from behind turns round, so that it swings away from the player.</summary>
    private static int TurnedAway(int gate, Player player)
    {
        // Gates count north, west, south, east; a yaw has 256 steps and goes the other way round.
        var looks = -((player.Place.Yaw + 32) >> 6) & 3;
        return (gate & 4) == 0 && (gate & 3) == (looks ^ 2) ? gate ^ 2 : gate;
    }

    private bool Set(Player player, BlockPos at, int id, int data)
    {
        room.Edits.Set(at, id, data, player.Id);
        return true;
    }

    private bool Swing(BlockPos at, int id, int data, long userId)
    {
        if ((data & 8) != 0)
        {
            at = at.Down;
            data = room.Chunks[at].Data;
        }
        room.Edits.Set(at, id, data ^ 4, userId);
        room.Edits.Set(at.Up, id, (data ^ 4) | 8, userId);
        return true;
    }

    /// <summary>What is pressed springs back after a while, and glowing ore fades.</summary>
    public void Wake(BlockPos at)
    {
        var (id, data) = room.Chunks[at];
        var pressed = BlockSupports.IsButton(id) ? 8 : IsTrodden(id) ? 1 : 0;
        if ((data & pressed) != 0)
            room.Circuits.After(PressTicks, () => Release(at, id, pressed));
        else if (id == Ids.GlowingRedstoneOreId)
            room.After(GlowTicks, () => Fade(at));
    }

    private void Release(BlockPos at, int id, int pressed)
    {
        var (there, data) = room.Chunks[at];
        if (there != id)
            return;
        // A client tells only of the first touch.
        if (IsTrodden(id) && IsTouched(at))
            Wake(at);
        else
            room.Edits.Set(at, id, data & ~pressed);
    }

    private bool IsTouched(BlockPos at)
    {
        return room.Players.Values.Any(player => Touches(player.Place, BodySizes.Player))
            || room.Life.All.Values.OfType<Mob>().Any(mob => !mob.IsDead && Touches(mob.Place, BodySizes.Of((int)mob.Type, mob.IsBaby)));

        bool Touches(Place feet, BodySize body) => feet.Y < at.Y + 1 && feet.Y + body.Height > at.Y
            && Math.Max(Math.Abs(feet.X - at.X - 0.5), Math.Abs(feet.Z - at.Z - 0.5)) < (1 + body.Width) / 2;
    }

    /// <summary>A creature is there. Players tell by themselves what they step on.</summary>
    public void Tread(BlockPos at)
    {
        var (id, data) = room.Chunks[at];
        if (IsTrodden(id) && (data & 1) == 0)
            room.Edits.Set(at, id, data | 1);
    }

    private void Fade(BlockPos at)
    {
        if (room.Chunks[at].Id == Ids.GlowingRedstoneOreId)
            room.Edits.Set(at, Ids.RedstoneOreId);
    }

    /// <summary>Power has come to something, or has left it.</summary>
    /// <param name="cause">The player who switched it, if one did.</param>
    public void Drive(BlockPos at, int id, int data, bool isOn, Player? cause)
    {
        if (Halves.IsDoor(id))
        {
            if ((data & 4) != 0 != isOn)
                Swing(at, id, data, 0);
        }
        else if (IsTrapDoor(id) || IsGate(id))
        {
            room.Edits.Set(at, id, isOn ? data | 4 : data & ~4);
        }
        else if (id is Ids.RedstoneLampOffId or Ids.RedstoneLampOnId)
        {
            room.Edits.Set(at, isOn ? Ids.RedstoneLampOnId : Ids.RedstoneLampOffId);
        }
        else if (isOn && id == Ids.TNTId)
        {
            room.Explosions.Light(at, cause);
        }
        else if (id == Ids.NoteBlockId)
        {
            room.Edits.Set(at, id, isOn ? data | Replay : data & ~Replay);
        }
        else if (isOn && id is Ids.DispenserId or Ids.DropperId)
        {
            Eject(at, id, data);
        }
    }

    private void Eject(BlockPos at, int id, int data)
    {
        if (room.Containers.At(at)?.Slots is not { } slots)
            return;
        var filled = Enumerable.Range(0, slots.Size).Where(slot => !slots[slot].IsEmpty()).ToList();
        if (filled.Count == 0)
            return;
        var chosen = filled[room.Random.Next(filled.Count)];
        room.Life.Drop(slots[chosen].Of(1), Place.On(at + BlockDirections.StepOf(id, data)));
        slots.Reduce(chosen);
        room.Containers.At(at)!.Tell();
    }
}
