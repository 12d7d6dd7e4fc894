using Voxmoor.Model.Map;
using Voxmoor.Model.Map.Block;

namespace Voxmoor.Model.Entity;

public class OstrichMob(IMap map) : BreedableMobEntity(map), IOstrichMob
{
    public override MobType Type => MobType.Ostrich;
    public override string Name => LangResources.Mobs.Ostrich;
    public override float Height => 1.7f;
    public override float Width => 0.9f;

    public override bool CanBreedUsingItem(short itemId) =>
        itemId is BlockFactory.SeedsId or BlockFactory.PumpkinSeedsId
            or BlockFactory.MelonSeedsId or BlockFactory.BeetrootSeeds;
}
