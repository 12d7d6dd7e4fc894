using Voxmoor.LocalServer.Play.Rooms;

namespace Voxmoor.LocalServer.Play.Life;

/// <summary>
/// Takes a mob to somebody, beside others who go there, too. Its way takes no notice of them: it always goes on from where the mob would be
/// alone. Only its body keeps away from theirs, a little beside that way. So nobody is kept from a door or comes over a fence because of others.
/// </summary>
internal sealed class Lane(Mob mob)
{
    /// <summary>How far they keep from each other, and how far at most from their ways.</summary>
    private const double Apart = 0.8, Reach = 0.9;

    /// <summary>How strongly its way draws it back, against all who push it away.</summary>
    private const double Draw = 0.3;

    /// <summary>What is no higher bars nobody, and nobody falls from it.</summary>
    private const double Knee = 0.5;

    /// <summary>How much nearer to the room that it needs a step must take it. For less, a crowd would never come to rest.</summary>
    private const double Worth = 0.03;

    /// <summary>Who waits, and needs no more room or finds none, looks again after so many steps.</summary>
    private const int Pause = 5;

    private readonly Way _way = new(mob);

    /// <summary>Where it would be alone, and where it stands.</summary>
    private Place _alone, _stand;

    private int _pause;

    /// <summary>One step; false when there is no way.</summary>
    public bool Follow(Place goal, double speed)
    {
        CheckWay();
        var (stand, start) = (mob.Place, _alone);
        mob.Place = start with { Yaw = stand.Yaw };
        var leads = _way.Follow(goal, speed);
        _alone = mob.Place;
        if (_alone.DistanceTo(start) == 0)
            mob.Place = stand with { Yaw = _alone.Yaw };
        else
            (mob.Place, _pause) = (Beside(stand.X - start.X, stand.Z - start.Z), 0);
        KeepApart();
        return leads;
    }

    /// <summary>Who has arrived makes room for others, too.</summary>
    public void MakeRoom()
    {
        CheckWay();
        KeepApart();
    }

    /// <summary>Its way goes on from where it stands if it was pushed or fell, or if something was built between or burns there.</summary>
    private void CheckWay()
    {
        var stand = mob.Place;
        if (stand.DistanceTo(_stand) != 0 || mob.IsHot(_alone)
            || !Ground.IsInView(mob.Room.Chunks, stand with { Y = stand.Y + Knee }, _alone with { Y = _alone.Y + Knee }))
        {
            _alone = stand;
        }
    }

    /// <summary>Each who is too near pushes it away, the nearer the more, and its way draws it back. It gives way by a part, since they do so, too.</summary>
    private void KeepApart()
    {
        _stand = mob.Place;
        if (--_pause > 0)
            return;
        var (x, z, all) = ((_alone.X - _stand.X) * Draw, (_alone.Z - _stand.Z) * Draw, 1);
        foreach (var other in mob.Room.Life.Near(_stand, Apart).Where(other => other != mob))
        {
            double dx = _stand.X - other.Place.X, dz = _stand.Z - other.Place.Z;
            // Who stands in another goes anywhere.
            if (dx == 0 && dz == 0)
                (dx, dz) = (mob.Room.Random.NextDouble() - 0.5, mob.Room.Random.NextDouble() - 0.5);
            var push = (Apart / Math.Sqrt((dx * dx) + (dz * dz))) - 1;
            (x, z, all) = (x + (dx * push), z + (dz * push), all + 1);
        }
        var room = _stand with { X = _stand.X + (x / all), Z = _stand.Z + (z / all) };
        var next = Beside(room.X - _alone.X, room.Z - _alone.Z);
        if (next.DistanceTo(room) < _stand.DistanceTo(room) - Worth)
            _stand = mob.Place = next;
        else
            _pause = Pause;
    }

    /// <summary>The place so far beside its way, or as far as there is room on the same floor.</summary>
    private Place Beside(double x, double z)
    {
        // Over an edge it falls first.
        if ((x == 0 && z == 0) || (!mob.Kind.Flies && _alone.Y - Ground.Below(mob.Room.Chunks, _alone, mob.Body.Width, floats: true) > Knee))
            return _alone;
        var far = Math.Max(1, Math.Sqrt((x * x) + (z * z)) / Reach);
        return mob.Step(_alone, x / far, z / far) is { } next && Math.Abs(next.Y - _alone.Y) <= Knee ? next : _alone;
    }
}
