using Voxmoor.Model.Map;

namespace Voxmoor.Model.Entity;

public class BeeBabyMob(IMap map) : BeeMob(map), IBeeBabyMob
{
    public override MobType Type => MobType.BeeBaby;
    public override string Name => LangResources.Mobs.BeeBaby;
    public override float Height => 0.3f;
    public override float Width => 0.35f;
    public override float ParticlesHeight => Height;
}
