/*
 * Flies as ProjectileEntity does and adds only a snowball's box.
 */
using Voxmoor.Data.Entities;
using Voxmoor.Model.Map;

namespace Voxmoor.Model.Entity;

public class SnowballEntity(IMap map) : ProjectileEntity(map), ISnowballEntity
{
    public override BodySize BoxSize => BodySizes.Snowball;
}
