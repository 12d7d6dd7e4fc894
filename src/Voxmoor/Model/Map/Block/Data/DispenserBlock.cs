/*
 * Extends the directional block with a mouth that can also point up or down. GetMetadata stores
 * the two upright directions itself and leaves the level ones to the base class, and GetFace picks
 * textures from that number. The textures are settable by subclasses, which can swap them in
 * RegisterTexture and keep the rest.
 */
using Voxmoor.Data.Blocks;
using Voxmoor.View.Materials;

namespace Voxmoor.Model.Map.Block.Data;

/// <summary>Its mouth looks in one of six directions.</summary>
public class DispenserBlock(short id) : DirectionalBlock(id, BlockMaterial.Stone)
{
    private const int UnusedBit = 8;

    protected Rect TextureFront { get; set; }

    /// <summary>The mouth in the top or the bottom.</summary>
    protected Rect TextureFrontTop { get; set; }

    protected Rect TextureSide { get; set; }

    protected Rect TextureTop { get; set; }

    public override bool CanBeOpened => true;

    public override bool HasComparatorInputOverride => true;

    /// <summary>
    /// Bit 3 is dropped before the comparison, so 0 to 5 and 8 to 13 pass: 13 becomes 5, while 14
    /// becomes 6 and is refused.
    /// </summary>
    public override bool IsAllowedMetadata(byte metadata) => (metadata & ~UnusedBit) <= East;

    public override CardinalDirections GetDirection(int metadata) => BlockDirections.Of(Id, metadata);

    public override Rect GetFace(CubeFace face, CardinalDirections dir, byte metadata)
    {
        // With an upright mouth, the sides and the far end share the top texture. Metadata 9
        // becomes 1, Up, so only the top face shows the mouth.
        switch (metadata & ~UnusedBit)
        {
            case Up:
                return face == CubeFace.Top ? TextureFrontTop : TextureTop;
            case Down:
                return face == CubeFace.Bottom ? TextureFrontTop : TextureTop;
        }

        return TransformFace(face, dir) switch
        {
            CubeFace.Top or CubeFace.Bottom => TextureTop,
            CubeFace.Front => TextureFront,
            _ => TextureSide,
        };
    }

    /// <summary>
    /// Upright directions are stored as given, without the inversion the base may apply to level
    /// ones.
    /// </summary>
    public override BlockMetadata GetMetadata(CardinalDirections direction, Vector3i cursorPos) =>
        direction == CardinalDirections.Top ? new BlockMetadata(Up)
        : direction == CardinalDirections.Bottom ? new BlockMetadata(Down)
        : base.GetMetadata(direction, cursorPos);

    /// <summary>
    /// The icon is drawn as facing north whatever the metadata, so the mouth is on the front.
    /// </summary>
    public override Rect GetPreviewFace(CubeFace face, byte metaData) => GetFace(face, CardinalDirections.North, North);

    /// <summary>
    /// Without this, the base would send the side faces through its table for tipped blocks.
    /// </summary>
    public override CubeFace TransformFace(CubeFace localFace, CardinalDirections dir) =>
        dir is CardinalDirections.Top or CardinalDirections.Bottom ? localFace : base.TransformFace(localFace, dir);

    public override void RegisterTexture(IMaterialResources materialResources)
    {
        TextureFront = materialResources.GetBlockTextureRect("dispenser_front");
        TextureFrontTop = materialResources.GetBlockTextureRect("dispenser_top");
        TextureSide = materialResources.GetBlockTextureRect("furnace_side");
        TextureTop = materialResources.GetBlockTextureRect("furnace_top");
    }
}
