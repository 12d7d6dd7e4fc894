/*
 * A breedable mob that eats the grazers' diet and is easier to hit than its body is wide; kinds
 * derived from it inherit both.
 */
using Voxmoor.Data.Entities;
using Voxmoor.Model.Map;

namespace Voxmoor.Model.Entity;

public class GoatMob : BreedableMobEntity, IGoatMob
{
    public GoatMob(IMap map) : base(map) => HitBoxExpansion = StandardHitBoxExpansion;

    public override MobType Type => MobType.Goat;
    public override string Name => LangResources.Mobs.Goat;
    public override BodySize BoxSize => BodySizes.Goat;

    public override bool CanBreedUsingItem(short itemId) => Diets.Grazer.Contains(itemId);
}
