using Testables.Interface;

namespace Voxmoor.View.Entity.Particles;

public partial interface IEntityParticles
{
    /// <summary>Hangs the effect on a body and starts it.</summary>
    void Initialize(IEntityParticleProvider entity, ITransform targetTransform);
}
