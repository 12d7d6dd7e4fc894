/*
 * Builds a flat box whose height follows the metadata. The boxes for metadata 0 to 7 are made
 * once, from the heights in SnowPlateBlock, and Build picks one and adds a quad and soft light for
 * each visible face. The soft light asks GetNeighbourBlocksDirections which cells shade a face,
 * and the override changes the answer for the top alone.
 */
using Voxmoor.Model.Map.Block.Data;
using Voxmoor.View.Materials;

namespace Voxmoor.Model.Map.Block.Builder;

/// <summary>Layers of snow. Their tops are shaded by what stands beside them, not above.</summary>
public class SnowPlateBuilder(IMaterialResources materialResources, IMeshDataFactory meshDataFactory)
    : BlockBuilder(materialResources, meshDataFactory), ISnowPlateBuilder
{
    private static readonly Vector3[][][] Layers =
        [.. Enumerable.Range(0, 8).Select(metadata => Bounds2Vertices(1, GetSize((byte)metadata).Y, 1))];

    public static Vector3 GetSize(byte metadata) => new(1, SnowPlateBlock.GetHeight(metadata), 1);

    public override bool Build(BuildingData data)
    {
        if (data.IsCovered)
            return data.FacesMask != 0;
        // Metadata above 7 uses the last box, so 9 reads entry 7 and not past the end.
        var layer = Layers[Math.Min(data.Metadata, (byte)7)];
        for (var i = 0; i < FacesCount; i++)
        {
            if (!data.IsVisible(i))
                continue;
            BuildFace(data, (CubeFace)i, layer[i]);
            BuildFaceSoftLight(data, (CubeFace)i);
        }

        return true;
    }

    protected override Vector3i[][] GetNeighbourBlocksDirections(Vector3i faceNorm, Vector3[] vertices) =>
        faceNorm == Vector3i.Up ? NeighboursBeside(vertices) : base.GetNeighbourBlocksDirections(faceNorm, vertices);
}
