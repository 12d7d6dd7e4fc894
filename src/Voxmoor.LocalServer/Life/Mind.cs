/*
 * Steers one mob. Each call of Think goes down a list of priorities and acts on the first that
 * applies: a fuse burning without an enemy, fear, an enemy, an owner to follow, rest, and last
 * wandering. Provoke and Swell only set fields, and a later Think acts on them. The counters for
 * rest, fear, anger, swelling and cooldown are all in calls of Think, not in seconds, so calling
 * it more often makes the mob quicker in everything.
 */
using Voxmoor.LocalServer.Rooms;
using Voxmoor.Protocol;

namespace Voxmoor.LocalServer.Life;

/// <summary>Decides what a mob does next: wander, flee, follow or attack.</summary>
internal sealed class Mind(Mob mob)
{
    private const double Sight = 16, ArmLength = 1.9;

    private static readonly Random Chance = Random.Shared;

    /// <summary>
    /// Starts at the mob's own place, so the first call after the first rest counts as arrived and
    /// picks a real goal.
    /// </summary>
    private double _goalX = mob.Place.X, _goalZ = mob.Place.Z;
    private int _rest = Chance.Next(30);
    private int _fear;
    private int _anger;
    private int _swelling;
    private int _cooldown;
    private Player? _enemy;

    /// <summary>Somebody has hit it.</summary>
    public void Provoke(Player attacker)
    {
        // Shy mobs never get an enemy here, they only run; each new hit sets the fear back to 25
        // calls and turns the flight away from the latest attacker.
        if (mob.Kind.Temper == Temper.Shy)
        {
            _fear = 25;
            RunFrom(attacker.Place);
            return;
        }
        _enemy = attacker;
        _anger = 150;
    }

    /// <summary>
    /// Lights the fuse, but does not set back one that is already further on.
    /// </summary>
    public void Swell() => _swelling = Math.Max(_swelling, 1);

    public void Think()
    {
        if (_cooldown > 0)
            _cooldown--;
        if (_swelling > 0 && _enemy == null)
        {
            Burst();
            return;
        }
        if (_fear > 0)
        {
            _fear--;
            if (!mob.Walk(_goalX, _goalZ, mob.Kind.Speed * 2))
                Wander(8);
            return;
        }
        // FindEnemy also counts down the anger and drops an enemy that is lost, so it must run
        // just once per call.
        if (FindEnemy() is { } enemy)
        {
            Attack(enemy);
            return;
        }
        // Within 4 blocks of the owner, or when the owner is not in the room, the mob falls
        // through to rest and wandering. Beyond 24 blocks it is put at the owner's place instead
        // of walking.
        if (mob.Follows && mob.Room.Players.GetValueOrDefault(mob.OwnerId) is { } owner && owner.Place.DistanceTo(mob.Place) > 4)
        {
            if (owner.Place.DistanceTo(mob.Place) > 24)
                mob.Place = owner.Place;
            else
                mob.Walk(owner.Place.X, owner.Place.Z, mob.Kind.Speed * 1.6);
            return;
        }
        if (mob.OwnerId != 0 && !mob.Follows)
            return;
        if (_rest > 0)
        {
            _rest--;
            return;
        }
        // A goal is given up when the way is blocked or when it is reached to within 0.3 on both
        // axes. Walkers then rest for 10 to 44 calls, flyers for 0 to 4.
        if (!mob.Walk(_goalX, _goalZ, mob.Kind.Speed) || (Math.Abs(mob.Place.X - _goalX) < 0.3 && Math.Abs(mob.Place.Z - _goalZ) < 0.3))
        {
            _rest = mob.Kind.Flies ? Chance.Next(5) : Chance.Next(10, 45);
            Wander(9);
            if (Chance.Next(6) == 0)
                mob.Tell(record => record.MobAnimation = pMobAnimation.Idle1);
        }
    }

    private void Wander(int reach)
    {
        // After four failed tries the last goal stays, wet or not. Peek is asked first, so that
        // blocks are only looked up in a chunk that is there.
        for (var attempt = 0; attempt < 4; attempt++)
        {
            _goalX = mob.Place.X + Chance.Next(-reach, reach + 1);
            _goalZ = mob.Place.Z + Chance.Next(-reach, reach + 1);
            // Dry feet, if there is a choice.
            var goal = mob.Place with { X = _goalX, Z = _goalZ, Y = mob.Place.Y + 2 };
            if (mob.Room.Chunks.Peek(goal.Chunk) != null && !Cells.IsFluid(mob.Room.Chunks[(goal with { Y = Ground.Below(mob.Room.Chunks, goal) }).Block].Id))
                return;
        }
    }

    private void RunFrom(Place danger)
    {
        double dx = mob.Place.X - danger.X, dz = mob.Place.Z - danger.Z;
        // The lower bound avoids a division by zero when both stand on the same spot. With dx = 3
        // and dz = 4 the length is 5, and the goal lies 8.4 and 11.2 blocks away, 14 in all.
        var length = Math.Max(0.1, Math.Sqrt((dx * dx) + (dz * dz)));
        _goalX = mob.Place.X + (dx / length * 14);
        _goalZ = mob.Place.Z + (dz / length * 14);
    }

    private Player? FindEnemy()
    {
        if (!mob.Room.HasVitals)
            return null;
        // An enemy is noticed within 16 blocks but kept up to 25.6, so one at the edge of sight is
        // not lost and found by turns. Anger runs out only for mobs that are not wild: set to 150,
        // it ends on the 150th check.
        if (_enemy is { } known && (known.IsGone || known.Vitals.IsDead || known.Place.DistanceTo(mob.Place) > Sight * 1.6 || (mob.Kind.Temper != Temper.Wild && --_anger <= 0)))
        {
            _enemy = null;
            mob.Tell(record => record.MobAnimation = pMobAnimation.NoAnimation);
        }
        if (_enemy != null || mob.Kind.Temper != Temper.Wild || (mob.Type == pMapEntityType.Spider && mob.Room.IsDay))
            return _enemy;
        // Takes the first player who fits, not the nearest.
        foreach (var player in mob.Room.Players.Values)
        {
            if (player.IsReady && player.IsActive && !player.Vitals.IsDead && player.Place.DistanceTo(mob.Place) < Sight && Math.Abs(player.Place.Y - mob.Place.Y) < 7)
                return _enemy = player;
        }
        return null;
    }

    private void Attack(Player enemy)
    {
        var distance = enemy.Place.DistanceTo(mob.Place);
        if (mob.Type == pMapEntityType.Creeper)
        {
            // The fuse is lit within 3 blocks and goes on burning up to 6; further away, Chase
            // puts it out.
            if (distance < 3 || (_swelling > 0 && distance < 6))
                Burst();
            else
                Chase(enemy);
            return;
        }
        if (mob.Kind.Shoots && distance is > 3 and < 14)
        {
            mob.Look(enemy.Place);
            // A shot sets the cooldown to 11, so the mob aims seven calls later and shoots again
            // four calls after that.
            if (_cooldown == 4)
                mob.Tell(record => record.MobAnimation = pMobAnimation.Aiming);
            if (_cooldown > 0)
                return;
            _cooldown = 11;
            Projectile.Throw(mob, enemy);
            return;
        }
        if (distance > ArmLength)
        {
            Chase(enemy);
            return;
        }
        mob.Look(enemy.Place);
        if (_cooldown > 0 || mob.Kind.Damage == 0)
            return;
        _cooldown = 5;
        enemy.Vitals.Hurt(mob.Kind.Damage, pDamageType.Hit, mob);
    }

    private void Chase(Player enemy)
    {
        _swelling = 0;
        if (!mob.Walk(enemy.Place.X, enemy.Place.Z, mob.Kind.Speed * 1.5))
        {
            // Around the corner: try a little to the side.
            var side = Chance.Next(2) == 0 ? 1 : -1;
            // The way to the enemy turned by a right angle: with the enemy 5 blocks along X, the
            // mob tries 5 blocks along Z, to a random side.
            mob.Walk(mob.Place.X + ((enemy.Place.Z - mob.Place.Z) * side), mob.Place.Z - ((enemy.Place.X - mob.Place.X) * side), mob.Kind.Speed * 1.5);
        }
    }

    private void Burst()
    {
        // The second test announces a fuse lit by Swell, which starts at 1 and so never passes 0
        // here. From 0 the explosion comes with the eighth call, from 1 with the seventh.
        if (_swelling++ == 0 || _swelling == 2)
            mob.Tell(record => record.MobAnimation = pMobAnimation.Swelling);
        if (_swelling < 8)
            return;
        mob.Room.Life.Remove(mob);
        mob.Room.Explosions.Explode(mob.Place with { Y = mob.Place.Y + 0.5 }, 3, mob);
    }
}
