/*
 * Handles a sign on a post, whose metadata 0 to 15 is its rotation. CanBePlaced asks for the top
 * of a block that can hold a sign, OnBlockActivated stores the text through SignTexts, and a
 * changed neighbour leads to a check for support. RegisterTexture cuts the rects for board and
 * post, and GetFace picks among them.
 */
using Voxmoor.Controller.Game;
using Voxmoor.Model.Map.Block.Builder;
using Voxmoor.View.Materials;

namespace Voxmoor.Model.Map.Block.Data;

/// <summary>On a post, turned by sixteenths.</summary>
public class StandingSignBlock : Block, ISignBlock
{
    /// <summary>
    /// Sets five of the six face bits, leaving out bit 4, so that these faces start as visible
    /// whatever the neighbours are.
    /// </summary>
    private const byte ForcedFaces = 0b101111;

    /// <summary>
    /// GetFace tests dir before the face, so the post has this one texture on each of its faces.
    /// </summary>
    private Rect _columnTexture;
    private Rect _frontTexture;
    private Rect _sideTexture;
    private Rect _topTexture;

    public StandingSignBlock(short id, BlockMaterial material) : base(id, material) => MakeOpenShape();

    public override bool IsPlacedRelativePlayer => false;

    public override bool MetadataIsAvailable => true;

    public Vector3 TextPositionOffset => new(0.5f, 0.85f, 0.5f);

    public float TextOffsetZ => -0.045f;

    /// <summary>
    /// Sixteen steps of 22.5 degrees make a full turn: 4 gives 90 degrees and 15 gives 337.5.
    /// </summary>
    public float GetRotationAngle(byte metadata) => metadata * 22.5f;

    public override bool IsAllowedMetadata(byte metadata) => metadata < 16;

    /// <summary>
    /// Each check runs only if the one before it passed, so interactionResult comes from the last
    /// one that ran. As the side must be the top, hitPosition is the block that carries the post.
    /// </summary>
    public override bool CanBePlaced(CardinalDirections side, Vector3i hitPosition, out InteractionResult interactionResult) =>
        Decide(side == CardinalDirections.Top, out interactionResult)
        && base.CanBePlaced(side, hitPosition, out interactionResult)
        && Decide(SignTexts.CanHold(Map.GetBlock(hitPosition)), out interactionResult);

    /// <summary>
    /// A centred box half a block wide and a full block high, the same for each rotation.
    /// </summary>
    public override Bounds[] GetSelectedBoundingBoxes(Vector3i position, byte metadata) =>
        [BoxInCell(position, 0.25f, 0, 0.25f, 0.75f, 1, 0.75f)];

    /// <param name="dir">Bottom for the post.</param>
    public override Rect GetFace(CubeFace face, CardinalDirections dir, byte metadata) => face switch
    {
        _ when dir == CardinalDirections.Bottom => _columnTexture,
        CubeFace.Front or CubeFace.Back => _frontTexture,
        CubeFace.Right or CubeFace.Left => _sideTexture,
        _ => _topTexture,
    };

    public override byte GetVisibleFaces(BlockData blockData, Vector3i worldPos, out int vertexCount, byte initResult)
    {
        var mask = base.GetVisibleFaces(blockData, worldPos, out vertexCount, (byte)(initResult | ForcedFaces));
        // The base class does not count the post, so its vertices are added here.
        vertexCount += 16;
        return mask;
    }

    public override void InitBuilder(IBlockBuilderFactory blockBuilderFactory) =>
        UseBuilder(blockBuilderFactory.CreateStandingSignBuilder());

    public override Vector3i? OnBlockActivated(
        Vector3i position, BlockData blockData, CardinalDirections playerDirection, string text)
    {
        // Puts the same id and metadata again, so the rotation is kept. A blank text is written
        // without a block entity.
        SignTexts.Write(Map, blockData, position, text);
        return null;
    }

    public override void OnNeighborBlockChange(Vector3i position, Vector3i direction) =>
        DropWithoutSupport(position, direction);

    public override void RegisterTexture(IMaterialResources materialResources)
    {
        // Loads _texture, from which the three cuts for the board are taken.
        base.RegisterTexture(materialResources);
        _frontTexture = Cut(_texture, 1, 0.5f);
        _sideTexture = Cut(_texture, 0.083f, 0.5f);
        _topTexture = Cut(_texture, 1, 0.083f);
        // The post is cut from the bark tile and not from the sign's own texture.
        _columnTexture = Cut(materialResources.GetBlockTextureRect("tree_side"), 0.083f, 0.083f);
    }
}
