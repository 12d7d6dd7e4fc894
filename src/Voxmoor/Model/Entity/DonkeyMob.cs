/*
 * A riding mob with a chest that adds only type, name and size; everything else is inherited.
 */
using Voxmoor.Data.Entities;
using Voxmoor.Model.Map;

namespace Voxmoor.Model.Entity;

public class DonkeyMob(IMap map) : RidingMobWithChest(map), IDonkeyMob
{
    public override MobType Type => MobType.Donkey;
    public override string Name => LangResources.Mobs.Donkey;
    public override BodySize BoxSize => BodySizes.Donkey;
}
