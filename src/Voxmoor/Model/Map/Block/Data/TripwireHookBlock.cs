/*
 * A hook on a wall that holds the end of a tripwire and can give power. CanBePlaced accepts only
 * the sides of solid cubes, GetMetadata stores the clicked side, and GetDirection turns stored
 * metadata back into a direction for the selection box. The model is made of several parts, and
 * GetFace cuts each part's piece from one of two tiles: wood for the plate, the hook's own for the
 * rest. When its support goes, OnNeighborBlockChange lets it drop.
 */
using Voxmoor.Controller.Game;
using Voxmoor.Data.Blocks;
using Voxmoor.Model.Map.Block.Builder;
using Voxmoor.View.Materials;

namespace Voxmoor.Model.Map.Block.Data;

/// <summary>Bits 0 and 1 tell which wall carries it, bit 2 that its string is tight, bit 3 that it gives power.</summary>
public class TripwireHookBlock : AsymmetricBlock
{
    /// <summary>
    /// Wood for the plate on the wall; crash particles take their corner from it as well.
    /// </summary>
    private Rect _baseTexture;

    public TripwireHookBlock(short id, BlockMaterial material) : base(id, material)
    {
        MakeOpenShape();
        CanProvidePower = true;
    }

    public override bool IsInteractive => true;

    public override bool IsPlacedRelativePlayer => false;

    /// <summary>
    /// All four metadata bits are in use, so every value from 0 to 15 is valid.
    /// </summary>
    public override int MaxAllowedMetadataValue => 15;

    public override bool CanBePlaced(CardinalDirections side, Vector3i hitPosition, out InteractionResult interactionResult)
    {
        // The clicked block must be solid, a cube and of a material that blocks movement; tops and
        // undersides are refused without reading the map.
        var carries = side is not (CardinalDirections.Top or CardinalDirections.Bottom)
            && Map.GetBlock(hitPosition) is { IsSolid: true, IsCube: true, Material.BlocksMovement: true };
        // Decide comes first and writes the result. If the wall will do, the base check runs and
        // overwrites it; if not, the base is skipped and the refusal stands.
        return Decide(carries, out interactionResult) && base.CanBePlaced(side, hitPosition, out interactionResult);
    }

    public override Vector2 GetCrashParticleFace(byte metaData) => _baseTexture.Min;

    public override CardinalDirections GetDirection(int metadata) => BlockDirections.Of(Id, metadata);

    /// <param name="dir">The part: Bottom the ring, Top the arm, North the plate on the wall, others the rest.</param>
    public override Rect GetFace(CubeFace face, CardinalDirections dir, byte metadata) => (dir, face) switch
    {
        (CardinalDirections.Bottom, CubeFace.Top or CubeFace.Bottom) => Cut(_texture, 0.375f, 0.375f, 10, 14),
        (CardinalDirections.Bottom, _) => Cut(_texture, 0.375f, 0.0625f, 10, 14),
        (CardinalDirections.Top, CubeFace.Front or CubeFace.Back) => Cut(_texture, 0.125f, 0.125f, 14, 10),
        (CardinalDirections.Top, _) => Cut(_texture, 0.125f, 0.3125f, 14),
        (CardinalDirections.North, CubeFace.Right) => Cut(_baseTexture, 0.125f, 0.5f, 20, 8),
        (CardinalDirections.North, CubeFace.Left) => Cut(_baseTexture, 0.125f, 0.5f, 8, 8),
        (CardinalDirections.North, CubeFace.Top) => Cut(_baseTexture, 0.25f, 0.125f, 12, 24),
        (CardinalDirections.North, CubeFace.Bottom) => Cut(_baseTexture, 0.25f, 0.125f, 12, 4),
        (CardinalDirections.North, _) => Cut(_baseTexture, 0.25f, 0.5f, 12, 8),
        _ => Cut(_texture, 0.125f, 0.0625f, 14, 16),
    };

    /// <summary>By the clicked side.</summary>
    public override BlockMetadata GetMetadata(CardinalDirections direction, Vector3i cursorPos) => new(direction switch
    {
        CardinalDirections.North => 0,
        CardinalDirections.West => 1,
        CardinalDirections.East => 3,
        _ => 2,
    });

    /// <summary>
    /// The preview shows the hook's whole tile, not the pieces that GetFace cuts for the model.
    /// </summary>
    public override Rect GetPreviewFace(CubeFace face, byte metaData) => _texture;

    /// <summary>
    /// The box touches the side that GetDirection names and reaches 0.375 into the cell: South
    /// spans z from 0 to 0.375, North from 0.625 to 1. Directions without a case get the box on the
    /// west side.
    /// </summary>
    public override Bounds[] GetSelectedBoundingBoxes(Vector3i position, byte metadata) =>
    [
        GetDirection(metadata) switch
        {
            CardinalDirections.South => BoxInCell(position, 0.3125f, 0.0625f, 0, 0.6875f, 0.6875f, 0.375f),
            CardinalDirections.East => BoxInCell(position, 0.625f, 0.0625f, 0.3125f, 1, 0.6875f, 0.6875f),
            CardinalDirections.North => BoxInCell(position, 0.3125f, 0.0625f, 0.625f, 0.6875f, 0.6875f, 1),
            _ => BoxInCell(position, 0, 0.0625f, 0.3125f, 0.375f, 0.6875f, 0.6875f),
        },
    ];

    public override byte GetVisibleFaces(BlockData blockData, Vector3i worldPos, out int vertexCount, byte initResult)
    {
        // Fixed, since the model does not depend on its neighbours: 80 vertices are twenty faces
        // of four. A change to the parts the builder draws has to be matched here.
        vertexCount = 80;
        // Every face bit but the lowest is set, and initResult is ignored.
        return 0b111110;
    }

    public override void InitBuilder(IBlockBuilderFactory blockBuilderFactory) =>
        UseBuilder(blockBuilderFactory.CreateTripwireHookBuilder());

    /// <summary>
    /// The support is tested again on each change nearby, because the hook cannot stay without its
    /// wall.
    /// </summary>
    public override void OnNeighborBlockChange(Vector3i position, Vector3i direction) =>
        DropWithoutSupport(position, direction);

    public override void RegisterTexture(IMaterialResources materialResources)
    {
        // The base call stays in place because the wood tile comes on top of the base's textures
        // and does not replace them.
        base.RegisterTexture(materialResources);
        _baseTexture = materialResources.GetBlockTextureRect("wood");
    }
}
