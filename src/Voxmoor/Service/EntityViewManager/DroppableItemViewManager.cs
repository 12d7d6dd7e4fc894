/*
 * Manages the views of items on the ground, from the news that one was added to the return of its
 * view to the pool. PickUpItem and RemoveEntity both drop the entity from the base's books at
 * once, while its view may live on until its movement ends. GiveBack then pools the view and
 * reports the removal, called directly or through DroppableItemViewOnMovementCompleted.
 */
using Voxmoor.Controller.Entity;
using Voxmoor.Controller.Environment;
using Voxmoor.Model.Entity;
using Voxmoor.Model.Map.Item;
using Voxmoor.Model.Network.Multiplayer;
using Voxmoor.Model.Network.Protobuf.Event;
using Voxmoor.Protocol;
using Voxmoor.Service.Tools;
using Voxmoor.View.Entity;

namespace Voxmoor.Service.EntityViewManager;

/// <summary>What lies on the ground.</summary>
public sealed class DroppableItemViewManager(
    IPlayerController playerController, IEnvironmentController environmentController, IMapEntityViewPool mapEntityViewPool,
    IToolsService toolsService, IItemStackFactory itemStackFactory)
    : MapEntityViewManagerBase<IDroppableItemView>(environmentController, mapEntityViewPool, itemStackFactory, toolsService),
        IDroppableItemViewManager
{
    private const int PickUpFlightMs = 10;

    public event Action<IDroppableItem, bool>? DroppableItemAdded;
    public event Action<IDroppableItem>? DropItemPosition3IChanged;

    protected override bool ShouldUpdateRotationOnMove => false;

    /// <summary>
    /// The view leaves the books before it flies, so later updates for this id can't steer it. If
    /// it is still being created, only its waiting records are dropped.
    /// </summary>
    public void PickUpItem(IDroppableItem item, Vector3 collectorPosition)
    {
        Log.Info(() => $"Droppable item with id: {item.Id} was picked up");
        CreatingMapEntityViews.Remove(item.Id);
        if (RemoveReferencesToMapEntity(item.Id) is not { } view)
            return;
        // Subscribed before MoveTo, so a completion raised within that call isn't missed.
        view.MovementCompleted += DroppableItemViewOnMovementCompleted;
        var move = new EntityMove(
            collectorPosition + new Vector3(0, 0.5f, 0), Vector3.Zero, ToolsService.TimeController.ServerTimeMilliseconds, PickUpFlightMs, 0);
        // An item that lies there already has no way to fly, so its movement never completes.
        if (!view.MoveTo(move) && !view.IsMoving)
            DroppableItemViewOnMovementCompleted(view);
    }

    public override void RemoveEntity(long id)
    {
        CreatingMapEntityViews.Remove(id);
        if (RemoveReferencesToMapEntity(id) is not { } view)
            return;
        // An item in motion finishes its way first; MovementCompleted then gives it back.
        if (view.IsMoving)
            view.MovementCompleted += DroppableItemViewOnMovementCompleted;
        else
            GiveBack(view);
        Log.Info(() => $"Droppable item with id: {id} was removed");
    }

    /// <summary>
    /// A record without an item stack gives a stack around a blank item, so the factory gets no
    /// null.
    /// </summary>
    protected override void Initialize(IDroppableItemView view, pMapEntity mapEntity) => view.Initialize(
        mapEntity, ItemStackFactory.CreateItemStack(mapEntity.ItemEntity?.ItemStack ?? new pItemStack { Item = new pItem() }), MovesInterval, this);

    protected override void AddMapEntity(IDroppableItemView view, MapEntityUpdatedEvent state, long id)
    {
        base.AddMapEntity(view, state, id);
        // The flag is true when the record names the local player as the source; a record without
        // a source gives false.
        DroppableItemAdded?.Invoke(view.DroppableItem, state.Event.HasSourceEntityId && state.Event.SourceEntityId == playerController.Id);
        Log.Info(() => $"Droppable item was added with id: {id}");
    }

    protected override void MapEntityOnPositionChanged(IMapEntityView view, bool blockChanged)
    {
        if (!blockChanged)
            return;
        DropItemPosition3IChanged?.Invoke((IDroppableItem)view.MapEntity);
        base.MapEntityOnPositionChanged(view, true);
    }

    protected override void CheckConditionsAndEnableAnimation(IDroppableItemView view, bool isEntityNear) => view.EnableAnimation(isEntityNear);

    private void DroppableItemViewOnMovementCompleted(IMapEntityView view)
    {
        // The view is reused, so a handler left on it would give back the next item at the end of
        // its first move.
        view.MovementCompleted -= DroppableItemViewOnMovementCompleted;
        GiveBack(view);
    }

    private void GiveBack(IMapEntityView view)
    {
        if (!view.IsInitialized)
            return;
        view.PutToPool();
        OnEntityRemoved(view);
    }
}
