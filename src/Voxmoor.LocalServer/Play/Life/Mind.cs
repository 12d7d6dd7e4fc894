using Voxmoor.Data.Entities;
using Voxmoor.LocalServer.Play.Blocks;
using Voxmoor.LocalServer.Play.Players;
using Voxmoor.LocalServer.Play.Rooms;
using Voxmoor.Protocol;

namespace Voxmoor.LocalServer.Play.Life;

/// <summary>Decides what a mob does next: wander, flee, follow or attack.</summary>
internal sealed partial class Mind(Mob mob)
{
    private const double Sight = 16, ArmLength = 1.6, FeederSight = 7;

    /// <summary>Clients show a walk a little longer than it lasts, and no habits meanwhile.</summary>
    private const int StillSteps = 4;

    /// <summary>How far a follower strolls from its player: near enough for him to touch it, and for it not to turn back at once.</summary>
    private const int HeelReach = 2;

    /// <summary>Sentries stay this close to what they guard.</summary>
    private const int PostReach = 6;

    private const int AimSteps = 4;
    private const int StaggerSteps = 5, BlowSteps = 5;

    /// <summary>How long a mob remembers an attacker, and a monster an enemy that it has lost from sight.</summary>
    private const int GrudgeSteps = 150;

    /// <summary>How long it looks for somebody whom a potion hides, and from how near it notices him all the same.</summary>
    private const int SearchSteps = 15;
    private const double HiddenSight = 3;

    private Random Chance => mob.Room.Random;

    private readonly Lane _lane = new(mob);

    private double _goalX = mob.Place.X, _goalZ = mob.Place.Z;
    private int _rest = mob.Room.Random.Next(30);
    private int _still;
    private int _fear;
    private int _anger;
    private int _cooldown;
    private Player? _enemy;

    private bool IsSentry => mob.Post != null && mob.Kind.Temper == Temper.Wild;

    private Player? Leader => mob.Follows ? mob.Room.Players.GetValueOrDefault(mob.OwnerId) : null;

    /// <summary>A player has hit the mob.</summary>
    public void Provoke(Player attacker)
    {
        _rest = 0;
        if (mob.Kind.Temper == Temper.Shy || IsStingless)
        {
            _fear = 25;
            RunFrom(attacker.Place);
            return;
        }
        if (mob.Trusts(attacker))
            return;
        if (_enemy == null && mob.Type == pMapEntityType.Enderman)
            mob.Tell(record => record.HasAttackTarget = true);
        _enemy = attacker;
        _anger = GrudgeSteps;
        // A hit delays the mob's own next blow. The queen is hit so often that she would never strike.
        if (mob.Type != pMapEntityType.BeeQueen)
            _cooldown = Math.Max(_cooldown, StaggerSteps);
    }

    public void Eat()
    {
        _rest = 10;
        _still = StillSteps;
        mob.Show(pMobAnimation.Eating);
    }

    public void Think()
    {
        if (_cooldown > 0)
            _cooldown--;
        if (_pause > 0)
        {
            if (--_pause == 0)
                mob.CalmDown();
            return;
        }
        if (mob.Type == pMapEntityType.Witch && TryToDrink())
            return;
        if (_swelling > 0 && _enemy == null)
        {
            Burst();
            return;
        }
        if (_fear > 0)
        {
            if (--_fear > 0)
                mob.Show(pMobAnimation.Running);
            else
                mob.CalmDown();
            if (!_lane.Follow(mob.Place with { X = _goalX, Z = _goalZ }, mob.Kind.Speed * 2))
                Wander(8);
            return;
        }
        if (FindEnemy() is { } enemy)
        {
            Attack(enemy);
            return;
        }
        if (mob.Kind.Guards && TryToGuard())
            return;
        if (Leader is { } owner && owner.Place.DistanceTo(mob.Place) > 4)
        {
            mob.CalmDown();
            if (owner.Place.DistanceTo(mob.Place) > 24)
                CatchUp(owner);
            else
                _lane.Follow(owner.Place, mob.Kind.Speed * 1.6);
            _rest = 0;
            Wander(HeelReach);
            return;
        }
        if (!mob.Stays && mob.FindMate() is { } mate && _lane.Follow(mate.Place, mob.Kind.Speed))
        {
            mob.CalmDown();
            return;
        }
        if (!mob.Stays && FindFeeder() is { } feeder)
        {
            mob.CalmDown();
            mob.Look(feeder.Place);
            return;
        }
        if (_rest > 0)
        {
            if (--_rest == 0)
                mob.CalmDown();
            else if (!mob.Stays && ++_still == StillSteps && Chance.Next(3) == 0)
                Relax();
            return;
        }
        if (mob.Stays)
            return;
        if (mob.Kind.FlightHeight > 0)
            mob.Soar(Ground.Below(mob.Room.Chunks, mob.Place) + mob.Kind.FlightHeight);
        if (!mob.Walk(_goalX, _goalZ, mob.Kind.Speed) || (Math.Abs(mob.Place.X - _goalX) < 0.3 && Math.Abs(mob.Place.Z - _goalZ) < 0.3))
        {
            _rest = Chance.Next(mob.Kind.Rest.Min, mob.Kind.Rest.Max);
            _still = 0;
            Wander(Leader != null ? HeelReach : IsSentry ? PostReach : 9);
        }
    }

    /// <summary>Jumps to an owner who is far ahead, unless there is no room beside him: in his own place, his pickaxe would hit it.</summary>
    private void CatchUp(Player owner) => mob.Place = mob.Room.StandingRoom.Beside(owner.Place with { Pitch = 0 }, mob.Id) ?? mob.Place;

    private void Relax()
    {
        var habit = Habits.Choose(mob);
        _rest = habit switch { pMobAnimation.Sleeping => Chance.Next(100, 200), pMobAnimation.Rolling => 6, _ => _rest };
        mob.Show(habit);
    }

    private void Wander(int reach)
    {
        for (var attempt = 0; attempt < 4; attempt++)
        {
            var middle = Leader?.Place ?? mob.Post ?? mob.Place;
            int dx = Chance.Next(-reach, reach + 1), dz = Chance.Next(-reach, reach + 1);
            if (Leader != null || IsSentry)
            {
                // On the mob's own side, so that it doesn't walk through its owner or what it guards.
                if (Math.Max(Math.Abs(dx), Math.Abs(dz)) < reach)
                    dx = reach;
                if ((dx * (mob.Place.X - middle.X)) + (dz * (mob.Place.Z - middle.Z)) < 0)
                    (dx, dz) = (-dx, -dz);
            }
            _goalX = middle.X + dx;
            _goalZ = middle.Z + dz;
            // Dry feet, if there is a choice.
            var goal = mob.Place with { X = _goalX, Z = _goalZ, Y = mob.Place.Y + 2 };
            if (mob.Room.Chunks.Peek(goal.Chunk) != null && !Cells.IsFluid(mob.Room.Chunks[(goal with { Y = Ground.Below(mob.Room.Chunks, goal) }).Block].Id))
                return;
        }
    }

    private void RunFrom(Place danger)
    {
        double dx = mob.Place.X - danger.X, dz = mob.Place.Z - danger.Z;
        var length = Math.Max(0.1, Math.Sqrt((dx * dx) + (dz * dz)));
        _goalX = mob.Place.X + (dx / length * 14);
        _goalZ = mob.Place.Z + (dz / length * 14);
    }

    /// <summary>A player near by who holds its food; the mob waits for him.</summary>
    private Player? FindFeeder() =>
        mob.Room.Players.Values.FirstOrDefault(player => player.Place.DistanceTo(mob.Place) < FeederSight && mob.Wants(player.Hand));

    private Player? FindEnemy()
    {
        if (!mob.Room.HasVitals)
            return null;
        if (_enemy is { } known
            && (known.IsGone || known.Vitals.IsDead || mob.Room.SpawnZone.Contains(known.Place) || known.Place.DistanceTo(mob.Place) > Sight * 1.6
                || --_anger <= (IsHidden(known) ? GrudgeSteps - SearchSteps : 0)))
        {
            _enemy = null;
            mob.CalmDown();
        }
        if (_enemy != null || mob.Kind.Temper != Temper.Wild || (mob.Kind.IsCalmByDay && mob.Room.IsDay))
            return _enemy;
        // Sentries watch what they guard, not the place to which they have strolled.
        var watch = mob.Post ?? mob.Place;
        foreach (var player in mob.Room.Players.Values)
        {
            if (player.IsPrey && player.Place.DistanceTo(watch) < Sight && Math.Abs(player.Place.Y - mob.Place.Y) < 7 + mob.Kind.FlightHeight && Sees(player))
            {
                _anger = GrudgeSteps;
                return _enemy = player;
            }
        }
        return null;
    }

    private bool IsHidden(Player player) =>
        player.Vitals.Effects.Has(pStatusEffectType.Invisibility) && player.Place.DistanceTo(mob.Place) > HiddenSight;

    private bool Sees(Player player) => !IsHidden(player) && Sees(player.Place, 1.5);

    private bool Sees(Place feet, double height) =>
        Ground.IsInView(mob.Room.Chunks, mob.Place with { Y = mob.Place.Y + (mob.Headroom * 0.85) }, feet with { Y = feet.Y + height });

    private void Attack(Player enemy)
    {
        // Walls protect those behind them.
        if (_swelling == 0 && !Sees(enemy))
        {
            Chase(enemy);
            return;
        }
        if (mob.Kind.Temper == Temper.Wild)
            _anger = GrudgeSteps;
        var distance = enemy.Place.DistanceTo(mob.Place);
        if (mob.Kind.Explodes && (distance < 3 || (_swelling > 0 && distance < 6)))
        {
            Burst();
            return;
        }
        if (mob.Kind.Missile is { } missile && distance is > 3 and < 14)
        {
            Face(enemy);
            if (mob.Type == pMapEntityType.Witch && enemy.Vitals.Effects.Has(pStatusEffectType.Poison))
                _cooldown = BottleSteps;
            if (mob.Pose != pMobAnimation.Aiming)
                _cooldown = Math.Max(_cooldown, AimSteps);
            mob.Show(_cooldown <= AimSteps ? pMobAnimation.Aiming : pMobAnimation.NoAnimation);
            if (_cooldown > 0)
                return;
            _cooldown = 11;
            Projectile.Throw(mob, missile, enemy);
            mob.Show(pMobAnimation.NoAnimation);
            return;
        }
        if (mob.Type == pMapEntityType.Evoker && distance < CastReach)
        {
            Cast(enemy);
            return;
        }
        if (distance > ArmLength + (BodySizes.Of((int)mob.Type, mob.IsBaby).Width / 2))
        {
            Chase(enemy);
            return;
        }
        Face(enemy);
        mob.Show(mob.Kind.LooksAngry ? pMobAnimation.Aiming : pMobAnimation.NoAnimation);
        if (_cooldown > 0 || mob.Kind.Damage == 0)
            return;
        _cooldown = BlowSteps;
        enemy.Vitals.Hurt(mob.Damage, pDamageType.Hit, mob);
        if (mob.Type == pMapEntityType.Bee)
            LoseSting();
    }

    /// <summary>Stands against an enemy, beside others who do so too.</summary>
    private void Face(Player enemy)
    {
        var here = mob.Place;
        _lane.MakeRoom();
        if (mob.Place != here && !Sees(enemy))
            mob.Place = here;
        mob.Look(enemy.Place);
    }

    private void Chase(Player enemy)
    {
        _swelling = 0;
        if (mob.Kind.Flies)
            mob.Soar(enemy.Place.Y + 0.8);
        mob.Show(mob.Kind.LooksAngry ? pMobAnimation.Aiming : pMobAnimation.Running);
        _lane.Follow(enemy.Place, mob.Kind.Speed * 1.5);
    }
}
