/*
 * Sorts mob types in two ways. One method tests a fixed list for hostility; the other maps the
 * four animals with an inventory to the server's entity type and throws for any other mob.
 */
using Voxmoor.Protocol;

namespace Voxmoor.Enums;

public static class MobTypeExtensions
{
    /// <summary>
    /// A type that isn't listed counts as not hostile, so a new hostile mob must be added here, and
    /// its baby form separately.
    /// </summary>
    public static bool IsHostileEntity(this MobType mobType) => mobType is MobType.Zombie or MobType.ZombieBaby or
        MobType.Spider or MobType.Creeper or MobType.Slime or MobType.Skeleton or MobType.Silverfish or MobType.Witch or
        MobType.ZombiePigman or MobType.Ghast or MobType.ZombiePigmanBaby or MobType.MagmaCube or MobType.Scorpion or
        MobType.Blaze or MobType.Vex or MobType.Evoker;

    /// <summary>For mobs that carry an inventory.</summary>
    public static pMapEntityType ToPMapEntityType(this MobType mobType) => mobType switch
    {
        MobType.Camel => pMapEntityType.Camel,
        MobType.Horse => pMapEntityType.Horse,
        MobType.Donkey => pMapEntityType.Donkey,
        MobType.Mule => pMapEntityType.Mule,
        _ => throw new ArgumentOutOfRangeException(nameof(mobType), mobType, null)
    };
}
