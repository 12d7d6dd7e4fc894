/*
 * Shares the diet of the grown camel but derives from the breedable base, so it has nothing of
 * RidingMobWithChest.
 */
using Voxmoor.Data.Entities;
using Voxmoor.Model.Map;

namespace Voxmoor.Model.Entity;

public class CamelBabyMob(IMap map) : BreedableMobEntity(map), ICamelBabyMob
{
    public override MobType Type => MobType.CamelBaby;
    public override string Name => LangResources.Mobs.CamelBaby;
    public override BodySize BoxSize => BodySizes.CamelBaby;

    public override bool CanBreedUsingItem(short itemId) => Diets.Camel.Contains(itemId);
}
