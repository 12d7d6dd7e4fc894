/*
 * Builds one scene that brings several render effects together: sky and fog, shadows, outlines,
 * world texts and debug lines. Show sets the camera and the global sky values first, then places
 * cubes, the outline and the texts, with Text as its helper. The sky values, the debug line switch
 * and the PreRender handler are static and outlive the scene.
 */
using System.Numerics;
using GameEngine.Graphics;
using GameEngine.Maths;
using GameEngine.Scene;
using GameEngine.Text;

namespace Showcase.Pages;

internal static class EffectsPage
{
    /// <summary>Shadows, a border around things that is hidden behind others, texts in the world, lines, a low sun.</summary>
    [ShowcasePage("effects")]
    public static void Show(Stage stage)
    {
        stage.LookFrom(new Vector3(2, 4, -9), new Vector3(0.5f, 1.2f, 0));
        stage.Camera.Clear = CameraClear.SkyBox;
        RenderSettings.SkyBox = new Material("Sky/Box");
        RenderSettings.FogColor = new Color(0.75f, 0.84f, 1);
        ShaderGlobals.SetKeyword("DYNAMIC_SKY", true);
        // Normalized, the height is about 0.107, which puts the sun some 6 degrees above the
        // horizon. The light below has its own angle, so shadows do not follow this vector.
        ShaderGlobals.SetVector("_SunDir", new Vector4(Vector3.Normalize(new Vector3(-0.5f, 0.12f, 1)), 0));
        ShaderGlobals.SetColor("_ScatteringColor", new Color(1, 0.55f, 0.2f, 0.7f));
        var light = new SceneObject("Light").AddComponent<DirectionalLight>();
        light.Transform.EulerAngles = new Vector3(50, -35, 0);

        var ground = MaterialsPage.Cube();
        var green = new Material("Entity/Opaque") { Color = new Color(0.45f, 0.65f, 0.4f) };
        // The cube is 1 high and centred at -0.5, so its top lies at height 0 and the cubes
        // centred at 0.5 stand on it.
        stage.Show(ground, new Vector3(0, -0.5f, 10), green).Transform.LocalScale = new Vector3(40, 1, 40);
        var brown = new Material("Entity/Opaque") { Color = new Color(0.75f, 0.6f, 0.42f) };
        var group = new SceneObject("Outlined").AddComponent<OutlineGroup>();
        group.Color = new Color(1, 0.85f, 0.2f);
        stage.Show(ground, new Vector3(-2, 0.5f, 0), brown);
        // Only these two stacked cubes join the group. The cube added after them stands nearer to
        // the camera and partly covers them, which shows the border where it is hidden.
        group.Targets.Add(stage.Show(ground, new Vector3(0, 0.5f, 0.5f), brown));
        group.Targets.Add(stage.Show(ground, new Vector3(0, 1.5f, 0.5f), brown));
        stage.Show(ground, new Vector3(0.7f, 0.5f, -1), brown);
        var outline = stage.Camera.SceneObject.AddComponent<OutlineEffect>();
        outline.DilateShift = 4;
        outline.BlurShift = 3;

        // The cube's front face is at -0.5, so the text floats 0.01 before it and does not flicker
        // with the surface.
        Text(new Vector3(-2, 0.5f, -0.51f), "North\n[ff8030]wall[-]", 0.3f);
        Text(new Vector3(3, 2.2f, 1), "Привіт, мандрівнику!", 0.35f).Transform.Rotation = stage.Camera.Transform.Rotation;
        DebugLines.Enabled = true;
        Rendering.PreRender += _ => DebugLines.Box(new Bounds(new Vector3(3, 0.9f, 1), new Vector3(0.5f, 0.9f, 0.5f)), Color.Red);
    }

    private static TextMesh Text(Vector3 at, string text, float size)
    {
        var mesh = new SceneObject("Text").AddComponent<TextMesh>();
        mesh.Transform.Position = at;
        mesh.Text = text;
        mesh.Size = size;
        return mesh;
    }
}
