using Voxmoor.Model.Map;

namespace Voxmoor.Model.Entity;

public class SnowballEntity(IMap map) : ProjectileEntity(map), ISnowballEntity
{
    public override float Height => 0.25f;
    public override float Width => 0.25f;
}
