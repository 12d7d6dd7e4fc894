using Voxmoor.Model.Map.Block.Builder;

namespace Voxmoor.Model.Map.Block.Data;

/// <summary>Half a block. Metadata: the variant in bits 0 to 2, 8 for the upper half.</summary>
public abstract class SlabBlock : PartlyFilledBlock
{
    protected const byte VariantMask = 7;
    protected const byte UpperHalf = BlocksDataValue.UpperSlabBlock;

    protected SlabBlock(short id, BlockMaterial material) : base(id, material)
    {
        IconLocalYScale = 0.5f;
        LightOpacity = 15;
        IsCube = false;
    }

    public virtual Vector3 Size => new(1, 0.5f, 1);

    public abstract string[] BlockStepNames { get; }

    public override bool IsFullyOpaque => false;

    public override bool MetadataIsAvailable => true;

    public override bool IsAllowedMetadata(byte metadata) => metadata < 2 * SubBlocksCount;

    public override string GetName(byte metadata) =>
        BlockStepNames[metadata < BlockStepNames.Length ? metadata : 0];

    public override short GetSubBlockMetadata(short blockMetadata) => (short)(blockMetadata & ~UpperHalf);

    public override void InitBuilder(IBlockBuilderFactory blockBuilderFactory) =>
        UseBuilder(blockBuilderFactory.CreateSlabBuilder());

    /// <summary>The open side of a single slab is always drawn, whatever lies there. Only slabs of the same kind tell their half.</summary>
    protected override bool IsCovered(CubeFace face, BlockData blockData, BlockData cell, Block neighbour) =>
        (HidesFaces(neighbour) || cell.Id == blockData.Id)
        && !(face == CubeFace.Top && blockData.IsPartlyTransparent)
        && !(face == CubeFace.Bottom && cell.IsPartlyTransparent)
        && (((cell.Id == blockData.Id ? cell.Metadata : 0) ^ blockData.Metadata) & UpperHalf) == 0;
}
