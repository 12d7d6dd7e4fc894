/*
 * A breedable mob with a fox's type, name and size, whose breeding food is whatever the fox diet
 * contains.
 */
using Voxmoor.Data.Entities;
using Voxmoor.Model.Map;

namespace Voxmoor.Model.Entity;

public class FoxMob(IMap map) : BreedableMobEntity(map), IFoxMob
{
    public override MobType Type => MobType.Fox;
    public override string Name => LangResources.Mobs.Fox;
    public override BodySize BoxSize => BodySizes.Fox;

    public override bool CanBreedUsingItem(short itemId) => Diets.Fox.Contains(itemId);
}
