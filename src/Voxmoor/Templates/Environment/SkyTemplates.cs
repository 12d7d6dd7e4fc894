/*
 * Builds the templates of the sky: the light that throws shadows, a camera for the sky layer, the
 * sun and moon, the stars and a cloud. Sun and moon are flat squares from Body, which lays its
 * corners through AddQuad and takes a new material from SkyMaterial; Star fills its mesh through
 * AddQuad as well. What the sky camera is to draw must carry Layers.Sky, since its mask holds
 * nothing else. Stars gets no mesh here and Cloud an empty one, so both show nothing until their
 * renderers are given shapes.
 */
using GameEngine.Graphics;
using GameEngine.Resources;
using GameEngine.Scene;

namespace Voxmoor.Templates.Environment;

/// <summary>Sun, moon, stars and clouds. The sky's own camera draws all but the clouds, before the world.</summary>
internal static class SkyTemplates
{
    private const float SunSize = 30;
    private const float MoonSize = 20;

    /// <summary>The light that throws shadows.</summary>
    [Template("Environment/Sky")]
    public static SceneObject Sky()
    {
        var sky = new SceneObject("Sky");
        var light = new SceneObject("Light", sky).AddComponent<DirectionalLight>();
        light.Transform.EulerAngles = new Vector3(52, -36, 0);
        light.ShadowStrength = 0.32f;
        return sky;
    }

    [Template("Environment/SkyCamera")]
    public static SceneObject SkyCamera()
    {
        // The near and far planes bound the sky: a body on the sky layer is drawn only between 1
        // and 200 units from this camera.
        var camera = new SceneObject("SkyCamera").AddComponent<Camera>();
        camera.Depth = -10;
        camera.Near = 1;
        camera.Far = 200;
        camera.CullingMask = Layers.Mask(Layers.Sky);
        return camera.SceneObject;
    }

    [Template("Environment/Sun")]
    public static SceneObject Sun() => Body("Sun", "Sun", SunSize);

    [Template("Environment/Moon")]
    public static SceneObject Moon()
    {
        var moon = Body("Moon", "MoonPhases", MoonSize);
        // Shows one eighth of the picture, a quarter of its width by half its height. Body made
        // this material for the moon alone, so the sun keeps its whole picture.
        moon.GetComponent<MeshRenderer>()!.SharedMaterial!.MainTextureScale = new Vector2(0.25f, 0.5f);
        return moon;
    }

    /// <summary>All stars together; their mesh is made from <see cref="Star"/>.</summary>
    [Template("Environment/Stars")]
    public static SceneObject Stars()
    {
        var stars = new SceneObject("Stars") { Layer = Layers.Sky };
        var renderer = stars.AddComponent<MeshRenderer>();
        renderer.SharedMaterial = SkyMaterial("Star");
        // Behind the moon.
        renderer.SortingOrder = -1;
        renderer.CastsShadows = false;
        return stars;
    }

    /// <summary>A bright star with a few faint ones around it, no two groups alike.</summary>
    [Template("Environment/Star")]
    public static SceneObject Star()
    {
        const int faint = 7;
        var random = Random.Shared;
        var mesh = new Mesh { Name = "Star" };
        // Eight quads, one bright and seven faint, take four vertices each: 32 entries in every
        // array.
        var vertices = new Vector3[(faint + 1) * 4];
        var uvs = new Vector2[vertices.Length];
        var colors = new Color32[vertices.Length];
        for (var i = 0; i <= faint; i++)
        {
            // Quad 0 is the bright star in the middle. A faint one lies up to 45 units off in x
            // and y, because a random 0 to 1 less 0.5 is multiplied by 90. It is 2 to 3.8 wide
            // against 5.2, with an alpha of 0.35 to 0.8.
            var center = i == 0 ? Vector3.Zero : new Vector3(random.NextSingle() - 0.5f, random.NextSingle() - 0.5f, 0) * 90;
            var half = i == 0 ? 2.6f : 1 + random.NextSingle() * 0.9f;
            var light = i == 0 ? 1 : 0.35f + random.NextSingle() * 0.45f;
            // From bluish to golden.
            var warmth = random.NextSingle();
            var color = (Color32)Color.Lerp(new Color(0.78f, 0.87f, 1), new Color(1, 0.93f, 0.8f), warmth).WithAlpha(light);
            AddQuad(vertices, uvs, i * 4, center, half);
            colors.AsSpan(i * 4, 4).Fill(color);
        }

        mesh.SetVertices(vertices);
        mesh.SetUVs(0, uvs);
        mesh.SetColors(colors);
        mesh.SetQuads(faint + 1);
        var star = new SceneObject("Star") { Layer = Layers.Sky };
        star.AddComponent<MeshRenderer>().Mesh = mesh;
        return star;
    }

    [Template("Environment/Cloud")]
    public static SceneObject Cloud()
    {
        // Keeps off the sky layer, so the sky camera passes it over.
        var cloud = new SceneObject("Cloud");
        var renderer = cloud.AddComponent<MeshRenderer>();
        renderer.Mesh = new Mesh { Name = "Cloud" };
        renderer.CastsShadows = false;
        return cloud;
    }

    /// <summary>
    /// The square lies around the object's own origin: a size of 30 puts its corners at 15 and -15.
    /// </summary>
    private static SceneObject Body(string name, string picture, float size)
    {
        var vertices = new Vector3[4];
        var uvs = new Vector2[4];
        AddQuad(vertices, uvs, 0, Vector3.Zero, size / 2);
        var mesh = new Mesh { Name = name };
        mesh.SetVertices(vertices);
        mesh.SetUVs(0, uvs);
        mesh.SetQuads(1);
        var body = new SceneObject(name) { Layer = Layers.Sky };
        var renderer = body.AddComponent<MeshRenderer>();
        renderer.Mesh = mesh;
        renderer.SharedMaterial = SkyMaterial(picture);
        renderer.CastsShadows = false;
        return body;
    }

    /// <summary>Seen from where its forward axis points to.</summary>
    private static void AddQuad(Vector3[] vertices, Vector2[] uvs, int at, Vector3 center, float half)
    {
        // Writes four entries from at on, so both arrays must reach at + 4. The uvs follow the
        // corners in the same order, with u = 0 at positive x, which is on the left for a viewer
        // on this side; swapping them would mirror the picture.
        vertices[at] = center + new Vector3(half, -half, 0);
        vertices[at + 1] = center + new Vector3(half, half, 0);
        vertices[at + 2] = center + new Vector3(-half, half, 0);
        vertices[at + 3] = center + new Vector3(-half, -half, 0);
        (uvs[at], uvs[at + 1], uvs[at + 2], uvs[at + 3]) = (new(0, 0), new(0, 1), new(1, 1), new(1, 0));
    }

    private static Material SkyMaterial(string picture) =>
        new("Sky/Body") { MainTexture = ResourceLibrary.Load<Texture2D>($"Images/Environment/{picture}") };
}
