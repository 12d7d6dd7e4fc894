using Voxmoor.Model.Map;

namespace Voxmoor.Model.Entity;

public class GoatlingMob(IMap map) : GoatMob(map), IGoatlingMob
{
    public override MobType Type => MobType.Goatling;
    public override string Name => LangResources.Mobs.Goatling;
    public override float Height => 0.65f;
    public override float Width => 0.5f;
}
