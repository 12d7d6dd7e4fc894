/*
 * Shows four particle effects side by side, so that the main settings of the particle system can
 * be judged by eye. Make creates an object with a renderer and a system at a given x, and the page
 * then sets the shape, speed and look of each. All four share the one soft dot drawn by Dot, which
 * is white so that materials and particle colours alone decide the tint.
 */
using System.Numerics;
using GameEngine.Graphics;
using GameEngine.Maths;
using GameEngine.Particles;
using GameEngine.Scene;

namespace Showcase.Pages;

internal static class ParticlesPage
{
    /// <summary>Fire, a fountain, rain over a surface and rings.</summary>
    [ShowcasePage("particles")]
    public static void Show(Stage stage)
    {
        stage.Camera.BackgroundColor = new Color(0.15f, 0.17f, 0.24f);
        stage.LookFrom(new Vector3(0, 2.2f, -7), new Vector3(0, 1.4f, 0));
        // Long enough for the effects to fill up, since they all start empty.
        stage.Frames = 120;
        var dot = Dot();
        var fire = Make("Fire", -3, new Material("Particles/Additive") { MainTexture = dot });
        fire.System.Shape.Kind = EmissionKind.Cone;
        fire.System.Shape.Radius = 0.3f;
        fire.System.Shape.Angle = 8;
        // A quarter turn about X makes the cone point up instead of along the ground; the fountain
        // does the same.
        fire.System.Shape.Rotation = new Vector3(-90, 0, 0);
        fire.System.StartSpeed = new FloatRange(0.8f, 1.6f);
        fire.System.StartSize = new FloatRange(0.3f, 0.6f);
        fire.System.RateOverTime = 80;
        // The age runs from 0 at birth to 1 at the end, so a flame shrinks to nothing while its
        // colour goes from yellow to a faint red.
        fire.System.SizeOverLifetime = age => 1 - age;
        fire.System.ColorOverLifetime = age => Color.Lerp(new Color(1, 0.8f, 0.3f), new Color(0.9f, 0.15f, 0.05f, 0.2f), age);

        var fountain = Make("Fountain", -0.8f, new Material("Particles/Alpha") { MainTexture = dot });
        fountain.System.Shape.Kind = EmissionKind.Cone;
        fountain.System.Shape.Radius = 0.05f;
        fountain.System.Shape.Rotation = new Vector3(-90, 0, 0);
        fountain.System.StartSpeed = new FloatRange(3, 4.5f);
        fountain.System.StartColor = new Color(0.5f, 0.8f, 1, 0.8f);
        fountain.System.Gravity = -6;
        fountain.System.RateOverTime = 120;
        fountain.Renderer.Stretch = 2;

        var rain = Make("Rain", 1.6f, new Material("Particles/Alpha") { MainTexture = dot, Color = new Color(0.6f, 0.7f, 1, 0.6f) });
        // Added to the position from Make, which puts the source at a height of 3.7.
        rain.System.Transform.LocalPosition += new Vector3(0, 3.5f, 0);
        rain.System.Shape.Kind = EmissionKind.Box;
        rain.System.Shape.Scale = new Vector3(1.6f, 0.1f, 1.6f);
        // Drops start at rest, so gravity alone pulls them down.
        rain.System.StartSpeed = 0;
        rain.System.Gravity = -7;
        rain.System.StartSize = 0.05f;
        rain.System.RateOverTime = 200;
        rain.Renderer.Shape = ParticleShape.Upright;
        rain.Renderer.Stretch = 10;

        var rings = Make("Rings", 3.4f, new Material("Particles/Additive") { MainTexture = dot, Color = new Color(0.4f, 1, 0.5f, 0.7f) });
        rings.System.StartSpeed = 0;
        rings.System.StartSize = 1.6f;
        rings.System.RateOverTime = 2;
        // A ring grows from nothing to its full 1.6, the reverse of the fire. With two a second,
        // several sizes are visible at once.
        rings.System.SizeOverLifetime = age => age;
        rings.Renderer.Shape = ParticleShape.Flat;
    }

    /// <summary>
    /// Returns both components, because the shape and motion belong to the system while stretch and
    /// facing belong to the renderer.
    /// </summary>
    private static (ParticleSystem System, ParticleRenderer Renderer) Make(string name, float x, Material material)
    {
        var obj = new SceneObject(name);
        obj.Transform.Position = new Vector3(x, 0.2f, 0);
        var renderer = obj.AddComponent<ParticleRenderer>();
        renderer.SharedMaterial = material;
        return (obj.AddComponent<ParticleSystem>(), renderer);
    }

    private static Texture2D Dot()
    {
        var dot = new Texture2D(32, 32) { Filter = TextureFilter.Bilinear };
        for (var y = 0; y < 32; y++)
        {
            for (var x = 0; x < 32; x++)
            {
                // Measures from the middle of the pixel to the middle of the texture, in units of
                // the radius. Halfway out, 0.5 gives an opacity of 0.75. In the corners the
                // distance is about 1.37, so 1 - far * far falls below zero and relies on ToByte
                // to bring it into range.
                var far = Vector2.Distance(new Vector2(x + 0.5f, y + 0.5f), new Vector2(16)) / 16;
                dot.SetPixel(x, y, new Color32(255, 255, 255, Color32.ToByte(1 - far * far)));
            }
        }

        return dot;
    }
}
