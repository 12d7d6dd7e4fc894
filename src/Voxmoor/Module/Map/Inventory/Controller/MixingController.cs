/*
 * Ties a window to the block it was opened at and passes the server's mixing hints to the handler
 * that the subclass supplies. The position is set just before the view is shown and dropped when
 * it closes. In between, news that the block there has turned to air closes the window.
 */
using Voxmoor.Model.Core;
using Voxmoor.Model.Map.Block;
using Voxmoor.Module.Map.Inventory.Model;
using Voxmoor.Protocol;
using Voxmoor.Service.Network;
using Voxmoor.View;

namespace Voxmoor.Module.Map.Inventory.Controller;

/// <summary>Drives a window in which things are joined at a block. The server tells what comes of them.</summary>
public abstract class MixingController<T> : InventoryPaletteController<T> where T : class, IView
{
    private readonly IProcessEventService _processEventService;
    private readonly Action<pMixItemsHintEvent> _showHint;

    protected MixingController(IInventoryPalette model, IButtonEvents<InventorySlot> buttonEvents, IProcessEventService processEventService,
        Action<pMixItemsHintEvent> showHint) : base(model, buttonEvents)
    {
        (_processEventService, _showHint) = (processEventService, showHint);
        // The delegate is also kept in a field, because Dispose has to detach the same one.
        processEventService.MixItemsHintReceived += showHint;
        processEventService.ModifiedBlock += OnModifiedBlock;
    }

    /// <summary>The block at which the window stands open.</summary>
    protected abstract Vector3i? BlockPosition { get; set; }

    public override void CloseView()
    {
        // Without a position, later changes at that block no longer match in OnModifiedBlock.
        BlockPosition = null;
        base.CloseView();
    }

    public override void Dispose()
    {
        _processEventService.MixItemsHintReceived -= _showHint;
        _processEventService.ModifiedBlock -= OnModifiedBlock;
        base.Dispose();
    }

    /// <summary>
    /// With a null position the window belongs to no block, so no block change closes it.
    /// </summary>
    protected void ShowView(Vector3i? blockPosition)
    {
        BlockPosition = blockPosition;
        ShowView();
    }

    private void OnModifiedBlock(BlockInfo block, long playerId)
    {
        if (block.BlockType == BlockFactory.AirId && BlockPosition == block.WorldPosition)
            CloseView();
    }
}
