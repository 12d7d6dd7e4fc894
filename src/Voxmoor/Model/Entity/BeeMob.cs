using Voxmoor.Data.Entities;
using Voxmoor.Model.Map;

namespace Voxmoor.Model.Entity;

public class BeeMob(IMap map) : BreedableMobEntity(map), IBeeMob
{
    public override MobType Type => MobType.Bee;
    public override string Name => LangResources.Mobs.Bee;
    public override float Height => 0.6f;
    public override float Width => 0.7f;

    /// <summary>Pollen falls from below it.</summary>
    public override float ParticlesHeight => ActiveParticles.HasFlag(EntityParticleType.Grow) ? -Height : Height;

    public override bool CanBreedUsingItem(short itemId) => Diets.Bee.Contains(itemId);
}
