using Testables.Interface;
using Voxmoor.Tools.Pool;

namespace Voxmoor.View.Entity.Particles;

/// <summary>Particles that a creature carries about.</summary>
public partial interface IEntityParticles : IPoolable, ITestableComponent, IReleasable
{
    EntityParticleType Type { get; }
}
