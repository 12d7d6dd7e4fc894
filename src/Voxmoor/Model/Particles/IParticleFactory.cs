using Voxmoor.View.Entity.Particles;
using Voxmoor.View.Particle;

namespace Voxmoor.Model.Particles;

/// <summary>Main thread only.</summary>
public interface IParticleFactory
{
    IEntityParticles CreateEntityParticle(EntityParticleType type);

    IGlyphParticle CreateGlyphParticle();

    /// <summary>The emitter that all cells share; none for particles that aren't emitted.</summary>
    IParticle? Get(ParticleType type);

    void PutEntityParticleToCache(IEntityParticles? particle);

    void PutGlyphToCache(IGlyphParticle particle);
}
