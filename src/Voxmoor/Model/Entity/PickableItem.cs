/*
 * Holds a stack and a lock that counts down from 20, one for each DecreaseLockTime; the call that
 * reaches 0 announces the droppable item.
 */
using GameEngine.Graphics;
using Voxmoor.Model.Map.Item;

namespace Voxmoor.Model.Entity;

public class PickableItem(IDroppableItem droppableItem) : IPickableItem
{
    public const int DelayInTick = 20;

    private long _delayInTick;

    public event Action<IDroppableItem>? DroppableItemUnlocked;

    public ItemStack ItemStack { get; set; } = ItemStack.Empty;
    public bool Locked => _delayInTick > 0;

    public void Lock() => _delayInTick = DelayInTick;

    public void DecreaseLockTime()
    {
        if (_delayInTick > 0)
            _delayInTick--;
        // At 0 each further call would raise the event again, hence the rule to call it only while
        // locked.
        if (_delayInTick == 0)
            DroppableItemUnlocked?.Invoke(droppableItem);
    }

    public void Reset()
    {
        // Drops the subscribers too, so whoever uses the item again must subscribe anew.
        DroppableItemUnlocked = null;
        _delayInTick = 0;
        ItemStack = ItemStack.Empty;
    }

    public Mesh BuildMesh(Renderer renderer) =>
        ItemStack.Item.BuildMesh(ItemStack.Metadata, ItemStack.RGB, renderer, ItemStack.HasEnchantments);
}
