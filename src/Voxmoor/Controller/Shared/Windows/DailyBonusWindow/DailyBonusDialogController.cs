/*
 * Opens the daily bonus dialog and fills it with one item for each reward in the bonus shop. Show
 * fills it at once when the rewards are there; otherwise a spinner runs until Update or a
 * ShopsUpdatedSignal leads to Initialize. Claims are passed on as an event, and a click on an item
 * publishes a message about the time left.
 */
using Voxmoor.Model.Options;
using Voxmoor.Service;
using Voxmoor.Signals.Account.Navigation;
using Voxmoor.Signals.Dialogs.Navigation;
using Voxmoor.Signals.Sales.Model;
using Voxmoor.View.Factory;
using Voxmoor.View.Shared.Windows.DailyBonus;

namespace Voxmoor.Controller.Shared.Windows.DailyBonusWindow;

public interface IDailyBonusDialogController : IUIElementController
{
    event Action<ClaimState>? ClaimButtonClicked;

    /// <param name="forceShow">Otherwise it is shown once a run.</param>
    void Show(bool forceShow, bool rewardedAdsReady);

    void Update();
}

/// <summary>Shows the rewards day by day; whoever listens has them paid.</summary>
public sealed class DailyBonusDialogController(IPoolableFactory<IDailyBonusItem> dailyBonusItemFactory, IAccount account)
    : ViewController<IDailyBonusDialog>, IDailyBonusDialogController
{
    private readonly IAccount _account = account;
    private readonly IPoolableFactory<IDailyBonusItem> _dailyBonusItemFactory = dailyBonusItemFactory;
    private bool _bonusWasShown;

    /// <summary>Told when the dialog was opened; needed when the rewards come later.</summary>
    private bool? _isVideoReady;

    public event Action<ClaimState>? ClaimButtonClicked;

    private static Model.Core.Sales.IShop? Shop => SharedLoggedInContext.Instance.Shops?.GetDailyBonuses();

    public void Show(bool forceShow, bool rewardedAdsReady)
    {
        // A forced showing counts as well, so a later unforced call in the same run does nothing.
        if (_bonusWasShown && !forceShow)
            return;
        _bonusWasShown = true;
        _isVideoReady = rewardedAdsReady;
        ShowView();
        // A missing shop gives null, which differs from false, and so counts as empty.
        if (Shop?.IsEmpty() != false)
            View.Spinner.Start();
        else
            Initialize();
    }

    public void Update()
    {
        if (IsShown && Shop?.IsEmpty() == false)
            Initialize();
    }

    public override void CloseView()
    {
        // The rating signal goes out only when an open dialog closes, not on a repeated call.
        if (!IsShown)
            return;
        base.CloseView();
        Publish(new ShowRateUsSignal());
    }

    protected override void InitSignals()
    {
        base.InitSignals();
        SubscribeWhenShown<ShopsUpdatedSignal>(_ => Initialize());
    }

    protected override void Init(IDailyBonusDialog view)
    {
        base.Init(view);
        view.ClaimButtonClicked += state => ClaimButtonClicked?.Invoke(state);
    }

    private void Initialize()
    {
        View.Spinner.Stop();
        // Items of the last filling go back to the pool first, since each filling builds the whole
        // list anew.
        _dailyBonusItemFactory.PutAll();
        var items = new List<IDailyBonusItem>();
        foreach (var reward in Shop?.Categories() ?? [])
        {
            var item = _dailyBonusItemFactory.Create();
            item.Initialize(View.ItemsTransform, reward.RequirePrice, items.Count + 1);
            item.Clicked += ItemOnClicked;
            items.Add(item);
        }

        View.Update(items, _account.RegularBonusProgress, _account.BonusAvailable, _isVideoReady);
        // Handed over once per Show; later refreshes pass null.
        _isVideoReady = null;
    }

    private void ItemOnClicked(int day)
    {
        // With a progress of 2, day 5 gives 5 - 2 - 2 = 1 full day besides the hours, while day 4
        // gives 0 and the text without days.
        var days = day - _account.RegularBonusProgress - 2;
        // Hours is the part below a whole day, so 25 hours left give 1. Negative time counts as 0.
        var hours = TimeSpan.FromMilliseconds(Math.Max(0, _account.BonusTimeLeftMs)).Hours;
        Publish(new ShowDialogSignal(days > 0
            ? string.Format(LangResources.Messages.FutureBonusWithDay, days, hours)
            : string.Format(LangResources.Messages.FutureBonusWithoutDay, hours)));
    }
}
