/*
 * Gives pillars their axis and their tiles. GetMetadata turns the direction of placement into an
 * axis code, and GetFace reads that code back to put TopTexture on the two ends and SideTexture
 * around them. Subclasses supply both rects.
 */
using Voxmoor.Model.Map.Block.Builder;

namespace Voxmoor.Model.Map.Block.Data;

/// <summary>A pillar along one of the three axes: 0 upright, 4 east-west, 8 north-south.</summary>
public abstract class AlongSideBlock(short id, BlockMaterial material) : Block(id, material)
{
    private const byte Upright = 0;
    private const byte AlongX = 4;
    private const byte AlongZ = 8;

    protected abstract Rect TopTexture { get; }

    protected abstract Rect SideTexture { get; }

    public override bool MetadataIsAvailable => true;

    public override bool IsPlacedRelativePlayer => false;

    public override bool IsAllowedMetadata(byte metadata) => metadata is Upright or AlongX or AlongZ;

    /// <summary>
    /// Opposite directions share an axis: north and south both give 8. Top, bottom and other values
    /// fall to upright.
    /// </summary>
    public override BlockMetadata GetMetadata(CardinalDirections direction, Vector3i cursorPos) => new(direction switch
    {
        CardinalDirections.North or CardinalDirections.South => AlongZ,
        CardinalDirections.East or CardinalDirections.West => AlongX,
        _ => Upright,
    });

    /// <summary>
    /// For 4 the ends are right and left, so the top face gets the side tile.
    /// </summary>
    public override Rect GetFace(CubeFace face, CardinalDirections dir, byte metadata) => (metadata, face) switch
    {
        (AlongZ, CubeFace.Front or CubeFace.Back) => TopTexture,
        (AlongX, CubeFace.Right or CubeFace.Left) => TopTexture,
        (Upright, CubeFace.Top or CubeFace.Bottom) => TopTexture,
        _ => SideTexture,
    };

    public override void InitBuilder(IBlockBuilderFactory blockBuilderFactory) =>
        UseBuilder(blockBuilderFactory.CreateAlongSideBlockBuilder());
}
