using Voxmoor.LocalServer.Play.Items;
using Voxmoor.LocalServer.Play.Players;
using Voxmoor.Protocol;

namespace Voxmoor.LocalServer.Play.Life;

/// <summary>What potions do to a mob.</summary>
internal sealed class MobEffects(Mob mob) : LastingEffects
{
    /// <param name="strength">1 for a whole bottle, less for a splash or an arrow's tip.</param>
    /// <param name="thrower">The player who is to blame for the harm.</param>
    public void Drink(int metadata, double strength = 1, Player? thrower = null)
    {
        if (mob.IsDead || Potion.Of(metadata) is not { } potion)
            return;
        if (potion.Healing > 0)
            mob.Heal(potion.Healing * strength);
        else if (potion.Harm > 0)
            mob.Hurt(potion.Harm * strength, pDamageType.Potion, thrower);
        else
            Add(potion.Effect, potion.Level, (int)(potion.Ticks * strength));
    }

    protected override void Regenerate() => mob.Heal(1);

    protected override void SufferPoison()
    {
        if (mob.Health > 1)
            mob.Hurt(1, pDamageType.Poisoned, null);
    }

    protected override void Tell() => mob.Tell(record => record.StatusEffects = ToMessage());
}
