/*
 * Hands the variant base class six kinds of stone, each a name key with its tile. The enum numbers
 * them from 0 to 5, so its order has to stay that of the list.
 */
namespace Voxmoor.Model.Map.Block.Data;

/// <summary>Looks like stone, and somebody sits in it.</summary>
public class MonsterEggBlock(short id) : VariantBlock(
    id, BlockMaterial.Stone,
    ("STONE_MONSTER_EGG", "Stone"),
    ("COBBLESTONE_MONSTER_EGG", "cobble"),
    ("STONE_BRICK_MONSTER_EGG", "stone_brick"),
    ("MOSSY_STONE_BRICK_MONSTER_EGG", "mossystone_brick"),
    ("CRACKED_STONE_BRICK_MONSTER_EGG", "crackedstone_brick"),
    ("CHISELED_STONE_BRICK_MONSTER_EGG", "chiseledstone_brick"))
{
    public enum Metadata
    {
        StoneMonsterEgg,
        CobblestoneMonsterEgg,
        StoneBrickMonsterEgg,
        MossyStoneBrickMonsterEgg,
        CrackedStoneBrickMonsterEgg,
        ChiseledStoneBrickMonsterEggr,
    }
}
