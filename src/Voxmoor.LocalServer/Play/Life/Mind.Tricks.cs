using Voxmoor.Data;
using Voxmoor.Data.Entities;
using Voxmoor.LocalServer.Play.Blocks;
using Voxmoor.LocalServer.Play.Items;
using Voxmoor.LocalServer.Play.Players;
using Voxmoor.Protocol;

namespace Voxmoor.LocalServer.Play.Life;

// What only some kinds of mobs do: hurt, on guard, and in a fight.
internal sealed partial class Mind
{
    private const int RearSteps = 4, DrinkSteps = 8, WhimperSteps = 8;
    private const int CastSteps = 18, MostVexes = 2;
    private const int VanishReach = 9;
    private const double GuardSight = 10, GolemReach = 2.4, CastReach = 10;

    /// <summary>How long after her poison has worn off a witch throws the next bottle.</summary>
    private const int BottleSteps = 20;

    /// <summary>Steps for which the mob keeps its pose and does nothing else.</summary>
    private int _pause;

    private int _swelling;

    private bool IsStingless => mob is { Type: pMapEntityType.Bee, IsCharged: true };

    /// <summary>The mob has been hurt and is still alive.</summary>
    public void Flinch(pDamageType cause)
    {
        if (mob.Kind.Rears && mob.DriverId == 0)
            Rear();
        else if (mob is { Type: pMapEntityType.Panda, IsBaby: true })
            Pause(pMobAnimation.Whimper, WhimperSteps);
        else if (mob.Type == pMapEntityType.Enderman && (cause != pDamageType.Hit || Chance.Next(2) == 0))
            mob.Room.After(1, Vanish);
    }

    public void Rear() => Pause(pMobAnimation.Jump, RearSteps);

    private void Pause(pMobAnimation pose, int steps)
    {
        mob.Show(pose);
        _pause = steps;
    }

    /// <summary>Takes an enderman to dry ground near by.</summary>
    private void Vanish()
    {
        for (var attempt = 0; attempt < 8 && mob is { IsDead: false, IsGone: false }; attempt++)
        {
            var goal = mob.Place with
            {
                X = mob.Place.X + Chance.Next(-VanishReach, VanishReach + 1),
                Z = mob.Place.Z + Chance.Next(-VanishReach, VanishReach + 1),
            };
            if (Ground.FloorAt(mob.Room.Chunks, goal, BodySizes.Of((int)mob.Type), 4, 6) is not { } floor
                || Cells.IsFluid(mob.Room.Chunks[(goal with { Y = floor }).Block].Id))
            {
                continue;
            }

            mob.Teleport(goal with { Y = floor });
            return;
        }
    }

    /// <summary>A witch takes the potion that she needs most, and then has her poison at hand again.</summary>
    private bool TryToDrink()
    {
        var potion = mob.IsBurning && !mob.Effects.Has(pStatusEffectType.FireResistance) ? PotionIds.FireResist
            : mob.Health <= mob.MaxHealth / 2 ? PotionIds.Healing
            : _enemy != null && !mob.Effects.Has(pStatusEffectType.MovementSpeed) ? PotionIds.Swiftness
            : 0;
        if (potion == 0 || Chance.Next(12) != 0)
            return false;
        mob.Hold(Stacks.Make(Ids.PotionId, 1, potion));
        Pause(pMobAnimation.Eating, DrinkSteps);
        mob.Room.After(DrinkSteps * Mob.StepTicks, () =>
        {
            if (mob.IsDead || mob.IsGone)
                return;
            mob.Effects.Drink(potion);
            mob.Hold(Stacks.Make(Ids.SplashItemId, 1, PotionIds.Poison));
        });
        return true;
    }

    /// <summary>Goes for the nearest monster that it sees, but leaves those alone that explode.</summary>
    private bool TryToGuard()
    {
        var monster = mob.Room.Life.Mobs
            .Where(other => other is { Kind: { Temper: Temper.Wild, Explodes: false }, IsDead: false })
            .Where(other => other.Place.DistanceTo(mob.Place) < GuardSight && Math.Abs(other.Place.Y - mob.Place.Y) < 3 && Sees(other.Place, other.Height / 2))
            .MinBy(other => other.Place.SquareTo(mob.Place));
        if (monster == null)
            return false;
        if (monster.Place.DistanceTo(mob.Place) > GolemReach)
            return _lane.Follow(monster.Place, mob.Kind.Speed * 1.5);
        mob.Look(monster.Place);
        if (_cooldown > 0)
            return true;
        _cooldown = BlowSteps;
        monster.Hurt(mob.Damage, pDamageType.Hit, null, mob);
        monster.Push(mob.Place, 1.5);
        return true;
    }

    /// <summary>Evokers don't fight themselves: jaws and vexes do.</summary>
    private void Cast(Player enemy)
    {
        Face(enemy);
        mob.Show(pMobAnimation.NoAnimation);
        if (_cooldown > 0)
            return;
        _cooldown = CastSteps;
        if (Chance.Next(3) == 0 && mob.Room.Life.Mobs.Count(other => other.Type == pMapEntityType.Vex && other.Place.DistanceTo(mob.Place) < Sight) < MostVexes)
        {
            mob.Show(pMobAnimation.CastSpell2);
            var shoulder = mob.Place with { Y = mob.Place.Y + 1 };
            for (var side = -1; side <= 1; side += 2)
            {
                // As far as there is room, or it would come out behind a wall.
                var place = Ground.Move(mob.Room.Chunks, shoulder, side, 0, BodySizes.Vex, climb: 0);
                mob.Room.Life.Add(new Mob(mob.Room, MobKind.All[pMapEntityType.Vex], place));
            }
            return;
        }
        mob.Show(pMobAnimation.CastSpell1);
        Fangs.Call(mob, enemy.Place);
    }

    private void LoseSting()
    {
        _enemy = null;
        mob.CalmDown();
        mob.Charge();
    }

    public void Swell() => _swelling = Math.Max(_swelling, 1);

    private void Burst()
    {
        _swelling++;
        mob.Show(pMobAnimation.Swelling);
        if (_swelling < 8)
            return;
        mob.Room.Life.Remove(mob);
        mob.Room.Explosions.Explode(mob.Place with { Y = mob.Place.Y + 0.5 }, mob.IsCharged ? 5 : 3, mob);
    }
}
