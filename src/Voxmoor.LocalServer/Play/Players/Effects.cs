using Voxmoor.LocalServer.Play.Items;
using Voxmoor.LocalServer.Play.Life;
using Voxmoor.Protocol;
using static Voxmoor.Protocol.pStatusEffectType;

namespace Voxmoor.LocalServer.Play.Players;

/// <summary>What potions and food do to a player for a while.</summary>
internal sealed class Effects(Player player) : LastingEffects
{
    public double Speed => 6.28 * Pace;

    public double JumpHeight => 1 + (0.5 * Level(JumpBoost));

    /// <param name="strength">1 for a whole bottle, less for a splash or an arrow's tip.</param>
    /// <param name="thrower">The player who is to blame for the harm.</param>
    public void Drink(int metadata, double strength = 1, Player? thrower = null)
    {
        if (!player.Room.HasVitals || player.Vitals.IsDead || Potion.Of(metadata) is not { } potion)
            return;
        if (potion.Healing > 0)
            player.Vitals.Heal((int)(potion.Healing * strength));
        else if (potion.Harm > 0)
            player.Vitals.Hurt((int)(potion.Harm * strength), pDamageType.Potion, attacker: thrower);
        else
            Add(potion.Effect, potion.Level, (int)(potion.Ticks * strength));
    }

    public override void Tick(int tick)
    {
        base.Tick(tick);
        if (Has(Hunger) && tick % 20 == 0)
            player.Vitals.Tire(0.2);
    }

    protected override void Regenerate() => player.Vitals.Heal(1);

    protected override void SufferPoison()
    {
        if (player.Vitals.Health > 1)
            player.Vitals.Hurt(1, pDamageType.Poisoned);
    }

    protected override void Tell()
    {
        player.Vitals.Tell(record =>
        {
            record.StatusEffects = ToMessage();
            record.MovementSpeed = Speed;
            record.MaxJumpHeight = JumpHeight;
            record.Absorption = player.Vitals.Absorption;
        });
        player.TellOthers(record => record.StatusEffects = ToMessage());
    }
}
