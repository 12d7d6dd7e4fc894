/*
 * Has its own type and box but keeps the zombie's name.
 */
using Voxmoor.Data.Entities;
using Voxmoor.Model.Map;

namespace Voxmoor.Model.Entity;

public class ZombieBabyMob(IMap map) : ZombieMob(map), IZombieBabyMob
{
    public override MobType Type => MobType.ZombieBaby;
    public override BodySize BoxSize => BodySizes.ZombieBaby;
}
