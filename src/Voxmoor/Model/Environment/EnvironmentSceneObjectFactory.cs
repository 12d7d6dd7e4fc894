/*
 * Builds clouds from generated textures and fetches stars from the container. GetCloud draws a
 * small texture, turns its texels into mesh data, enlarges that and writes it into a new cloud's
 * mesh; a volumetric cloud also gets shaded faces.
 */
using GameEngine.Graphics;
using GameEngine.Injection;
using Voxmoor.View.Environment;
using Voxmoor.View.Materials;

namespace Voxmoor.Model.Environment;

/// <summary>Makes what the sky has many of.</summary>
public interface IEnvironmentSceneObjectFactory
{
    /// <param name="volumetric">With sides; otherwise a sheet that is seen from below.</param>
    ICloudSceneObject? GetCloud(float cloudSize, float density, IChunkletMaterial chunkletMaterial, bool volumetric);

    IStarSceneObject GetStar();
}

public class EnvironmentSceneObjectFactory(
    Container kernel, ICloudTextureGenerator textureGenerator, ITextureMeshCreator textureMeshCreator) : IEnvironmentSceneObjectFactory
{
    /// <summary>
    /// The edge of a texel in the finished cloud. A cloudSize of 90 gives 20 texels, while 100 is
    /// cut to 22 and so spans 99.
    /// </summary>
    private const float CloudScale = 4.5f;
    /// <summary>
    /// In texels, before scaling: 0.65 * 4.5 makes about 2.9.
    /// </summary>
    private const float VolumetricCloudThickness = 0.65f;

    public ICloudSceneObject? GetCloud(float cloudSize, float density, IChunkletMaterial chunkletMaterial, bool volumetric)
    {
        var texture = textureGenerator.GenerateTexture((int)(cloudSize / CloudScale), density);
        var data = volumetric
            ? textureMeshCreator.TextureToMeshData(texture, VolumetricCloudThickness, false, chunkletMaterial)
            : textureMeshCreator.TextureToMeshData(texture, chunkletMaterial);
        // The mesh data holds the shape by now, so the texture is no longer needed.
        texture.Destroy();
        // A low density can leave no texel filled. The caller then gets null, and no cloud is
        // resolved.
        if (data.Vertices.Count == 0)
        {
            data.Dispose();
            return null;
        }

        // Must happen before ToMesh writes the vertices into the cloud's mesh.
        for (var i = 0; i < data.Vertices.Count; i++)
            data.Vertices[i] *= CloudScale;
        var cloud = kernel.Resolve<ICloudSceneObject>();
        data.ToMesh(cloud.Mesh, cloud.Renderer);
        if (volumetric)
            Shade(cloud.Mesh);
        return cloud;
    }

    public IStarSceneObject GetStar() => kernel.Resolve<IStarSceneObject>();

    /// <summary>Gives each face the brightness that its direction has.</summary>
    private static void Shade(Mesh mesh)
    {
        // ShadeOf reads these normals, so they have to be there first.
        mesh.RecalculateNormals();
        var colors = new Color32[mesh.VertexCount];
        for (var i = 0; i < colors.Length; i++)
        {
            var shade = Color32.ToByte(ShadeOf(mesh.Normals[i]));
            colors[i] = new Color32(shade, shade, shade);
        }

        mesh.SetColors(colors);
    }

    /// <summary>
    /// Upper faces get 1, lower ones 0.7, those towards X 0.9 and those towards Z 0.8.
    /// </summary>
    private static float ShadeOf(Vector3 normal) =>
        MathF.Abs(normal.Y) > 0.5f ? normal.Y > 0 ? 1 : 0.7f : MathF.Abs(normal.X) > 0.5f ? 0.9f : 0.8f;
}
