/*
 * Seven kinds of stone on metadata 0 to 6; the base class supplies tiles and names, with a
 * placeholder for other values.
 */
namespace Voxmoor.Model.Map.Block.Data;

public class StoneBlock(short id) : VariantBlock(
    id, BlockMaterial.Stone, ("STONE", "Stone"), ("Granite", "Granite"), ("PolishedGranite", "PolishedGranite"),
    ("Diorite", "Diorite"), ("PolishedDiorite", "PolishedDiorite"), ("Andesite", "Andesite"),
    ("PolishedAndesite", "PolishedAndesite"))
{
    protected override bool MarksUnknownVariants => true;

    /// <summary>
    /// Keeps three bits: 9 becomes 1, but 7 stays 7, which has no variant.
    /// </summary>
    public override short GetSubBlockMetadata(short blockMetadata) => (short)(blockMetadata & 7);
}
