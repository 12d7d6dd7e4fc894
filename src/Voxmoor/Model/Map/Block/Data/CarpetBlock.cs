/*
 * Models a carpet in sixteen colours that share one tile. SolidHeight ties its looks together: the
 * icon's scale, the vertices and the side texture are made from it. CanBePlaced wants something in
 * the cell below, and OnNeighborBlockChange hands over to DropWithoutSupport. GetVisibleFaces
 * corrects the mask of the base class for a block that ends well below the top of its cell.
 */
using Voxmoor.Controller.Game;
using Voxmoor.Model.Map.Block.Builder;
using Voxmoor.View.Materials;

namespace Voxmoor.Model.Map.Block.Data;

/// <summary>A thin layer on the block below.</summary>
public class CarpetBlock : ColoredBlock
{
    private const byte UpSideBit = 1 << (int)CubeFace.Top;
    private const byte DownSideBit = 1 << (int)CubeFace.Bottom;

    private static readonly string[] CarpetTypes =
    [
        "CARPET_WHITE", "CARPET_ORANGE", "CARPET_MAGENTA", "CARPET_LIGHT_BLUE", "CARPET_YELLOW", "CARPET_LIME",
        "CARPET_PINK", "CARPET_GRAY", "CARPET_LIGHT_GRAY", "CARPET_CYAN", "CARPET_PURPLE", "CARPET_BLUE", "CARPET_BROWN",
        "CARPET_GREEN", "CARPET_RED", "CARPET_BLACK",
    ];

    private Rect _textureSide;
    private Rect _textureTop;

    public CarpetBlock(short id, BlockMaterial material) : base(id, material, CarpetTypes)
    {
        MakeOpenShape();
        IconLocalYScale = SolidHeight;
        IsTranslucent = false;
    }

    public override bool CanBePlaced(CardinalDirections side, Vector3i hitPosition, out InteractionResult interactionResult)
    {
        // Needed for the short cut below: with an empty cell underneath, the base class isn't
        // asked and sets no result. Unlike a cake, a carpet accepts a floor that isn't solid.
        interactionResult = InteractionResult.Failed;
        return !Map.GetBlock(hitPosition + side + Vector3i.Down).IsEmpty
            && base.CanBePlaced(side, hitPosition, out interactionResult);
    }

    public override Rect GetFace(CubeFace face, CardinalDirections dir, byte metadata) =>
        face is CubeFace.Top or CubeFace.Bottom ? _textureTop : _textureSide;

    public override Rect GetPreviewFace(CubeFace face, byte metaData) => _textureTop;

    /// <summary>The top is always seen, and the underside unless the floor hides it.</summary>
    public override byte GetVisibleFaces(BlockData blockData, Vector3i worldPos, out int vertexCount, byte initResult)
    {
        var mask = base.GetVisibleFaces(blockData, worldPos, out vertexCount, initResult);
        // A face is added only if its bit is still missing, so that its four vertices aren't
        // counted twice. Four sides from the base class, 16 vertices, become 20 with the underside
        // and 24 with the top.
        if (!HidesFaces(Map.GetBlock(worldPos + Vector3i.Down)) && (mask & DownSideBit) == 0)
        {
            mask |= DownSideBit;
            vertexCount += 4;
        }

        if ((mask & UpSideBit) == 0)
        {
            mask |= UpSideBit;
            vertexCount += 4;
        }

        return mask;
    }

    public override void InitBuilder(IBlockBuilderFactory blockBuilderFactory)
    {
        BlockBuilder = blockBuilderFactory.CreateColoredBlockBuilder();
        // The vertices are the carpet's own, a full cell wide and SolidHeight high. The qualifier
        // tells the type from the property of the same name.
        Vertices = Builder.BlockBuilder.Bounds2Vertices(1, SolidHeight, 1);
    }

    public override void OnNeighborBlockChange(Vector3i position, Vector3i direction) =>
        DropWithoutSupport(position, direction, sendEvent: true);

    public override void RegisterTexture(IMaterialResources materialResources)
    {
        _textureTop = materialResources.GetBlockTextureRect(TextureName!);
        // Cut from the top's tile, which must therefore be loaded first.
        _textureSide = Cut(_textureTop, 1, SolidHeight);
    }
}
