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

    /// <summary>How much nearer a gate must bring a wide mob: more than just up to a wall.</summary>
    private const double Gain = 1.5;

    private static readonly (int X, int Z)[] Round = [(1, 0), (0, 1), (-1, 0), (0, -1)];

    private readonly Stack<Place> _cells = [];
    private Place _goal;
    private double _left;
    private int _pause;

    /// <summary>The way leads through a gate that is narrower than the mob.</summary>
    private bool _isNarrow;

    /// <summary>One step on the way; false when there is none.</summary>
    public bool Follow(Place goal, double speed)
    {
        if (goal.DistanceTo(_goal) > Moved)
            _cells.Clear();
        if (_cells.Count == 0 && mob.Walk(goal.X, goal.Z, speed))
            return true;
        if (--_pause < 0 && _cells.Count == 0)
        {
            Find(goal);
            _isNarrow = false;
            if (_left > Beside && mob.IsWide)
            {
                mob.DrawIn();
                _isNarrow = Find(goal, _left - Gain);
                mob.DrawIn(_isNarrow);
            }
        }
        if (_isNarrow)
            mob.DrawIn();
        if (!_cells.TryPop(out var next))
            return false;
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
    private bool Find(Place goal, double mostLeft = double.MaxValue)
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
            var away = at.DistanceTo(goal with { Y = Math.Clamp(at.Y, goal.Y - Lift, goal.Y + Lift) });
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
        if (left > mostLeft)
            return false;
        (_goal, _left, _pause) = (goal, left, left > Beside ? LongPause : Pause);
        _cells.Clear();
        for (var cell = nearest; _cells.Count == 0 || _cells.Peek().Block != cell; cell = seen[cell].From)
            _cells.Push(seen[cell].At);
        return true;
    }
}
