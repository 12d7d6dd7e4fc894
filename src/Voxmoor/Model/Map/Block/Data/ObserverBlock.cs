/*
 * Describes a block with a front, a back and sides of its own that can point up, down or to one of
 * four sides. GetMetadata turns the direction at placement into a number from 0 to 5, and
 * GetDirection reads it back through BlockDirections. GetOffset builds on that direction, while
 * GetFace and DirectionToRotation are handed one. RegisterTexture has to run before GetFace,
 * because the rects are empty until then.
 */
using Voxmoor.Data.Blocks;
using Voxmoor.Model.Map.Block.Builder;
using Voxmoor.View.Materials;

namespace Voxmoor.Model.Map.Block.Data;

/// <summary>Looks in one of six directions; bit 3 tells that it has power.</summary>
public class ObserverBlock : AsymmetricBlock
{
    private Rect _observerBack;
    private Rect _observerFront;
    private Rect _observerPoweredFront;
    private Rect _observerSide;
    private Rect _observerTop;

    public ObserverBlock(short id, BlockMaterial material) : base(id, material) => CanProvidePower = true;

    public override int MaxAllowedMetadataValue => 8;

    public static bool IsPowered(byte metadata) => metadata.IsFlagEnabled(BlocksDataValue.ObserverPowered);

    public override Quaternion DirectionToRotation(CardinalDirections direction, byte metadata) => TurnOrTilt(direction);

    public override CardinalDirections GetDirection(int metadata) => BlockDirections.Of(Id, metadata);

    /// <summary>
    /// TransformFace first turns the asked face into the block's own one, so the tiles are picked
    /// as if the block had not been turned. Power changes the front tile only.
    /// </summary>
    public override Rect GetFace(CubeFace face, CardinalDirections dir, byte metadata) => TransformFace(face, dir) switch
    {
        CubeFace.Front => IsPowered(metadata) ? _observerPoweredFront : _observerFront,
        CubeFace.Back => _observerBack,
        CubeFace.Top or CubeFace.Bottom => _observerTop,
        _ => _observerSide,
    };

    /// <summary>
    /// Top has no arm of its own and becomes 0, as does a direction that is not listed. The numbers
    /// stay below 8, so bit 3 is clear and a newly placed block has no power.
    /// </summary>
    public override BlockMetadata GetMetadata(CardinalDirections direction, Vector3i cursorPos) => new(direction switch
    {
        CardinalDirections.Bottom => 1,
        CardinalDirections.South => 2,
        CardinalDirections.North => 3,
        CardinalDirections.West => 4,
        CardinalDirections.East => 5,
        _ => 0,
    });

    /// <summary>
    /// Up and down each need a shift along one axis, Z for up and Y for down; the other directions
    /// take theirs from CornerOf.
    /// </summary>
    public override Vector3 GetOffset(byte metaData, Vector3i position) => GetDirection(metaData) switch
    {
        CardinalDirections.Top => new Vector3(0, 0, 1),
        CardinalDirections.Bottom => new Vector3(0, 1, 0),
        var direction => CornerOf(direction),
    };

    public override void InitBuilder(IBlockBuilderFactory blockBuilderFactory) =>
        UseBuilder(blockBuilderFactory.CreateAsymmetricBuilder());

    public override void RegisterTexture(IMaterialResources materialResources)
    {
        _observerBack = materialResources.GetBlockTextureRect("observer_back");
        _observerFront = materialResources.GetBlockTextureRect("observer_front");
        _observerPoweredFront = materialResources.GetBlockTextureRect("observer_front_powered");
        _observerSide = materialResources.GetBlockTextureRect("observer_side");
        _observerTop = materialResources.GetBlockTextureRect("observer_top");
    }

    /// <summary>Its front can also be the top or the bottom.</summary>
    public override CubeFace TransformFace(CubeFace localFace, CardinalDirections dir) => Turn(localFace, dir);
}
