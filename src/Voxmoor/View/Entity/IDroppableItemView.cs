using Voxmoor.Model.Entity;

namespace Voxmoor.View.Entity;

/// <summary>An item on the ground.</summary>
public partial interface IDroppableItemView : IMapEntityView
{
    IDroppableItem DroppableItem { get; }
}
