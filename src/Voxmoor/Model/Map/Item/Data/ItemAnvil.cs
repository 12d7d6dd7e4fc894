/*
 * Places and draws an anvil whose damage is the item's metadata. Both BuildMesh and Use multiply
 * that number by DamageFactor, so the item looks like the block it becomes. Use also adds the
 * direction of the player.
 */
using GameEngine.Graphics;
using Voxmoor.Controller.Game;
using Voxmoor.Model.Map.Block;

namespace Voxmoor.Model.Map.Item.Data;

/// <summary>Its metadata tells how damaged it is; the block has that two bits higher.</summary>
public class ItemAnvil : ItemBlock
{
    /// <summary>
    /// Multiplying by 4 shifts by two bits: damage 2 becomes 8, and bits 0 and 1 stay free.
    /// </summary>
    private const int DamageFactor = 4;

    public ItemAnvil(short id, IBlockSet blockSet) : base(id, blockSet) => InventoryItemGroup = InventoryItemGroup.Items;

    public override InventoryBlockType InventoryBlockType => InventoryBlockType.Other;

    public override Vector3 HandViewItemCorrectionPosition => new(-0.5f, -0.5f, -0.5f);

    public override Mesh BuildMesh(short metaData, int? rgb, Renderer? renderer, bool enchanted) =>
        ItemMeshBuilder!.Build(Block, (short)(metaData * DamageFactor), renderer);

    protected override bool Use(in ItemUsage usage, out InteractionResult result)
    {
        if (!Block.CanBePlaced(usage.Side, usage.HitPosition, out result))
            return false;
        // The product is taken before the OR: variant 1 with metadata 2 from the block gives 2 | 4
        // = 6.
        var metadata = Block.GetMetadata(usage.PlayerDirection, usage.HitPosition, usage.Variant).DataLo | usage.Variant * DamageFactor;
        return Placing.Put(Block, (byte)metadata, usage, ref result);
    }
}
