using Voxmoor.Model.Map;

namespace Voxmoor.Model.Entity;

public class ZombieMob(IMap map) : MobEntity(map), IZombieMob
{
    public override MobType Type => MobType.Zombie;
    public override string Name => LangResources.Mobs.Zombie;
    public override float Height => 1.95f;
    public override float Width => 0.6f;
}
