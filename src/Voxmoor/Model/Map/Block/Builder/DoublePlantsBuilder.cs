/*
 * Builds tall plants on top of the crossed sheets of the base class. Build first adds a slanted
 * head where the metadata asks for it, then tints grass and fern and leaves the body to the base
 * class. Items are shown as their upper half.
 */
using Voxmoor.View.Materials;
using static Voxmoor.Model.Map.Block.BlocksDataValue;

namespace Voxmoor.Model.Map.Block.Builder;

/// <summary>Plants of two cells; the sunflower carries a head on the upper one.</summary>
public class DoublePlantsBuilder(
    IMaterialResources materialResources, IMeshDataFactory meshDataFactory, IBiomeColorService biomeColorService)
    : CrossBuilder(materialResources, meshDataFactory), IDoublePlantsBuilder
{
    private const byte Grass = 2;
    private const byte Fern = 3;
    private const byte TypeMask = 7;

    /// <summary>Face and back of the head, a hair apart.</summary>
    private static readonly Vector3[] HeadVertices =
    [
        new(0.88f, 0, 0), new(0, 0.88f, 0), new(0, 0.88f, 1), new(0.88f, 0, 1),
        new(0.87f, 0, 0), new(0, 0.87f, 0), new(0, 0.87f, 1), new(0.87f, 0, 1),
    ];

    /// <summary>
    /// Each group of four corners is wound both ways, so both layers show from either side.
    /// </summary>
    private static readonly int[] HeadIndices =
        [0, 1, 2, 0, 2, 3, 3, 2, 1, 3, 1, 0, 4, 5, 6, 4, 6, 7, 7, 6, 5, 7, 5, 4];

    protected override CubeFace DefaultToolFace => CubeFace.Top;

    public override bool Build(BuildingData data)
    {
        // All four low bits must equal UpperHalf, so an upper half with other type bits gets no
        // head.
        if ((data.Metadata & 15) == UpperHalf)
            BuildSunflowerHead(data);
        return BuildBody((byte)(data.Metadata & TypeMask), data);
    }

    public override IMeshData BuildSimple(Block block, byte metadata) => base.BuildSimple(block, (byte)(metadata | UpperHalf));

    private void BuildSunflowerHead(in BuildingData data)
    {
        if (!data.OnlyLight)
            BuildSheets(data, HeadIndices, HeadVertices, CubeFace.Top, CubeFace.Bottom);
        BuildFaceLight(data, CubeFace.Top, HeadVertices.Length);
    }

    private bool BuildBody(byte plantType, BuildingData data)
    {
        // The tint has to be set before the base class builds the sheets and their light.
        if (plantType is Grass or Fern)
            data.MultiplyColor(biomeColorService.GetGrassColor(Map, data.WorldPos));
        return base.Build(data);
    }
}
