/*
 * Offers the next clan level with its price and starts the upgrade. Refresh fills the dialog on
 * opening and again when shops, clan or account change. The spinner started by the click ends with
 * the clan's update.
 */
using Voxmoor.Controller.Shared.Spinner;
using Voxmoor.Controller.Shared.Windows.DialogWindow;
using Voxmoor.Enums.View;
using Voxmoor.Service.Clans;
using Voxmoor.Service.Clans.Icon;
using Voxmoor.Signals.Account.Model;
using Voxmoor.Signals.Clan.Model;
using Voxmoor.Signals.Sales.Model;
using Voxmoor.Signals.Sales.Navigation;
using Voxmoor.View.Clans;

namespace Voxmoor.Controller.Clans;

public interface IUpgradeClanController
{
    void Show();

    void CloseView();
}

public sealed class UpgradeClanController(IClansService clansService, IClanLogosContainer clanLogosContainer, ISpinnerController spinnerController)
    : LegacyDialogController<IUpgradeClanDialog>, IUpgradeClanController
{
    public void Show()
    {
        // Runs up to its first real wait before returning, so level and price are set before the
        // dialog appears.
        Refresh();
        ShowView();
    }

    protected override void InitSignals()
    {
        base.InitSignals();
        SubscribeWhenShown<ShopsUpdatedSignal>(_ => Refresh());
        SubscribeWhenShown<MyClanUpdatedSignal>(_ => Refresh());
        // The dialog closes with the click.
        Subscribe<MyClanUpdatedSignal>(_ => spinnerController.Close(WaitingType.None, MessageType.UpdateClanAction));
        SubscribeWhenShown<AccountUpdatedSignal>(_ => Refresh());
    }

    protected override void OnButtonClicked(WindowButtonType button)
    {
        base.OnButtonClicked(button);
        if (button != WindowButtonType.Positive || !clansService.UpgradeClanAllowed)
            return;
        // Leads to the purchase of funds only when a price is known; without one, the upgrade
        // request goes out.
        if (!clansService.IsEnoughMoneyToUpgradeClan && clansService.GetUpgradeClanPrice() is { } price)
        {
            Publish(new ShowInsufficientFundsSignal(price));
            return;
        }

        clansService.UpgradeClan();
        spinnerController.ShowShortWait(MessageType.UpdateClanAction);
    }

    private async void Refresh()
    {
        var clan = clansService.MyClanInfo;
        // Shows the next level but never beyond the highest, nor below the present one. With a
        // maximum of 10, level 4 gives 5 and level 10 stays 10; a clan already at 12 stays 12.
        var level = Math.Min(clan.Level + 1, Math.Max(clansService.GetMaxClanLevel(), clan.Level));
        var price = clansService.GetUpgradeClanPrice()?.Amount ?? 0;
        // The picture may take its time.
        View.SetParameters(level, null, price);
        var logo = await clanLogosContainer.GetIconAsync(clan.LogoId);
        // A picture that is known already comes before the dialog is shown.
        if (IsViewInitialized())
            View.SetParameters(level, logo.Texture, price);
    }
}
