/*
 * Turns protocol items and loose values into stacks, and copies stacks. An absent item or type 0
 * becomes the shared Empty, while the copying methods build a new MapItem.
 */
using Voxmoor.Protocol;

namespace Voxmoor.Model.Map.Item;

// From messages and back. Copies share the enchantments.
public partial class ItemStack
{
    /// <summary>
    /// The size is clamped before the cast, so 300 becomes 255 and -5 becomes 0 instead of wrapping
    /// round.
    /// </summary>
    public static ItemStack Of(pItemStack? stack) =>
        stack?.Item == null ? Empty : CreateItemStack(stack.Item, (byte)Math.Clamp(stack.Size, 0, byte.MaxValue));

    public static ItemStack Of(pItem item) => CreateItemStack(item, 1);

    public static ItemStack CreateItemStack(pItem i, byte size)
    {
        if (i.Type == 0)
            return Empty;
        var item = new MapItem(i);
        return item.Item.IsUnknown ? new ItemStack(item.WithoutColor(), size) : new ItemStack(item, size);
    }

    /// <summary>An unknown id gives an unknown item without its colour.</summary>
    public static ItemStack CreateItemStack(
        int itemId, byte stackSize, int? itemDamage = null, int? rgb = null, byte[]? enchantments = null,
        int? repairCost = null)
    {
        var item = Item.GetOrDefault(itemId);
        return new ItemStack(item, stackSize, itemDamage, item.IsUnknown ? null : rgb, enchantments, repairCost);
    }

    public static ItemStack CloneAndSetSize(ItemStack itemStack, int count) =>
        itemStack.IsEmpty ? Empty : itemStack.WithSize(count);

    /// <summary>
    /// Gives a new object even for Empty, unlike CloneAndSetSize.
    /// </summary>
    public ItemStack Clone() => WithSize(StackSize);

    /// <summary>
    /// Missing metadata is passed on as null, not as 0. The size keeps its low 8 bits, so 256 would
    /// give 0 and an empty stack.
    /// </summary>
    public ItemStack WithSize(int stackSize) => new(
        new MapItem(Item, MapItem.HasMetadata ? Metadata : null, RGB, Enchantments, RepairCost), unchecked((byte)stackSize));
}
