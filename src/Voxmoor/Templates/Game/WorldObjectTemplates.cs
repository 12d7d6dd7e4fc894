/*
 * Builds the templates of things beside the blocks: sign text, the outline of a chest, light
 * columns for home and destination, a way point and the enchanted book. Lights makes the rising
 * glints, Part makes plain boxes for the flag and for the frames of boards, and BookCover makes
 * the two halves of the book. Their meshes are computed here, corner by corner. The way point
 * differs from the rest: it is put together from interface elements of Theme.
 */
using GameEngine.Graphics;
using GameEngine.Particles;
using GameEngine.Resources;
using GameEngine.Scene;
using GameEngine.Text;

namespace Voxmoor.Templates.Game;

/// <summary>Things that stand in the world beside the blocks.</summary>
internal static class WorldObjectTemplates
{
    private const float SignTextSize = 0.2f;

    [Template("Game/SignText")]
    public static SceneObject SignText()
    {
        var text = new SceneObject("SignText").AddComponent<TextMesh>();
        text.Size = SignTextSize;
        // The board darkens with the day; the pale rim keeps black letters legible on it.
        (text.Color, text.Bold, text.Outline) = (Color.Black, true, new Color(0.93f, 0.8f, 0.58f));
        return text.SceneObject;
    }

    [Template("Game/ChestHighlighter")]
    public static SceneObject ChestHighlighter()
    {
        var chest = new SceneObject("ChestHighlighter");
        // The renderer has no mesh yet; it needs the shape of the chest that is to be outlined.
        chest.AddComponent<MeshRenderer>();
        chest.AddComponent<OutlineGroup>().Color = new Color(1, 0.82f, 0.29f);
        return chest;
    }

    /// <summary>A quiet column of light.</summary>
    [Template("Game/HomePoint")]
    public static SceneObject HomePoint()
    {
        var home = new SceneObject("HomePoint");
        Lights(home, new Color(0.2f, 0.5f, 0.8f), 14, 1.3f);
        return home;
    }

    [Template("Game/Destination")]
    public static SceneObject Destination()
    {
        var destination = new SceneObject("Destination");
        Lights(destination, new Color(1, 0.85f, 0.35f), 16);
        var flag = new SceneObject("Flag", destination);
        // The pole is 1.6 high with its middle at 0.8, so it stands on y = 0. The cloth is 0.6
        // wide with its middle at 0.3, so it begins at the pole's axis and leaves no gap.
        Part(flag, new Vector3(0, 0.8f, 0), new Vector3(0.07f, 1.6f, 0.07f), new Color(0.55f, 0.4f, 0.25f));
        Part(flag, new Vector3(0.3f, 1.35f, 0), new Vector3(0.6f, 0.4f, 0.04f), new Color(0.95f, 0.35f, 0.25f));
        return destination;
    }

    [Template("Game/WayPoint")]
    public static SceneObject WayPoint()
    {
        var root = Theme.Root("WayPoint").Sized(4, 4);
        var mark = Theme.Picture(root, "Mark", "White").Sized(8, 8);
        // Turned by 45 degrees, the 8 by 8 square stands on its tip and measures about 11.3 across
        // (8 × √2). Mind this when moving the label nearer.
        mark.Transform.LocalRotation = Rotations.FromEuler(0, 0, 45);
        Theme.Text(root, "Label", size: Theme.SmallTextSize).Sized(200, 16).MovedTo(0, 14);
        return root.SceneObject;
    }

    /// <summary>
    /// The size scales only the glints, not the column: 1.3 gives glints of 0.104 to 0.26. They
    /// live 2 seconds, so a rate of 14 keeps about 28 alive, and at a speed of 0.7 they travel 1.4
    /// units at most.
    /// </summary>
    private static void Lights(SceneObject parent, Color color, int rate, float size = 1)
    {
        var obj = new SceneObject("Lights", parent);
        var renderer = obj.AddComponent<ParticleRenderer>();
        renderer.SharedMaterial = new Material("Particles/Additive")
        {
            MainTexture = ResourceLibrary.Load<Texture2D>("Images/Particles/Glint"),
            Color = color,
        };
        renderer.ClearDistance = 1.5f;
        var system = obj.AddComponent<ParticleSystem>();
        system.RateOverTime = rate;
        system.StartLifetime = 2;
        system.StartSpeed = new FloatRange(0.3f, 0.7f);
        system.StartSize = new FloatRange(0.08f * size, 0.2f * size);
        system.Shape.Kind = EmissionKind.Cone;
        system.Shape.Angle = 2;
        system.Shape.Radius = 0.45f;
        // Turns the cone's axis from forward to upright; with an angle of 2 the glints rise almost
        // in parallel.
        system.Shape.Rotation = new Vector3(-90, 0, 0);
        system.ColorOverLifetime = static age => new Color(1, 1, 1, 1 - age);
    }

    /// <summary>A box of one colour.</summary>
    internal static void Part(SceneObject parent, Vector3 center, Vector3 size, Color color)
    {
        // The corners are laid around the origin, and the center becomes the object's position.
        // Each face has four corners of its own, 24 in all, because shared corners would get
        // averaged normals and round off the edges.
        var mesh = new Mesh { Name = "Part" };
        List<Vector3> vertices = [];
        foreach (var side in new[] { Vector3.UnitZ, -Vector3.UnitZ, Vector3.UnitX, -Vector3.UnitX, Vector3.UnitY, -Vector3.UnitY })
        {
            // The up axis must not be parallel to the side, or the cross product would be zero and
            // the face would shrink to a line. So the top and bottom faces take Z instead of Y.
            var up = side.Y == 0 ? Vector3.UnitY : Vector3.UnitZ;
            var right = Vector3.Cross(side, up);
            foreach (var (x, y) in new[] { (1, -1), (1, 1), (-1, 1), (-1, -1) })
                vertices.Add((side + right * x + up * y) / 2 * size);
        }

        mesh.SetVertices(vertices.ToArray());
        mesh.SetQuads(6);
        // Normals are computed from the faces, so this has to follow SetQuads.
        mesh.RecalculateNormals();
        var renderer = new SceneObject("Part", parent).AddComponent<MeshRenderer>();
        renderer.Transform.LocalPosition = center;
        renderer.Mesh = mesh;
        renderer.SharedMaterial = new Material("Entity/Opaque") { Color = color };
    }

    // All books share them.
    private static readonly Lazy<Mesh> LeftCover = new(static () => BookCover(-1)), RightCover = new(static () => BookCover(1));

    /// <summary>Two covers that turn about the spine, each with its pages.</summary>
    [Template("Game/EnchantedBook")]
    public static SceneObject EnchantedBook()
    {
        var book = new SceneObject("EnchantedBook");
        var material = ResourceLibrary.Load<Material>("Materials/Book");
        // Value builds a cover's mesh for the first book and returns the same one for later books,
        // so changing it on one book changes them all.
        foreach (var (name, mesh) in new[] { ("LeftCover", LeftCover), ("RightCover", RightCover) })
        {
            var renderer = new SceneObject(name, book).AddComponent<MeshRenderer>();
            renderer.Mesh = mesh.Value;
            // When the material is not found, the renderer gets an empty list rather than one with
            // a null in it.
            renderer.SharedMaterials = material == null ? [] : [material];
        }

        var look = book.AddComponent<LookAtCamera>();
        look.AroundYAxis = true;
        // Stays off until other code wants the book to turn to the viewer.
        look.Enabled = false;
        return book;
    }

    /// <summary>The picture has the cover on its left half and the pages on its right.</summary>
    private static Mesh BookCover(float side)
    {
        // It hovers above the table, in whose top its object stands.
        const float width = 0.26f, bottom = 0.1f, top = 0.46f, thick = 0.03f;
        // The spine lies at x = 0, so turning a cover's object about its upright axis swings it
        // like a hinge. The side, -1 or 1, decides whether the cover reaches to -0.26 or 0.26.
        var (near, far) = (0f, side * width);
        var mesh = new Mesh { Name = "BookCover" };
        List<Vector3> vertices = [];
        List<Vector2> uvs = [];
        Add(new Vector3(near, bottom, 0), new Vector3(far, top, 0), 0.5f, inward: true);
        Add(new Vector3(near, bottom, -thick), new Vector3(far, top, -thick), 0, inward: false);
        mesh.SetVertices(vertices.ToArray());
        mesh.SetUVs(0, uvs.ToArray());
        mesh.SetQuads(2);
        mesh.RecalculateNormals();
        return mesh;

        void Add(Vector3 a, Vector3 b, float u, bool inward)
        {
            Vector3[] corners = [new(b.X, a.Y, a.Z), new(b.X, b.Y, a.Z), new(a.X, b.Y, a.Z), new(a.X, a.Y, a.Z)];
            Vector2[] places = [new(u + 0.5f, 0), new(u + 0.5f, 1), new(u, 1), new(u, 0)];
            // Mirroring a cover to the other side reverses the turning sense of its corners, so
            // the order flips with the side. Thus the pages of both covers face one way and the
            // outsides the other. Corners and uvs are added in the same order, which keeps the
            // picture in place.
            var order = inward == side > 0 ? new[] { 3, 2, 1, 0 } : [0, 1, 2, 3];
            foreach (var i in order)
            {
                vertices.Add(corners[i]);
                uvs.Add(places[i]);
            }
        }
    }
}
