/*
 * Gives BreedableMobEntity a rabbit's type, name and box, and lets the rabbit diet decide which
 * items breed it.
 */
using Voxmoor.Data.Entities;
using Voxmoor.Model.Map;

namespace Voxmoor.Model.Entity;

public class RabbitMob(IMap map) : BreedableMobEntity(map), IRabbitMob
{
    public override MobType Type => MobType.Rabbit;
    public override string Name => LangResources.Mobs.Rabbit;
    public override BodySize BoxSize => BodySizes.Rabbit;

    public override bool CanBreedUsingItem(short itemId) => Diets.Rabbit.Contains(itemId);
}
