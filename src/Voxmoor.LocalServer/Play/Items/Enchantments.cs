using Voxmoor.LocalServer.Play.Life;
using Voxmoor.LocalServer.Play.Players;
using Voxmoor.Protocol;
using static Voxmoor.Protocol.pDamageType;
using static Voxmoor.Protocol.pEnchantment;

namespace Voxmoor.LocalServer.Play.Items;

/// <summary>What enchantments do in fights. Clients only work out how fast the player digs and swims.</summary>
internal static class Enchantments
{
    private const double PerLevel = 0.04, MostShelter = 0.8;
    private const double ThornChance = 0.15;
    private const int BurnTicksPerLevel = 80;

    /// <summary>The levels of an enchantment on all that the player wears.</summary>
    public static int Worn(Player player, pEnchantment enchantment) =>
        Enumerable.Range(Player.HelmetSlot, Player.Slots - Player.HelmetSlot).Sum(slot => player.Inventory[slot].Item.Level(enchantment));

    /// <summary>The part of a harm that reaches whoever wears enchanted armour.</summary>
    public static double Passing(Player player, pDamageType type)
    {
        if (type is Drown or Starve or Suicide or Walled or Zone or Poisoned)
            return 1;
        var levels = Worn(player, Protection) + type switch
        {
            Fire or pDamageType.Lava => 2 * Worn(player, FireProtection),
            Explosion => 2 * Worn(player, BlastProtection),
            Shot => 2 * Worn(player, ProjectileProtection),
            Fall => 3 * Worn(player, FeatherFalling),
            _ => 0,
        };
        return 1 - Math.Min(MostShelter, levels * PerLevel);
    }

    /// <summary>Some weapons are made against one kind of enemy.</summary>
    public static int DamageTo(Mob mob, pItem weapon) =>
        mob.Kind.IsUndead ? 2 * weapon.Level(Smite) : mob.Kind.IsArthropod ? 2 * weapon.Level(BaneOfArthropods) : 0;

    public static int BurnTicks(pItem weapon) => weapon.Level(FireAspect) * BurnTicksPerLevel;

    /// <summary>Whoever hits thorns may hurt himself.</summary>
    public static void Prick(Player victim, Being? mob, Player? attacker)
    {
        if (victim.Room.Random.NextDouble() >= Worn(victim, Thorns) * ThornChance)
            return;
        var harm = victim.Room.Random.Next(1, 5);
        attacker?.Vitals.Hurt(harm, Reflected, attacker: victim);
        (mob as Mob)?.Hurt(harm, Reflected, victim);
    }
}
