/*
 * A chicken with another type, name and size; diet and hit box expansion come from ChickenMob.
 */
using Voxmoor.Data.Entities;
using Voxmoor.Model.Map;

namespace Voxmoor.Model.Entity;

public class ChickMob(IMap map) : ChickenMob(map), IChickMob
{
    public override MobType Type => MobType.Chick;
    public override string Name => LangResources.Mobs.Chick;
    public override BodySize BoxSize => BodySizes.Chick;
}
