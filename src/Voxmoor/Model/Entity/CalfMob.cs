/*
 * A cow that can't be milked. The empty bucket is caught here because the base class would answer
 * Milk; all other items go on to the cow's own check.
 */
using Voxmoor.Data.Entities;
using Voxmoor.Enums.View;
using Voxmoor.Model.Map;
using Voxmoor.Model.Map.Block;

namespace Voxmoor.Model.Entity;

public class CalfMob(IMap map) : CowMob(map), ICalfMob
{
    public override MobType Type => MobType.Calf;
    public override string Name => LangResources.Mobs.Calf;
    public override BodySize BoxSize => BodySizes.Calf;

    public override EntityInteractionType GetInteractionType(short itemId, short metadata) =>
        itemId == BlockFactory.BucketEmptyId ? EntityInteractionType.None : base.GetInteractionType(itemId, metadata);
}
