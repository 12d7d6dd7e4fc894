using Voxmoor.Data.Entities;
using Voxmoor.Model.Map;

namespace Voxmoor.Model.Entity;

public class ChickenMob : BreedableMobEntity, IChickenMob
{
    public ChickenMob(IMap map) : base(map) => HitBoxExpansion = StandardHitBoxExpansion;

    public override MobType Type => MobType.Chicken;
    public override string Name => LangResources.Mobs.Chicken;
    public override float Height => 0.7f;
    public override float Width => 0.4f;

    public override bool CanBreedUsingItem(short itemId) => Diets.Bird.Contains(itemId);
}
