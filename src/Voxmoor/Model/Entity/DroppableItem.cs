/*
 * A map entity that can be picked up: the constructor creates the pickable item around the entity
 * itself.
 */
using Voxmoor.Data.Entities;
using Voxmoor.Model.Map;

namespace Voxmoor.Model.Entity;

/// <summary>Lies on the ground.</summary>
public class DroppableItem : MapEntity, IDroppableItem
{
    public DroppableItem(IMap map) : base(map) => PickableItem = new PickableItem(this);

    public override BodySize BoxSize => BodySizes.DroppableItem;
    public IPickableItem PickableItem { get; }
}
