using Voxmoor.Controller.Game;
using Voxmoor.Model.Map.Block.Builder;
using Voxmoor.View.Materials;

namespace Voxmoor.Model.Map.Block.Data;

/// <summary>The metadata counts the eaten slices.</summary>
public class CakeBlock : Block
{
    private const int SlicesCount = 7;
    private const float Margin = 0.0625f;
    private const float PieceSize = 0.125f;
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

    public override bool IsAllowedMetadata(byte metadata) => metadata < SlicesCount;

    public override bool CanBePlaced(CardinalDirections side, Vector3i hitPosition, out InteractionResult interactionResult) =>
        base.CanBePlaced(side, hitPosition, out interactionResult)
        && Decide(Map.GetBlockMaterial(hitPosition + side + Vector3i.Down).IsSolid, out interactionResult);

    public override Vector3i? OnBlockActivated(Vector3i position, BlockData blockData)
    {
        var eaten = blockData.Metadata + 1;
        if (eaten < SlicesCount)
            return Preview(position, blockData.Id, (byte)eaten);
        BreakBlock(position, sendEvent: false);
        return position;
    }

    public override void OnNeighborBlockChange(Vector3i position, Vector3i direction) =>
        DropWithoutSupport(position, direction);

    public override Bounds[] GetCollisionBoundingBoxes(Vector3i position, byte metadata) =>
        GetSelectedBoundingBoxes(position, metadata);

    public override Bounds[] GetSelectedBoundingBoxes(Vector3i position, byte metadata) =>
        [BoxInCell(position, Margin + PieceSize * Eaten(metadata), 0, Margin, 1, 0.5f, 1 - Margin)];

    public override Vector2 GetCrashParticleFace(byte metaData) => CrumbsOf(_textureTop);

    /// <summary>The left side is the cut.</summary>
    public override Rect GetFace(CubeFace face, CardinalDirections dir, byte metadata)
    {
        var eaten = Eaten(metadata);
        var rest = 1 - Margin - PieceSize * eaten;
        return face switch
        {
            _ when eaten == 0 => Whole(face),
            CubeFace.Left => _textureInner,
            CubeFace.Right => _textureSide,
            CubeFace.Back => Cut(_textureSide, rest, 1, 4 * eaten + 2),
            _ => Cut(Whole(face), rest, 1),
        };
    }

    public override byte GetVisibleFaces(BlockData blockData, Vector3i worldPos, out int vertexCount, byte initResult)
    {
        var isCovered = HidesFaces(Map.GetBlock(worldPos + Vector3i.Down));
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

    /// <summary>Something is always left of a cake that is still there.</summary>
    private static int Eaten(byte metadata) => Math.Min((int)metadata, SlicesCount - 1);

    private Rect Whole(CubeFace face) => face switch
    {
        CubeFace.Top => _textureTop,
        CubeFace.Bottom => _textureBottom,
        _ => _textureSide,
    };
}
