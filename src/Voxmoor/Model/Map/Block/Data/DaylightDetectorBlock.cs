/*
 * Describes a box lower than its cell that can give power. The base class does most of the work;
 * the overrides pick a texture by face and metadata and widen the base's face mask, since a lid
 * below the cell's edge stays in view under a neighbour. GetFace returns empty rectangles until
 * RegisterTexture has run.
 */
using Voxmoor.Model.Map.Block.Builder;
using Voxmoor.View.Materials;

namespace Voxmoor.Model.Map.Block.Data;

/// <summary>A low box. Bit 5 makes it look for the night.</summary>
public class DaylightDetectorBlock : Block
{
    private const byte TopBit = 1 << (int)CubeFace.Top;
    private const byte BottomBit = 1 << (int)CubeFace.Bottom;

    private Rect _textureBottom;
    private Rect _textureSide;
    private Rect _textureTop;
    private Rect _textureTopInverted;

    public DaylightDetectorBlock(short id, BlockMaterial material) : base(id, material)
    {
        MakeOpenShape();
        IsTranslucent = false;
        IconLocalYScale = SolidHeight;
        CanProvidePower = true;
    }

    public override bool IsInteractive => true;

    public override bool IsPlacedRelativePlayer => false;

    public static bool IsInverted(byte metadata) => metadata.IsFlagEnabled(BlocksDataValue.DetectsNight);

    public override Rect GetFace(CubeFace face, CardinalDirections dir, byte metadata) => face switch
    {
        CubeFace.Top => IsInverted(metadata) ? _textureTopInverted : _textureTop,
        CubeFace.Bottom => _textureBottom,
        _ => _textureSide,
    };

    /// <summary>The top is always seen, and the underside unless the floor hides it.</summary>
    public override byte GetVisibleFaces(BlockData blockData, Vector3i worldPos, out int vertexCount, byte initResult)
    {
        var mask = base.GetVisibleFaces(blockData, worldPos, out vertexCount, initResult);
        // The block above doesn't touch the lowered lid, so the top bit is set whatever the base
        // said. If the floor hides faces, the base's answer for the bottom stands.
        var forced = HidesFaces(Map.GetBlock(worldPos + Vector3i.Down)) ? TopBit : (byte)(TopBit | BottomBit);
        // Only bits the base left out add vertices, four for each face: with both top and bottom
        // missing over an open floor, that makes 8 more.
        vertexCount += 4 * BitOperations.PopCount((uint)(forced & ~mask));
        return (byte)(mask | forced);
    }

    public override void InitBuilder(IBlockBuilderFactory blockBuilderFactory)
    {
        BlockBuilder = blockBuilderFactory.CreateSimpleBlockBuilder();
        Vertices = Builder.BlockBuilder.Bounds2Vertices(1, SolidHeight, 1);
    }

    public override void RegisterTexture(IMaterialResources materialResources)
    {
        _textureBottom = materialResources.GetBlockTextureRect("daylight_detector_bottom");
        // Cut from the bottom tile, so that one has to be loaded first.
        _textureSide = Cut(_textureBottom, 1, SolidHeight);
        _textureTop = materialResources.GetBlockTextureRect("daylight_detector_top");
        _textureTopInverted = materialResources.GetBlockTextureRect("daylight_detector_top_inverted");
    }
}
