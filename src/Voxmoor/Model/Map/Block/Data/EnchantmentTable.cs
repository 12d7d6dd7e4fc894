/*
 * Describes a block lower than its cell: full width and depth, but only SolidHeight tall, and no
 * obstacle to light. The constructor sets the icon scale and light, and InitBuilder gives a simple
 * builder the lowered box. RegisterTexture has to fill the three rects before GetFace can hand out
 * real ones.
 */
using Voxmoor.Model.Map.Block.Builder;
using Voxmoor.Model.Particles;
using Voxmoor.View.Materials;

namespace Voxmoor.Model.Map.Block.Data;

public class EnchantmentTable : Block
{
    private const byte TopBit = 1 << (int)CubeFace.Top;
    private const byte BottomBit = 1 << (int)CubeFace.Bottom;

    private Rect _bottomTexture;
    private Rect _sideTexture;
    private Rect _topTexture;

    public EnchantmentTable(short id) : base(id, BlockMaterial.EnchantmentTable)
    {
        IconLocalYScale = SolidHeight;
        LightOpacity = 0;
    }

    public override bool CanBeOpened => true;

    public override Rect GetFace(CubeFace face, CardinalDirections dir, byte metadata) => face switch
    {
        CubeFace.Top => _topTexture,
        CubeFace.Bottom => _bottomTexture,
        _ => _sideTexture,
    };

    public override ParticleProperty GetParticleProperty(Vector3i pos) =>
        new() { Type = ParticleType.Glyph, Position = (Vector3)pos + new Vector3(0, 0.5f, 0) };

    /// <summary>The top lies within the cell, so another table above doesn't hide it.</summary>
    public override byte GetVisibleFaces(BlockData blockData, Vector3i worldPos, out int vertexCount, byte initResult)
    {
        // Set before the base call, so that the top is asked for whatever lies above.
        initResult |= TopBit;
        // A table below ends at SolidHeight too, which leaves a gap through which the bottom of
        // this one shows.
        if (Map.GetBlockData(worldPos + Vector3i.Down).Id == Id)
            initResult |= BottomBit;
        return base.GetVisibleFaces(blockData, worldPos, out vertexCount, initResult);
    }

    public override void InitBuilder(IBlockBuilderFactory blockBuilderFactory)
    {
        BlockBuilder = blockBuilderFactory.CreateSimpleBlockBuilder();
        Vertices = Builder.BlockBuilder.Bounds2Vertices(1, SolidHeight, 1);
    }

    public override void RegisterTexture(IMaterialResources materialResources)
    {
        _bottomTexture = materialResources.GetBlockTextureRect("enchantment_table_bottom");
        // Cut to the height of the box, so that the picture isn't squeezed onto the shorter side.
        _sideTexture = Cut(materialResources.GetBlockTextureRect("enchantment_table_side"), 1, SolidHeight);
        _topTexture = materialResources.GetBlockTextureRect("enchantment_table_top");
    }
}
