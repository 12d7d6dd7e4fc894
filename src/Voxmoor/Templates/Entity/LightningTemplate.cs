/*
 * Builds the lightning object as a particle system that lets out a single burst of two upright,
 * motionless particles, which flicker and fade within a second, and only once something plays it.
 */
using GameEngine.Graphics;
using GameEngine.Particles;
using GameEngine.Resources;
using GameEngine.Scene;

namespace Voxmoor.Templates.Entity;

/// <summary>A bolt from the clouds to the ground; its picture has four of them in each of two halves.</summary>
internal static class LightningTemplate
{
    private const float Height = 44;

    [Template("Entity/Lightning")]
    public static SceneObject Lightning()
    {
        var root = new SceneObject("Lightning");
        var obj = new SceneObject("Lightning", root);
        var renderer = obj.AddComponent<ParticleRenderer>();
        renderer.Shape = ParticleShape.Upright;
        renderer.Stretch = 3;
        renderer.SheetRows = 4;
        renderer.CastsShadows = false;
        renderer.SharedMaterial = new Material("Particles/Additive")
        {
            MainTexture = ResourceLibrary.Load<Texture2D>("Images/Particles/Lightning"),
            MainTextureScale = new Vector2(0.5f, 1),
        };
        var system = obj.AddComponent<ParticleSystem>();
        system.PlayOnEnable = false;
        system.Loop = false;
        system.Duration = 0.05f;
        system.RateOverTime = 0;
        system.Burst = 2;
        system.StartSpeed = 0;
        // Stretch makes the particle three times as tall as its size, so 44 / 3 comes out at the
        // full 44.
        system.StartSize = Height / 3;
        system.StartLifetime = 1;
        // It flickers before it goes out.
        system.ColorOverLifetime = age => Color.White.WithAlpha(age is > 0.2f and < 0.3f or > 0.5f and < 0.62f ? 0.25f : 1 - age * age);
        // The particle is centred on its place, so lifting it by half its height, 22, puts its
        // lower end on the ground.
        system.Shape.Position = new Vector3(0, Height / 2, 0);
        return root;
    }
}
