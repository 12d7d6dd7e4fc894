using Voxmoor.Enums.Audio;
using Voxmoor.Model.Core;
using Voxmoor.Model.Core.Sales;
using Voxmoor.Model.Map.Block;
using Voxmoor.Module.Map.EnchantmentTable.Model;
using Voxmoor.Module.Map.EnchantmentTable.View;
using Voxmoor.Module.Map.Inventory.Controller;
using Voxmoor.Service.Network;
using Voxmoor.Signals.Map.Enchant.Navigation;
using Voxmoor.Signals.Popup.Navigation;
using Voxmoor.Signals.Sales.Navigation;
using Voxmoor.Signals.Sound;
using Voxmoor.View;

namespace Voxmoor.Module.Map.EnchantmentTable.Controller;

public sealed class EnchantmentTableController : InventoryPaletteController<EnchantmentTableView>
{
    private readonly IEnchantmentTable _model;
    private readonly IProcessEventService _processEventService;

    public EnchantmentTableController(IEnchantmentTable model, IButtonEvents<InventorySlot> buttonEvents, IProcessEventService processEventService)
        : base(model, buttonEvents)
    {
        (_model, _processEventService) = (model, processEventService);
        processEventService.MixItemsHintReceived += model.Update;
        processEventService.ModifiedBlock += OnModifiedBlock;
    }

    public override void OnPress(InventorySlot slot, bool pressed)
    {
        base.OnPress(slot, pressed);
        if (pressed)
            _model.UpdateHint();
    }

    public void OnResultButtonClicked(int number) => _model.SelectResult(number);

    public void OnApplyButtonClicked()
    {
        if (!_model.IsSelectedItemToEnchant || _model.SelectedResultButton == Model.EnchantmentTable.NoResult)
            return;
        switch (_model.Enchant(out var errorMessage))
        {
            case EnchantmentResult.Success:
                Publish(new PlayPlayerSoundSignal(PlayerAudioType.Enchant));
                break;
            case EnchantmentResult.NotEnoughMoney:
                Publish(new ShowAddCurrencySignal(Currency.Coins));
                break;
            default:
                Publish(new ShowPopupSignal(errorMessage));
                break;
        }
    }

    public override void CloseView()
    {
        _model.OpenedBlockPosition = null;
        base.CloseView();
    }

    public override void Dispose()
    {
        _processEventService.MixItemsHintReceived -= _model.Update;
        _processEventService.ModifiedBlock -= OnModifiedBlock;
        base.Dispose();
    }

    protected override void InitSignals()
    {
        base.InitSignals();
        Subscribe<ShowEnchantingTableViewSignal>(signal =>
        {
            _model.OpenedBlockPosition = signal.BlockPosition;
            ShowView();
        });
    }

    private void OnModifiedBlock(BlockInfo block, long playerId)
    {
        if (block.BlockType == BlockFactory.AirId && _model.OpenedBlockPosition == block.WorldPosition)
            CloseView();
    }
}
