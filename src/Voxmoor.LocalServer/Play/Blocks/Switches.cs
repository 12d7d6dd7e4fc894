/*
 * Turns a player's use of a block, a creature's step or a change of power into new block values in
 * the room. Use answers a player's touch, Tread a creature's, and Drive the coming or going of
 * power. Wake schedules the return of a pressed block or the fading of glowing ore; Release and
 * Fade then read the cell again, because it may have changed in the meantime. Nothing is
 * remembered here: the data bits in the cell are what tells that a block is pressed.
 */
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
using static Voxmoor.Model.Map.Block.BlocksDataValue;

namespace Voxmoor.LocalServer.Play.Blocks;

/// <summary>
/// Blocks that do something when used: doors swing, levers flip, buttons and plates spring back, cakes get smaller. Clients
/// have shown the change already; what is sent is the resulting value.
/// </summary>
internal sealed class Switches(Room room)
{
    private const int PressTicks = 20, GlowTicks = 60;

    /// <summary>Where players look, by quarters of a turn.</summary>
    private static readonly CardinalDirections[] Quarters =
        [CardinalDirections.North, CardinalDirections.East, CardinalDirections.South, CardinalDirections.West];

    public static bool IsTrapDoor(int id) => BlockKinds.Find(id)?.Group == ItemGroup.TrapDoor;

    public static bool IsGate(int id) => BlockKinds.Find(id)?.Group == ItemGroup.FenceGates;

    public static bool Opens(int id) => Halves.IsDoor(id) || IsTrapDoor(id) || IsGate(id);

    private static bool IsTrodden(int id) => BlockSupports.IsPlate(id) || id == Ids.TripwireId;

    public bool Use(Player player, BlockPos at, int id, int data)
    {
        if (id == Ids.BedBlockId)
        {
            room.Beds.LieDown(player);
            return true;
        }
        // A cake gets smaller only for a player who could eat, so Eat must run before the block is
        // changed.
        if (id == Ids.CakeId && !Eat(player))
            return false;
        // From here on, at and data are those that Halves.First returns, while id stays the same;
        // null ends the use without a change.
        if (Halves.First(room.Chunks, at, id, data) is not { } first)
            return false;
        (at, data) = first;
        // A full turn of the yaw is 256, so a quarter is 64. Adding 32 centres each quarter on its
        // direction: 40 gives 72 >> 6 = 1, East, and 230 gives 262 >> 6 = 4, which the mask wraps
        // to 0, North.
        var after = IsTrodden(id) ? (id, data | Trodden) : BlockTaps.Of(id, data, Quarters[((player.Place.Yaw + 32) >> 6) & 3]);
        // Null means that the block doesn't react, and the result is false. An unchanged value,
        // such as a plate that is down already, is not written but still counts as used.
        if (after is var (newId, newData) && after != (id, data))
            room.Edits.Put(at, newId, newData, player.Id);
        return after != null;
    }

    private bool Eat(Player player)
    {
        if (!player.Vitals.Eat(points: 2))
            return false;
        room.Progress.Count(player, pTaskType.Consume, Ids.CakeItemId);
        return true;
    }

    /// <summary>What is pressed springs back after a while, and glowing ore fades.</summary>
    public void Wake(BlockPos at)
    {
        var (id, data) = room.Chunks[at];
        // For any other block the mask is 0, so the next test fails and only the ore is left to
        // check.
        var pressed = BlockSupports.IsButton(id) ? SwitchedOn : IsTrodden(id) ? Trodden : 0;
        if ((data & pressed) != 0)
            room.Circuits.After(PressTicks, () => Release(at, id, pressed));
        else if (id == Ids.GlowingRedstoneOreId)
            room.After(GlowTicks, () => Fade(at));
    }

    private void Release(BlockPos at, int id, int pressed)
    {
        // Another block may have taken the cell during the wait, and its data must not be touched.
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

        // The body must overlap the cell itself: feet exactly at at.Y + 1 don't touch it.
        // Sideways, a body 0.6 wide touches while its middle is less than (1 + 0.6) / 2 = 0.8 from
        // the middle of the cell on both axes.
        bool Touches(Place feet, BodySize body) => feet.Y < at.Y + 1 && feet.Y + body.Height > at.Y
            && Math.Max(Math.Abs(feet.X - at.X - 0.5), Math.Abs(feet.Z - at.Z - 0.5)) < (1 + body.Width) / 2;
    }

    /// <summary>A creature is there. Players tell by themselves what they step on.</summary>
    public void Tread(BlockPos at)
    {
        var (id, data) = room.Chunks[at];
        if (IsTrodden(id) && (data & Trodden) == 0)
            room.Edits.Set(at, id, data | Trodden);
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
            // This reads as "is open" != isOn, so the flip always ends in the wanted state, and a
            // door that is there already gets no edit.
            if ((data & Open) != 0 != isOn)
                room.Edits.Put(at, id, data ^ Open, 0);
        }
        else if (IsTrapDoor(id) || IsGate(id))
        {
            room.Edits.Set(at, id, isOn ? data | Open : data & ~Open);
        }
        else if (id is Ids.RedstoneLampOffId or Ids.RedstoneLampOnId)
        {
            room.Edits.Set(at, isOn ? Ids.RedstoneLampOnId : Ids.RedstoneLampOffId);
        }
        else if (isOn && id == Ids.TNTId)
        {
            // TNT, like the dispenser and dropper below, acts only when power comes; losing it
            // does nothing to them.
            room.Explosions.Light(at, cause);
        }
        else if (id == Ids.NoteBlockId)
        {
            room.Edits.Set(at, id, isOn ? data | ReplaysNote : data & ~ReplaysNote);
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
        // With no filled slot, Next(0) would give 0 and the lookup in the empty list would throw.
        if (filled.Count == 0)
            return;
        var chosen = filled[room.Random.Next(filled.Count)];
        room.Life.Drop(slots[chosen].Of(1), Place.On(at + BlockDirections.StepOf(id, data)));
        slots.Reduce(chosen);
        room.Containers.At(at)!.Tell();
    }
}
