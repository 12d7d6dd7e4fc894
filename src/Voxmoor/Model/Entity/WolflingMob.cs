using Voxmoor.Model.Map;

namespace Voxmoor.Model.Entity;

public class WolflingMob(IMap map) : WolfMob(map), IWolflingMob
{
    public override MobType Type => MobType.Wolfling;
    public override string Name => LangResources.Mobs.Wolfling;
    public override float Height => 0.425f;
    public override float Width => 0.3f;
}
