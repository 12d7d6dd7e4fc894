/*
 * Connects the window of the enchanting table with its model. A signal opens the view for a block
 * position, a pressed slot makes the model renew its offers, and a click on an offer selects it.
 * Applying runs the model's checks and turns the outcome into a sound, the currency window or a
 * popup. Hint events come in through model.Update, which is handed to the base constructor.
 */
using Voxmoor.Enums.Audio;
using Voxmoor.Model.Core;
using Voxmoor.Model.Core.Sales;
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

public sealed class EnchantmentTableController : MixingController<EnchantmentTableView>
{
    private readonly IEnchantmentTable _model;

    public EnchantmentTableController(IEnchantmentTable model, IButtonEvents<InventorySlot> buttonEvents, IProcessEventService processEventService)
        : base(model, buttonEvents, processEventService, model.Update) => _model = model;

    protected override Vector3i? BlockPosition
    {
        get => _model.OpenedBlockPosition;
        set => _model.OpenedBlockPosition = value;
    }

    public override void OnPress(InventorySlot slot, bool pressed)
    {
        base.OnPress(slot, pressed);
        // Runs after the base handling, so UpdateHint works with the selection as the press has
        // left it. Letting go of the slot asks for nothing.
        if (pressed)
            _model.UpdateHint();
    }

    public void OnResultButtonClicked(int number) => _model.SelectResult(number);

    public void OnApplyButtonClicked()
    {
        // Enchant relies on both conditions: the request reads the source slot without a null
        // check, and without a chosen offer it would only ask for hints.
        if (!_model.IsSelectedItemToEnchant || _model.SelectedResultButton == Model.EnchantmentTable.NoResult)
            return;
        switch (_model.Enchant(out var errorMessage))
        {
            // Means that the local checks passed, not that the server has agreed.
            case EnchantmentResult.Success:
                Publish(new PlayPlayerSoundSignal(PlayerAudioType.Enchant));
                break;
            case EnchantmentResult.NotEnoughMoney:
                Publish(new ShowAddCurrencySignal(Currency.Coins));
                break;
            // Reached for NotEnoughIngredients, the one outcome for which Enchant fills
            // errorMessage.
            default:
                Publish(new ShowPopupSignal(errorMessage));
                break;
        }
    }

    protected override void InitSignals()
    {
        base.InitSignals();
        Subscribe<ShowEnchantingTableViewSignal>(signal => ShowView(signal.BlockPosition));
    }
}
