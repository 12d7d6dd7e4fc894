using Voxmoor.Model.Map;

namespace Voxmoor.Model.Entity;

public class FireballEntity : ProjectileEntity, IFireballEntity
{
    public FireballEntity(IMap map) : base(map) => IsGravity = false;

    public override float Height => 0.3125f;
    public override float Width => 0.3125f;
}
