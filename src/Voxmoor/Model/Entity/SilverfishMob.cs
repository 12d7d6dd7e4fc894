using Voxmoor.Model.Map;

namespace Voxmoor.Model.Entity;

public class SilverfishMob(IMap map) : MobEntity(map), ISilverfishMob
{
    public override MobType Type => MobType.Silverfish;
    public override string Name => LangResources.Mobs.Silverfish;
    public override float Height => 0.3f;
    public override float Width => 0.4f;
}
