using Voxmoor.Controller.Entity;
using Voxmoor.Controller.Game;
using Voxmoor.Model.Map.Block;
using Voxmoor.Model.Network.Protobuf;
using Voxmoor.Protocol;
using Voxmoor.Service.Map;
using ItemKind = Voxmoor.Model.Map.Item.Item;

namespace Voxmoor.Model.Map;

/// <summary>One concrete item: its kind, and what makes it differ from others of the kind.</summary>
/// <param name="enchantments">Byte i is the level of enchantment i.</param>
public class MapItem(ItemKind item, short? metadata, int? rgb, byte[]? enchantments, int? repairCost)
{
    public MapItem(pItem item) : this(
        ItemKind.GetOrDefault(item.Type), ProtoFactory.GetMetadata(item), ProtoFactory.GetRgb(item),
        item.HasEnchantments ? item.Enchantments.ToByteArray() : null, item.HasRepairCost ? item.RepairCost : null)
    {
    }

    public ItemKind Item { get; } = item;
    public byte[]? Enchantments { get; } = enchantments;

    /// <summary>The colour of dyed things, or the skin of weapons and armour.</summary>
    public int? RGB { get; } = rgb;

    /// <summary>What the anvil asks for it.</summary>
    public int? RepairCost { get; set; } = repairCost;

    /// <summary>The variant, or the wear.</summary>
    public short Metadata => metadata ?? 0;

    public bool HasMetadata => metadata != null;
    public bool HasEnchantments => Enchantments != null;
    public bool HasSubtypes => Item.HasSubtypes;
    public bool IsItemDamageable => Item.IsItemDamageable;
    public bool IsCurrentItemBroken => IsItemDamageable && Metadata == Item.MaxDurability;

    public static string ToIdMetadataString(int id, int metadata) => $"{id}:{metadata}";

    public string ToIdMetadataString() => ToIdMetadataString(Item.Id, Metadata);

    public MapItem WithoutColor() => new(Item, metadata, null, Enchantments, RepairCost);

    public bool Use(
        CardinalDirections side, Vector3i hitPosition, EnumBlockHalf blockHalf, IMap map, IBlockDataFactory blockDataFactory,
        IPlayerController playerController, IBlocksProcessService blocksProcessService, out InteractionResult interactionResult) =>
        Item.Use(
            this, side, hitPosition, blockHalf, map, blockDataFactory, playerController, blocksProcessService,
            out interactionResult);

    /// <param name="strictly">Metadata, enchantments and repair cost count too, not only kind and colour.</param>
    public bool Equals(MapItem? other, bool strictly) =>
        ReferenceEquals(this, other)
        || (other != null && Item.Id == other.Item.Id && RGB == other.RGB
            && (!strictly || (Metadata == other.Metadata && Enchantments.ByteArrayEquals(other.Enchantments)
                && RepairCost == other.RepairCost)));

    /// <summary>Strict only when both items have metadata.</summary>
    public override bool Equals(object? obj) => obj is MapItem other && Equals(other, HasMetadata && other.HasMetadata);

    /// <summary>Leaves out what only strict comparison looks at.</summary>
    public override int GetHashCode() => unchecked(Item.Id * 32763 + (RGB ?? 0) * 32765);
}
