using Voxmoor.Model.Map;

namespace Voxmoor.Model.Entity;

public class PandaBabyMob(IMap map) : PandaMob(map), IPandaBabyMob
{
    public override MobType Type => MobType.PandaBaby;
    public override string Name => LangResources.Mobs.PandaBaby;
    public override float Height => 0.625f;
    public override float Width => 0.65f;
}
