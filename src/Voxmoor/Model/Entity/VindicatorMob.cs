using Voxmoor.Model.Map;

namespace Voxmoor.Model.Entity;

public class VindicatorMob(IMap map) : MobEntity(map), IVindicatorMob
{
    public override MobType Type => MobType.Vindicator;
    public override string Name => LangResources.Mobs.Vindicator;
    public override float Height => 1.95f;
    public override float Width => 0.6f;
}
