using Voxmoor.Model.Map;

namespace Voxmoor.Model.Entity;

public class SpiderMob(IMap map) : MobEntity(map), ISpiderMob
{
    public override MobType Type => MobType.Spider;
    public override string Name => LangResources.Mobs.Spider;
    public override float Height => 0.9f;
    public override float Width => 0.9f;
}
