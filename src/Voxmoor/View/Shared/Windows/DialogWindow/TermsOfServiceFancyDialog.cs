/*
 * Extends the two-button dialog with a picture and two buttons that open web pages. The
 * constructor connects the buttons to the configured pages, while the player's answer travels
 * through the base class and its ButtonClicked event.
 */
using GameEngine.Ui;
using GameEngine.Ui.Widgets;
using Testables;
using Testables.Impl;
using Testables.Module;
using Voxmoor.Config;
using Voxmoor.Service.Localization;
using Voxmoor.Tools.UiExtensions;
using Zorv.Tools;

namespace Voxmoor.View.Shared.Windows.DialogWindow;

public interface ITermsOfServiceFancyDialog : ITwoButtonsMessageDialog;

/// <summary>Asks the player to accept the terms, with links to them. A build without such pages shows no links.</summary>
public sealed class TermsOfServiceFancyDialog : TwoButtonsDialog, ITermsOfServiceFancyDialog
{
    private static readonly Color AlternativeMessageColor = new(1, 1, 0);

    [Specify("Picture")] private readonly TextureWidget _picture = null!;
    [Specify("PrivacyPolicy")] private readonly UIButtonAdv _privacyPolicy = null!;
    [Specify("TermsOfService")] private readonly UIButtonAdv _termsOfService = null!;

    public TermsOfServiceFancyDialog([Resource("View/Shared/Windows/TermsOfServiceWindow", ScenePath = "UIRoot")] TestableSceneObject obj,
        ILocalizationService localizationService) : base(obj, localizationService)
    {
        // The base class starts with true. After the first answer OnButtonClicked sets true again,
        // so this holds until then.
        CloseByOutsideClick = false;
        _picture.SetAnchor(UiRoot.Active?.Transform);
        LinkTo(_privacyPolicy, DeploymentSettings.PrivacyPolicyPage);
        LinkTo(_termsOfService, DeploymentSettings.TermsOfServicePage);
    }

    protected override void UpdateLocalization()
    {
        base.UpdateLocalization();
        _privacyPolicy.Text = LangResources.OnlineHelp.PrivacyPolicy;
        _termsOfService.Text = LangResources.Windows.TermsOfService;
    }

    /// <summary>
    /// Called by the base constructor, before the constructor body here has run. It may use the
    /// specified widgets and static fields, but nothing that the body sets up.
    /// </summary>
    protected override void ChangeInterfaceDesign()
    {
        base.ChangeInterfaceDesign();
        if (!Constants.IsAlternativeDesign)
            return;
        Background.SpriteName = "BlueGradient";
        MessageLabel.Color = AlternativeMessageColor;
    }

    private static void LinkTo(UIButtonAdv button, string page)
    {
        // An empty address hides the button, so its handler can't be reached by a click. Null
        // isn't allowed.
        button.Enabled = page.Length > 0;
        button.Clicked += () => App.OpenUrl(page);
    }
}
