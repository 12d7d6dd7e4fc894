/*
 * A breedable mob that eats what the bird diet lists. Its constructor sets the hit box expansion,
 * so a chick gets the same one.
 */
using Voxmoor.Data.Entities;
using Voxmoor.Model.Map;

namespace Voxmoor.Model.Entity;

public class ChickenMob : BreedableMobEntity, IChickenMob
{
    public ChickenMob(IMap map) : base(map) => HitBoxExpansion = StandardHitBoxExpansion;

    public override MobType Type => MobType.Chicken;
    public override string Name => LangResources.Mobs.Chicken;
    public override BodySize BoxSize => BodySizes.Chicken;

    public override bool CanBreedUsingItem(short itemId) => Diets.Bird.Contains(itemId);
}
