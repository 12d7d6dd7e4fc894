/*
 * Checks meshes, textures, shaders and materials through their public calls, with no window or
 * graphics device set up here. Each test builds its own small object, changes it and compares the
 * result with values that can be worked out by hand. Picture files are also decoded with
 * SkiaSharp, so that the row order in the file is judged by a second reader.
 */
using System.Numerics;
using GameEngine.Graphics;
using GameEngine.Maths;
using Xunit;

namespace GameEngine.Tests.Graphics;

public sealed class MeshTests
{
    [Fact]
    public void PartsKeepTheirTrianglesWhenAnEarlierOneChangesSize()
    {
        var mesh = new Mesh();
        mesh.SetVertices(new Vector3[6]);
        mesh.SetSubMeshCount(3);
        mesh.SetTriangles([0, 1, 2], 0);
        mesh.SetTriangles([3, 4, 5], 2);
        // Part 1 is filled after part 2, and part 0 then grows from three indices to six, so the
        // parts behind a changed one must still read back their own indices.
        mesh.SetTriangles([1, 2, 3, 2, 3, 4], 1);
        mesh.SetTriangles([5, 4, 3, 2, 1, 0], 0);
        Assert.Equal([5, 4, 3, 2, 1, 0], mesh.GetTriangles(0).ToArray());
        Assert.Equal([1, 2, 3, 2, 3, 4], mesh.GetTriangles(1).ToArray());
        Assert.Equal([3, 4, 5], mesh.GetTriangles(2).ToArray());
        mesh.SetTriangles([], 1);
        Assert.Equal([3, 4, 5], mesh.GetTriangles(2).ToArray());
    }

    [Fact]
    public void NormalsPointToTheSideFromWhichTheTriangleWindsClockwise()
    {
        var mesh = new Mesh();
        // A floor, seen from above: left front, left back, right back, right front.
        mesh.SetVertices([new(0, 1, 0), new(0, 1, 4), new(2, 1, 4), new(2, 1, 0)]);
        // The edges from corner 0 are (0, 0, 4) and (2, 0, 4); their cross product is (0, 8, 0),
        // which points up.
        mesh.SetTriangles([0, 1, 2, 0, 2, 3]);
        mesh.RecalculateNormals();
        Assert.All(mesh.Normals.ToArray(), normal => Assert.Equal(Vector3.UnitY, normal));
        // The second vector is half the size: x runs from 0 to 2 and z from 0 to 4, while the flat
        // y gives 0.
        Assert.Equal(new Bounds(new Vector3(1, 1, 2), new Vector3(1, 0, 2)), mesh.Bounds);
        // One colour for four vertices is refused.
        Assert.Throws<ArgumentException>(() => mesh.SetColors([Color32.White]));
    }

    [Fact]
    public void PicturesAreTurnedUprightOnceAndKeepColoursUnderClearPixels()
    {
        var picture = new Texture2D(2, 3);
        picture.SetPixel(0, 0, new Color32(1, 2, 3, 0));
        picture.SetPixel(1, 2, new Color32(255, 0, 0));
        var file = picture.EncodePng();
        using var bitmap = SkiaSharp.SKBitmap.Decode(file, new SkiaSharp.SKImageInfo(2, 3, SkiaSharp.SKColorType.Rgba8888, SkiaSharp.SKAlphaType.Unpremul));
        // Row 2 of three is the top row in the texture but row 0 in the file, so y counts from the
        // bottom here.
        Assert.Equal(new SkiaSharp.SKColor(255, 0, 0), bitmap.GetPixel(1, 0));
        var read = Texture2D.FromPng(file)!;
        // The pixel (1, 2, 3, 0) survives only if colours are never multiplied by their alpha on
        // the way.
        Assert.Equal(picture.Pixels.ToArray(), read.Pixels.ToArray());
        Assert.Null(Texture2D.FromPng([1, 2, 3]));
        Assert.False(read.LoadPng("no picture"u8));
        // A failed load leaves the earlier picture in place.
        Assert.Equal(3, read.Height);
    }

    [Fact]
    public void SamplingBlendsBetweenTexelCentres()
    {
        var picture = new Texture2D(2, 1);
        picture.SetPixels([new Color32(0, 0, 0), new Color32(200, 0, 0)]);
        // The texel centres lie at 0.25 and 0.75, so 0.5 takes half of each: (0 + 200) / 2 = 100.
        Assert.Equal(100 / 255f, picture.Sample(0.5f, 0.5f).R, 3);
        Assert.Equal(0, picture.Sample(0, 0.5f).R);
        picture.Wrap = TextureWrap.Repeat;
        // With repetition the left edge lies midway between the last texel and the first, where
        // clamping gave plain 0.
        Assert.Equal(100 / 255f, picture.Sample(0, 0.5f).R, 3);
        Assert.Equal(new Color32(100, 0, 0), picture.Halved().GetPixel(0, 0));
    }

    [Fact]
    public void EveryShaderHasItsSourceAndCopiesOfMaterialsAreTheirOwn()
    {
        Assert.True(Shader.Find("Entity/Transparent")!.HasProperty("_Cutoff"));
        foreach (var name in ShaderLibrary.Names)
            Shader.Find(name)!.HasProperty("_Color");
        var first = new Material("Entity/Opaque") { MainTextureOffset = new Vector2(0.5f, 0) };
        first.EnableKeyword("ENCHANTMENT");
        var copy = first.Copy();
        copy.EnableKeyword("GRAYSCALE");
        copy.MainTextureScale = new Vector2(2, 2);
        // The copy takes over 16 and adds 4 for its own keyword, while the first material stays at
        // 16.
        Assert.Equal((16, 20), (first.Keywords, copy.Keywords));
        Assert.Equal((new Vector2(1, 1), new Vector2(0.5f, 0)), (first.MainTextureScale, copy.MainTextureOffset));
    }
}
