/*
 * Checks how pictures become solid meshes, and how materials and atlas descriptions are looked up.
 * TextureToMeshData turns the texels that are set into a body, ToMesh writes it into a Mesh, and
 * the tests then count its triangles or measure its volume or height. xUnit makes a new instance
 * of the class for each case, so the creator isn't shared between cases.
 */
using System.Numerics;
using GameEngine.Graphics;
using GameEngine.Maths;
using Voxmoor.Enums;
using Voxmoor.Model.Environment;
using Voxmoor.Model.Map;
using Voxmoor.Model.Map.Block.Builder;
using Voxmoor.Model.Map.Item;
using Voxmoor.View.Materials;
using Xunit;

namespace Voxmoor.Tests.Meshes;

public sealed class ItemMeshTests
{
    private readonly TextureMeshCreator _creator = new(new MeshDataFactory(() => new MeshData()));

    [Theory]
    [InlineData("", 0, 0)]
    [InlineData("#### #### #### ####", 1, 4)]
    // An L: two rectangles that share a corner, and six edges.
    [InlineData("##.. #... .... ....", 2, 6)]
    // Two texels that touch at a corner.
    [InlineData("#... .#.. .... ....", 2, 8)]
    [InlineData("#### #..# #..# ####", 4, 8)]
    public void PicturesBecomeClosedBodies(string rows, int rectangles, int walls)
    {
        var texture = new Texture2D(4, 4);
        var texels = rows.Replace(" ", "");
        for (var i = 0; i < texels.Length; i++)
        {
            if (texels[i] == '#')
                texture.SetPixel(i % 4, i / 4, Color32.White);
        }

        var mesh = new Mesh();
        var data = _creator.TextureToMeshData(texture, 2, outlineReuseVerts: false, null);
        data.ToMesh(mesh, null);
        var triangles = mesh.VertexCount == 0 ? [] : mesh.GetTriangles().ToArray();
        // Each rectangle gives a front and a back quad, each wall one quad, and a quad has two
        // triangles with six indices. The L therefore needs (2 * 2 + 6) * 6 = 60.
        Assert.Equal((2 * rectangles + walls) * 6, triangles.Length);

        // The volume by the divergence theorem is right only if the body is closed and all its faces look out.
        var vertices = mesh.Vertices.ToArray();
        var volume = triangles.Chunk(3).Sum(t => Vector3.Dot(vertices[t[0]], Vector3.Cross(vertices[t[1]], vertices[t[2]]))) / 6;
        // The body is 2 deep and a texel is one unit wide and high, so a full picture of 16 texels
        // must have a volume of 32.
        Assert.Equal(2 * texels.Count(c => c == '#'), volume, 3);
    }

    [Fact]
    public void ThirtyTwoTexelsAreOneBlock()
    {
        var texture = new Texture2D(64, 64);
        texture.Fill(Color32.White);
        var builder = new ItemMeshBuilder(_creator);
        var materials = Substitute.For<IMaterialResources>();
        materials.ReturnsForAll(new Material("Block/Opaque") { MainTexture = texture });
        builder.InitMaterials(materials);
        foreach (var texels in new[] { 32, 16 })
        {
            // The rectangle is a fraction of the 64 texel picture: 32 texels are 0.5 of it and
            // must stand one block high, 16 texels half a block. Each size has its own id, 2532 or
            // 2516.
            var mesh = builder.Build(new PictureItem((short)(2500 + texels), new Rect(0, 0, texels / 64f, texels / 64f)), 0, null, null, false);
            Assert.Equal(texels / 32f, mesh.Vertices.ToArray().Max(v => v.Y) - mesh.Vertices.ToArray().Min(v => v.Y), 3);
        }
    }

    [Fact]
    public void MaterialsFallBackToWhatIsThere()
    {
        Material near = new("Block/Opaque"), far = new("Block/Cutout");
        var set = new ChunkletMaterial(ChunkletMaterialType.Transparent, near, far).CreateColoredMaterials();
        // Levels up to 0 give the near material and those from 1 the far one, so a level outside
        // the pair still finds a material.
        Assert.Equal([near, near, far, far], new[] { -1, 0, 1, 5 }.Select(level => set[level]));
        set.Texture = Texture2D.White;
        Assert.All([far, set.WarnMaterial, set.GrayscaleMaterial], material => Assert.Same(Texture2D.White, material.MainTexture));
        Assert.True(set.DangerousMaterial.IsKeywordEnabled("DANGEROUS") && !near.IsKeywordEnabled("DANGEROUS"));

        var variants = new MaterialVariants(near, (int)(MaterialFeature.AlphaMask | MaterialFeature.Enchantment));
        var both = variants.GetVariant(MaterialFeature.AlphaMask | MaterialFeature.Enchantment);
        Assert.True(both.IsKeywordEnabled("ENCHANTMENT") && both.IsKeywordEnabled("ALPHA_MASK"));
        // Grayscale isn't among the features given to the constructor, so the base material itself
        // comes back.
        Assert.Same(near, variants.GetVariant(MaterialFeature.Grayscale));
    }

    [Fact]
    public void AtlasDescriptionsCountFromTheUpperLeft()
    {
        var data = new TextureData(
            """<TextureAtlas width="1024" height="1024"><sprite n="dot.png" x="0" y="0" w="4" h="4"/>""" +
            """<sprite n="stone.png" x="16" y="0" w="16" h="16"/><sprite x="1"/></TextureAtlas>""");
        Assert.Equal(2, data.MaxMipLevel);
        const float inset = 0.025f / 1024;
        // The description measures y from the top, the result from the bottom: a sprite at y 0
        // with height 16 starts at 1 - 16/1024. Each side is drawn in by 0.025 of a texel, so
        // width and height lose that twice.
        Assert.Equal(new Rect(16f / 1024 + inset, 1 - 16f / 1024 + inset, 16f / 1024 - 2 * inset, 16f / 1024 - 2 * inset), data.Rects["stone"]);
    }

    private sealed class PictureItem(short id, Rect picture) : Item(id)
    {
        public override Rect GetFace(short metadata, int? rgb) => picture;
    }
}
