using Voxmoor.Enums;

namespace Voxmoor.Data.Items;

/// <summary>The facts about one kind of item that client, server and content share.</summary>
/// <param name="Key">Key of its name in the sheet "Items"; absent when its variants have their own.</param>
/// <param name="Picture">
/// Its picture. Armour, axes and swords put the name of the skin before it; potions and eggs have one for each variant.
/// </param>
public sealed record ItemKind(short Id, string? Key, string? Picture, ItemGroup Group)
{
    public byte StackLimit { get; init; } = 64;

    /// <summary>Uses until it breaks; 0 never breaks. For tools and armour it follows from the material.</summary>
    public short Durability
    {
        get => Armor?.DurabilityOf(ArmorSlot) ?? (Tier == ToolTier.None ? field : ToolTiers.Of(Tier).Durability);
        init;
    }

    public int FuelTime { get; init; }

    public ItemUse Use { get; init; }

    public ToolTier Tier { get; init; }

    /// <summary>The material of a piece of armour.</summary>
    public ArmorTier? Armor { get; init; }

    /// <summary>Helmet 0, chest plate 1, leggings 2, boots 3; meaningful for armour.</summary>
    public int ArmorSlot { get; init; }

    /// <summary>Points of protection that it gives to whoever wears it. For a player's armour they follow from the material.</summary>
    public int Protection
    {
        get => Armor?.Protection[ArmorSlot] ?? field;
        init;
    }

    /// <summary>How many looks it has beside the plain one. The top byte of an item's colour chooses among them.</summary>
    public int Skins => Use switch
    {
        ItemUse.Sword or ItemUse.Axe when Tier != ToolTier.BeeQueen => 3,
        ItemUse.Shield => 8,
        _ => Armor?.Skins ?? 0,
    };

    /// <summary>The block that it places; 0 for none.</summary>
    public short BlockId { get; init; }

    /// <summary>The fluid that a bucket holds; 0 for none.</summary>
    public short FluidId { get; init; }

    public InventoryItemGroup Section { get; init; }

    /// <summary>How many points of hunger eating it takes away, out of 20; 0 for what isn't food.</summary>
    public int FoodPoints { get; init; }

    /// <summary>Left out of the creative catalogue.</summary>
    public bool IsHidden { get; init; }

    public bool IsPotionIngredient { get; init; }
}
