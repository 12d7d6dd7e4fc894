using Voxmoor.Data;
using Voxmoor.LocalServer.Play.Rooms;
using Voxmoor.LocalServer.World;

namespace Voxmoor.LocalServer.Play.Blocks;

/// <summary>
/// Power: where it comes from, how far wires carry it, and what it moves. Works through what was disturbed once a tick.
/// </summary>
internal sealed class Circuits(Room room)
{
    private const int MostWires = 1200, MostPerTick = 400;
    private const int TorchTicks = 2, DiodeTicks = 2;

    private static readonly (int X, int Y, int Z)[] Sides = [(1, 0, 0), (-1, 0, 0), (0, 0, 1), (0, 0, -1), (0, 1, 0), (0, -1, 0)];

    /// <summary>The way a repeater or comparator faces, by the two lowest bits of its value.</summary>
    private static readonly (int X, int Y, int Z)[] Facings = [(0, 0, -1), (1, 0, 0), (0, 0, 1), (-1, 0, 0)];

    private static readonly bool[] Concerned = new bool[LightTable.Size];

    private readonly HashSet<BlockPos> _disturbed = [];

    /// <summary>Things that have power now: they act when that changes, and are left alone in between.</summary>
    private readonly HashSet<BlockPos> _powered = [];

    static Circuits()
    {
        for (var id = 1; id < LightTable.Size; id++)
            Concerned[id] = IsSource(id) || IsConsumer(id) || id == Ids.RedstoneDustBlockId;
    }

    private static bool IsSource(int id) =>
        id is Ids.LeverId or Ids.RedTorchOnId or Ids.RedTorchOffId or Ids.RedstoneBlockId or Ids.RepeaterId or Ids.ComparatorId or Ids.DaylightDetectorId
        || Switches.IsButton(id) || Switches.IsPlate(id);

    private static bool IsConsumer(int id) =>
        id is Ids.RedstoneLampOffId or Ids.RedstoneLampOnId or Ids.TNTId or Ids.RedTorchOnId or Ids.RedTorchOffId or Ids.RepeaterId or Ids.ComparatorId
            or Ids.NoteBlockId or Ids.DispenserId or Ids.DropperId
        || Halves.IsDoor(id) || Switches.IsTrapDoor(id) || Switches.IsGate(id);

    /// <summary>A cell has changed.</summary>
    public void Disturb(BlockPos at)
    {
        if (IsConcerned(at) || Array.Exists(Sides, side => IsConcerned(at + side)))
            _disturbed.Add(at);
    }

    private bool IsConcerned(BlockPos at) => (uint)room.Chunks[at].Id < LightTable.Size && Concerned[room.Chunks[at].Id];

    public void Tick()
    {
        if (_disturbed.Count == 0)
            return;
        var now = _disturbed.Take(MostPerTick).ToList();
        _disturbed.ExceptWith(now);
        var touched = new HashSet<BlockPos>(now);
        Carry(now, touched);
        var consumers = new HashSet<BlockPos>();
        foreach (var at in touched)
        {
            // Power passes through one block: what it moves may stand two cells away.
            foreach (var side in Sides)
            {
                consumers.Add(at + side);
                foreach (var next in Sides)
                    consumers.Add(at + side + next);
            }
        }
        foreach (var at in consumers)
        {
            var (id, data) = room.Chunks[at];
            if (id != 0 && IsConsumer(id))
                Drive(at, id, data);
        }
    }

    /// <summary>Works out the level of all wires that hang together with the disturbed cells.</summary>
    private void Carry(List<BlockPos> from, HashSet<BlockPos> touched)
    {
        var levels = new Dictionary<BlockPos, int>();
        var open = new Queue<BlockPos>();
        void Find(BlockPos at)
        {
            if (levels.Count < MostWires && room.Chunks[at].Id == Ids.RedstoneDustBlockId && levels.TryAdd(at, Feed(at)))
                open.Enqueue(at);
        }
        foreach (var at in from)
        {
            Find(at);
            foreach (var side in Sides)
            {
                Find(at + side);
                foreach (var next in Sides)
                    Find(at + side + next);
            }
        }
        while (open.TryDequeue(out var at))
        {
            foreach (var near in Connected(at))
                Find(near);
        }
        var bright = new PriorityQueue<BlockPos, int>(levels.Where(wire => wire.Value > 0).Select(wire => (wire.Key, -wire.Value)));
        while (bright.TryDequeue(out var at, out var level))
        {
            if (levels[at] != -level)
                continue;
            foreach (var near in Connected(at))
            {
                if (!levels.TryGetValue(near, out var there) || there >= levels[at] - 1)
                    continue;
                levels[near] = levels[at] - 1;
                bright.Enqueue(near, -levels[near]);
            }
        }
        foreach (var (at, level) in levels)
        {
            if ((room.Chunks[at].Data & 15) == level)
                continue;
            room.Edits.Set(at, Ids.RedstoneDustBlockId, level);
            _disturbed.Remove(at);
            touched.Add(at);
        }
    }

    /// <summary>Wires beside this one, also one step up or down where no block cuts them off.</summary>
    private IEnumerable<BlockPos> Connected(BlockPos at)
    {
        var isRoofed = Cells.IsCube(room.Chunks[at.Up].Id);
        for (var i = 0; i < 4; i++)
        {
            var beside = at + Sides[i];
            if (room.Chunks[beside].Id == Ids.RedstoneDustBlockId)
                yield return beside;
            else if (!Cells.IsCube(room.Chunks[beside].Id) && room.Chunks[beside.Down].Id == Ids.RedstoneDustBlockId)
                yield return beside.Down;
            else if (!isRoofed && room.Chunks[beside.Up].Id == Ids.RedstoneDustBlockId)
                yield return beside.Up;
        }
    }

    /// <summary>What a cell gets from sources beside it and from blocks that they drive, wires left out.</summary>
    private int Feed(BlockPos at)
    {
        foreach (var side in Sides)
        {
            var near = at + side;
            if (Gives(near, at) || (Cells.IsCube(room.Chunks[near].Id) && IsDriven(near)))
                return 15;
        }
        return 0;
    }

    private bool Gives(BlockPos source, BlockPos to)
    {
        var (id, data) = room.Chunks[source];
        if (Switches.IsButton(id) || id == Ids.LeverId)
            return (data & 8) != 0;
        if (Switches.IsPlate(id))
            return (data & 1) != 0;
        return id switch
        {
            Ids.RedstoneBlockId => true,
            Ids.RedTorchOnId => Supports.Of(source, id, data) != to,
            Ids.DaylightDetectorId => room.IsDay == ((data & 32) == 0),
            Ids.RepeaterId => (data & 32) != 0 && source + Facings[data & 3] == to,
            Ids.ComparatorId => (data & 8) != 0 && source + Facings[data & 3] == to,
            _ => false,
        };
    }

    /// <summary>A block that a switch hangs on, or that a torch or repeater pushes into, hands the power on.</summary>
    private bool IsDriven(BlockPos block)
    {
        foreach (var side in Sides)
        {
            var near = block + side;
            var (id, data) = room.Chunks[near];
            if (id == 0 || !Gives(near, block))
                continue;
            if (id is Ids.RepeaterId or Ids.ComparatorId || (id == Ids.RedTorchOnId && side.Y < 0))
                return true;
            if ((id == Ids.LeverId || Switches.IsButton(id) || Switches.IsPlate(id)) && Supports.Of(near, id, data) == block)
                return true;
        }
        return false;
    }

    private bool HasPower(BlockPos at)
    {
        if (Feed(at) > 0)
            return true;
        foreach (var side in Sides)
        {
            var near = at + side;
            if (IsLive(near) || (Cells.IsCube(room.Chunks[near].Id) && IsFedByWire(near)))
                return true;
        }
        return false;
    }

    private bool IsLive(BlockPos wire) => room.Chunks[wire] is { Id: Ids.RedstoneDustBlockId, Data: > 0 };

    private bool IsFedByWire(BlockPos block) =>
        IsLive(block.Up) || IsLive(block + Sides[0]) || IsLive(block + Sides[1]) || IsLive(block + Sides[2]) || IsLive(block + Sides[3]);

    private void Drive(BlockPos at, int id, int data)
    {
        if (id is Ids.RedTorchOnId or Ids.RedTorchOffId)
        {
            // A torch goes out when the block that holds it is live.
            var isOut = Supports.Of(at, id, data) is { } support && (IsDriven(support) || IsFedByWire(support));
            if (isOut == (id == Ids.RedTorchOnId))
                Later(at, id, TorchTicks, () => room.Edits.Set(at, isOut ? Ids.RedTorchOffId : Ids.RedTorchOnId, data));
            return;
        }
        if (id is Ids.RepeaterId or Ids.ComparatorId)
        {
            var facing = Facings[data & 3];
            var behind = at + (-facing.X, 0, -facing.Z);
            var isFed = IsLive(behind) || Gives(behind, at) || (Cells.IsCube(room.Chunks[behind].Id) && (IsDriven(behind) || IsFedByWire(behind)));
            var bit = id == Ids.RepeaterId ? 32 : 8;
            if (isFed != ((data & bit) != 0))
                Later(at, id, id == Ids.RepeaterId ? DiodeTicks * (1 + ((data >> 2) & 3)) : DiodeTicks,
                    () => room.Edits.Set(at, id, room.Chunks[at].Data ^ bit));
            return;
        }
        if (Halves.IsDoor(id) && (data & 8) != 0)
            return;
        var hasPower = HasPower(at) || (Halves.IsDoor(id) && HasPower(at.Up));
        // A lamp shows by itself whether it had power, also after a new start.
        if (id == Ids.RedstoneLampOnId)
            _powered.Add(at);
        else if (id == Ids.RedstoneLampOffId)
            _powered.Remove(at);
        if (hasPower ? !_powered.Add(at) : !_powered.Remove(at))
            return;
        room.Switches.Drive(at, id, data, hasPower);
    }

    /// <summary>Acts after a moment, if the thing is still the same then.</summary>
    private void Later(BlockPos at, int id, int ticks, Action act)
    {
        if (!_powered.Add(at))
            return;
        room.After(ticks, () =>
        {
            _powered.Remove(at);
            if (room.Chunks[at].Id != id)
                return;
            act();
            _disturbed.Add(at);
        });
    }
}
