using GameEngine.Graphics;

namespace Voxmoor.View.Entity;

/// <summary>A creature as its particles see it.</summary>
public interface IEntityParticleProvider
{
    long ProviderId { get; }

    EntityParticleType ActiveParticles { get; set; }

    /// <summary>The size of the space that the particles fill.</summary>
    float ParticlesWidth { get; }

    float ParticlesHeight { get; }

    Color StatusEffectColor { get; set; }

    Texture? Skin { get; set; }
}
