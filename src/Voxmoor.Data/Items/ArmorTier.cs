namespace Voxmoor.Data.Items;

/// <summary>The numbers behind the armour of one material.</summary>
/// <param name="Protection">Points of helmet, chest plate, leggings and boots.</param>
/// <param name="Skins">How many looks it has beside the plain one.</param>
public sealed record ArmorTier(short DurabilityFactor, IReadOnlyList<byte> Protection, int Enchantability, short RepairItemId, int Skins)
{
    /// <summary>What the factor is multiplied by for helmet, chest plate, leggings and boots.</summary>
    public static readonly IReadOnlyList<byte> PieceDurability = [11, 16, 15, 13];

    public static readonly ArmorTier Leather = new(5, [1, 3, 2, 1], 15, Ids.LeatherId, 4);
    public static readonly ArmorTier Chain = new(15, [2, 5, 4, 1], 12, Ids.IronIngotId, 2);
    public static readonly ArmorTier Iron = new(15, [2, 6, 5, 2], 9, Ids.IronIngotId, 5);
    public static readonly ArmorTier Gold = new(7, [2, 5, 3, 1], 25, Ids.GoldIngotId, 4);
    public static readonly ArmorTier Diamond = new(33, [3, 8, 6, 3], 10, Ids.DiamondId, 5);
    public static readonly ArmorTier BeeQueen = Diamond with { Skins = 0 };

    /// <summary>What a whole suit gives, and a horse's armour in its one piece.</summary>
    public int ProtectionOfSuit => Protection.Sum(points => points);

    /// <summary>How many hits a piece endures.</summary>
    public short DurabilityOf(int armorSlot) => (short)(DurabilityFactor * PieceDurability[armorSlot]);
}
