/*
 * Shows block tiles from the item atlas on a terraced floor of grass blocks. Show sets the camera
 * and the light map, makes two materials over one atlas, and places a mesh from Cube for each
 * block. Cube looks up its tiles by name in AtlasLayout.Tiles and puts tint and brightness into
 * the vertex colours, which the block shaders get along with the mesh.
 */
using System.Numerics;
using GameEngine.Graphics;
using GameEngine.Maths;
using GameEngine.Resources;
using Voxmoor.Data.Pictures;

namespace Showcase.Pages;

internal static class BlockTilesPage
{
    /// <summary>
    /// The names are keys of AtlasLayout.Tiles and must match them to the letter. The order gives
    /// the place: ten to a row.
    /// </summary>
    private static readonly string[] Ground =
    [
        "grass_top", "dirt", "Stone", "cobble", "sand", "gravel", "wood", "tree_side", "leaves", "leaves_crimson", "brick", "glass",
        "coal_ore", "diamond_ore", "sandstone_side", "stone_brick", "bookshelf", "pumpkin_face", "furnace_front_active", "glowstone",
    ];

    /// <summary>A grass block in the light of the climate, tinted on all sides as the game does it, and walls of other tiles.</summary>
    [ShowcasePage("tiles")]
    public static void Show(Stage stage)
    {
        stage.LookFrom(new Vector3(5, 4.4f, -1.5f), new Vector3(5, 0.6f, 5));
        ShaderGlobals.SetTexture("_LightMap", Picture("Images/TextureMaps/DayLight"));
        var atlas = Picture("Atlases/Items/Classic");
        Material opaque = new("Block/Opaque") { MainTexture = atlas }, cutout = new("Block/Cutout") { MainTexture = atlas };
        opaque.SetInt("_MaxMipMapLevel", 3);
        var tint = new Color32(152, 200, 92, 255);
        for (var x = -4; x < 15; x++)
        {
            for (var z = 0; z < 14; z++)
                stage.Show(Cube("grass_side", "grass_top", tint), new Vector3(x, -1 + z / 5, z), opaque);
        }

        for (var i = 0; i < Ground.Length; i++)
        {
            // Grass and both kinds of leaves get the tint, the others keep their own colours. Only
            // "glass" and "leaves" use the cutout material; "leaves_crimson" is drawn opaque.
            stage.Show(Cube(Ground[i], Ground[i], Ground[i].StartsWith("leaves", StringComparison.Ordinal) || Ground[i] == "grass_top" ? tint : Color32.White),
                new Vector3(i % 10, z: 4 + i / 10 * 4, y: i / 10 + 0.001f), Ground[i] is "glass" or "leaves" ? cutout : opaque);
        }
    }

    private static Texture2D Picture(string path) => ResourceLibrary.Load<Texture2D>(path)!;

    /// <summary>
    /// Builds a block from (0, 0, 0) to (1, 1, 1) with its origin in a corner, not in the middle.
    /// It has no lower side, so it must not be looked at from below.
    /// </summary>
    private static Mesh Cube(string side, string top, Color32 tint)
    {
        Vector3[][] faces =
        [
            [new(0, 0, 1), new(0, 1, 1), new(1, 1, 1), new(1, 0, 1)], [new(1, 0, 0), new(1, 1, 0), new(0, 1, 0), new(0, 0, 0)],
            [new(1, 0, 1), new(1, 1, 1), new(1, 1, 0), new(1, 0, 0)], [new(0, 0, 0), new(0, 1, 0), new(0, 1, 1), new(0, 0, 1)],
            [new(1, 1, 0), new(1, 1, 1), new(0, 1, 1), new(0, 1, 0)],
        ];
        // One value for each entry of faces, in the same order: the sides along z are darkest,
        // those along x lighter, and the top is full. It goes into alpha, so the alpha of the tint
        // is not used.
        byte[] brightness = [153, 153, 204, 204, 255];
        var mesh = new Mesh { Name = side };
        List<Vector2> uvs = [];
        List<int> triangles = [];
        for (var i = 0; i < faces.Length; i++)
        {
            var (column, row) = AtlasLayout.Tiles[i == 4 ? top : side];
            // The atlas has 32 x 32 tiles. Rows count from the top but v from the bottom, hence
            // the 1 - (row + 1) / 32: row 0 starts at 0.96875.
            var (left, bottom, size) = (column / 32f, 1 - (row + 1) / 32f, 1 / 32f);
            // In the order of the corners in faces: the first two are on the right of the tile,
            // the last two on the left.
            uvs.AddRange([new(left + size, bottom), new(left + size, bottom + size), new(left, bottom + size), new(left, bottom)]);
            // The corners are listed against the direction in which the triangles have to run, so
            // the indices go backwards: 2, 1, 0 and 3, 2, 0 for the first side.
            triangles.AddRange([i * 4 + 2, i * 4 + 1, i * 4, i * 4 + 3, i * 4 + 2, i * 4]);
        }

        mesh.SetVertices([.. faces.SelectMany(f => f)]);
        mesh.SetUVs(0, [.. uvs]);
        // Vertices and colours both run through faces in order, so entry i * 4 + n belongs to
        // corner n of side i in each list.
        mesh.SetColors([.. faces.SelectMany((f, i) => f.Select(_ => new Color32(tint.R, tint.G, tint.B, brightness[i])))]);
        mesh.SetTriangles([.. triangles]);
        return mesh;
    }
}
