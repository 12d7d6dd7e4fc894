using Voxmoor.View.Materials;

namespace Voxmoor.Model.Map.Block.Builder;

/// <summary>A rod among three plates, with three arms for bottles.</summary>
public class BrewingStandBuilder(IMaterialResources materialResources, IMeshDataFactory meshDataFactory)
    : BlockBuilder(materialResources, meshDataFactory), IBrewingStandBuilder
{
    // As the kind counts its parts, above the bits for its bottles.
    private const byte PlatePart = 8;
    private const byte RodPart = 16;
    private const byte ArmPart = 24;
    private const byte Bottles = 7;

    private static readonly Vector3[][] Rod = Box(7, 0, 7, 9, 14, 9);
    private static readonly Vector3[][][] Plates = [Box(5, 0, 1, 11, 2, 7), Box(1, 0, 8, 7, 2, 14), Box(9, 0, 8, 15, 2, 14)];
    private static readonly Vector3[] Arm = Quad(8, 0, 8, 8, 16, 8, 8, 16, 0, 8, 0, 0);
    private static readonly Matrix4x4[] ArmTurns = [Matrix4x4.Identity, Turns.Yaw(120), Turns.Yaw(240)];

    public override Vector3[][] Vertices => Rod;

    public override bool Build(BuildingData data)
    {
        if (data.IsCovered)
            return data.FacesMask != 0;
        var twoSided = MaterialResources.GetChunkletMaterial(ChunkletMaterialType.Transparent2Side);
        for (var i = 0; i < FacesCount; i++)
        {
            if (!data.IsVisible(i))
                continue;
            AddQuad(data, Rod[i], data.LocalPos, PictureOf(data, i, RodPart));
            BuildFaceLight(data, (CubeFace)i);
        }

        foreach (var plate in Plates)
        {
            for (var i = 0; i < FacesCount; i++)
            {
                if (!data.IsVisible(i))
                    continue;
                AddQuad(data, twoSided, plate[i], data.LocalPos, PictureOf(data, i, PlatePart));
                BuildFaceLight(data, (CubeFace)i);
            }
        }

        Span<Vector3> arm = stackalloc Vector3[4];
        for (var i = 0; i < ArmTurns.Length; i++)
        {
            for (var v = 0; v < arm.Length; v++)
                arm[v] = Vector3.Transform(Arm[v], ArmTurns[i]);
            AddQuad(data, twoSided, arm, data.LocalPos, PictureOf(data, i, ArmPart));
            BuildFaceLight(data, CubeFace.Front);
        }

        return true;
    }

    private static Rect PictureOf(in BuildingData data, int face, byte part) =>
        data.Block.GetFace((CubeFace)face, CardinalDirections.North, (byte)(data.Metadata & Bottles | part));
}
