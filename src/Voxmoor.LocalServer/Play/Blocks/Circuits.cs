using Voxmoor.Data;
using Voxmoor.Data.Blocks;
using Voxmoor.LocalServer.Play.Players;
using Voxmoor.LocalServer.Play.Rooms;
using Voxmoor.LocalServer.World;
using static Voxmoor.Model.Map.Block.BlocksDataValue;

namespace Voxmoor.LocalServer.Play.Blocks;

/// <summary>
/// Power: where it comes from, how far wires carry it, and what it moves. Works through what was disturbed once a tick.
/// </summary>
internal sealed class Circuits(Room room)
{
    private const int MostWires = 1200, MostPerTick = 400;
    private const int TorchTicks = 2, DiodeTicks = 2;

    private static readonly bool[] Concerned = new bool[LightTable.Size];

    private readonly Observers _observers = new(room);
    private readonly HashSet<BlockPos> _disturbed = [];

    /// <summary>Torches, repeaters and comparators that are about to change.</summary>
    private readonly HashSet<BlockPos> _waiting = [];

    /// <summary>Those that were asked for power since day and night last changed.</summary>
    private readonly HashSet<BlockPos> _detectors = [];
    private bool _wasDay;

    /// <summary>The player who set going what happens now: dynamite that it lights is his.</summary>
    private Player? _cause;

    static Circuits()
    {
        for (var id = 1; id < LightTable.Size; id++)
            Concerned[id] = IsSource(id) || IsConsumer(id) || id is Ids.RedstoneDustBlockId or Ids.TripwireId;
    }

    private static bool IsSource(int id) =>
        id is Ids.LeverId or Ids.RedTorchOnId or Ids.RedTorchOffId or Ids.RedstoneBlockId or Ids.RepeaterId or Ids.ComparatorId or Ids.DaylightDetectorId
            or Ids.TripwireHookId or Ids.ObserverId
        || BlockSupports.IsButton(id) || BlockSupports.IsPlate(id);

    private static bool IsConsumer(int id) =>
        id is Ids.RedstoneLampOffId or Ids.RedstoneLampOnId or Ids.TNTId or Ids.RedTorchOnId or Ids.RedTorchOffId or Ids.RepeaterId or Ids.ComparatorId
            or Ids.NoteBlockId or Ids.DispenserId or Ids.DropperId
        || Switches.Opens(id);

    /// <summary>A cell has changed.</summary>
    /// <param name="before">What stood there, and may have given power.</param>
    public void Disturb(BlockPos at, int before, long userId)
    {
        // A block that is put here next waits for nothing.
        if (room.Chunks[at].Id == 0)
            _waiting.Remove(at);
        if (!Concerns(before) && !IsConcerned(at) && !Array.Exists(BlockPos.Sides, side => IsConcerned(at + side)))
            return;
        _disturbed.Add(at);
        _cause = room.Players.GetValueOrDefault(userId) ?? _cause;
        _observers.Notice(at);
    }

    /// <summary>What comes of a deed later is still the same player's.</summary>
    public void After(int ticks, Action act)
    {
        var cause = _cause;
        room.After(ticks, () =>
        {
            _cause = cause ?? _cause;
            act();
        });
    }

    private bool IsConcerned(BlockPos at) => Concerns(room.Chunks[at].Id);

    public static bool Concerns(int id) => (uint)id < LightTable.Size && Concerned[id];

    /// <summary>The land around has been loaded: what acts by itself goes on.</summary>
    public void Wake(BlockPos at)
    {
        _observers.Wake(at);
        // Wires know their level.
        if (room.Chunks[at].Id != Ids.RedstoneDustBlockId)
            _disturbed.Add(at);
    }

    public void Tick()
    {
        if (_wasDay != room.IsDay)
        {
            _wasDay = room.IsDay;
            _disturbed.UnionWith(_detectors);
            _detectors.Clear();
        }
        if (_disturbed.Count == 0)
        {
            _cause = null;
            return;
        }
        var now = _disturbed.Take(MostPerTick).ToList();
        _disturbed.ExceptWith(now);
        foreach (var at in now)
            Tripwires.Update(room, at);
        var touched = new HashSet<BlockPos>(now);
        Carry(now, touched);
        var consumers = new HashSet<BlockPos>();
        foreach (var at in touched)
        {
            // Power passes through one block, so it can reach two cells away.
            foreach (var side in BlockPos.Sides)
            {
                consumers.Add(at + side);
                foreach (var next in BlockPos.Sides)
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
            foreach (var side in BlockPos.Sides)
            {
                Find(at + side);
                foreach (var next in BlockPos.Sides)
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
        foreach (var side in BlockPos.Flat)
        {
            var beside = at + side;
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
        foreach (var side in BlockPos.Sides)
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
        if (BlockSupports.IsButton(id) || id == Ids.LeverId)
            return (data & SwitchedOn) != 0;
        if (BlockSupports.IsPlate(id))
            return (data & Trodden) != 0;
        if (id == Ids.DaylightDetectorId)
            _detectors.Add(source);
        return id switch
        {
            Ids.RedstoneBlockId => true,
            Ids.TripwireHookId => (data & HookPowered) != 0,
            Ids.ObserverId => Observers.Gives(source, data, to),
            Ids.RedTorchOnId => Supports.Of(source, id, data) != to,
            Ids.DaylightDetectorId => room.IsDay == ((data & DetectsNight) == 0),
            Ids.RepeaterId => (data & RepeaterPowered) != 0 && source + BlockDirections.StepOf(id, data) == to,
            Ids.ComparatorId => (data & ComparatorPowered) != 0 && source + BlockDirections.StepOf(id, data) == to,
            _ => false,
        };
    }

    /// <summary>A block that a switch hangs on, or that a torch or repeater pushes into, hands the power on.</summary>
    private bool IsDriven(BlockPos block)
    {
        foreach (var side in BlockPos.Sides)
        {
            var near = block + side;
            var (id, data) = room.Chunks[near];
            if (id == 0 || !Gives(near, block))
                continue;
            if (id is Ids.RepeaterId or Ids.ComparatorId or Ids.ObserverId || (id == Ids.RedTorchOnId && side.Y < 0))
                return true;
            if ((id is Ids.LeverId or Ids.TripwireHookId || BlockSupports.IsButton(id) || BlockSupports.IsPlate(id)) && Supports.Of(near, id, data) == block)
                return true;
        }
        return false;
    }

    private bool IsPowered(BlockPos at, int id) => HasPower(at) || (Halves.IsDoor(id) && HasPower(at.Up));

    private bool HasPower(BlockPos at)
    {
        if (Feed(at) > 0)
            return true;
        foreach (var side in BlockPos.Sides)
        {
            var near = at + side;
            if (IsLive(near) || (Cells.IsCube(room.Chunks[near].Id) && IsFedByWire(near)))
                return true;
        }
        return false;
    }

    private bool IsLive(BlockPos wire) => room.Chunks[wire] is { Id: Ids.RedstoneDustBlockId, Data: > 0 };

    private bool IsFedByWire(BlockPos block) =>
        IsLive(block.Up) || Array.Exists(BlockPos.Flat, side => IsLive(block + side));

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
            DriveDiode(at, id, data);
            return;
        }
        if (Halves.First(room.Chunks, at, id, data) is not { } first)
            return;
        (at, data) = first;
        // What has power acts when that changes, and is left alone in between. A lamp shows it by itself.
        var (hadPower, hasPower) = (id == Ids.RedstoneLampOnId || (data & ChunkPacker.Powered) != 0, IsPowered(at, id));
        if (hasPower == hadPower)
            return;
        data ^= ChunkPacker.Powered;
        room.Chunks.Set(at, id, data);
        room.Switches.Drive(at, id, data, hasPower, _cause);
    }

    /// <summary>A repeater holds its state while another one drives its side. A comparator weighs its back against its sides.</summary>
    private void DriveDiode(BlockPos at, int id, int data)
    {
        var (back, left, right) = (Beside(2), Beside(1), Beside(3));
        var input = Cells.IsCube(room.Chunks[back].Id) && (IsDriven(back) || IsFedByWire(back)) ? 15 : LevelFrom(back);
        if (id == Ids.ComparatorId)
        {
            var side = Math.Max(LevelFrom(left), LevelFrom(right));
            Follow(input > 0 && ((data & ComparatorSubtracts) != 0 ? input > side : input >= side), ComparatorPowered, DiodeTicks);
            return;
        }
        var isLocked = Locks(left) || Locks(right);
        if (isLocked != ((data & RepeaterLocked) != 0))
            room.Edits.Set(at, id, data ^ RepeaterLocked);
        if (!isLocked)
            Follow(input > 0, RepeaterPowered, DiodeTicks * (1 + ((data & RepeaterDelayMask) >> 2)));

        BlockPos Beside(int turns) => at + BlockDirections.StepOf(id, data + turns);

        int LevelFrom(BlockPos near) => IsLive(near) ? room.Chunks[near].Data & 15 : Gives(near, at) ? 15 : 0;

        bool Locks(BlockPos near) => room.Chunks[near].Id is Ids.RepeaterId or Ids.ComparatorId && Gives(near, at);

        void Follow(bool isOn, int bit, int ticks)
        {
            if (isOn != ((data & bit) != 0))
                Later(at, id, ticks, () => room.Edits.Set(at, id, room.Chunks[at].Data ^ bit));
        }
    }

    /// <summary>Acts after a moment, if the thing is still the same then.</summary>
    private void Later(BlockPos at, int id, int ticks, Action act)
    {
        if (!_waiting.Add(at))
            return;
        After(ticks, () =>
        {
            _waiting.Remove(at);
            if (room.Chunks[at].Id != id)
                return;
            act();
            _disturbed.Add(at);
        });
    }
}
