using Voxmoor.Model.Entity;
using Voxmoor.View.Entity;

namespace Voxmoor.Service.EntityViewManager;

public interface IDroppableItemViewManager : IMapEntityViewManagerBase<IDroppableItemView>
{
    /// <summary>Also tells whether the local player dropped it, who can't collect it at once.</summary>
    event Action<IDroppableItem, bool>? DroppableItemAdded;

    event Action<IDroppableItem>? DropItemPosition3IChanged;

    /// <summary>It flies to whoever collected it.</summary>
    void PickUpItem(IDroppableItem item, Vector3 collectorPosition);
}
