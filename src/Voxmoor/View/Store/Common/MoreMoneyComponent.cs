/*
 * Shows the amounts of coins and gems as the texts of two buttons, and turns a click on either
 * into one Clicked event that names the currency. It keeps no amounts of its own, so the owner
 * calls SetMoneyAmount whenever they change.
 */
using GameEngine.Ui.Widgets;
using Testables;
using Testables.Impl;
using Testables.Interface;
using Voxmoor.Model.Core.Sales;
using Voxmoor.Tools.UiExtensions;

namespace Voxmoor.View.Store.Common;

public interface IMoreMoneyComponent : ITestableComponent
{
    event Action<Currency>? Clicked;

    Sprite CoinsSprite { get; }

    void SetMoneyAmount(long coins, long gems);

    void SetMoreMoneyButtonsState(bool isEnabled);
}

/// <summary>What the player has, on buttons that lead to more.</summary>
public sealed class MoreMoneyComponent : TestableComponent, IMoreMoneyComponent
{
    [Specify("MoreCoins/MoreButton")] private readonly UIButtonAdv _moreCoinsButton = null!;
    [Specify("MoreGems/MoreButton")] private readonly UIButtonAdv _moreGemsButton = null!;
    [Specify("MoreCoins/Label/CurrencySprite")] private readonly Sprite _coinsSprite = null!;

    public MoreMoneyComponent(TestableSceneObject obj) : base(obj)
    {
        // The lambda reads the event at the time of the click, so handlers added after
        // construction are heard, and a click without any does nothing.
        _moreCoinsButton.Clicked += () => Clicked?.Invoke(Currency.Coins);
        _moreGemsButton.Clicked += () => Clicked?.Invoke(Currency.Gems);
    }

    public event Action<Currency>? Clicked;

    public Sprite CoinsSprite => _coinsSprite;

    /// <summary>Scales the buttons, not the whole.</summary>
    public override void SetLocalScale(float scale)
    {
        _moreCoinsButton.SetLocalScale(scale);
        _moreGemsButton.SetLocalScale(scale);
    }

    public void SetMoneyAmount(long coins, long gems)
    {
        // Plain digits without grouping: 1500 becomes "1500".
        _moreCoinsButton.Text = $"{coins}";
        _moreGemsButton.Text = $"{gems}";
    }

    public void SetMoreMoneyButtonsState(bool isEnabled)
    {
        foreach (var button in (UIButtonAdv[])[_moreCoinsButton, _moreGemsButton])
        {
            // The label's right anchor goes with the state: relative 0 while enabled, 1 while
            // disabled. The texts aren't touched, so this and SetMoneyAmount may be called in
            // either order.
            button.Label!.RightAnchor.Relative = isEnabled ? 0 : 1;
            button.Enabled = isEnabled;
        }
    }
}
