/*
 * Helpers for showcase pages: an interface root with a camera, a way to show a template over the
 * whole screen, and a cube and a chequered texture made in code. A page calls Create first and
 * passes the root it gets to Show. The mesh and the texture depend on neither and are new on each
 * call, so they belong to the caller.
 */
using System.Numerics;
using GameEngine.Graphics;
using GameEngine.Maths;
using GameEngine.Scene;
using GameEngine.Ui;
using GameEngine.Ui.Widgets;

namespace Showcase;

/// <summary>An interface root with its camera, before a dark background.</summary>
internal static class Interface
{
    public static UiRoot Create(Stage stage)
    {
        stage.Camera.BackgroundColor = Color.FromHex("2A3038");
        // A page that needs another number sets it after this call.
        stage.Frames = 8;
        var root = new SceneObject("UIRoot") { Layer = Layers.Ui }.AddComponent<UiRoot>();
        new SceneObject("Camera", root.SceneObject).AddComponent<UiCamera>();
        return root;
    }

    /// <summary>Builds a template in a panel of its own that fills the screen.</summary>
    public static SceneObject Show(UiRoot root, Func<SceneObject> build)
    {
        var panel = new SceneObject("Panel", root.SceneObject).AddComponent<Panel>();
        var window = SceneBuilder.Build(() =>
        {
            var built = build();
            // The parent is set within the build, so the template is already under its panel when
            // Build returns.
            built.Transform.SetParent(panel.Transform);
            return built;
        });
        // Four distances of 0 tie the edges of the window to those of the root. The template needs
        // a Widget on its topmost object for this.
        window.GetComponent<Widget>()!.SetAnchor(root.Transform, 0, 0, 0, 0);
        return window;
    }

    public static SceneObject Show(UiRoot root, Func<Widget> build) => Show(root, () => build().SceneObject);

    /// <summary>
    /// Each side has four vertices of its own, 24 in all, because corners shared between sides
    /// could hold only one normal and one texture coordinate. The cube has edges of 1 around the
    /// origin.
    /// </summary>
    public static Mesh Cube()
    {
        var mesh = new Mesh { Name = "Cube" };
        var (vertices, uvs, normals, indices) = (new List<Vector3>(), new List<Vector2>(), new List<Vector3>(), new List<int>());
        foreach (var normal in new[] { Vector3.UnitX, -Vector3.UnitX, Vector3.UnitY, -Vector3.UnitY, Vector3.UnitZ, -Vector3.UnitZ })
        {
            // The upper and lower sides need another direction than Y, as the cross product with a
            // parallel vector is zero. For the normal -Z, up is Y and right is +X, so the first
            // corner is (-0.5, -0.5, -0.5).
            var up = MathF.Abs(normal.Y) > 0.5f ? Vector3.UnitZ : Vector3.UnitY;
            var right = Vector3.Cross(up, -normal);
            // Must come before the side's vertices are added, while Count is still the index of
            // its first one. The second side gets 4, 5, 6, 4, 6, 7.
            indices.AddRange(new[] { 0, 1, 2, 0, 2, 3 }.Select(i => i + vertices.Count));
            foreach (var (x, y) in new[] { (-1, -1), (-1, 1), (1, 1), (1, -1) })
            {
                vertices.Add(normal / 2 + right * x / 2 + up * y / 2);
                uvs.Add(new Vector2((x + 1) / 2f, (y + 1) / 2f));
                normals.Add(normal);
            }
        }

        mesh.SetVertices(vertices.ToArray());
        mesh.SetUVs(0, uvs.ToArray());
        mesh.SetNormals(normals.ToArray());
        mesh.SetTriangles(indices.ToArray());
        return mesh;
    }

    public static Texture2D Checker()
    {
        var texture = new Texture2D(8, 8);
        for (var y = 0; y < 8; y++)
        {
            // Each pixel is a field of its own; those with an even x + y, such as (0, 0), get the
            // first colour.
            for (var x = 0; x < 8; x++)
                texture.SetPixel(x, y, (x + y) % 2 == 0 ? new Color32(214, 150, 70) : new Color32(120, 170, 80));
        }

        texture.Apply();
        return texture;
    }
}
