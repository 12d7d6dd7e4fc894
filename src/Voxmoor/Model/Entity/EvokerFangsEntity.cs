using Voxmoor.Model.Map;

namespace Voxmoor.Model.Entity;

public class EvokerFangsEntity(IMap map) : LivingMapEntity(map), IEvokerFangsEntity
{
    public override float Height => 0.8f;
    public override float Width => 0.5f;
}
