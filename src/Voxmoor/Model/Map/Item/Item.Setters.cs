/*
 * Configures an item in a chain of calls, each of which passes an assignment to With. The change
 * lands on the item itself, not on a copy, so a later call for the same property wins.
 */
namespace Voxmoor.Model.Map.Item;

// For the table of kinds, which sets one thing after the other.
public partial class Item
{
    public Item MaxStack(byte size) => With(() => MaxStackSize = size);

    /// <summary>
    /// A limit of 1 also makes ItemStack.IsStackable false, which asks for at least 2.
    /// </summary>
    public Item SetUnstackable() => MaxStack(1);

    public Item SetDontAddToPalette() => With(() => DontAddToPalette = true);

    public Item SetFood() => With(() => IsFood = true);

    public Item SetFuelTime(int fuelTime) => With(() => FuelTime = fuelTime);

    public Item SetIsArmor() => With(() => IsArmor = true);

    public Item SetIsBlock(bool isBlock) => With(() => IsBlock = isBlock);

    /// <summary>
    /// Fills only the field behind the virtual ItemGroup; a kind that overrides that property
    /// ignores it.
    /// </summary>
    public Item SetItemCategory(ItemGroup itemGroup) => With(() => _itemGroup = itemGroup);

    public Item SetInventoryItemGroup(InventoryItemGroup inventoryItemGroup) =>
        With(() => InventoryItemGroup = inventoryItemGroup);

    public Item SetKeyName(string name) => With(() => KeyName = name);

    public Item SetPotionIngredient(bool isIngredient) => With(() => _isPotionIngredient = isIngredient);

    public Item SetTextureName(string textureName) => With(() => TextureName = textureName);

    public Item SetValidState(bool isValid) => With(() => IsValid = isValid);

    private Item With(Action change)
    {
        change();
        return this;
    }
}
