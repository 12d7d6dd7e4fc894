using Voxmoor.Model.Map;
using Voxmoor.Model.Map.Block;
using Voxmoor.Model.Map.Item;
using Voxmoor.Model.Network.Protobuf;
using Voxmoor.Model.Network.Protobuf.Elements;
using Voxmoor.Protocol;

namespace Voxmoor.Tools.Extensions;

// Cells and items.
public static partial class ProtoExtensions
{
    private const int ArmorPieces = 5;

    /// <summary>The cell as one number of the protocol, without its sky light.</summary>
    public static int ToTDL(this BlockData blockData) =>
        TDLBlockParser.PackTDL(blockData.Id, blockData.Metadata, blockData.BlockLight);

    public static List<ItemStack> ToItemStacks(
        this IEnumerable<pItemStack> itemStacks, IItemStackFactory itemStackFactory) =>
        itemStacks.Select(itemStackFactory.CreateItemStack).ToList();

    /// <summary>One of it.</summary>
    public static ItemStack ToItemStack(this pItem item, IItemStackFactory itemStackFactory) =>
        itemStackFactory.CreateItemStack(
            item.Type, 1, item.Metadata, item.Rgb, ProtoFactory.GetEnchantments(item), null);

    public static bool IsEnchanted(this pItem item) => item.HasEnchantments && item.Enchantments.Any(level => level != 0);

    public static MapItem ToMapItem(this pItem item, IItemStackFactory itemStackFactory) =>
        item.ToItemStack(itemStackFactory).MapItem;

    /// <summary>
    /// What another player wears: shield, helmet, chest plate, leggings, boots. They are the last of the inventory, whose
    /// first is the item in hand; a player without a shield has only five altogether.
    /// </summary>
    public static List<ItemStack>? ToArmorList(this pInventory inventory, IItemStackFactory factory)
    {
        var stacks = inventory.ItemStacks;
        if (stacks.Count < ArmorPieces)
            return null;
        var armor = stacks.Skip(stacks.Count - ArmorPieces).ToItemStacks(factory);
        if (stacks.Count == ArmorPieces)
            armor[0] = ItemStack.Empty;
        return armor;
    }
}
