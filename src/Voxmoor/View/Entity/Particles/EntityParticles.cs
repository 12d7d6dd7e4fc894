/*
 * Wraps the particle system of one effect so that a creature can carry it. The constructor takes
 * the system from the scene object, and Initialize hangs it on a body, lets the type set it up and
 * plays it. Durations are shared by type in a static table, which is filled by a constructor or by
 * a lookup that comes first.
 */
using GameEngine.Particles;
using GameEngine.Resources;
using Testables;
using Testables.Impl;
using Testables.Interface;
using Voxmoor.View.Game.Shared;

namespace Voxmoor.View.Entity.Particles;

public class EntityParticles : RuntimeInstantiatedItem, IEntityParticles
{
    private static readonly Dictionary<EntityParticleType, int> DurationMs = [];

    private readonly ParticleSystem _particleSystem;
    /// <summary>
    /// Read at construction, before Initialize moves the object to a body.
    /// </summary>
    private readonly ITransform? _defaultParent;

    public EntityParticles(TestableSceneObject obj, EntityParticleType type) : base(obj)
    {
        _particleSystem = ((EngineSceneObject)obj).obj.GetComponent<ParticleSystem>()!;
        _defaultParent = obj.Transform.Parent;
        Type = type;
        DurationMs[type] = (int)(_particleSystem.Duration * 1000);
    }

    public EntityParticleType Type { get; }

    public static string PathOf(EntityParticleType type) => $"Particles/Entity/{type}Particle";

    /// <summary>How long one play lasts. Known before the first one of a type is made.</summary>
    public static int GetDurationMs(EntityParticleType type)
    {
        if (DurationMs.TryGetValue(type, out var known))
            return known;
        // A type without a template gives 0, which is not stored, so the next call looks again.
        if (!TemplateLibrary.Contains(PathOf(type)))
            return 0;
        // Made only to read its duration, then destroyed.
        var sample = TemplateLibrary.Instantiate(PathOf(type));
        var duration = DurationMs[type] = (int)(sample.GetComponent<ParticleSystem>()!.Duration * 1000);
        sample.Destroy();
        return duration;
    }

    public void Initialize(IEntityParticleProvider entity, ITransform targetTransform)
    {
        Obj.Transform.Parent = targetTransform;
        Type.Initialize(entity, _particleSystem);
        _particleSystem.Play();
    }

    protected override ITransform? GetPoolParent() => _defaultParent;
}
