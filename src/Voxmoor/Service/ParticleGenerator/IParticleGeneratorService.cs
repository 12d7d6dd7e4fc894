using Testables.Interface;
using Voxmoor.Model.Particles;

namespace Voxmoor.Service.ParticleGenerator;

/// <summary>Flames, smoke and whatever else blocks give off, and the clouds of explosions. Main thread only.</summary>
public interface IParticleGeneratorService : IReleasable
{
    void Activate();

    void Deactivate();

    void PlayParticles(ParticleProperty property);

    void CreateExplosionParticles(Vector3 worldPosition);

    void CreateSplashParticle(Vector3 worldPosition, int metadata);
}
