using Voxmoor.Model.Map;
using Voxmoor.Model.Map.Block;

namespace Voxmoor.Model.Entity;

public class FoxMob(IMap map) : BreedableMobEntity(map), IFoxMob
{
    public override MobType Type => MobType.Fox;
    public override string Name => LangResources.Mobs.Fox;
    public override float Height => 0.7f;
    public override float Width => 0.6f;

    public override bool CanBreedUsingItem(short itemId) => itemId == BlockFactory.SweetBerriesItemId;
}
