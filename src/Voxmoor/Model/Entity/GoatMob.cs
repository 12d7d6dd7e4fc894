using Voxmoor.Model.Map;
using Voxmoor.Model.Map.Block;

namespace Voxmoor.Model.Entity;

public class GoatMob : BreedableMobEntity, IGoatMob
{
    public GoatMob(IMap map) : base(map) => HitBoxExpansion = StandardHitBoxExpansion;

    public override MobType Type => MobType.Goat;
    public override string Name => LangResources.Mobs.Goat;
    public override float Height => 1.3f;
    public override float Width => 0.9f;

    public override bool CanBreedUsingItem(short itemId) => itemId == BlockFactory.WheatId;
}
