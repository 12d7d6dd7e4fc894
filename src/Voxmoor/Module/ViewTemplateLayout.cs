/*
 * Keeps the coin and gem labels in step with the account. Initialize must run first, as it stores
 * the account, wires the buttons and subscribes to AccountUpdatedSignal. From then on each signal
 * leads to AccountOnUpdated, which animates a changed amount and then writes both texts.
 */
using GameEngine.Injection;
using GameEngine.Tweening;
using GameEngine.Ui.Widgets;
using Voxmoor.Controller.Account;
using Voxmoor.Model.Options;
using Voxmoor.Signals.Account.Model;
using Voxmoor.Tools.UiExtensions;
using Zorv.View;

namespace Voxmoor.Module;

/// <summary>What all full-screen windows share: a title, a way back, and the player's money.</summary>
public class ViewTemplateLayout : BaseTemplate
{
    private const float PunchSeconds = 0.5f;
    private const float PunchSize = 0.4f;

    private IAccount _account = null!;
    /// <summary>
    /// The amount that the label last animated to, which can lag behind the text.
    /// </summary>
    private long _lastCoinsValue;
    private long _lastGemsValue;

    public Widget SafeArea { get; set; } = null!;
    public Widget FullscreenBackground { get; set; } = null!;
    public UIButtonAdv BackButton { get; set; } = null!;
    public Label Title { get; set; } = null!;
    public UIButtonAdv AddCoins { get; set; } = null!;
    public UIButtonAdv AddGems { get; set; } = null!;
    public Label CoinsValue { get; set; } = null!;
    public Label GemsValue { get; set; } = null!;

    [Inject]
    public void Initialize(IAccount account, LazyInject<IAccountController> accountController)
    {
        _account = account;
        AddCoins.Clicked += () => accountController.Value.OnAddCoinsClicked();
        AddGems.Clicked += () => accountController.Value.OnAddGemsClicked();
        (_lastCoinsValue, _lastGemsValue) = (account.Coins, account.Gems);
        Subscribe<AccountUpdatedSignal>(_ => AccountOnUpdated());
        // Fills in the texts at once. The last values were just set from the account, so nothing
        // is animated here.
        AccountOnUpdated();
    }

    public Widget GetSafeArea() => SafeArea;

    public Widget GetFullscreenBackground() => FullscreenBackground;

    public void AccountOnUpdated()
    {
        AnimateMoneyLabel(CoinsValue, _account.Coins, ref _lastCoinsValue);
        AnimateMoneyLabel(GemsValue, _account.Gems, ref _lastGemsValue);
        CoinsValue.Text = $"{_account.Coins}";
        GemsValue.Text = $"{_account.Gems}";
    }

    public static void AnimateMoneyLabel(Label label, long newValue, ref long lastValue)
    {
        // A hidden label keeps its old last value. If 100 becomes 150 meanwhile, the first update
        // after it shows again still animates the gain.
        if (!label.IsActiveAndEnabled || newValue == lastValue)
            return;
        var grew = newValue > lastValue;
        var transform = label.Transform;
        var offset = new Vector3(grew ? PunchSize : -PunchSize);
        // Ends a punch still running on this label, so that two don't write its scale at once.
        Tweens.Kill(label, true);
        Tweens.Punch(() => transform.LocalScale, scale => transform.LocalScale = scale, offset, PunchSeconds, grew ? 1 : 0)
            .SetTarget(label);
        lastValue = newValue;
    }
}
