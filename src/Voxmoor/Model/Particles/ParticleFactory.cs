/*
 * Hands out particles under two kinds of ownership. Entity particles and glyphs come from pools
 * and go back through the Put methods when their user is done. Emitters are resolved at the first
 * request for their type, then kept and shared, so they are not returned.
 */
using GameEngine.Injection;
using Testables;
using Voxmoor.Tools.Pool;
using Voxmoor.View.Entity.Particles;
using Voxmoor.View.Particle;

namespace Voxmoor.Model.Particles;

public class ParticleFactory : Factory, IParticleFactory
{
    private const uint StartCapacity = 1;
    private const uint MaxCapacity = 128;
    private const uint MaxGlyphs = 30;

    private readonly SceneObjectPool<IGlyphParticle> _glyphParticlePool;
    /// <summary>
    /// Has pools for standard types only; asking for another type throws KeyNotFoundException.
    /// </summary>
    private readonly Dictionary<EntityParticleType, SceneObjectPool<IEntityParticles>> _entity = [];
    private readonly Dictionary<ParticleType, IParticle> _block = [];

    public ParticleFactory(Container container) : base(container)
    {
        _glyphParticlePool = new SceneObjectPool<IGlyphParticle>(container, 0, MaxGlyphs);
        foreach (var type in Enum.GetValues<EntityParticleType>())
        {
            if (type.IsStandard())
            {
                // The loop variable is new in each round, so each pool's lambda keeps resolving
                // its own type.
                _entity[type] = new SceneObjectPool<IEntityParticles>(
                    container, StartCapacity, MaxCapacity, kernel => kernel.Resolve<IEntityParticles>(type));
            }
        }
    }

    public IEntityParticles CreateEntityParticle(EntityParticleType type) => _entity[type].Get();

    public IGlyphParticle CreateGlyphParticle() => _glyphParticlePool.Get();

    public IParticle? Get(ParticleType type)
    {
        if (!type.IsStandard())
            return null;
        if (!_block.TryGetValue(type, out var particle))
            _block[type] = particle = Container.Resolve<IParticle>(type);
        return particle;
    }

    public void PutEntityParticleToCache(IEntityParticles? particle)
    {
        // The particle's Type picks the pool, so it must still be the type it was created for.
        if (particle != null)
            _entity[particle.Type].Put(particle);
    }

    public void PutGlyphToCache(IGlyphParticle particle) => _glyphParticlePool.Put(particle);
}
