using Voxmoor.Model.Map;

namespace Voxmoor.Model.Entity;

public class EnderPearlEntity(IMap map) : ProjectileEntity(map)
{
    public override float Height => 0.25f;
    public override float Width => 0.25f;
}
