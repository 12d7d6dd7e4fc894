/*
 * A breedable mob that eats what Diets.Panda lists; PandaBabyMob inherits this rule, so a change
 * here reaches both.
 */
using Voxmoor.Data.Entities;
using Voxmoor.Model.Map;

namespace Voxmoor.Model.Entity;

public class PandaMob(IMap map) : BreedableMobEntity(map), IPandaMob
{
    public override MobType Type => MobType.Panda;
    public override string Name => LangResources.Mobs.Panda;
    public override BodySize BoxSize => BodySizes.Panda;

    public override bool CanBreedUsingItem(short itemId) => Diets.Panda.Contains(itemId);
}
