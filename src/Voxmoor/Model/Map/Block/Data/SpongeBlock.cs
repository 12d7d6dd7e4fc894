/*
 * Declares sponge with a dry and a wet variant, whose items differ by the lowest metadata bit.
 */
namespace Voxmoor.Model.Map.Block.Data;

public class SpongeBlock(short id)
    : VariantBlock(id, BlockMaterial.Sponge, ("SPONGE", "sponge"), ("WetSponge", "wet_sponge"))
{
    public override short GetSubBlockMetadata(short blockMetadata) => (short)(blockMetadata & 1);
}
