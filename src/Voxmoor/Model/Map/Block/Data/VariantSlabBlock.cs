/*
 * A slab whose metadata, without the half bit, selects a name, a side tile and a top tile. The
 * table given to the constructor sets the number of variants and the size of all three arrays.
 * RegisterTexture and UpdateLocalization fill them separately, each by the same index, so until
 * both have run the entries are empty.
 */
using Voxmoor.View.Materials;

namespace Voxmoor.Model.Map.Block.Data;

/// <summary>A slab of eight materials.</summary>
public abstract class VariantSlabBlock : SlabBlock
{
    private readonly (string Key, string Side, string Top)[] _variants;

    protected VariantSlabBlock(short id, BlockMaterial material, (string Key, string Side, string Top)[] variants)
        : base(id, material)
    {
        _variants = variants;
        BlockStepNames = new string[variants.Length];
        SideTextures = new Rect[variants.Length];
        Textures = new Rect[variants.Length];
    }

    public override string[] BlockStepNames { get; }

    public override int SubBlocksCount => _variants.Length;

    protected Rect[] SideTextures { get; }

    protected Rect[] Textures { get; }

    public override Rect GetFace(CubeFace face, CardinalDirections dir, byte metadata)
    {
        // Drops the half bit, so both halves look alike, and limits the rest to the last variant:
        // with three variants, 5 shows number 2.
        var variant = MathU.Min(metadata & ~UpperHalf, _variants.Length - 1);
        return face is CubeFace.Top or CubeFace.Bottom ? Textures[variant] : SideTextures[variant];
    }

    public override void RegisterTexture(IMaterialResources materialResources)
    {
        for (var i = 0; i < _variants.Length; i++)
        {
            Textures[i] = materialResources.GetBlockTextureRect(_variants[i].Top);
            // A side is only as high as the slab, so its tile is cut to Size.Y; the top uses the
            // whole tile.
            SideTextures[i] = Cut(materialResources.GetBlockTextureRect(_variants[i].Side), 1, Size.Y);
        }
    }

    public override void UpdateLocalization()
    {
        for (var i = 0; i < _variants.Length; i++)
            BlockStepNames[i] = LangResources.Get(_variants[i].Key, "Blocks");
        // The block as a whole goes by the name of variant 0.
        Name = BlockStepNames[0];
    }
}
