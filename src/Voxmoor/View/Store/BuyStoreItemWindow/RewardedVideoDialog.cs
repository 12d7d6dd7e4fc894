/*
 * Fills a typed purchase window with the offer of a video, on top of the ordinary two-button
 * dialog. The template gives direct access to its labels, while the base works on the same scene
 * object through a wrapper. SetParameters(reward) sets the texts anew, in the current language, at
 * each call.
 */
using GameEngine.Ui.Widgets;
using Testables.Impl;
using Voxmoor.Service.Localization;
using Voxmoor.View.Shared.Windows.DialogWindow;
using Zorv.View;

namespace Voxmoor.View.Store.BuyStoreItemWindow;

public class BuyStoreItemWindowBaseTemplate : BaseTemplate
{
    public Sprite Background { get; set; } = null!;
    public Label PriceLabel { get; set; } = null!;
    public Sprite MoneyIconSprite { get; set; } = null!;
}

public sealed class RewardedVideoDialogTemplate : BuyStoreItemWindowBaseTemplate
{
    public Label DescriptionMessage { get; set; } = null!;
}

public interface IRewardedVideoDialog : ITwoButtonsMessageDialog
{
    void SetParameters(string reward);
}

/// <summary>Offers coins for watching a video.</summary>
public sealed class RewardedVideoDialog : TwoButtonsDialog, IRewardedVideoDialog
{
    /// <summary>
    /// Channels run from 0 to 1; in bytes this is 255, 204, 13.
    /// </summary>
    private static readonly Color TitleColor = new(1, 0.8f, 0.050980393f);

    private readonly RewardedVideoDialogTemplate _template;

    public RewardedVideoDialog(RewardedVideoDialogTemplate template, ILocalizationService localizationService)
        : base(new EngineSceneObject(template.SceneObject), localizationService)
    {
        _template = template;
        ChangeInterfaceDesign();
    }

    protected override bool HalfSpecifyInitialization => true;

    public void SetParameters(string reward)
    {
        _template.DescriptionMessage.Text = LangResources.Shop.FreeCoinsMessageText;
        // Shown exactly as passed, so the caller does the formatting. The label is the one that
        // the base template declares for prices.
        _template.PriceLabel.Text = reward;
        // Four arguments select the inherited overload, so this doesn't call itself.
        SetParameters(LangResources.Shop.FreeCoins, LangResources.Shop.FreeCoinsBuyDescription,
            LangResources.Common.Yes, LangResources.Common.Later);
        WindowLabel.Color = TitleColor;
    }
}
