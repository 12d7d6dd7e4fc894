/*
 * Shows the clan's logo, its size and an amount of coins, next to a button for each thing that can
 * be done. Clicks on these buttons all go out through ButtonClicked, with the type telling which
 * it was. The view makes no decisions: the caller sets the states of the buttons, the badges and
 * the figures one by one. UpdateLocalization fills in just the fixed texts.
 */
using GameEngine.Graphics;
using GameEngine.Ui.Widgets;
using Testables;
using Testables.Impl;
using Testables.Module;
using Voxmoor.Enums.View;
using Voxmoor.Service.Localization;
using Voxmoor.Tools.UiExtensions;

namespace Voxmoor.View.Clans;

public interface IClanSettingsView : IReturningView
{
    /// <summary>
    /// A new button needs a type of its own, a bound field and a handler in the constructor;
    /// listeners then get it through this same event.
    /// </summary>
    event Action<ClanSettingsButtonType>? ButtonClicked;

    void ActivateClanUpgradeButton(bool isActive);

    void ActivateEditClanButton(bool isActive);

    void ActivateLeaveClanButton(bool isActive);

    void ActivateViewApplicantsButton(bool isActive);

    /// <summary>
    /// Only the badge changes. Whether the applicants can be opened is set apart from it, by
    /// ActivateViewApplicantsButton.
    /// </summary>
    void SetApplicantsNotificationActive(bool isActive);

    /// <summary>
    /// 12 and 30 are shown as "[12/30]". The numbers are taken as they come, so the caller answers
    /// for their range and order.
    /// </summary>
    void SetClanMembersAmount(int current, int max);

    /// <summary>
    /// The name must already be in the player's language. UpdateLocalization leaves this button
    /// out, so call this again when the language changes.
    /// </summary>
    void SetClanUpgradeButtonName(string name);

    /// <summary>
    /// Null is accepted, for a clan whose logo isn't there or hasn't been loaded yet.
    /// </summary>
    void SetLogoIcon(Texture2D? texture);

    /// <summary>
    /// The badge sits below the upgrade button in the layout but is switched separately, so a
    /// change to the button's state should come with a look at this one.
    /// </summary>
    void SetUpgradeNotificationActive(bool isActive);

    /// <summary>
    /// Takes a text and not a number, which leaves separators and abbreviations to the caller.
    /// </summary>
    void SetUserCoinsAmount(string amount);
}

/// <summary>What can be done with the player's clan; the rank decides which of it is open.</summary>
public sealed class ClanSettingsView : ClanWindow, IClanSettingsView
{
    [Specify("SafeArea/Content/UpgradeButton")] private readonly UIButtonAdv _upgradeButton = null!;
    [Specify("SafeArea/Content/UpgradeButton/NotificationBadge")] private readonly Sprite _upgradeNotificationBadge = null!;
    [Specify("SafeArea/Content/EditClanButton")] private readonly UIButtonAdv _editClanButton = null!;
    [Specify("SafeArea/Content/ViewApplicantsButton")] private readonly UIButtonAdv _viewApplicantsButton = null!;
    [Specify("SafeArea/Content/ViewApplicantsButton/NotificationBadge")] private readonly Sprite _applicantsNotificationBadge = null!;
    [Specify("SafeArea/Content/LeaveClanButton")] private readonly UIButtonAdv _leaveClanButton = null!;
    /// <summary>
    /// There is no method to switch this button, so unlike the other four it doesn't depend on what
    /// the caller allows.
    /// </summary>
    [Specify("SafeArea/Content/NotificationSettingsButton")] private readonly UIButtonAdv _notificationSettingsButton = null!;
    [Specify("SafeArea/Content/Card/LogoIcon")] private readonly TextureWidget _logoIcon = null!;
    [Specify("SafeArea/Content/Card/ClanMembersLabel")] private readonly Label _clanMembersLabel = null!;
    [Specify("SafeArea/Content/Card/Purse/UserCoinsAmount")] private readonly Label _userCoinsAmount = null!;

    public ClanSettingsView([Resource("View/Clans/ClanSettings", ScenePath = "UIRoot")] TestableSceneObject obj, ILocalizationService localizationService)
        : base(obj, localizationService)
    {
        // The event is read at the time of the click, so listeners can be added after the view has
        // been built, and a click without listeners does nothing.
        _upgradeButton.Clicked += () => ButtonClicked?.Invoke(ClanSettingsButtonType.Upgrade);
        _editClanButton.Clicked += () => ButtonClicked?.Invoke(ClanSettingsButtonType.EditClan);
        _viewApplicantsButton.Clicked += () => ButtonClicked?.Invoke(ClanSettingsButtonType.ViewApplicants);
        _leaveClanButton.Clicked += () => ButtonClicked?.Invoke(ClanSettingsButtonType.LeaveClan);
        _notificationSettingsButton.Clicked += () => ButtonClicked?.Invoke(ClanSettingsButtonType.NotificationSettings);
    }

    public event Action<ClanSettingsButtonType>? ButtonClicked;

    public void ActivateClanUpgradeButton(bool isActive) => _upgradeButton.IsActive = isActive;

    public void ActivateEditClanButton(bool isActive) => _editClanButton.IsActive = isActive;

    public void ActivateLeaveClanButton(bool isActive) => _leaveClanButton.IsActive = isActive;

    public void ActivateViewApplicantsButton(bool isActive) => _viewApplicantsButton.IsActive = isActive;

    public void SetApplicantsNotificationActive(bool isActive) => _applicantsNotificationBadge.SceneObject.SetActive(isActive);

    public void SetClanMembersAmount(int current, int max) => _clanMembersLabel.Text = $"[{current}/{max}]";

    public void SetClanUpgradeButtonName(string name) => _upgradeButton.Text = name;

    public void SetLogoIcon(Texture2D? texture) => _logoIcon.MainTexture = texture;

    public void SetUpgradeNotificationActive(bool isActive) => _upgradeNotificationBadge.SceneObject.SetActive(isActive);

    public void SetUserCoinsAmount(string amount) => _userCoinsAmount.Text = amount;

    protected override void UpdateLocalization()
    {
        base.UpdateLocalization();
        Label.Text = LangResources.Clans.ClanSettingsWindowName;
        _editClanButton.Text = LangResources.Clans.EditClanButton;
        _viewApplicantsButton.Text = LangResources.Clans.ViewApplicantsButton;
        _leaveClanButton.Text = LangResources.Clans.LeaveClanButton;
        _notificationSettingsButton.Text = LangResources.Clans.ClanNotificationSettingsButton;
    }
}
