/*
 * Emits one burst for each Play call from a particle system among the object's children, applying
 * rotation and colour only if the property carries them.
 */
using GameEngine.Particles;
using Testables;
using Testables.Impl;
using Voxmoor.Model.Particles;
using Voxmoor.View.Game.Shared;

namespace Voxmoor.View.Particle;

/// <remarks>Stands at the world's origin, because it emits at places in the world.</remarks>
public class Particle : RuntimeInstantiatedItem, IParticle
{
    private readonly ParticleSystem _system;

    public Particle(TestableSceneObject obj) : base(obj)
    {
        _system = ((EngineSceneObject)obj).obj.GetComponentInChildren<ParticleSystem>()!;
        obj.Transform.Position = Vector3.Zero;
    }

    public void Play(ParticleProperty property)
    {
        if (property.IsRotationSet)
            _system.Shape.Rotation = new Vector3(0, 0, property.Rotation);
        // The rate multiplier serves as the count, cut to a whole number: 7.9 emits 7, and 0.9
        // none.
        _system.Emit((int)_system.RateMultiplier, property.Position, property.IsColorSet ? property.Color : null);
    }
}
