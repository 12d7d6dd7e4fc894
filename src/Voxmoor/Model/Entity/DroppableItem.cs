using Voxmoor.Model.Map;

namespace Voxmoor.Model.Entity;

/// <summary>Lies on the ground.</summary>
public class DroppableItem : MapEntity, IDroppableItem
{
    public DroppableItem(IMap map) : base(map) => PickableItem = new PickableItem(this);

    public override float Height => 0.4f;
    public override float Width => 0.4f;
    public IPickableItem PickableItem { get; }
}
