/*
 * Plants the block given by blockId through ItemBlockProducer, but refuses the nether wart id
 * before the base class handles the tap, so that item puts nothing into the map.
 */
using Voxmoor.Controller.Game;
using Voxmoor.Model.Map.Block;

namespace Voxmoor.Model.Map.Item.Data;

public class ItemSeeds : ItemBlockProducer
{
    public ItemSeeds(short id, short blockId) : base(id, blockId) => InventoryItemGroup = InventoryItemGroup.Natural;

    public override ItemGroup ItemGroup => ItemGroup.Seeds;

    /// <summary>Nether wart doesn't grow in this world.</summary>
    protected override bool Use(in ItemUsage usage, out InteractionResult result) =>
        Id == BlockFactory.NetherWartItemId ? Refuse(InteractionResult.ApplyItemError, out result) : base.Use(usage, out result);
}
