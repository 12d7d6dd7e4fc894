/*
 * A projectile that can also be picked up: the constructor gives it a pickable item that wraps the
 * arrow itself.
 */
using Voxmoor.Data.Entities;
using Voxmoor.Model.Map;

namespace Voxmoor.Model.Entity;

public class ArrowEntity : ProjectileEntity, IArrowEntity
{
    public ArrowEntity(IMap map) : base(map) => PickableItem = new PickableItem(this);

    public override BodySize BoxSize => BodySizes.Arrow;
    public IPickableItem PickableItem { get; }
}
