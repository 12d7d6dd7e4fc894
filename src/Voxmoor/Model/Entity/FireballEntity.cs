/*
 * A projectile with its own size, whose gravity is switched off after the base constructor.
 */
using Voxmoor.Data.Entities;
using Voxmoor.Model.Map;

namespace Voxmoor.Model.Entity;

public class FireballEntity : ProjectileEntity, IFireballEntity
{
    public FireballEntity(IMap map) : base(map) => IsGravity = false;

    public override BodySize BoxSize => BodySizes.Fireball;
}
