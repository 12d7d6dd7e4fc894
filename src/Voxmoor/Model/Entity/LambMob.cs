/*
 * A sheep that starts with its wool on and can't be shorn: shears end in no interaction here,
 * while the base class answers for other items.
 */
using Voxmoor.Data.Entities;
using Voxmoor.Enums.View;
using Voxmoor.Model.Map;
using Voxmoor.Model.Map.Block;

namespace Voxmoor.Model.Entity;

public class LambMob : SheepMob, ILambMob
{
    public LambMob(IMap map) : base(map) => WoolEnabled = true;

    public override MobType Type => MobType.Lamb;
    public override string Name => LangResources.Mobs.Lamb;
    public override BodySize BoxSize => BodySizes.Lamb;

    public override EntityInteractionType GetInteractionType(short itemId, short metadata) =>
        itemId == BlockFactory.ShearsId ? EntityInteractionType.None : base.GetInteractionType(itemId, metadata);
}
