/*
 * Shows the inventory of a block entity beside the player's. The show signal opens the view, gives
 * the block id to the model and has the dispatcher open the entity at its position. The dispatcher
 * knows this controller as its positional window: Update fills the block's slots, and Close shuts
 * the view.
 */
using Voxmoor.Data;
using Voxmoor.Enums.Audio;
using Voxmoor.Model.Core;
using Voxmoor.Model.Entity;
using Voxmoor.Module.Map.Inventory.Model;
using Voxmoor.Module.Map.Inventory.View;
using Voxmoor.Protocol;
using Voxmoor.Service.Map;
using Voxmoor.Signals.Map.BlockEntity.Navigation;
using Voxmoor.Signals.Sound;
using Voxmoor.View;

namespace Voxmoor.Module.Map.Inventory.Controller;

public interface IPaletteBlockEntityController : IDoublePalettesController;

public sealed class PaletteBlockEntityController : DoublePalettesController<PaletteBlockEntityView>, IPaletteBlockEntityController, IPositionalWindowController
{
    private readonly IPaletteBlockEntity _model;
    private readonly IBlockEntityDispatcher _blockEntityDispatcher;

    public PaletteBlockEntityController(IPaletteBlockEntity model, IButtonEvents<InventorySlot> buttonEvents, IPlayer player,
        IBlockEntityDispatcher blockEntityDispatcher) : base(model, buttonEvents, player)
    {
        (_model, _blockEntityDispatcher) = (model, blockEntityDispatcher);
        blockEntityDispatcher.Register(this);
    }

    /// <summary>
    /// The value lives in the model, so the controller has no second copy to keep in step.
    /// </summary>
    public Vector3i? WorldPosition
    {
        get => _model.WorldPosition;
        set => _model.WorldPosition = value;
    }

    public void Update(pBlockEntity blockEntity) => _model.Update(blockEntity.Inventory);

    public void Close() => CloseView();

    public override void CloseView()
    {
        // Asked before the base call ends the view, so closing a window that isn't up plays no
        // chest sound.
        if (IsShown)
            PlayChestSound(PlayerAudioType.CloseChest);
        base.CloseView();
    }

    public override void Dispose()
    {
        base.Dispose();
        // The dispatcher belongs to this controller and ends with it.
        _blockEntityDispatcher.Dispose();
    }

    protected override void OnLeftStack()
    {
        _blockEntityDispatcher.CloseBlockEntity();
        base.OnLeftStack();
    }

    protected override void InitSignals()
    {
        base.InitSignals();
        Subscribe<ShowPaletteBlockEntityViewSignal>(signal =>
        {
            ShowView();
            // Must come before the sound: PlayChestSound reads the block id from the model, and
            // the previous block's id would decide otherwise.
            _model.Reinitialize(signal.BlockId);
            PlayChestSound(PlayerAudioType.OpenChest);
            _blockEntityDispatcher.OpenBlockEntity(signal.WorldPosition);
        });
    }

    private void PlayChestSound(PlayerAudioType sound)
    {
        if (_model.BlockId is Ids.ChestId or Ids.TrappedChestId)
            Publish(new PlayPlayerSoundSignal(sound));
    }
}
