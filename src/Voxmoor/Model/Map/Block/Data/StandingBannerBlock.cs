/*
 * Handles a banner on a pole, which can be placed only on the top side of a block and is checked
 * for support when a neighbour changes. RegisterTexture cuts the textures of the pole out of the
 * banner's own, and GetFace returns them when asked for the column.
 */
using Voxmoor.Controller.Game;
using Voxmoor.Model.Map.Block.Builder;
using Voxmoor.View.Materials;

namespace Voxmoor.Model.Map.Block.Data;

/// <summary>On a pole. Bits 0 to 3 turn it by sixteenths.</summary>
public class StandingBannerBlock(short id) : BannerBlock(id)
{
    private Rect _sideColumnTexture;
    private Rect _topColumnTexture;

    /// <summary>
    /// The side is tested first, so the base class is not asked at all for a wall or ceiling.
    /// </summary>
    public override bool CanBePlaced(CardinalDirections side, Vector3i hitPosition, out InteractionResult interactionResult) =>
        Decide(side == CardinalDirections.Top, out interactionResult)
        && base.CanBePlaced(side, hitPosition, out interactionResult);

    public override Rect GetFace(CubeFace face, CardinalDirections dir, byte metadata)
    {
        // The metadata is compared with a banner part here, so callers pass the part to draw and
        // not the rotation of the cell.
        if (metadata != (byte)BannerPartType.Column)
            return base.GetFace(face, dir, metadata);
        return face is CubeFace.Top or CubeFace.Bottom ? _topColumnTexture : _sideColumnTexture;
    }

    public override Bounds[] GetSelectedBoundingBoxes(Vector3i position, byte metadata) =>
        [BoxInCell(position, 0.25f, 0, 0.25f, 0.75f, 1, 0.75f)];

    /// <summary>The items differ by colour.</summary>
    public override short GetSubBlockMetadata(short blockMetadata) => (short)((blockMetadata >> 4) & 15);

    public override byte GetVisibleFaces(BlockData blockData, Vector3i worldPos, out int vertexCount, byte initResult)
    {
        // Neighbours are not looked at: the count and the mask are the same for every standing
        // banner.
        vertexCount = 68;
        return 0b101111;
    }

    public override void InitBuilder(IBlockBuilderFactory blockBuilderFactory) =>
        UseBuilder(blockBuilderFactory.CreateStandingBannerBuilder());

    public override void OnNeighborBlockChange(Vector3i position, Vector3i direction) =>
        DropWithoutSupport(position, direction);

    public override void RegisterTexture(IMaterialResources materialResources)
    {
        // The base class has to load _texture before the pole can be cut from it.
        base.RegisterTexture(materialResources);
        _sideColumnTexture = Cut(_texture, 0.125f, 0.875f);
        _topColumnTexture = Cut(_texture, 0.125f, 0.125f);
    }
}
