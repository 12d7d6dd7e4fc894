/*
 * Builds one object tree for the weather: a trigger collider and three particle systems, whose
 * common parts come from System and whose motion, size and number are set afterwards. The collider
 * is made first because rain and snow both take it as their trigger. Each system starts inactive
 * and with a material alpha of 0, so showing one takes both switching its object on and raising
 * that alpha.
 */
using GameEngine.Graphics;
using GameEngine.Particles;
using GameEngine.Physics;
using GameEngine.Resources;
using GameEngine.Scene;

namespace Voxmoor.Templates.Environment;

/// <summary>Rain, snow and splashes. Drops and flakes start on the upright strips above the ground and end at the collider.</summary>
internal static class WeatherTemplate
{
    [Template("Environment/Weather")]
    public static SceneObject Weather()
    {
        var weather = new SceneObject("Weather");
        var collider = new SceneObject("Collider", weather).AddComponent<MeshCollider>();
        collider.IsTrigger = true;

        var rain = System(weather, "Rain", "Rain", ParticleShape.Upright, new Color(1, 1, 1, 0.55f));
        rain.Trigger = collider;
        // Drops get no speed of their own; gravity alone moves them.
        rain.StartSpeed = 0;
        rain.StartLifetime = 1.2f;
        rain.Gravity = -34;
        // Its picture holds several threads.
        rain.SizeOverLifetime = static _ => 7;
        var drops = rain.GetComponent<ParticleRenderer>()!;
        drops.Stretch = 1.5f;
        drops.StandsOnPlace = true;

        var snow = System(weather, "Snow", "Snow", ParticleShape.Billboard, Color.White);
        snow.Trigger = collider;
        snow.StartSpeed = new FloatRange(-0.4f, 0.4f);
        snow.StartLifetime = new FloatRange(5, 8);
        snow.StartSize = new FloatRange(0.035f, 0.08f);
        snow.StartRotation = new FloatRange(0, 360);
        snow.Gravity = -2.2f;
        snow.Drag = 1.6f;
        // At 320 a second and 5 to 8 seconds of life, about 2080 flakes are in the air on average,
        // just under the limit of 2200. Raise the rate or the lifetime only together with the
        // limit.
        snow.RateOverTime = 320;
        snow.MaxParticles = 2200;

        // Splashes take no trigger: they end by age, after a quarter of a second at most.
        var splash = System(weather, "RainSplash", "RainSplash", ParticleShape.Billboard, new Color(0.85f, 0.92f, 1, 0.7f));
        splash.StartSpeed = new FloatRange(0.3f, 0.8f);
        splash.StartLifetime = new FloatRange(0.12f, 0.25f);
        splash.StartSize = new FloatRange(0.12f, 0.24f);
        splash.RateOverTime = 2.5f;
        splash.MaxParticles = 500;
        return weather;
    }

    /// <summary>
    /// Tints each particle through StartColor and leaves the material white, so that a fade has to
    /// change only the material's alpha. The object is switched off last, once its components are
    /// in place.
    /// </summary>
    private static ParticleSystem System(SceneObject parent, string name, string picture, ParticleShape shape, Color color)
    {
        var obj = new SceneObject(name, parent);
        var renderer = obj.AddComponent<ParticleRenderer>();
        renderer.Shape = shape;
        renderer.CastsShadows = false;
        // Its alpha fades the weather in and out.
        renderer.SharedMaterial = new Material("Particles/Alpha")
        {
            MainTexture = ResourceLibrary.Load<Texture2D>($"Images/Particles/{picture}"),
            Color = Color.White.WithAlpha(0),
        };
        obj.AddComponent<AnimationEventHandler>();
        var system = obj.AddComponent<ParticleSystem>();
        system.Shape.Kind = EmissionKind.Mesh;
        system.StartColor = color;
        obj.SetActive(false);
        return system;
    }
}
