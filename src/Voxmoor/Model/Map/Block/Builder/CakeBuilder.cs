using Voxmoor.View.Materials;

namespace Voxmoor.Model.Map.Block.Builder;

/// <summary>Gets shorter from the west with every slice. The sides' pictures are empty above the cake.</summary>
public class CakeBuilder(IMaterialResources materialResources, IMeshDataFactory meshDataFactory)
    : BlockBuilder(materialResources, meshDataFactory), ICakeBuilder
{
    private static readonly Vector3[][] WholeCake =
    [
        Box(0, 0, 0, 16, 16, 15)[0], Box(0, 0, 1, 16, 16, 16)[1], Box(0, 0, 0, 15, 16, 16)[2], Box(1, 0, 0, 16, 16, 16)[3],
        Box(0, 0, 0, 16, 8, 16)[4], Box(0, 0, 0, 16, 8, 16)[5],
    ];

    private static readonly Vector3[][][] Cakes = [WholeCake, .. Enumerable.Range(1, BlocksDataValue.CakeSlices - 1).Select(Rest)];

    public override Vector3[][] Vertices => WholeCake;

    public override bool Build(BuildingData data)
    {
        if (data.IsCovered)
            return data.FacesMask != 0;
        var cake = Cakes[Math.Min((int)data.Metadata, BlocksDataValue.CakeSlices - 1)];
        for (var i = 0; i < FacesCount; i++)
        {
            if (!data.IsVisible(i))
                continue;
            BuildFace(data, (CubeFace)i, cake[i]);
            BuildFaceSoftLight(data, (CubeFace)i);
        }

        return true;
    }

    private static Vector3[][] Rest(int eaten)
    {
        var cut = 1 + 2 * eaten;
        return
        [
            Box(cut, 0, 0, 16, 16, 15)[0], Box(cut, 0, 1, 16, 16, 16)[1], WholeCake[2], Box(cut, 0, 0, 16, 16, 16)[3],
            Quad(cut, 8, 16, cut, 8, 0, 16, 8, 0, 16, 8, 16), Quad(cut, 0, 0, cut, 0, 16, 16, 0, 16, 16, 0, 0),
        ];
    }
}
