using Voxmoor.Model.Map;

namespace Voxmoor.Model.Entity;

public class OcelotKittenMob(IMap map) : OcelotMob(map), IOcelotKittenMob
{
    public override MobType Type => MobType.OcelotKitten;
    public override float Height => 0.35f;
    public override float Width => 0.3f;
}
