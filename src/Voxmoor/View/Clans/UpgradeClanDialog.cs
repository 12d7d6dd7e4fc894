/*
 * Asks the player to confirm buying a higher clan level, showing that level, the clan's logo and
 * the price in coins. The two buttons and their events come from the base dialog; this class fills
 * in the contents and neither checks the balance nor carries out the purchase.
 */
using GameEngine.Graphics;
using GameEngine.Ui.Widgets;
using Testables;
using Testables.Impl;
using Testables.Module;
using Voxmoor.Model.Core.Sales;
using Voxmoor.Service.Localization;
using Voxmoor.View.Shared.Windows.DialogWindow;

namespace Voxmoor.View.Clans;

public interface IUpgradeClanDialog : ITwoButtonsMessageDialog
{
    /// <summary>
    /// Takes the level being bought, not the present one, as the number is shown unchanged.
    /// </summary>
    void SetParameters(int newClanLevel, Texture2D? logoTexture, long price);
}

/// <summary>Sells the next level of the player's clan.</summary>
public sealed class UpgradeClanDialog([Resource("View/Clans/UpgradeClanWindow", ScenePath = "UIRoot")] TestableSceneObject obj,
    ILocalizationService localizationService)
    : TwoButtonsDialog(obj, localizationService), IUpgradeClanDialog
{
    [Specify("LevelLabel")] private readonly Label _levelLabel = null!;
    [Specify("LogoTexture")] private readonly TextureWidget _logoTexture = null!;
    [Specify("MoneyIconSprite")] private readonly Sprite _moneyIconSprite = null!;
    [Specify("PriceLabel")] private readonly Label _priceLabel = null!;

    public override bool SupportsBanner => false;

    public void SetParameters(int newClanLevel, Texture2D? logoTexture, long price)
    {
        _levelLabel.Text = $"{newClanLevel}";
        _logoTexture.MainTexture = logoTexture;
        _moneyIconSprite.SpriteName = Money.CoinSpriteName;
        _priceLabel.Text = $"{price}";
        // Four arguments select the inherited overload, which sets the title and the captions of
        // both buttons.
        SetParameters(LangResources.Clans.UpgradeClanWindowName, null, LangResources.Shop.Buy, LangResources.Windows.Close);
    }
}
