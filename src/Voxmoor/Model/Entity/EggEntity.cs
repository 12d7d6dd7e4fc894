using Voxmoor.Model.Map;

namespace Voxmoor.Model.Entity;

/// <summary>Also an egg with a creature in it.</summary>
public class EggEntity(IMap map) : ProjectileEntity(map), IEggEntity
{
    public override float Height => 0.25f;
    public override float Width => 0.25f;
}
