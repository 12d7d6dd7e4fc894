using Voxmoor.Controller.Entity;
using Voxmoor.Controller.Game;
using Voxmoor.Model.Map.Block;
using Voxmoor.Model.Network.Protobuf;
using Voxmoor.Service.Map;

namespace Voxmoor.Model.Map.Item;

/// <summary>A player taps the side of a cell with an item in hand.</summary>
/// <param name="HitHalf">The half of the cell that a new block would fill.</param>
public readonly record struct ItemUsage(
    MapItem Item, CardinalDirections Side, Vector3i HitPosition, EnumBlockHalf HitHalf, IMap Map, IBlockDataFactory Cells,
    IPlayerController Player, IBlocksProcessService Blocks)
{
    public BlockData HitCell => Map.GetBlockData(HitPosition);

    /// <summary>The cell before the tapped side.</summary>
    public Vector3i BuildPosition => HitPosition + Side;

    public CardinalDirections PlayerDirection => Player.GetPlayerDirection();

    /// <summary>The variant in hand.</summary>
    public byte Variant => (byte)Item.Metadata;

    /// <summary>Whether items may be applied to the tapped cell.</summary>
    public bool IsAllowed(out InteractionResult result) => Map.CanApplyItemAtWorldPosition(HitPosition, out result);

    /// <summary>Asks the server to apply the item. It decides what comes of it; nothing changes here.</summary>
    public void Apply(Vector3i position, BlockData cell) =>
        Blocks.ApplyItemToBlock(position, ProtoFactory.ToPItem(Item), cell.ToTDL());

    public void ApplyToHitCell() => Apply(HitPosition, HitCell);

    /// <summary>The tapped cell as if no potion were in it.</summary>
    public BlockData WithoutPotion(BlockData cauldron) =>
        Cells.CreateBlockData(cauldron, (byte)(cauldron.Metadata & ~BlocksDataValue.CauldronContainsPotion));

    /// <summary>Whether the player stands where the block would be.</summary>
    public bool IsInPlayersWay(Block.Block block, Vector3i position, byte metadata) =>
        Player.BoundingBoxIntersectsWith(block.GetCollisionBoundingBoxes(position, metadata));

    /// <summary>Puts a block at once; the server hears of it.</summary>
    public void Put(Block.Block block, byte metadata, Vector3i position) =>
        Blocks.PutBlockData(block.Id, metadata, position, sendEvent: true, notifyNeighbour: true, null);

    /// <summary>Shows what the server will add by itself.</summary>
    public void Show(short blockId, byte metadata, Vector3i position) =>
        Blocks.PutBlockData(blockId, metadata, position, sendEvent: false, notifyNeighbour: false, null);
}
