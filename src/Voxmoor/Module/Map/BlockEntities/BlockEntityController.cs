/*
 * Ties a block entity to the server's events and to its window. ShowBlockEntityViewSignal opens
 * the entity and shows the view; once the server answers, OnOpened stores the record and publishes
 * BlockEntityOpenedSignal, on which the view reveals the block's slots. A failed opening, an
 * answer for another position or the block turning into air closes the view. These handlers all
 * check the entity's OpenedPosition. Moves and double clicks come in from InventoriesWidget
 * through IBlockEntityController.
 */
using Voxmoor.Controller;
using Voxmoor.Model.Core;
using Voxmoor.Model.Inventories;
using Voxmoor.Model.Map.Block;
using Voxmoor.Model.Map.Block.Entities;
using Voxmoor.Module.Map.Inventories;
using Voxmoor.Protocol;
using Voxmoor.Service.Network;
using Voxmoor.Signals.Map.BlockEntity.Navigation;
using Voxmoor.Signals.Map.Navigation;
using Voxmoor.View;

namespace Voxmoor.Module.Map.BlockEntities;

public interface IBlockEntityController
{
    /// <returns>Whether something moves.</returns>
    bool TryMoveItems(InventoryMovement source, InventoryMovement target);

    void OnSlotDoubleClicked(IInventory inventory, int slot);
}

/// <summary>Opens a block that works on what lies in it, and closes the window when the block goes.</summary>
public abstract class BlockEntityController<T> : ViewController<T>, IBlockEntityController where T : class, IView
{
    private readonly BlockEntity _entity;
    private readonly IProcessEventService _eventService;
    private readonly PlayerInventory _playerInventory;

    protected BlockEntityController(BlockEntity entity, IProcessEventService eventService, PlayerInventory playerInventory)
    {
        (_entity, _eventService, _playerInventory) = (entity, eventService, playerInventory);
        eventService.OpenBlockEntityFailed += OnOpenFailed;
        eventService.BlockEntityOpened += OnOpened;
        eventService.BlockEntityUpdated += entity.Update;
        eventService.ModifiedBlock += OnModifiedBlock;
    }

    public bool TryMoveItems(InventoryMovement source, InventoryMovement target)
    {
        // The info is published for the touched stack before the move is tried, so it appears even
        // when nothing moves.
        Publish(new ShowItemInfoWidgetSignal(target.Stack));
        // The source is a default value when no slot was selected before. What gets moved is the
        // pair that ValidateMovement hands back, which may differ from the one passed in, and the
        // inventory of the validated target carries out the move.
        return target.Inventory != null && target.Inventory.ValidateMovement(ref source, ref target, out var validSource, out var validTarget)
            && validTarget.Inventory is Voxmoor.Model.Inventories.Inventory inventory && inventory.TryMove(validSource, validTarget);
    }

    public void OnSlotDoubleClicked(IInventory inventory, int slot)
    {
        // Compared by reference, so any inventory other than the player's own is taken for that of
        // the block.
        if (ReferenceEquals(inventory, _playerInventory))
            _playerInventory.GroupSimilar(slot);
        else
            _entity.GroupSimilarItems(slot);
    }

    public override void Dispose()
    {
        base.Dispose();
        _eventService.OpenBlockEntityFailed -= OnOpenFailed;
        _eventService.BlockEntityOpened -= OnOpened;
        // Delegates are equal when their target and method are, so this removes the handler added
        // in the constructor. The events would otherwise keep this controller and its entity
        // alive.
        _eventService.BlockEntityUpdated -= _entity.Update;
        _eventService.ModifiedBlock -= OnModifiedBlock;
    }

    protected override void OnLeftStack() => _entity.Close();

    protected override void InitSignals()
    {
        base.InitSignals();
        Subscribe<ShowBlockEntityViewSignal>(signal =>
        {
            // The controllers for different kinds of block listen to the same signal, so each has
            // to pass over blocks that aren't its own.
            if (!_entity.IsMyBlock(signal.BlockId))
                return;
            _entity.Open(signal.WorldPosition);
            ShowView();
        });
    }

    private void OnOpenFailed(ActionError error)
    {
        if (_entity.OpenedPosition != null)
            CloseView();
    }

    private void OnOpened(pBlockEntity record)
    {
        // An answer that arrives when no position is open is dropped.
        if (_entity.OpenedPosition is not { } position)
            return;
        // An answer for another position would fill the window with the wrong block's items, so
        // the window closes instead.
        if (!record.IsPositionsEqual(position))
        {
            CloseView();
            return;
        }

        // The entity is updated before the signal goes out, so that listeners find the new
        // content.
        _entity.Update(record);
        Publish(new BlockEntityOpenedSignal(record.Type));
    }

    private void OnModifiedBlock(BlockInfo block, long playerId)
    {
        if (block.BlockType == BlockFactory.AirId && _entity.OpenedPosition == block.WorldPosition)
            CloseView();
    }
}
