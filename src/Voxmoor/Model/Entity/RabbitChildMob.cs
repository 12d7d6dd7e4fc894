using Voxmoor.Model.Map;

namespace Voxmoor.Model.Entity;

public class RabbitChildMob(IMap map) : RabbitMob(map), IRabbitChildMob
{
    public override float Height => 0.35f;
    public override float Width => 0.35f;
}
