using Voxmoor.Data;
using Voxmoor.LocalServer.Play.Blocks;
using Voxmoor.LocalServer.Play.Items;
using Voxmoor.Protocol;

namespace Voxmoor.LocalServer.Play.Life;

// What only one kind of mob does when it is in trouble, or sees others in trouble.
internal sealed partial class Mind
{
    private const int RearSteps = 4, DrinkSteps = 8, WhimperSteps = 8;
    private const int VanishReach = 9;
    private const double GuardSight = 10, GolemReach = 2.4;

    /// <summary>Steps for which the mob keeps its pose and does nothing else.</summary>
    private int _pause;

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
            if (Ground.StepTo(mob.Room.Chunks, mob.Place, goal.X, goal.Z, mob.Height, 4, 6) is not { } floor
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

    /// <summary>Goes for the nearest monster, but leaves those alone that explode.</summary>
    private bool TryToGuard()
    {
        var monster = mob.Room.Life.Mobs
            .Where(other => other is { Kind: { Temper: Temper.Wild, Explodes: false }, IsDead: false })
            .Where(other => other.Place.DistanceTo(mob.Place) < GuardSight && Math.Abs(other.Place.Y - mob.Place.Y) < 3)
            .MinBy(other => other.Place.SquareTo(mob.Place));
        if (monster == null)
            return false;
        if (monster.Place.DistanceTo(mob.Place) > GolemReach)
            return mob.Walk(monster.Place.X, monster.Place.Z, mob.Kind.Speed * 1.5);
        mob.Look(monster.Place);
        if (_cooldown > 0)
            return true;
        _cooldown = BlowSteps;
        monster.Hurt(mob.Damage, pDamageType.Hit, null, mob);
        monster.Push(mob.Place, 1.5);
        return true;
    }
}
