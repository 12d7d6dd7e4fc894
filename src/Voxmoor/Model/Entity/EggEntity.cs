using Voxmoor.Data.Entities;
using Voxmoor.Model.Map;

namespace Voxmoor.Model.Entity;

/// <summary>Also an egg with a creature in it.</summary>
public class EggEntity(IMap map) : ProjectileEntity(map), IEggEntity
{
    public override BodySize BoxSize => BodySizes.Egg;
}
