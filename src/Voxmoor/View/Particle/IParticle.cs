using Voxmoor.Model.Particles;

namespace Voxmoor.View.Particle;

/// <summary>Gives off one type of particles, wherever in the world it is asked to.</summary>
public interface IParticle
{
    void Play(ParticleProperty property);
}
