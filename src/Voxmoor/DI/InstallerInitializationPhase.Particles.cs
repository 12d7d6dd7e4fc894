/*
 * Registers block and entity particles, one binding for each kind, with the enum value as its id.
 * Both methods walk an enum and leave out some values, so a new enum value is picked up without a
 * change here as long as a resource with the matching name exists.
 */
using Voxmoor.View.Entity.Particles;
using Voxmoor.View.Particle;

namespace Voxmoor.DI;

public sealed partial class InstallerInitializationPhase
{
    /// <summary>One kept object for each kind of dust and sparks of blocks, known by its kind.</summary>
    private void BindParticles()
    {
        foreach (var type in Enum.GetValues<ParticleType>())
        {
            // None and Glyph get no binding here, so IParticle must not be asked for with either
            // id.
            if (type is not (ParticleType.None or ParticleType.Glyph))
            {
                // The loop variable is new in each round, so each lambda keeps its own kind. A
                // kind X is loaded from Particles/X, named XParticle and put below
                // ParticlePoolContainer/X; renaming an enum value therefore breaks its path.
                Phase(container => container.Bind<IParticle>().Id(type).ToMethod(context => new View.Particle.Particle(
                    container.CreateEngineSceneObject($"Particles/{type}", $"{type}Particle", $"ParticlePoolContainer/{type}", context))).Cached());
            }
        }
    }

    /// <summary>What burns, shines and bubbles around creatures.</summary>
    private void BindEntityParticles()
    {
        foreach (var type in Enum.GetValues<EntityParticleType>())
        {
            if (type.IsStandard())
            {
                // Kinds share one holder here, and the path comes from PathOf instead of the enum
                // name. There is no Cached at the end, unlike above, so do not count on getting
                // the same object twice.
                Phase(container => container.Bind<IEntityParticles>().Id(type).ToMethod(context => new EntityParticles(
                    container.CreateEngineSceneObject(EntityParticles.PathOf(type), $"{type}Particle", "Entities/Particles", context), type)));
            }
        }
    }
}
