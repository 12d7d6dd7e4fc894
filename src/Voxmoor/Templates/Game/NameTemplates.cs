/*
 * Builds the templates for names, chat bubbles and scores over heads, and for the walls and sparks
 * that mark places. Flat shapes come from Quad and lettering from Text, so a change to either
 * reaches several templates. The templates give only shapes, colours and offsets: texts stay
 * unset, and the logo has no material yet.
 */
using GameEngine.Graphics;
using GameEngine.Particles;
using GameEngine.Resources;
using GameEngine.Scene;
using GameEngine.Text;

namespace Voxmoor.Templates.Game;

/// <summary>What hangs over heads, and the light around places.</summary>
internal static class NameTemplates
{
    private static readonly Color NameOutline = new(0.06f, 0.07f, 0.09f, 0.9f);

    /// <summary>One unit wide and high, seen along its forward axis and from behind.</summary>
    private static Mesh Quad(params Vector2[] corners)
    {
        // Without corners it makes the unit square around the origin. Otherwise exactly four are
        // needed, since uvs, colours and triangles are laid out for four, in the order lower left,
        // upper left, upper right, lower right.
        if (corners.Length == 0)
            corners = [new(-0.5f, -0.5f), new(-0.5f, 0.5f), new(0.5f, 0.5f), new(0.5f, -0.5f)];
        var mesh = new Mesh { Name = "Quad" };
        mesh.SetVertices([.. corners.Select(static corner => new Vector3(corner, 0))]);
        mesh.SetUVs(0, [new(0, 0), new(0, 1), new(1, 1), new(1, 0)]);
        mesh.SetColors([Color32.White, Color32.White, Color32.White, Color32.White]);
        // Both triangles start at corner 0 and share the diagonal to corner 2, so a last corner
        // equal to the first leaves a single triangle.
        mesh.SetTriangles([0, 1, 2, 0, 2, 3]);
        mesh.RecalculateBounds();
        return mesh;
    }

    [Template("Game/Nickname")]
    public static SceneObject Nickname()
    {
        var root = new SceneObject("Nickname");
        // The name stands above its anchor, so that no size of it reaches into a hat.
        var text = Text("Text", root, 0.28f);
        (text.Anchor, text.Outline) = (new Vector2(0.5f, -0.4f), NameOutline);
        var logo = new SceneObject("Logo", root);
        logo.AddComponent<MeshRenderer>().Mesh = Quad();
        return root;
    }

    [Template("Game/ChatBubble")]
    public static SceneObject ChatBubble()
    {
        // The parts are built around the root's origin and lifted by 0.55 at the end, while the
        // root itself stays put. A part added after that loop would hang too low.
        var root = new SceneObject("ChatBubble");
        var ground = new Material("Plate/Picture") { MainTexture = Texture2D.White, Color = new Color(0.1f, 0.12f, 0.14f, 0.75f) };
        Part("Background", Quad());
        // A triangle pointing down: the first corner is repeated as the fourth, which leaves the
        // second triangle of the quad without area. After the lift its tip is at 0.21, from -0.34
        // + 0.55.
        Part("Arrow", Quad(new(0, -0.34f), new(-0.1f, -0.21f), new(0.1f, -0.21f), new(0, -0.34f)));
        Text("Text", root, 0.2f).OffsetZ = -0.01f;
        // Above the name and the score.
        foreach (var child in root.Transform.Children)
            child.LocalPosition += new Vector3(0, 0.55f, 0);
        return root;

        // Both plates share one material, so a new colour on it reaches the background and the
        // arrow together.
        void Part(string name, Mesh mesh)
        {
            var part = new SceneObject(name, root).AddComponent<MeshRenderer>();
            (part.Mesh, part.SharedMaterial) = (mesh, ground);
        }
    }

    [Template("Game/UserStats")]
    public static SceneObject UserStats()
    {
        // Without a parent, the text's object is itself the root of the template.
        var text = Text("UserStats", null, 0.2f);
        // The score's anchor lies within the name; the numbers stand above both.
        (text.Outline, text.Anchor) = (NameOutline, new Vector2(0.5f, -1));
        return text.SceneObject;
    }

    [Template("Game/SpawnZoneHighlighter")]
    public static SceneObject SpawnZoneHighlighter()
    {
        var root = new SceneObject("SpawnZoneHighlighter");
        // All four walls are unit squares at the root's origin and still have to be placed and
        // scaled. Left and right are turned by 90 degrees to stand across the other two. Each has
        // its own material, so one wall can change its look alone.
        foreach (var (name, turn) in new[] { ("Back", 0), ("Forward", 0), ("Left", 90), ("Right", 90) })
        {
            var wall = new SceneObject(name, root).AddComponent<MeshRenderer>();
            wall.Transform.LocalEulerAngles = new Vector3(0, turn, 0);
            wall.Mesh = Quad();
            wall.SharedMaterial = new Material("Unlit/Nearby");
        }

        return root;
    }

    [Template("Game/PortalSFX")]
    public static SceneObject Portal()
    {
        var obj = new SceneObject("PortalSFX");
        obj.AddComponent<ParticleRenderer>().SharedMaterial = new Material("Particles/Additive")
        {
            MainTexture = ResourceLibrary.Load<Texture2D>("Images/Particles/Magic"),
            Color = new Color(0.7f, 0.4f, 1),
        };
        var system = obj.AddComponent<ParticleSystem>();
        // With 14 sparks a second living 1.6 seconds each, about 22 are alive at once.
        system.RateOverTime = 14;
        system.StartLifetime = 1.6f;
        system.StartSpeed = new FloatRange(0.3f, 0.8f);
        system.StartSize = new FloatRange(0.08f, 0.2f);
        system.Shape.Kind = EmissionKind.Sphere;
        system.Shape.Radius = 0.8f;
        system.ColorOverLifetime = static age => new Color(1, 1, 1, 1 - age);

        // One cell in size: the effect stretches it over the whole opening.
        var veil = new SceneObject("Veil", obj);
        // The lower edge lies at y = 0 and the sides at equal distances from the middle, so
        // stretching the veil leaves its foot on the threshold and widens it evenly.
        var mesh = Quad(new(-0.5f, 0), new(-0.5f, 1), new(0.5f, 1), new(0.5f, 0));
        var ground = new Material("Entity/Semi-transparent2Side") { Color = new Color(0.32f, 0.08f, 0.6f, 0.55f) };
        // Both layers use the same mesh in the same plane: a violet tint and the portal's own
        // material.
        foreach (var material in new[] { ground, ResourceLibrary.Load<Material>("Materials/Particles/Portal")! })
        {
            var renderer = new SceneObject("Layer", veil).AddComponent<MeshRenderer>();
            renderer.Mesh = mesh;
            renderer.SharedMaterial = material;
        }

        return obj;
    }

    private static TextMesh Text(string name, SceneObject? root, float size)
    {
        var text = new SceneObject(name, root).AddComponent<TextMesh>();
        text.SharedMaterial = ResourceLibrary.Load<Material>("Materials/Names");
        text.Size = size;
        return text;
    }
}
