using Voxmoor.LocalServer.Play.Rooms;
using Voxmoor.LocalServer.World;

namespace Voxmoor.LocalServer.Play.Life;

/// <summary>Takes a mob to somebody: straight on while it can, else round what bars the way.</summary>
internal sealed class Way(Mob mob)
{
    /// <summary>How many cells a search looks at: enough to come round a house.</summary>
    private const int MostCells = 300;

    /// <summary>Steps before the next search, after one that found the way and after one that didn't.</summary>
    private const int Pause = 5, LongPause = 25;

    /// <summary>So near that no corner lies between.</summary>
    private const double Beside = 0.9;

    /// <summary>Who jumps, rides or swims is so far from the ground. No corner lies there.</summary>
    private const double Lift = 1;

    private const double Near = 0.6, Moved = 3;

    /// <summary>Who is so much farther from the goal than he has been was knocked back, or it went away.</summary>
    private const double Lost = 0.5;

    /// <summary>How much nearer a gate must bring a wide mob: more than just up to a wall.</summary>
    private const double Gain = 1.5;

    private static readonly (int X, int Z)[] Round = [(1, 0), (0, 1), (-1, 0), (0, -1)];

    private readonly Stack<Place> _cells = [];
    private Place _goal;

    private int _pause;

    /// <summary>How near to the goal the last search or a step since then has come.</summary>
    private double _left;

    /// <summary>The chunks at both ends of the way, and how often each had changed.</summary>
    private (Column? Land, int Version) _here, _there;

    /// <summary>The way leads through a gate that is narrower than the mob.</summary>
    private bool _isNarrow;

    /// <summary>One step on the way; false when there is none.</summary>
    public bool Follow(Place goal, double speed)
    {
        if (goal.DistanceTo(_goal) > Moved)
            _cells.Clear();
        if (_cells.Count == 0 && Left(mob.Place, goal) > _left + Lost)
            _left = 0;
        var (isBarred, waits, start) = (_left > Beside, false, mob.Place);
        if (_cells.Count == 0 && mob.Approach(goal, speed, out waits))
        {
            var left = Left(mob.Place, goal);
            // Before a fence or a wall others may already stand in the nearest place.
            if (!isBarred || !waits || left < _left)
            {
                _left = Math.Min(_left, left);
                return true;
            }
            mob.Place = start with { Yaw = mob.Place.Yaw };
        }
        // Somebody may have opened a gate.
        if (HasChanged(mob.Place, ref _here) | HasChanged(goal, ref _there))
            _pause = Math.Min(_pause, Pause);
        if (--_pause < 0 && _cells.Count == 0)
        {
            // Who is barred beside others leaves his place only for a nearer one, and who waits otherwise for a way that leads all the way.
            var isInGroup = isBarred && mob.Room.Life.RoomAt([mob.Place], mob)[0] < 1;
            Find(goal, isInGroup ? _left - Mob.There : waits ? Beside : double.MaxValue);
            _isNarrow = false;
            if (_left > Beside && mob.IsWide)
            {
                var left = _left;
                mob.DrawIn();
                _isNarrow = Find(goal, _left - Gain);
                mob.DrawIn(_isNarrow);
                // It goes as far as its whole body does.
                if (!_isNarrow)
                    _left = left;
            }
        }
        if (_isNarrow)
            mob.DrawIn();
        if (!_cells.TryPop(out var next))
        {
            if (isBarred)
                mob.MakeRoom(isBarred: true);
            return false;
        }
        var distance = next.DistanceTo(mob.Place with { Y = next.Y });
        // It cuts corners where that leads to the same place.
        if (distance < Near
            && (!_cells.TryPeek(out var second) || (mob.StepTo(mob.Place, second.X, second.Z) != null && mob.Walk(second.X, second.Z, speed))))
        {
            return true;
        }
        if (distance > Mob.There && mob.Walk(next.X, next.Z, speed, least: 0.05))
        {
            _cells.Push(next);
            return true;
        }
        _cells.Clear();
        return false;
    }

    /// <summary>The shortest way from cell to cell, or the way to the cell that is nearest to the goal; false when that is too far from it.</summary>
    private bool Find(Place goal, double mostLeft)
    {
        // From the middle of its cell it gets straight into the next one.
        var middle = Place.On(mob.Place.Block);
        var start = mob.StepTo(mob.Place, middle.X, middle.Z) ?? mob.Place;
        var (nearest, left) = (start.Block, double.MaxValue);
        var seen = new Dictionary<BlockPos, (Place At, BlockPos From, double Length)> { [start.Block] = (start, start.Block, 0) };
        var open = new PriorityQueue<BlockPos, double>([(start.Block, 0)]);
        Span<bool> sides = stackalloc bool[Round.Length];
        for (var looked = 0; looked < MostCells && left > Beside && open.TryDequeue(out var cell, out _); looked++)
        {
            var (at, _, length) = seen[cell];
            var away = Left(at, goal);
            if (away < left)
                (nearest, left) = (cell, away);
            for (var i = 0; i < Round.Length; i++)
                sides[i] = Look(Round[i].X, Round[i].Z, 1);
            for (var i = 0; i < Round.Length; i++)
            {
                var (side, other) = (Round[i], Round[(i + 1) % Round.Length]);
                // No short cut where a corner would be in the way.
                if (sides[i] && sides[(i + 1) % Round.Length])
                    Look(side.X + other.X, side.Z + other.Z, Math.Sqrt(2));
            }

            bool Look(int x, int z, double step)
            {
                // To most cells there is a way that is as short.
                if (seen.TryGetValue(cell + (x, 0, z), out var known) && known.Length <= length + step)
                    return true;
                // Up two steps it must go round their corner.
                if (mob.StepTo(at, cell.X + x + 0.5, cell.Z + z + 0.5) is not { } next || (step > 1 && next.Y - at.Y > Ground.Jump))
                    return false;
                if (!seen.TryGetValue(next.Block, out known) || known.Length > length + step)
                {
                    seen[next.Block] = (next, cell, length + step);
                    open.Enqueue(next.Block, length + step + next.DistanceTo(goal));
                }
                return true;
            }
        }
        (_goal, _left, _pause) = (goal, left, left > Math.Min(mostLeft, Beside) ? LongPause : Pause);
        if (left > mostLeft)
            return false;
        _cells.Clear();
        for (var cell = nearest; _cells.Count == 0 || _cells.Peek().Block != cell; cell = seen[cell].From)
            _cells.Push(seen[cell].At);
        return true;
    }

    /// <summary>Whether something was built or dug in the chunk since the last step there.</summary>
    private bool HasChanged(Place at, ref (Column? Land, int Version) known)
    {
        var last = known;
        known = mob.Room.Chunks.Peek(at.Chunk) is { } land ? (land, land.Version) : default;
        return known.Land == last.Land && known.Version != last.Version;
    }

    private static double Left(Place at, Place goal) => at.DistanceTo(goal with { Y = Math.Clamp(at.Y, goal.Y - Lift, goal.Y + Lift) });
}
