using Voxmoor.Model.Map;

namespace Voxmoor.Model.Entity;

public class ChickMob(IMap map) : ChickenMob(map), IChickMob
{
    public override MobType Type => MobType.Chick;
    public override string Name => LangResources.Mobs.Chick;
    public override float Height => 0.35f;
    public override float Width => 0.45f;
}
