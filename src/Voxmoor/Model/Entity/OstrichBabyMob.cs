using Voxmoor.Model.Map;

namespace Voxmoor.Model.Entity;

public class OstrichBabyMob(IMap map) : OstrichMob(map), IOstrichBabyMob
{
    public override MobType Type => MobType.OstrichBaby;
    public override string Name => LangResources.Mobs.OstrichBaby;
    public override float Height => 1;
    public override float Width => 0.45f;
}
