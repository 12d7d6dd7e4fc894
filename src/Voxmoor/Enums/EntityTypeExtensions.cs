namespace Voxmoor.Enums;

public static class EntityTypeExtensions
{
    public static bool IsHostileEntity(this EntityType type) => type is EntityType.Spider or EntityType.Skeleton or
        EntityType.Wolf or EntityType.Zombie or EntityType.ZombieBaby or EntityType.Creeper or EntityType.Slime or
        EntityType.Witch or EntityType.Ghast or EntityType.Blaze or EntityType.ZombiePigman or EntityType.ZombiePigmanBaby or
        EntityType.MagmaCube or EntityType.Scorpion;
}
