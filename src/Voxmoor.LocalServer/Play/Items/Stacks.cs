/*
 * Makes, tests and resizes item stacks for inventories, loot and drops. The tests build on
 * IsEmpty, so an empty stack neither holds an item nor stacks with another.
 */
using Voxmoor.Data.Items;
using Voxmoor.Protocol;

namespace Voxmoor.LocalServer.Play.Items;

internal static class Stacks
{
    /// <summary>
    /// The item is set even here, so that callers can read stack.Item without a null check.
    /// Messages are mutable, hence a new one each time.
    /// </summary>
    public static pItemStack Empty() => new() { Item = new pItem() };

    public static pItemStack Make(int itemId, int size = 1, int metadata = 0) =>
        new() { Size = size, Item = new pItem { Type = itemId, Metadata = metadata } };

    public static bool IsEmpty(this pItemStack? stack) => stack?.Item == null || stack.Size <= 0 || stack.Item.Type == 0;

    /// <summary>
    /// Without metadata, any variant of the item will do.
    /// </summary>
    public static bool Holds(this pItemStack stack, int itemId, int? metadata = null) =>
        !stack.IsEmpty() && stack.Item.Type == itemId && (metadata == null || stack.Item.Metadata == metadata);

    /// <summary>The same item, colour and enchantments included.</summary>
    public static bool StacksWith(this pItemStack stack, pItemStack other) =>
        !stack.IsEmpty() && !other.IsEmpty() && stack.Item.Equals(other.Item) && BlockItems.StackLimit(stack.Item.Type) > 1;

    /// <summary>A stack of the same item with another size.</summary>
    public static pItemStack Of(this pItemStack stack, int size) =>
        size <= 0 ? Empty() : new pItemStack { Size = size, Item = stack.Item.Clone() };

    /// <summary>
    /// The enchantment's number is its index in the array; one beyond the end counts as level 0.
    /// </summary>
    public static int Level(this pItem item, pEnchantment enchantment) =>
        item.HasEnchantments && (int)enchantment < item.Enchantments.Length ? item.Enchantments[(int)enchantment] : 0;
}
