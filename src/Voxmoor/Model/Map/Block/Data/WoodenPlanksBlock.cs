/*
 * Hands eight planks variants, each a name with its texture, to the variant block, and has it mark
 * variants it doesn't know.
 */
namespace Voxmoor.Model.Map.Block.Data;

public class WoodenPlanksBlock(short id) : VariantBlock(
    id, BlockMaterial.Wood, ("WOODEN_PLANKS", "wood"), ("WOODEN_SPRUCE_PLANKS", "wood_spruce"),
    ("WOODEN_BIRCH_PLANKS", "wood_birch"), ("WOODEN_JUNGLE_PLANKS", "wood_jungle"),
    ("WOODEN_ACACIA_PLANKS", "wood_acacia"), ("WOODEN_DARK_OAK_PLANKS", "wood_darkoak"),
    ("WOODEN_CRIMSON_PLANKS", "wood_crimson"), ("WOODEN_WARPED_PLANKS", "wood_warped"))
{
    protected override bool MarksUnknownVariants => true;
}
