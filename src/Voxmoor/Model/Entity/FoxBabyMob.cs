using Voxmoor.Model.Map;

namespace Voxmoor.Model.Entity;

public class FoxBabyMob(IMap map) : FoxMob(map), IFoxBabyMob
{
    public override MobType Type => MobType.FoxBaby;
    public override string Name => LangResources.Mobs.FoxBaby;
    public override float Height => 0.35f;
    public override float Width => 0.3f;
}
