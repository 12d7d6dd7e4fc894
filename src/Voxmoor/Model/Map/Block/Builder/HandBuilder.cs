using Voxmoor.Model.Options;
using Voxmoor.View.Materials;

namespace Voxmoor.Model.Map.Block.Builder;

public class HandBuilder(IMaterialResources materialResources, IOptions options, IMeshDataFactory meshDataFactory) : IHandBuilder
{
    /// <summary>Cells along each side of a skin.</summary>
    private const float SkinCells = 64;

    /// <summary>About x, y and z, in radians.</summary>
    private static readonly Vector3 Pose = new(0.45902157f, 5.969026f, 2.5481806f);

    private static readonly Vector3 HalfSize = new(0.25f, 1, 0.25f);

    /// <summary>By face: the cell of the skin from its upper left, how many cells down, and the brightness.</summary>
    private static readonly (int X, int Y, int Height, byte Brightness)[] Faces =
        [(13, 5, 3, 255), (10, 5, 3, 230), (11, 5, 3, 255), (12, 5, 3, 255), (11, 4, 1, 230), (12, 4, 1, 230)];

    public IMeshData BuildTool()
    {
        UpdateSkin();
        var mesh = meshDataFactory.Create(0);
        var pose = Quaternion.CreateFromYawPitchRoll(Pose.Y, Pose.X, Pose.Z);
        for (var i = 0; i < Faces.Length; i++)
        {
            var (_, _, _, brightness) = Faces[i];
            BuildUtils.AddFaceIndices(mesh.Vertices.Count, mesh.GetIndices(materialResources.HandChunkletMaterial));
            foreach (var corner in BlockBuilder.SimpleCubeVertices[i])
                mesh.Vertices.Add(Vector3.Transform((corner * 2 - Vector3.One) * HalfSize, pose));
            BuildUtils.AddFaceUV(GetFace((CubeFace)i), mesh.Uv);
            BuildUtils.Extend(mesh.Colors, 4).Fill(new Color32(brightness, brightness, brightness));
        }

        return mesh;
    }

    public void UpdateSkin() => materialResources.HandChunkletMaterial.Material.MainTexture = options.PlayerSkin.Texture;

    /// <summary>The part of the skin on a face.</summary>
    public static Rect GetFace(CubeFace face)
    {
        var (x, y, height, _) = Faces[(int)face];
        return new Rect(x / SkinCells, 1 - (y + height) / SkinCells, 1 / SkinCells, height / SkinCells);
    }
}
