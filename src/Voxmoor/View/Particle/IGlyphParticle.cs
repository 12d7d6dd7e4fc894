using Testables.Interface;
using Voxmoor.Model.Particles;
using Voxmoor.Tools.Pool;

namespace Voxmoor.View.Particle;

/// <summary>A letter on its way from a bookshelf to an enchanting table.</summary>
public interface IGlyphParticle : IPoolable, ITestableComponent, IReleasable
{
    /// <summary>It has arrived.</summary>
    event Action<IGlyphParticle>? RequestPutToPool;

    void Play(ParticleProperty property);

    void SetEndPosition(Vector3 position);
}
