/*
 * Derives from BreedableMobEntity, not from PigMob, so it has no saddle, and a carrot gets no
 * special rule.
 */
using Voxmoor.Data.Entities;
using Voxmoor.Model.Map;

namespace Voxmoor.Model.Entity;

public class PigletMob(IMap map) : BreedableMobEntity(map), IPigletMob
{
    public override MobType Type => MobType.Piglet;
    public override string Name => LangResources.Mobs.Piglet;
    public override BodySize BoxSize => BodySizes.Piglet;

    public override bool CanBreedUsingItem(short itemId) => Diets.Pig.Contains(itemId);
}
