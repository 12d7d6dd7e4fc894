using Voxmoor.Data.Entities;
using Voxmoor.Model.Map;

namespace Voxmoor.Model.Entity;

public class FoxMob(IMap map) : BreedableMobEntity(map), IFoxMob
{
    public override MobType Type => MobType.Fox;
    public override string Name => LangResources.Mobs.Fox;
    public override float Height => 0.7f;
    public override float Width => 0.6f;

    public override bool CanBreedUsingItem(short itemId) => Diets.Fox.Contains(itemId);
}
