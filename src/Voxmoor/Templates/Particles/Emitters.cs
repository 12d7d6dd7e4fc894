using GameEngine.Graphics;
using GameEngine.Particles;
using GameEngine.Resources;
using GameEngine.Scene;

namespace Voxmoor.Templates.Particles;

internal static class Emitters
{
    /// <summary>A particle system together with the renderer that shows it.</summary>
    /// <param name="picture">A name in "Images/Particles".</param>
    public static ParticleSystem Add(SceneObject obj, string picture, bool glows, ParticleShape shape = ParticleShape.Billboard)
    {
        var renderer = obj.AddComponent<ParticleRenderer>();
        (renderer.Shape, renderer.CastsShadows) = (shape, false);
        renderer.SharedMaterial = new Material(glows ? "Particles/Additive" : "Particles/Alpha")
        {
            MainTexture = ResourceLibrary.Load<Texture2D>($"Images/Particles/{picture}"),
        };
        if (picture == "Explosion")
        {
            // Each shows either the flash and the ball or the smoke and its last wisps.
            renderer.SheetColumns = renderer.SheetRows = 2;
            renderer.AnimatesSheet = true;
        }

        return obj.AddComponent<ParticleSystem>();
    }
}
