using GameEngine.Injection;

namespace Voxmoor.DI;

public sealed partial class InstallerInitializationPhase
{
    /// <summary>One kept object for each kind of dust and sparks of blocks, known by its kind.</summary>
    private void BindParticles()
    {
        foreach (var type in Enum.GetValues<ParticleType>())
            if (type is not (ParticleType.None or ParticleType.Glyph))
                Particles<View.Particle.IParticle, View.Particle.Particle>(type, "Particles", $"ParticlePoolContainer/{type}", isKept: true);
    }

    private void Particles<TContract, TClass>(Enum type, string folder, string scenePath, bool isKept) where TClass : class, TContract =>
        Phase(container =>
        {
            var binding = container.Bind<TContract>().Id(type).ToMethod(context => container.Instantiate<TClass>(
                container.CreateEngineSceneObject($"{folder}/{type}", $"{type}Particle", scenePath, context)));
            if (isKept)
                binding.Cached();
        });
}
