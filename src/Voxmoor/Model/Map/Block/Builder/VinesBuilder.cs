/*
 * Builds vines as flat sheets, for a cell of the map in Build and for a lone mesh in BuildSimple.
 * Build takes the grass colour at the cell's place, then adds a quad and its light for the sides
 * that the data marks as visible.
 */
using Voxmoor.View.Materials;

namespace Voxmoor.Model.Map.Block.Builder;

/// <summary>Sheets just inside the sides on which the vines hang.</summary>
public class VinesBuilder(
    IMaterialResources materialResources, IMeshDataFactory meshDataFactory, IBiomeColorService biomeColorService)
    : BlockBuilder(materialResources, meshDataFactory), IVinesBuilder
{
    /// <summary>
    /// Indexed by CubeFace, in sixteenths of the cell. The last two share the plane at height 15
    /// with opposite corner orders, so they face opposite ways.
    /// </summary>
    private static readonly Vector3[][] Sheets =
    [
        Quad(0, 0, 15, 0, 16, 15, 16, 16, 15, 16, 0, 15),
        Quad(16, 0, 1, 16, 16, 1, 0, 16, 1, 0, 0, 1),
        Quad(15, 0, 16, 15, 16, 16, 15, 16, 0, 15, 0, 0),
        Quad(1, 0, 0, 1, 16, 0, 1, 16, 16, 1, 0, 16),
        Quad(16, 15, 0, 16, 15, 16, 0, 15, 16, 0, 15, 0),
        Quad(16, 15, 0, 0, 15, 0, 0, 15, 16, 16, 15, 16),
    ];

    public override Vector3[][] Vertices => Sheets;

    public override bool Build(BuildingData data)
    {
        // A covered cell gets no quads here; the mask alone decides the result.
        if (data.IsCovered)
            return data.FacesMask != 0;
        data.Color = biomeColorService.GetGrassColor(Map, data.WorldPos);
        for (var i = 0; i < FacesCount; i++)
        {
            if (!data.IsVisible(i))
                continue;
            BuildFace(data, (CubeFace)i, Sheets[i]);
            BuildFaceLight(data, (CubeFace)i);
        }

        return true;
    }

    public override IMeshData BuildSimple(Block block, byte metadata)
    {
        var data = StartSimple(block, metadata);
        // An empty rect means there is no tile, so no quad is added.
        if (block.GetFace(CubeFace.Front, CardinalDirections.North, metadata) != default)
            BuildFace(data, CubeFace.Front, Sheets[(int)CubeFace.Right]);
        return data.Mesh;
    }
}
