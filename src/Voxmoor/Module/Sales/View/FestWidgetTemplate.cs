using GameEngine.Injection;
using GameEngine.Ui.Widgets;
using Voxmoor.Model.Core;
using Voxmoor.Model.Options;
using Voxmoor.Protocol;
using Voxmoor.Signals.Account.Model;
using Voxmoor.Tools.UiExtensions;
using Zorv.View;

namespace Voxmoor.Module.Sales.View;

/// <summary>The seasonal event in the shop: how long it lasts, and the player's coupons.</summary>
public sealed class FestWidgetTemplate : BaseTemplate
{
    private IFest? _fest;
    private IAccount _account = null!;

    public UIButtonAdv FestButton { get; set; } = null!;
    public Sprite FestIcon { get; set; } = null!;
    public Label FestTimer { get; set; } = null!;
    public Label FestCoupons { get; set; } = null!;

    [Inject]
    public void Initialize(IFest fest, IAccount account)
    {
        (_fest, _account) = (fest, account);
        Subscribe<FestUpdatedSignal>(_ => Refresh());
        Subscribe<AccountUpdatedSignal>(_ => Refresh());
        Refresh();
    }

    protected override void UpdateLocalization()
    {
        base.UpdateLocalization();
        FestButton.Text = LangResources.Shop.FestTimer;
    }

    protected override void OnUpdate()
    {
        if (_fest != null && FestButton.SceneObject.ActiveInHierarchy)
            FestTimer.Text = _fest.TimerText;
    }

    private void Refresh()
    {
        if (_fest is not { } fest)
            return;
        FestButton.SceneObject.SetActive(fest.IsFestAvailable && _account.ShopType != pShopType.ProShop);
        if (!fest.IsFestAvailable)
            return;
        FestIcon.SpriteName = fest.GetSpriteName();
        FestCoupons.Text = $"{_account.Coupons}";
    }
}
