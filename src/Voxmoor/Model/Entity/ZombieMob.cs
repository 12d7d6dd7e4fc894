/*
 * Supplies type, name and box of a zombie, on which ZombieBabyMob builds.
 */
using Voxmoor.Data.Entities;
using Voxmoor.Model.Map;

namespace Voxmoor.Model.Entity;

public class ZombieMob(IMap map) : MobEntity(map), IZombieMob
{
    public override MobType Type => MobType.Zombie;
    public override string Name => LangResources.Mobs.Zombie;
    public override BodySize BoxSize => BodySizes.Zombie;
}
