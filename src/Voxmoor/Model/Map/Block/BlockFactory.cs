using Voxmoor.Data;
using Voxmoor.Data.Blocks;

namespace Voxmoor.Model.Map.Block;

/// <remarks>Inherits the numbers of all blocks and items, so that they can be written as its constants.</remarks>
public partial class BlockFactory(IBiomeColorService biomeColorService) : Ids, IBlockFactory
{
    /// <summary>Sound like drinking.</summary>
    public static int[] ItemsCanBeDrunk => [BucketMilkId, PotionId, InventoryProtectionPotionId, HoneyBottleItemId];

    /// <summary>Can be consumed with a full stomach.</summary>
    public static int[] HungerIndependentItems =>
        [BucketMilkId, PotionId, GoldAppleId, InventoryProtectionPotionId, HoneyBottleItemId];

    /// <summary>Are used by holding the button, not by hitting.</summary>
    public static int[] ItemsCanBeUsed => [SnowBallId, EggId, FireChargeId, SpawnEggId, BowId, EnderPearlId];

    public static int[] ThrowableItems => [SnowBallId, EggId, FireChargeId, SpawnEggId, SplashItemId, EnderPearlId];

    public Block CreateUnknownBlock(short blockId) => new Block(blockId, BlockMaterial.Unused)
        .SetHardness(1).SetKeyName("Unknown").SetTextureName("unknown").SetItemCategory(ItemGroup.Unknown);

    /// <summary>Gives a new kind its numbers. The hardness comes first, since it raises the resistance.</summary>
    private static Block Complete(Block block)
    {
        var kind = BlockKinds.Find(block.Id)!;
        if (kind.Hardness is { } hardness)
            block.SetHardness(hardness);
        if (kind.Resistance is { } resistance)
            block.SetResistance(resistance);
        block.IsGreedyForLight = kind.IsGreedyForLight;
        return block.SetKeyName(kind.Key).SetTextureName(kind.Tile).SetItemCategory(kind.Group).SetFuelTime(kind.FuelTime);
    }
}
