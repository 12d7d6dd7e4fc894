/*
 * Runs the window of the private chest. Its contents come from the event service or as part of a
 * player update, and both reach the model while the window is closed too. The block id is fixed,
 * and the position from the show signal serves only to close the window when that block turns to
 * air. A purchase is requested only after the player agrees in a dialog.
 */
using Voxmoor.Data;
using Voxmoor.Enums.Audio;
using Voxmoor.Model.Core;
using Voxmoor.Model.Core.Sales;
using Voxmoor.Model.Entity;
using Voxmoor.Model.Map.Block;
using Voxmoor.Model.Options;
using Voxmoor.Module.Map.Inventory.Model;
using Voxmoor.Module.Map.Inventory.View;
using Voxmoor.Service.Network;
using Voxmoor.Signals.Dialogs.Navigation;
using Voxmoor.Signals.Map.BlockEntity.Navigation;
using Voxmoor.Signals.Map.Player.Model;
using Voxmoor.Signals.Sales.Model;
using Voxmoor.Signals.Sound;
using Voxmoor.View;

namespace Voxmoor.Module.Map.Inventory.Controller;

public interface IPrivateChestController : IDoublePalettesController
{
    void OnBuySlotsClicked();

    void OnBuyAllSlotsClicked();
}

public sealed class PrivateChestController : DoublePalettesController<PrivateChestView>, IPrivateChestController
{
    private readonly IPrivateChest _model;
    private readonly IAccount _account;
    private readonly IProcessEventService _processEventService;
    private Vector3i? _worldPosition;

    public PrivateChestController(IPrivateChest model, IButtonEvents<InventorySlot> buttonEvents, IPlayer player, IAccount account,
        IProcessEventService processEventService) : base(model, buttonEvents, player)
    {
        (_model, _account, _processEventService) = (model, account, processEventService);
        processEventService.PrivateChestUpdated += model.Update;
        processEventService.ModifiedBlock += OnModifiedBlock;
        // Done here as well as on opening, so the model has its block id even if contents arrive
        // before the window is first shown.
        model.Reinitialize(Ids.EnderChestId);
    }

    public void OnBuySlotsClicked() => Buy(_model.BuySlotsButtonModel);

    public void OnBuyAllSlotsClicked() => Buy(_model.BuyAllSlotsButtonModel);

    public override void CloseView()
    {
        // CloseView can be called when nothing is shown, and then there must be no sound.
        if (IsShown)
            Publish(new PlayPlayerSoundSignal(PlayerAudioType.ClosePrivateChest));
        base.CloseView();
    }

    public override void Dispose()
    {
        base.Dispose();
        _processEventService.PrivateChestUpdated -= _model.Update;
        _processEventService.ModifiedBlock -= OnModifiedBlock;
    }

    protected override void InitSignals()
    {
        base.InitSignals();
        Subscribe<MyPlayerUpdatedSignal>(signal =>
        {
            // A player update without a chest leaves the slots and the buy buttons as they are.
            if (signal.PrivateChest is not { } chest)
                return;
            _model.Update(chest);
            _model.UpdateBuySlotsButtons();
        });
        SubscribeWhenShown<ShopsUpdatedSignal>(_ => _model.UpdateBuySlotsButtons());
        Subscribe<ShowPrivateChestView>(signal =>
        {
            _worldPosition = signal.WorldPosition;
            ShowView();
            _model.Reinitialize(Ids.EnderChestId);
            Publish(new PlayPlayerSoundSignal(PlayerAudioType.OpenPrivateChest));
        });
    }

    private void OnModifiedBlock(BlockInfo block, long playerId)
    {
        // The position isn't cleared on closing, so this can match with the window already gone.
        // The IsShown check in CloseView keeps that silent.
        if (block.BlockType == BlockFactory.AirId && _worldPosition == block.WorldPosition)
            CloseView();
    }

    /// <summary>
    /// Resets the trash buttons in any case, so a waiting one doesn't outlast the touch on a buy
    /// button. A null offer opens no dialog.
    /// </summary>
    private void Buy(ShopItem? offer)
    {
        _model.ResetTrashButtons();
        if (offer != null)
        {
            // The dialog holds on to this offer, so a shop update before the answer doesn't change
            // what is bought.
            Publish(new ShowDialogSignal(LangResources.Survival.BuyPrivateChestSlotsConfirmation, LangResources.Messages.Attention)
                .OnYes(() => RequestBuy(offer, _account)).OnNo());
        }
    }
}
