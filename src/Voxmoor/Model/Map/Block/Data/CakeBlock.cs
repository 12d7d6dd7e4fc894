/*
 * Models a cake that shrinks from its left side as the metadata rises from 0. The solid box for
 * the metadata tells where the remaining part begins, and GetFace cuts the tiles to match, so
 * shape and picture stay in step. Placing needs a solid block below, and a change nearby goes to
 * DropWithoutSupport. GetVisibleFaces leaves out the underside when the floor hides it.
 */
using Voxmoor.Controller.Game;
using Voxmoor.Data.Blocks;
using Voxmoor.Model.Map.Block.Builder;
using Voxmoor.View.Materials;

namespace Voxmoor.Model.Map.Block.Data;

/// <summary>The metadata counts the eaten slices.</summary>
public class CakeBlock : Block
{
    /// <summary>
    /// Bit 5, the underside, is missing here.
    /// </summary>
    private const byte FreeFaces = 0b011111;
    private const byte AllFaces = 0b111111;

    private Rect _textureBottom;
    private Rect _textureInner;
    private Rect _textureSide;
    private Rect _textureTop;

    public CakeBlock(short id) : base(id, BlockMaterial.Cake) => MakeOpenShape();

    public override bool HasComparatorInputOverride => true;

    public override bool IsInteractive => true;

    public override bool IsPlacedRelativePlayer => false;

    public override bool MetadataIsAvailable => true;

    public override bool IsAllowedMetadata(byte metadata) => metadata < BlocksDataValue.CakeSlices;

    /// <summary>
    /// The floor is looked at after the base class has agreed; otherwise its refusal and its result
    /// stand.
    /// </summary>
    public override bool CanBePlaced(CardinalDirections side, Vector3i hitPosition, out InteractionResult interactionResult) =>
        base.CanBePlaced(side, hitPosition, out interactionResult)
        && Decide(Map.GetBlockMaterial(hitPosition + side + Vector3i.Down).IsSolid, out interactionResult);

    public override void OnNeighborBlockChange(Vector3i position, Vector3i direction) =>
        DropWithoutSupport(position, direction);

    public override Vector2 GetCrashParticleFace(byte metaData) => CrumbsOf(_textureTop);

    /// <summary>The left side is the cut.</summary>
    public override Rect GetFace(CubeFace face, CardinalDirections dir, byte metadata)
    {
        // The box's lower X is the width eaten away, as a fraction of the cell.
        var cut = SolidBoxes.Of(Id, metadata)[0].Min.X;
        // The whole cake has to come first, or the later cases would show its inside. With cut at
        // 0.5, Back is half a tile wide and starts at 32 * 0.5 = 16, in 32nds of the tile, while
        // Front, Top and Bottom take a half without an offset.
        return face switch
        {
            _ when metadata == 0 => Whole(face),
            CubeFace.Left => _textureInner,
            CubeFace.Right => _textureSide,
            CubeFace.Back => Cut(_textureSide, 1 - cut, 1, 32 * cut),
            _ => Cut(Whole(face), 1 - cut, 1),
        };
    }

    public override byte GetVisibleFaces(BlockData blockData, Vector3i worldPos, out int vertexCount, byte initResult)
    {
        var isCovered = HidesFaces(Map.GetBlock(worldPos + Vector3i.Down));
        // Four vertices a face: five faces make 20, six make 24.
        vertexCount = isCovered ? 20 : 24;
        return (byte)(initResult | (isCovered ? FreeFaces : AllFaces));
    }

    public override void InitBuilder(IBlockBuilderFactory blockBuilderFactory) =>
        UseBuilder(blockBuilderFactory.CreateCakeBuilder());

    public override void RegisterTexture(IMaterialResources materialResources)
    {
        _textureSide = materialResources.GetBlockTextureRect("cake_side");
        _textureTop = materialResources.GetBlockTextureRect("cake_top");
        _textureBottom = materialResources.GetBlockTextureRect("cake_bottom");
        _textureInner = materialResources.GetBlockTextureRect("cake_inner");
    }

    private Rect Whole(CubeFace face) => face switch
    {
        CubeFace.Top => _textureTop,
        CubeFace.Bottom => _textureBottom,
        _ => _textureSide,
    };
}
