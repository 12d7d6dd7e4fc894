using Voxmoor.Model.Map;

namespace Voxmoor.Model.Entity;

public class ArrowEntity : ProjectileEntity, IArrowEntity
{
    public ArrowEntity(IMap map) : base(map) => PickableItem = new PickableItem(this);

    public override float Height => 0.07f;
    public override float Width => 0.07f;
    public IPickableItem PickableItem { get; }
}
