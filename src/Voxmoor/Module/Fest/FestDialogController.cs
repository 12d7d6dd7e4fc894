/*
 * Connects the seasonal event with the network, the account and the shop. Server events and
 * destroyed blocks are passed on to IFest, which decides what is news, and opening the shop marks
 * it as seen. Coupons are watched here, by comparing the account with the last known count.
 */
using Voxmoor.Controller;
using Voxmoor.Model.Core;
using Voxmoor.Model.Options;
using Voxmoor.Protocol;
using Voxmoor.Service.Network;
using Voxmoor.Signals.Account.Model;
using Voxmoor.Signals.Fest.Navigation;
using Voxmoor.Signals.Map.Navigation;
using Voxmoor.Signals.Sales.Navigation;

namespace Voxmoor.Module.Fest;

/// <summary>Keeps the seasonal event up to date and tells the player of new coupons.</summary>
public sealed class FestDialogController : ViewController<FestDialog>
{
    private readonly IProcessEventService _processEventService;
    private readonly IFest _fest;
    private readonly IAccount _account;
    private long _cachedCoupons;

    public FestDialogController(IProcessEventService processEventService, IFest fest, IAccount account)
    {
        (_processEventService, _fest, _account) = (processEventService, fest, account);
        // Coupons owned at the start are no news: with 10 here, an account update with 10 stays
        // silent and one with 12 is announced.
        _cachedCoupons = account.Coupons;
        processEventService.FestEvent += OnFestEvent;
    }

    public override void Dispose()
    {
        // The service would otherwise keep this controller alive and go on calling it.
        _processEventService.FestEvent -= OnFestEvent;
        base.Dispose();
    }

    protected override void InitSignals()
    {
        base.InitSignals();
        Subscribe<ShowFestPopupSignal>(_ => ShowView());
        Subscribe<AccountUpdatedSignal>(_ => ShowItemInfo());
        Subscribe<FestBlockDestroyedSignal>(_ => _fest.ProcessFestBlockDestroyed());
        Subscribe<ShowShopSignal>(_ => _fest.ResetUnread());
    }

    private void OnFestEvent(pFest? fest) => _fest.Update(fest);

    private void ShowItemInfo()
    {
        var coupons = _account.Coupons;
        if (coupons <= _cachedCoupons)
            return;
        Publish(new ShowItemInfoWidgetSignal(null, string.Format(LangResources.Game.BrokeFestBlock, coupons)));
        _cachedCoupons = coupons;
    }
}
