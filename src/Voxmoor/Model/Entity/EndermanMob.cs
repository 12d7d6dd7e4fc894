using Voxmoor.Model.Map;

namespace Voxmoor.Model.Entity;

public class EndermanMob(IMap map) : MobEntity(map), IEndermanMob
{
    public override MobType Type => MobType.Enderman;
    public override string Name => LangResources.Mobs.Enderman;
    public override float Height => 2.9f;
    public override float Width => 0.6f;
}
