using Voxmoor.View.Materials;

namespace Voxmoor.Model.Map.Block.Builder;

/// <summary>A kettle that is open at the top, with water or a potion in it.</summary>
public class CauldronBuilder(IMaterialResources materialResources, IMeshDataFactory meshDataFactory)
    : BlockBuilder(materialResources, meshDataFactory), ICauldronBuilder
{
    private const float StepOfLevel = 0.1875f;

    private static readonly Vector3[][] InternalSidesVertices =
    [
        Quad(16, 0, 14, 16, 16, 14, 0, 16, 14, 0, 0, 14), Quad(0, 0, 2, 0, 16, 2, 16, 16, 2, 16, 0, 2),
        Quad(14, 0, 0, 14, 16, 0, 14, 16, 16, 14, 0, 16), Quad(2, 0, 16, 2, 16, 16, 2, 16, 0, 2, 0, 0),
        Quad(14, 6, 2, 14, 6, 14, 2, 6, 14, 2, 6, 2), Quad(0, 4, 0, 16, 4, 0, 16, 4, 16, 0, 4, 16),
    ];

    public override bool Build(BuildingData data)
    {
        if (data.IsCovered)
            return data.FacesMask != 0;
        var liquidColor = data.Color;
        data.Color = Color32.White;
        for (var i = 0; i < FacesCount; i++)
        {
            if (!data.IsVisible(i))
                continue;
            BuildFace(data, (CubeFace)i, SimpleCubeVertices[i]);
            BuildFaceLight(data, (CubeFace)i);
        }

        InternalSidesBuild(data, liquidColor);
        return true;
    }

    private void InternalSidesBuild(BuildingData data, Color32 liquidColor)
    {
        var level = data.Metadata & ~BlocksDataValue.CauldronContainsPotion & 15;
        for (var i = 0; i < FacesCount; i++)
        {
            var isLiquid = (CubeFace)i == CubeFace.Top;
            if (isLiquid && level == 0)
                continue;
            data.Color = isLiquid ? liquidColor : Color32.White;
            var lift = isLiquid ? new Vector3(0, Math.Min(level, 3) * StepOfLevel, 0) : Vector3.Zero;
            AddQuad(
                data, InternalSidesVertices[i], data.LocalPos + lift, data.Block.GetFace((CubeFace)i, CardinalDirections.None, 0));
            BuildFaceLight(data, CubeFace.Top);
        }
    }
}
