/*
 * A mob with a type, a name and a box of its own; the rest comes from MobEntity.
 */
using Voxmoor.Data.Entities;
using Voxmoor.Model.Map;

namespace Voxmoor.Model.Entity;

public class MagicFlowerMob(IMap map) : MobEntity(map), IMagicFlowerMob
{
    public override MobType Type => MobType.MagicFlower;
    public override string Name => LangResources.Mobs.MagicFlower;
    public override BodySize BoxSize => BodySizes.MagicFlower;
}
