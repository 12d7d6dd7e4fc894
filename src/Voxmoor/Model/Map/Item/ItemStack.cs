/*
 * Pairs a MapItem, which holds kind, metadata, colour, enchantments and repair cost, with a count.
 * Questions about the item are passed on to the MapItem or its Item, and the count adds the states
 * of a slot: empty, full, stackable or due for removal. StackSize and RepairCost have setters, so
 * a change reaches whoever holds the same stack.
 */
using Voxmoor.Controller.Entity;
using Voxmoor.Controller.Game;
using Voxmoor.Model.Map.Block;
using Voxmoor.Protocol;
using Voxmoor.Service.Map;

namespace Voxmoor.Model.Map.Item;

/// <summary>Some items of one kind, as they lie in a slot.</summary>
public partial class ItemStack(MapItem mapItem, byte stackSize)
{
    /// <summary>
    /// Enchantments are stored by number: the byte at this index is the level of Efficiency.
    /// </summary>
    private const int EfficiencyIndex = (int)pEnchantment.Efficiency;

    private static readonly Log Log = LogGroup.Items.GetLogger();

    /// <summary>Nothing. All empty slots share it: never change it.</summary>
    public static readonly ItemStack Empty = new(new Item(0), 0, 0, null, null, null);

    /// <summary>
    /// Damage keeps its low 16 bits, and null stays null, so that unset metadata can be told from
    /// 0.
    /// </summary>
    public ItemStack(Item item, byte stackSize, int? itemDamage, int? rgb, byte[]? enchantments, int? repairCost)
        : this(new MapItem(item, unchecked((short?)itemDamage), rgb, enchantments, repairCost), stackSize)
    {
    }

    public MapItem MapItem { get; } = mapItem;
    public byte StackSize { get; set; } = stackSize;

    public Item Item => MapItem.Item;
    public short Metadata => MapItem.Metadata;
    public byte[]? Enchantments => MapItem.Enchantments;
    public bool HasEnchantments => MapItem.HasEnchantments;
    public int? RGB => MapItem.RGB;
    /// <summary>
    /// Reads a missing colour as 0, the same as black; ask RGB where the difference matters.
    /// </summary>
    public int RGBValue => RGB ?? 0;
    public bool HasSubtypes => MapItem.HasSubtypes;
    public byte MaxStackSize => Item.MaxStackSize;
    public int MaxDurability => Item.MaxDurability;

    /// <summary>
    /// Lives in the MapItem, so stacks built on the same MapItem share a change.
    /// </summary>
    public int? RepairCost
    {
        get => MapItem.RepairCost;
        set => MapItem.RepairCost = value;
    }

    public bool IsEmpty => Item.Id == 0 || StackSize == 0;
    public bool IsFull => StackSize >= MaxStackSize;
    /// <summary>
    /// Metadata above 0 means wear only for damageable kinds; elsewhere it names a variant.
    /// </summary>
    public bool IsItemDamaged => MapItem.IsItemDamageable && Metadata > 0;
    /// <summary>
    /// Worn items stay single even if their kind allows more in a slot.
    /// </summary>
    public bool IsStackable => MaxStackSize >= 2 && !IsItemDamaged;

    /// <summary>It was something, and is used up or broken.</summary>
    public bool NeedToRemove => Item.Id != 0 && (StackSize == 0 || MapItem.IsCurrentItemBroken);

    public string ItemName => Item.GetName(Metadata, RGB);

    public bool CanHarvestBlock(Block.Block block) => Item.CanHarvestBlock(block);

    /// <summary>Efficiency only helps tools that suit the block.</summary>
    public float GetStrengthVsBlock(Block.Block block)
    {
        var strength = Item.GetStrengthVsBlock(block);
        // The pattern also rejects a null array and one too short to hold Efficiency. With
        // strength 6 and level 3 the result is 6 + 9 + 1 = 16, while a strength of 1 stays 1.
        if (strength <= 1 || Enchantments is not { Length: > EfficiencyIndex } levels || levels[EfficiencyIndex] == 0)
            return strength;
        var level = levels[EfficiencyIndex];
        return strength + level * level + 1;
    }

    public bool IsItemEqual(ItemStack itemStack, bool withMetadata) => MapItem.Equals(itemStack.MapItem, withMetadata);

    /// <summary>
    /// Leaves the count out; Equals compares that as well.
    /// </summary>
    public bool SameItem(ItemStack other) => IsItemEqual(other, true);

    /// <summary>Whether one more of the other items fits here.</summary>
    public bool CanStackWithAtLeastOne(ItemStack itemStack) =>
        !IsEmpty && IsItemEqual(itemStack, true) && IsStackable && StackSize < MaxStackSize;

    public bool UseItem(
        CardinalDirections side, Vector3i hitPosition, EnumBlockHalf blockHalf, IMap map, IBlockDataFactory blockDataFactory,
        IPlayerController playerController, IBlocksProcessService blocksProcessService, out InteractionResult interactionResult)
    {
        // An empty stack is refused here, before the item is asked.
        if (StackSize != 0)
        {
            return MapItem.Use(
                side, hitPosition, blockHalf, map, blockDataFactory, playerController, blocksProcessService,
                out interactionResult);
        }

        interactionResult = InteractionResult.TryToPutEmptyStack;
        return false;
    }

    /// <summary>Whether the client knows the item and its variant.</summary>
    public bool IsSupported()
    {
        // Unknown items are turned down without a log entry; only a missing variant of a known
        // item is worth a warning.
        if (Item.IsUnknown)
            return false;
        if (Item.IsValidInventoryMetadata(Metadata))
            return true;
        Log.Warn($"Not Implemented. Item metadata not found. Item: {ItemName}; metadata: {Metadata}");
        return false;
    }

    public override bool Equals(object? obj) =>
        ReferenceEquals(this, obj) || (obj is ItemStack other && other.StackSize == StackSize && SameItem(other));

    /// <summary>
    /// Includes the count, so StackSize must not change while the stack is a key in a dictionary or
    /// set.
    /// </summary>
    public override int GetHashCode() => unchecked(MapItem.GetHashCode() + StackSize * 31);

    public override string ToString() =>
        $"[id: {Item.Id}, count: {StackSize}, Metadata: {Metadata}, Color: {RGBValue}, "
        + $"Enchantments: {(Enchantments == null ? "" : Enchantments.ConvertToString())} RepairCost: {RepairCost}]";
}
