using Voxmoor.Enums.View;
using Voxmoor.Model.Map;
using Voxmoor.Model.Map.Block;

namespace Voxmoor.Model.Entity;

public class LambMob : SheepMob, ILambMob
{
    public LambMob(IMap map) : base(map) => WoolEnabled = true;

    public override MobType Type => MobType.Lamb;
    public override string Name => LangResources.Mobs.Lamb;
    public override float Height => 0.65f;
    public override float Width => 0.5f;

    public override EntityInteractionType GetInteractionType(short itemId, short metadata) =>
        itemId == BlockFactory.ShearsId ? EntityInteractionType.None : base.GetInteractionType(itemId, metadata);
}
