/*
 * A breedable mob that takes the items of the bee diet. The Grow flag turns the sign of its
 * particle height: a height of 0.5 gives −0.5.
 */
using Voxmoor.Data.Entities;
using Voxmoor.Model.Map;

namespace Voxmoor.Model.Entity;

public class BeeMob(IMap map) : BreedableMobEntity(map), IBeeMob
{
    public override MobType Type => MobType.Bee;
    public override string Name => LangResources.Mobs.Bee;
    public override BodySize BoxSize => BodySizes.Bee;

    /// <summary>Pollen falls from below it.</summary>
    public override float ParticlesHeight => ActiveParticles.HasFlag(EntityParticleType.Grow) ? -Height : Height;

    public override bool CanBreedUsingItem(short itemId) => Diets.Bee.Contains(itemId);
}
