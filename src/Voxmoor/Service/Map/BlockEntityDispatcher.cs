/*
 * Links the one open block entity window with the server. OpenBlockEntity notes the position in
 * the window and sends the request, and the answers arrive as events that are checked against that
 * position. The window's WorldPosition is the only state: null means that nothing is open, and the
 * handlers then do nothing. Dispose takes back the subscriptions made in the constructor.
 */
using Voxmoor.Model.Map;
using Voxmoor.Model.Map.Block;
using Voxmoor.Model.Network.Protobuf.Elements;
using Voxmoor.Protocol;
using Voxmoor.Service.Network;
using Zorv.Controller;

namespace Voxmoor.Service.Map;

public class BlockEntityDispatcher : BaseController, IBlockEntityDispatcher
{
    private readonly IProcessEventService _processEventService;
    private readonly IProcessActionService _processActionService;
    private IPositionalWindowController? _window;

    public BlockEntityDispatcher(IProcessEventService processEventService, IProcessActionService processActionService)
    {
        _processEventService = processEventService;
        _processActionService = processActionService;
        processEventService.BlockEntityOpened += OnBlockEntityOpened;
        processEventService.BlockEntityUpdated += OnBlockEntityUpdated;
        processEventService.OpenBlockEntityFailed += OnOpenBlockEntityFailed;
        processEventService.ModifiedBlock += OnModifiedBlock;
    }

    /// <summary>
    /// Keeps one window; a later call replaces the earlier one. Before the first call, requests are
    /// still sent but their answers go nowhere.
    /// </summary>
    public void Register(IPositionalWindowController positionalWindowController) => _window = positionalWindowController;

    public void OpenBlockEntity(Vector3i worldPosition)
    {
        // Set before the request goes out, because OnBlockEntityOpened ignores an answer while no
        // position is known.
        if (_window != null)
            _window.WorldPosition = worldPosition;
        _processActionService.OpenEntityAction(Chunk.ToLocalPosition(worldPosition), Chunk.ToChunkPosition(worldPosition));
    }

    public void CloseBlockEntity()
    {
        // Without a noted position there is nothing to close, so the server isn't told; this also
        // ends a repeated call.
        if (_window?.WorldPosition is not { } position)
            return;
        // Cleared first, since closing the window may call this method again.
        _window.WorldPosition = null;
        _processActionService.CloseEntityAction(
            TDLBlockParser.PackPos(Chunk.ToLocalPosition(position)), Chunk.ToChunkPosition(position));
    }

    public override void Dispose()
    {
        _processEventService.BlockEntityOpened -= OnBlockEntityOpened;
        _processEventService.BlockEntityUpdated -= OnBlockEntityUpdated;
        _processEventService.OpenBlockEntityFailed -= OnOpenBlockEntityFailed;
        _processEventService.ModifiedBlock -= OnModifiedBlock;
        base.Dispose();
    }

    private void OnBlockEntityOpened(pBlockEntity blockEntity)
    {
        if (_window?.WorldPosition is not { } position)
            return;
        // An answer for another position closes the window, since it can't show what it was opened
        // for.
        if (blockEntity.IsPositionsEqual(position))
            _window.Update(blockEntity);
        else
            _window.Close();
    }

    private void OnBlockEntityUpdated(pBlockEntity blockEntity)
    {
        // Unlike an answer to opening, an update for another position is just ignored: other block
        // entities change while this window is open.
        if (_window?.WorldPosition is { } position && blockEntity.IsPositionsEqual(position))
            _window.Update(blockEntity);
    }

    private void OnOpenBlockEntityFailed(ActionError error)
    {
        if (_window?.WorldPosition != null)
            _window.Close();
    }

    private void OnModifiedBlock(BlockInfo blockInfo, long playerId)
    {
        // Only air closes the window; a change of the block to another type or state leaves it
        // open.
        if (blockInfo.BlockType == BlockFactory.AirId && _window?.WorldPosition == blockInfo.WorldPosition)
            _window.Close();
    }
}
