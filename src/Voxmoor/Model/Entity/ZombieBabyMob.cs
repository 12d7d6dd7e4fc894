using Voxmoor.Model.Map;

namespace Voxmoor.Model.Entity;

public class ZombieBabyMob(IMap map) : ZombieMob(map), IZombieBabyMob
{
    public override MobType Type => MobType.ZombieBaby;
    public override float Height => 0.975f;
    public override float Width => 0.4f;
}
