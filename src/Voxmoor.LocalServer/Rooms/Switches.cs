/*
 * Works out what using a block does to the world. Use picks the case by block id and writes the
 * new value through room.Edits; for buttons, plates and tripwires Spring then gives power and
 * schedules the way back, while a lever keeps its state. Power spreads from the switch and from
 * the block that carries it, and Around applies it to doors, gates, lamps and TNT next to them.
 * The switch must be written before Power runs, because Power reads its cell again to find the
 * support.
 */
using Voxmoor.Data;
using Voxmoor.LocalServer.World;

namespace Voxmoor.LocalServer.Rooms;

/// <summary>
/// Blocks that do something when used: doors swing, levers flip, buttons and plates spring back, cakes get smaller. Clients
/// have shown the change already; what is sent is the resulting value.
/// </summary>
internal sealed class Switches(Room room)
{
    private const int ButtonTicks = 20, PlateTicks = 20, GlowTicks = 60;

    private static readonly (int X, int Y, int Z)[] Sides = [(1, 0, 0), (-1, 0, 0), (0, 0, 1), (0, 0, -1), (0, 1, 0), (0, -1, 0)];

    public static bool IsTrapDoor(int id) => id is Ids.TrapDoorId or Ids.IronTrapDoorId or (>= 505 and <= 509) or 518 or 519;

    public static bool IsGate(int id) => id is Ids.FenceGateId or (>= 183 and <= 187) or 524 or 525;

    public static bool IsButton(int id) => id is Ids.StoneButtonId or Ids.WoodButtonId or (>= 500 and <= 504) or 526 or 527;

    public static bool IsPlate(int id) => id is Ids.StonePressurePlateId or Ids.WoodPressurePlateId or (>= 510 and <= 514) or 528 or 529;

    public bool Use(Player player, BlockPos at, int id, int data)
    {
        // Iron doors and iron trap doors are left out here and end in the default case; Around
        // still moves them when power comes.
        if (Halves.IsDoor(id) && id != Ids.IronDoorId)
            return Swing(at, id, data, player.Id);
        if ((IsTrapDoor(id) && id != Ids.IronTrapDoorId) || IsGate(id) || id == Ids.ComparatorId)
            return Set(player, at, id, data ^ 4);
        // A button that is already pressed counts as used but starts no second timer, so one press
        // has one way back.
        if (IsButton(id))
            return (data & 8) != 0 || (Set(player, at, id, data | 8) && Spring(at, id, 8, ButtonTicks));
        if (IsPlate(id) || id == Ids.TripwireId)
            return (data & 1) != 0 || (Set(player, at, id, data | 1) && Spring(at, id, 1, PlateTicks));
        switch (id)
        {
            case Ids.LeverId:
                Set(player, at, id, data ^ 8);
                Power(at, (data & 8) == 0);
                return true;
            case Ids.DaylightDetectorId:
                return Set(player, at, id, data ^ 32);
            case Ids.NoteBlockId:
                // The pitch runs from 0 to 24 and then starts again: 24 becomes 0.
                return Set(player, at, id, ((data & 31) + 1) % 25);
            case Ids.RepeaterId:
                // Steps the two delay bits (4 and 8) and keeps the direction below them: 1, 5, 9,
                // 13 and back to 1.
                return Set(player, at, id, (data & ~12) | ((data + 4) & 12));
            case Ids.RedstoneOreId:
                // The cell is checked when the time is up, since the ore may have been mined or
                // replaced by then.
                room.After(GlowTicks, () =>
                {
                    if (room.Chunks[at].Id == Ids.GlowingRedstoneOreId)
                        room.Edits.Set(at, Ids.RedstoneOreId);
                });
                return Set(player, at, Ids.GlowingRedstoneOreId, data);
            case Ids.CakeId:
                // Eat decides first; if it refuses, the cake keeps its size.
                if (!player.Vitals.Eat(Data.Items.Food.CakeBite))
                    return false;
                // Data counts the bites taken, so the bite at 6 is the last and leaves air.
                return data >= 6 ? Set(player, at, 0, 0) : Set(player, at, id, data + 1);
            case Ids.BedBlockId:
                room.Sleep(player, at);
                return true;
            default:
                return false;
        }
    }

    private bool Set(Player player, BlockPos at, int id, int data)
    {
        room.Edits.Set(at, id, data, player.Id);
        return true;
    }

    private bool Swing(BlockPos at, int id, int data, long userId)
    {
        // The open bit is read from the lower half, so a click on the upper one moves down first.
        // Both halves are then written from that value: 1 below gives 5 below and 13 above.
        if ((data & 8) != 0)
        {
            at = at.Down;
            data = room.Chunks[at].Data;
        }
        room.Edits.Set(at, id, data ^ 4, userId);
        room.Edits.Set(at.Up, id, (data ^ 4) | 8, userId);
        return true;
    }

    /// <summary>Gives power now and takes it away when the thing springs back.</summary>
    private bool Spring(BlockPos at, int id, int bit, int ticks)
    {
        Power(at, true);
        room.After(ticks, () =>
        {
            // The cell is read anew, so that only the pressed bit is cleared and other changes to
            // its data since the press survive.
            var (there, data) = room.Chunks[at];
            if (there != id)
                return;
            room.Edits.Set(at, id, data & ~bit);
            Power(at, false);
        });
        return true;
    }

    /// <summary>Power reaches what touches the switch, or the block that carries it.</summary>
    private void Power(BlockPos at, bool isOn)
    {
        var (id, data) = room.Chunks[at];
        Around(at, isOn);
        if (Supports.Of(at, id, data) is { } support)
            Around(support, isOn);
    }

    private void Around(BlockPos middle, bool isOn)
    {
        foreach (var side in Sides)
        {
            var at = middle + side;
            var (id, data) = room.Chunks[at];
            if (Halves.IsDoor(id))
            {
                // Swing toggles, so it may run only when the door's state differs from the wanted
                // one. Otherwise a door that is touched at both halves would open at the first and
                // close again at the second.
                if ((room.Chunks[(data & 8) != 0 ? at.Down : at].Data & 4) != 0 != isOn)
                    Swing(at, id, data, 0);
            }
            else if (IsTrapDoor(id) || IsGate(id))
            {
                // Unlike doors, these are set to the wanted state outright, so a repeated call
                // does no harm.
                room.Edits.Set(at, id, isOn ? data | 4 : data & ~4);
            }
            else if (id is Ids.RedstoneLampOffId or Ids.RedstoneLampOnId)
            {
                room.Edits.Set(at, isOn ? Ids.RedstoneLampOnId : Ids.RedstoneLampOffId);
            }
            else if (id == Ids.TNTId && isOn)
            {
                room.Explosions.Light(at);
            }
        }
    }
}
