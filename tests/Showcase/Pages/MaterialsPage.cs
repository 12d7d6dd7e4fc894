/*
 * Compares the game's shaders side by side on cubes with one test picture, over a tiled floor with
 * fog and sky. Show first sets the global textures, fog and sky that the shaders share, then makes
 * a material and a cube for each shader name. The textures and meshes are generated here, so the
 * page loads no picture files of its own.
 */
using System.Numerics;
using GameEngine.Graphics;
using GameEngine.Maths;

namespace Showcase.Pages;

internal static class MaterialsPage
{
    /// <summary>Every kind of surface on a cube, over a chequered ground.</summary>
    [ShowcasePage("materials")]
    public static void Show(Stage stage)
    {
        stage.LookFrom(new Vector3(1, 4.2f, -8.5f), new Vector3(0, 0.6f, 0));
        ShaderGlobals.SetTexture("_LightMap", Gradient());
        ShaderGlobals.SetTexture("_NoiseTex", Noise());
        RenderSettings.FogColor = new Color(0.75f, 0.84f, 1);
        RenderSettings.FogStartDistance = 12;
        RenderSettings.FogEndDistance = 40;
        ShaderGlobals.SetKeyword("USING_FOG", true);
        RenderSettings.SkyBox = new Material("Sky/Box");
        stage.Camera.Clear = CameraClear.SkyBox;
        var tile = Letter();
        Floor(stage, tile);
        string[] shaders =
        [
            "Block/Opaque", "Block/Cutout", "Block/CutoutTwoSided", "Block/Translucent", "Block/Water", "Entity/Opaque", "Entity/Transparent2side",
            "Entity/Semi-transparentZPrePass", "Entity/Outline", "Item/Opaque", "Unlit/Texture", "Particles/Additive", "Effects/Scroll", "Entity/Opaque",
        ];
        for (var i = 0; i < shaders.Length; i++)
        {
            var material = new Material(shaders[i]) { MainTexture = tile };
            if (shaders[i] == "Item/Opaque")
                material.EnableKeyword("ENCHANTMENT");
            // The last entry repeats "Entity/Opaque" to show it with this keyword. It is found by
            // position, so new shaders belong before it.
            if (i == shaders.Length - 1)
                material.EnableKeyword("DANGEROUS");
            // Seven cubes to a row, 1.6 apart and centred on x 0, rows 2.2 apart: cube 8 stands at
            // x -3.2, z 1.2.
            var renderer = stage.Show(Cube(), new Vector3(i % 7 * 1.6f - 4.8f, 0.5f, i / 7 * 2.2f - 1), material);
            renderer.Transform.LocalEulerAngles = new Vector3(0, 25, 0);
            renderer.Properties.SetFloat("_Outline", 0.04f);
            if (shaders[i].EndsWith("PrePass", StringComparison.Ordinal))
                renderer.Properties.SetColor("_AddColor", new Color(1, 0.7f, 0.7f, 0.5f));
        }
    }

    private static void Floor(Stage stage, Texture2D tile)
    {
        var mesh = new Mesh { Name = "Floor" };
        mesh.SetVertices([new(-40, 0, -10), new(-40, 0, 70), new(40, 0, 70), new(40, 0, -10)]);
        // The floor is 80 by 80 units and its UVs run to 80, so the picture repeats once per unit,
        // the size it has on a cube.
        mesh.SetUVs(0, [new(0, 0), new(0, 80), new(80, 80), new(80, 0)]);
        mesh.SetTriangles([0, 1, 2, 0, 2, 3]);
        // Works on a copy, so that the repeat mode is not set on the texture the cubes use.
        var ground = tile.Copy();
        ground.Wrap = TextureWrap.Repeat;
        var material = new Material("Block/Opaque") { MainTexture = ground };
        material.SetInt("_MaxMipMapLevel", 2);
        stage.Show(mesh, Vector3.Zero, material);
    }

    /// <summary>
    /// Builds a cube of edge 1 around the origin. Each face has four vertices of its own, 24 in
    /// all, because faces that meet at a corner need different UVs and normals there.
    /// </summary>
    internal static Mesh Cube()
    {
        var mesh = new Mesh { Name = "Cube" };
        List<Vector3> vertices = [];
        List<Vector2> uvs = [];
        List<int> triangles = [];
        Vector3[] normals = [Vector3.UnitZ, -Vector3.UnitZ, Vector3.UnitX, -Vector3.UnitX, Vector3.UnitY, -Vector3.UnitY];
        foreach (var n in normals)
        {
            // The cross product below is zero if up is parallel to the normal, so the top and
            // bottom faces take Z instead of Y.
            var up = n.Y == 0 ? Vector3.UnitY : Vector3.UnitZ;
            var right = Vector3.Cross(n, up);
            var start = vertices.Count;
            Vector2[] corners = [new(1, 0), new(1, 1), new(0, 1), new(0, 0)];
            foreach (var corner in corners)
            {
                // Maps corner values 0 and 1 to -1 and 1 along the face, then halves the sum. For
                // the +Z face, right is -X, so corner (1, 0) lands at (-0.5, -0.5, 0.5).
                vertices.Add((n + right * (corner.X * 2 - 1) + up * (corner.Y * 2 - 1)) / 2);
                uvs.Add(corner);
            }

            // The order makes each triangle face outward, as the floor's triangles face up.
            // RecalculateNormals works from it, so turning it round would also turn the normals.
            triangles.AddRange([start + 2, start + 1, start, start + 3, start + 2, start]);
        }

        mesh.SetVertices(vertices.ToArray());
        mesh.SetUVs(0, uvs.ToArray());
        mesh.SetTriangles(triangles.ToArray());
        mesh.RecalculateNormals();
        return mesh;
    }

    /// <summary>The letter F on a frame: shows at once when a picture is mirrored or upside down.</summary>
    private static Texture2D Letter()
    {
        string[] rows = ["................", ".##############.", ".#............#.", ".#..XXXXXXXX..#.", ".#..XXXXXXXX..#.",
            ".#..XX........#.", ".#..XX........#.", ".#..XXXXXX....#.",
            ".#..XXXXXX....#.", ".#..XX........#.", ".#..XX........#.", ".#..XX........#.", ".#..XX........#.", ".#............#.",
            ".##############.", "................"];
        var picture = new Texture2D(16, 16, mipMaps: true) { Name = "F" };
        for (var y = 0; y < 16; y++)
        {
            for (var x = 0; x < 16; x++)
            {
                // The strings are written top row first while y 0 is the bottom, hence 15 - y.
                // Dots inside the border get alpha 60, which gives cutout and translucent shaders
                // something to act on; the outermost ring stays opaque.
                picture.SetPixel(x, y, rows[15 - y][x] switch
                {
                    'X' => new Color32(220, 70, 50),
                    '#' => new Color32(90, 130, 70),
                    _ when (x is > 0 and < 15) && (y is > 0 and < 15) => new Color32(200, 200, 190, 60),
                    _ => new Color32(230, 230, 220),
                });
            }
        }

        return picture;
    }

    private static Texture2D Gradient()
    {
        var map = new Texture2D(16, 16) { Filter = TextureFilter.Bilinear };
        for (var y = 0; y < 16; y++)
        {
            // Brightness depends on x alone, from 0.1 at x 0 to 1.0 at x 15. Alpha is set to 1
            // afterwards, so that it does not fade with the colour.
            for (var x = 0; x < 16; x++)
                map.SetPixel(x, y, (Color32)(Color.White * (0.1f + x * 0.06f)).WithAlpha(1));
        }

        return map;
    }

    private static Texture2D Noise()
    {
        // The fixed seed gives the same noise on each run, so pictures of the page can be
        // compared.
        var random = new Random(5);
        var noise = new Texture2D(16, 16) { Filter = TextureFilter.Bilinear, Wrap = TextureWrap.Repeat };
        // The ref variable writes straight into the texture's pixels; without ref the loop could
        // not assign them.
        foreach (ref var pixel in noise.Pixels)
        {
            var value = (byte)random.Next(256);
            pixel = new Color32(value, value, value);
        }

        return noise;
    }
}
