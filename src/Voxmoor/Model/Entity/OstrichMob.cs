/*
 * A breedable mob that eats what Diets.Bird lists; OstrichBabyMob inherits this rule, so a change
 * here reaches both.
 */
using Voxmoor.Data.Entities;
using Voxmoor.Model.Map;

namespace Voxmoor.Model.Entity;

public class OstrichMob(IMap map) : BreedableMobEntity(map), IOstrichMob
{
    public override MobType Type => MobType.Ostrich;
    public override string Name => LangResources.Mobs.Ostrich;
    public override BodySize BoxSize => BodySizes.Ostrich;

    public override bool CanBreedUsingItem(short itemId) => Diets.Bird.Contains(itemId);
}
