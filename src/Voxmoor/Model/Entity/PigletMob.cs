using Voxmoor.Data.Entities;
using Voxmoor.Model.Map;

namespace Voxmoor.Model.Entity;

public class PigletMob(IMap map) : BreedableMobEntity(map), IPigletMob
{
    public override MobType Type => MobType.Piglet;
    public override string Name => LangResources.Mobs.Piglet;
    public override float Height => 0.5f;
    public override float Width => 0.75f;

    public override bool CanBreedUsingItem(short itemId) => Diets.Pig.Contains(itemId);
}
