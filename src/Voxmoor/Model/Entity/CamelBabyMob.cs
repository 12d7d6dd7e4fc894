using Voxmoor.Data.Entities;
using Voxmoor.Model.Map;

namespace Voxmoor.Model.Entity;

public class CamelBabyMob(IMap map) : BreedableMobEntity(map), ICamelBabyMob
{
    public override MobType Type => MobType.CamelBaby;
    public override string Name => LangResources.Mobs.CamelBaby;
    public override float Height => 1.1875f;
    public override float Width => 0.45f;

    public override bool CanBreedUsingItem(short itemId) => Diets.Camel.Contains(itemId);
}
