/*
 * Builds a flower pot in two separate steps. Build adds the outer box, then the inner walls and
 * the soil. ContentBuild takes the potted item, picks sheets and pictures for its block and adds
 * them to the given data. BuildSimple repeats the pot and soil for items, without light or
 * content.
 */
using Voxmoor.Model.Map.Item;
using Voxmoor.View.Materials;

namespace Voxmoor.Model.Map.Block.Builder;

/// <summary>A pot with soil in it. What grows there isn't in the cell and is drawn afterwards.</summary>
public class FlowerPotBuilder(
    IMaterialResources materialResources, IMeshDataFactory meshDataFactory, IBiomeColorService biomeColorService)
    : BlockBuilder(materialResources, meshDataFactory), IFlowerPotBuilder
{
    private static readonly Vector3[][] Pot = Box(5, 0, 5, 11, 6, 11);

    /// <summary>
    /// The walls stand one unit inside the pot's outer faces. The fifth quad is the soil at height
    /// 4, and its index 4 is also that of CubeFace.Top, which chooses its picture.
    /// </summary>
    private static readonly Vector3[][] InternalSidesVertices =
    [
        Quad(11, 0, 10, 11, 6, 10, 5, 6, 10, 5, 0, 10), Quad(5, 0, 6, 5, 6, 6, 11, 6, 6, 11, 0, 6),
        Quad(10, 0, 5, 10, 6, 5, 10, 6, 11, 10, 0, 11), Quad(6, 0, 11, 6, 6, 11, 6, 6, 5, 6, 0, 5),
        Quad(10, 4, 6, 10, 4, 10, 6, 4, 10, 6, 4, 6),
    ];

    /// <summary>
    /// Starts at height 4, level with the soil.
    /// </summary>
    private static readonly Vector3[][] Cross =
        [Quad(4, 4, 4, 4, 16, 4, 12, 16, 12, 12, 4, 12), Quad(4, 4, 12, 4, 16, 12, 12, 16, 4, 12, 4, 4)];

    /// <summary>
    /// Leaves out the bottom, which would lie inside the pot.
    /// </summary>
    private static readonly Vector3[][] Cactus = Box(6, 0, 6, 10, 16, 10)[..5];

    /// <summary>A rod, and one leaf.</summary>
    private static readonly Vector3[][] Bamboo = [.. Box(7, 0, 7, 9, 16, 9)[..5], Quad(8, 8, 8, 8, 12, 8, 0, 12, 8, 0, 8, 8)];

    public override Vector3[][] Vertices => Pot;

    public override bool Build(BuildingData data)
    {
        if (data.IsCovered)
            return data.FacesMask != 0;
        for (var i = 0; i < FacesCount; i++)
        {
            if (!data.IsVisible(i))
                continue;
            BuildFace(data, (CubeFace)i, Pot[i]);
            BuildFaceLight(data, (CubeFace)i);
        }

        // The inner quads ignore the mask and take the light of the top face, since they are seen
        // through the opening.
        for (var i = 0; i < InternalSidesVertices.Length; i++)
        {
            AddQuad(
                data, InternalSidesVertices[i], data.LocalPos,
                data.Block.GetFace((CubeFace)i, CardinalDirections.Top, 0));
            BuildFaceLight(data, CubeFace.Top);
        }

        return true;
    }

    public void ContentBuild(BuildingData data, ItemStack content)
    {
        var plant = Map.GetBlock(content.Item.Id);
        // Bamboo ignores the item's metadata and always uses the small leaves.
        var metadata = plant.Id == BlockFactory.BambooId ? BlocksDataValue.SmallBambooLeaves : (byte)content.Metadata;
        // The tint must be set before the sheets and their light are added.
        if (plant.Id == BlockFactory.GrassId)
            data.MultiplyColor(biomeColorService.GetGrassColor(Map, data.WorldPos));
        var sheets = plant.Id switch
        {
            BlockFactory.CactusId => Cactus,
            BlockFactory.BambooId => Bamboo,
            _ => Cross,
        };
        var twoSided = MaterialResources.GetChunkletMaterial(ChunkletMaterialType.Transparent2Side);
        for (var i = 0; i < sheets.Length; i++)
        {
            // The index of a sheet doubles as the face to ask for: a cross asks for faces 0 and 1,
            // and the leaf of bamboo, at index 5, asks for the bottom.
            var picture = plant.GetFace((CubeFace)i, CardinalDirections.North, metadata);
            AddQuad(data, twoSided, sheets[i], data.LocalPos, CutForPot(plant.Id, (CubeFace)i, picture));
            BuildFaceLight(data, CubeFace.Top);
        }
    }

    /// <summary>The soil as well; hands show it in their own light.</summary>
    public override IMeshData BuildSimple(Block block, byte metadata)
    {
        var data = StartSimple(block, metadata);
        for (var i = 0; i < FacesCount; i++)
            BuildFace(data, (CubeFace)i, Pot[i]);
        for (var i = 0; i < InternalSidesVertices.Length; i++)
            AddQuad(data, InternalSidesVertices[i], Vector3.Zero, block.GetFace((CubeFace)i, CardinalDirections.Top, 0));
        return data.Mesh;
    }

    /// <summary>
    /// The cactus is 4 of 16 units wide, hence the quarter of the picture; its sides keep the full
    /// height. The bamboo case for the bottom cuts the leaf, which is 8 units wide and 4 high, so a
    /// half by a quarter. Other pictures pass unchanged.
    /// </summary>
    private static Rect CutForPot(short id, CubeFace face, Rect picture) => (id, face) switch
    {
        (BlockFactory.CactusId, CubeFace.Top) => EnhancedMath.Translate(EnhancedMath.Scale(picture, 0.25f, 0.25f), 12, 12),
        (BlockFactory.CactusId, _) => EnhancedMath.Translate(EnhancedMath.Scale(picture, 0.25f, 1), 6, 0),
        (BlockFactory.BambooId, CubeFace.Bottom) => EnhancedMath.Scale(picture, 0.5f, 0.25f),
        _ => picture,
    };
}
