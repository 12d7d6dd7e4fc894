/*
 * Hands out shared meshes for items and blocks and, when given a renderer, sets its materials,
 * colour and texture scale. Block meshes are built once for each id and metadata. Item meshes are
 * cut out of the texture, kept by id and picture, and refilled in place when ClearItemCache has
 * raised the version. Colour goes to the renderer and not into the mesh, because differently
 * coloured users may share one mesh. InitMaterials has to run before an item is built.
 */
using GameEngine.Graphics;
using Voxmoor.Model.Environment;
using Voxmoor.View.Materials;

namespace Voxmoor.Model.Map.Block.Builder;

/// <remarks>Main thread only. Meshes live as long as the program: views keep them, and a changed picture refills them.</remarks>
public class ItemMeshBuilder(ITextureMeshCreator textureMeshCreator) : IItemMeshBuilder
{
    /// <summary>
    /// In texels, like the picture: 1.5 / 32 makes a body about 0.047 of a block thick.
    /// </summary>
    private const float Thickness = 1.5f;
    private const float TexelsPerBlock = 32;

    private static readonly Vector4 WholePicture = new(1, 1, 0, 0);

    /// <summary>From texels to an upright item around the origin.</summary>
    private static readonly Matrix4x4 TransformMat = Matrix4x4.CreateScale(1 / TexelsPerBlock)
        * Matrix4x4.CreateTranslation(-0.5f, -Thickness / 2 / TexelsPerBlock, -0.5f)
        * Matrix4x4.CreateFromQuaternion(Rotations.FromEuler(-90, 0, 0));

    private readonly Dictionary<(int Id, short Metadata), Mesh> _itemBlockMeshes = [];

    // By picture: the skins of one item differ, and a worn tool looks like a new one.
    private readonly Dictionary<(int Id, Rect Picture), ItemMesh> _itemMeshes = [];
    private IMaterialResources _materialResources = null!;
    /// <summary>
    /// Compared with the version stored in each ItemMesh; a difference means that its mesh is out
    /// of date.
    /// </summary>
    private int _picturesVersion;

    public void InitMaterials(IMaterialResources materialResources) => _materialResources = materialResources;

    /// <summary>
    /// Nothing is rebuilt here. Each item mesh is refilled the next time somebody asks for it, so
    /// views that hold it see the new picture without fetching another object.
    /// </summary>
    public void ClearItemCache() => _picturesVersion++;

    public Mesh Build(Item.Item item, short metaData, int? rgb, Renderer? renderer, bool enchanted)
    {
        var color = item.GetColorOrDefaultValue(rgb, metaData);
        var material = _materialResources.GetBlockItemsMaterial(enchanted ? MaterialFeature.Enchantment : MaterialFeature.None);
        var mesh = GetItemMesh(item, item.GetFace(metaData, rgb), material.MainTexture as Texture2D);
        if (renderer != null)
        {
            renderer.SharedMaterials = [material];
            // Both a missing colour and 0 count as no colour, and then the item's own colour for
            // the metadata is used.
            renderer.SetAddColor(color is { } value and not 0 ? BlockColors.ExtractColor(value) : item.GetColor(metaData));
            renderer.SetTextureScaleOffset(WholePicture);
        }

        return mesh;
    }

    public Mesh Build(Block block, short metaData, Renderer? renderer)
    {
        if (!_itemBlockMeshes.TryGetValue((block.Id, metaData), out var mesh))
        {
            _itemBlockMeshes[(block.Id, metaData)] = mesh = new Mesh { Name = block.ToString() };
            // The mesh is filled just on the first request; normals come after it because they are
            // computed from the vertices.
            block.BuildTool((byte)metaData).ToMesh(mesh, null);
            mesh.RecalculateNormals();
        }

        if (renderer != null)
        {
            renderer.SharedMaterials = block.GetMaterials();
            renderer.SetAddColor(block.GetColor((byte)metaData));
            renderer.SetTextureScaleOffset(WholePicture);
        }

        return mesh;
    }

    private Mesh GetItemMesh(Item.Item item, Rect picture, Texture2D? texture)
    {
        if (!_itemMeshes.TryGetValue((item.Id, picture), out var known))
            _itemMeshes[(item.Id, picture)] = known = new ItemMesh();
        // A new entry starts at -1 and the counter at 0, so the first call always goes on to fill
        // the mesh. After one ClearItemCache the counter is 1, and a mesh marked 0 is filled
        // again.
        if (known.PicturesVersion == _picturesVersion)
            return known.Mesh;
        if (texture == null)
        {
            // The texture pack is still on its way.
            Loggers.Map.Info(() => $"ItemMeshBuilder.Build: texture is null {item.Id}");
            // The empty mesh is handed out but keeps its old version, so a later call tries again
            // and fills the same object.
            return known.Mesh;
        }

        known.PicturesVersion = _picturesVersion;
        var meshData = textureMeshCreator.TextureToMeshData(
            texture, ToWholeTexels(picture, texture), Thickness, outlineReuseVerts: false, chunkletMaterial: null);
        // Vertices must be moved before ToMesh copies them out. The UVs are held inside the exact
        // picture because the rounded cut may reach slightly beyond it.
        for (var i = 0; i < meshData.Vertices.Count; i++)
        {
            meshData.Vertices[i] = Vector3.Transform(meshData.Vertices[i], TransformMat);
            // On the border itself, the neighbour begins.
            meshData.Uv[i] = Vector2.Clamp(meshData.Uv[i], picture.Min, picture.Max);
        }

        meshData.ToMesh(known.Mesh, null);
        known.Mesh.RecalculateNormals();
        return known.Mesh;
    }

    /// <summary>
    /// Snaps the edges to the nearest texel, since the cut works on whole texels. With a width of
    /// 256, an edge at 0.1 is texel 25.6, becomes 26 and returns as 0.1015625.
    /// </summary>
    private static Rect ToWholeTexels(Rect rect, Texture texture) => Rect.FromMinMax(
        MathF.Round(rect.XMin * texture.Width) / texture.Width, MathF.Round(rect.YMin * texture.Height) / texture.Height,
        MathF.Round(rect.XMax * texture.Width) / texture.Width, MathF.Round(rect.YMax * texture.Height) / texture.Height);

    private sealed class ItemMesh
    {
        public readonly Mesh Mesh = new();
        /// <summary>
        /// Below any version the counter starts from, so that a new mesh counts as out of date.
        /// </summary>
        public int PicturesVersion = -1;
    }
}
