/*
 * A projectile that sets nothing but its own size.
 */
using Voxmoor.Data.Entities;
using Voxmoor.Model.Map;

namespace Voxmoor.Model.Entity;

public class EnderPearlEntity(IMap map) : ProjectileEntity(map)
{
    public override BodySize BoxSize => BodySizes.EnderPearl;
}
