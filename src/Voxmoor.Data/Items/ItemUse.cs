namespace Voxmoor.Data.Items;

/// <summary>What an item is used as.</summary>
public enum ItemUse
{
    None,
    Shovel,
    Pickaxe,
    Axe,
    Hoe,
    Sword,
    Shears,
    Bow,
    Crossbow,
    Armor,
    Shield,
    Elytra,
    FlintAndSteel,
    Bucket,
}
