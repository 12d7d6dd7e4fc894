/*
 * Runs the main menu's buttons, badges, account line, language list and seasonal pictures. The
 * constructor wires the buttons to Report, which closes the language list and raises ButtonClicked
 * with an action for the controller to interpret. UpdateLocalization rebuilds the language list,
 * sets the captions and ends with UpdateInfo, which reads the saved preferences and also runs when
 * the menu becomes visible. The carousel is set going by SetUpCarousel and centred again by
 * OnVisible; the edition's layout is fitted once, at the end of the constructor.
 */
using GameEngine.Scene;
using GameEngine.Ui.Widgets;
using Testables;
using Testables.Impl;
using Testables.Module;
using Voxmoor.Enums.View;
using Voxmoor.Model.Core.Sales;
using Voxmoor.Model.Persistence;
using Voxmoor.Service;
using Voxmoor.Service.Localization;
using Voxmoor.Signals.Friendship.Model;
using Voxmoor.Tools.UiExtensions;
using Voxmoor.View.Factory;
using Voxmoor.View.Game.Shared.Button;
using Voxmoor.View.Game.Shared.RewardAnimation;
using Voxmoor.View.Shared.DropDown;
using Voxmoor.View.Shared.DropDown.DropDownItem;
using Voxmoor.View.Store.Common;

namespace Voxmoor.View.MainMenu.MainMenuView;

/// <summary>
/// The screen between the maps. It knows nothing of the game: every press goes to the controller. The carousel lies in
/// MainMenuView.Carousel.cs.
/// </summary>
public sealed partial class MainMenuView : View, IMainMenuView
{
    /// <summary>
    /// The fields marked Specify are used as soon as the base constructor returns, so it has to
    /// have filled them. Their null! doesn't undo that, as field initialisers run before the base
    /// constructor.
    /// </summary>
    [Specify] private readonly Widget _widget = null!;
    [Specify("SafeArea")] private readonly Widget _safeArea = null!;
    [Specify("SafeArea/Container")] private readonly SceneObject _containerSceneObject = null!;
    [Specify("SafeArea/BackButton")] private readonly UIButtonAdv _backButton = null!;
    [Specify("SafeArea/Container/BonusButton")] private readonly UIButtonAdv _bonusButton = null!;
    [Specify("SafeArea/Container/BonusButton/NotificationBadge")] private readonly NotificationBadge _bonusButtonNotification = null!;
    [Specify("SafeArea/Container/ChangeServerButton")] private readonly UIButtonAdv _changeServerButton = null!;
    [Specify("SafeArea/Container/ClansButton")] private readonly UIButtonAdv _clansButton = null!;
    [Specify("SafeArea/Container/ClansButton/NotificationBadge")] private readonly NotificationBadge _clansNotificationBadge = null!;
    [Specify("SafeArea/Container/DailyQuestsButton")] private readonly UIButtonAdv _dailyQuestsButton = null!;
    [Specify("SafeArea/Container/DailyQuestsButton/NotificationBadge")] private readonly NotificationBadge _dailyQuestsNotificationBadge = null!;
    [Specify("SafeArea/Container/DiscordButton")] private readonly UIButtonAdv _discordButton = null!;
    [Specify("SafeArea/Container/ForumButton")] private readonly UIButtonAdv _forumButton = null!;
    [Specify("SafeArea/Container/FriendshipButton")] private readonly UIButtonAdv _friendshipButton = null!;
    [Specify("SafeArea/Container/FriendshipButton/NotificationBadge")] private readonly NotificationBadge _friendshipNotificationBadge = null!;
    [Specify("SafeArea/Container/KnowledgeBaseButton")] private readonly UIButtonAdv _knowledgeBaseButton = null!;
    [Specify("SafeArea/Container/KnowledgeBaseButton/Hint")] private readonly SceneObject _knowledgeBaseAnimation = null!;
    [Specify("SafeArea/Container/OptionsButton")] private readonly UIButtonAdv _optionsButton = null!;
    [Specify("SafeArea/Container/PlayerProfileButton")] private readonly UIButtonAdv _playerProfileButton = null!;
    [Specify("SafeArea/Container/QuestionMarkButton")] private readonly UIButtonAdv _questionMarkButton = null!;
    [Specify("SafeArea/Container/RewardedVideoButton")] private readonly UIButtonAdv _rewardedVideoButton = null!;
    [Specify("SafeArea/Container/StoreButton")] private readonly UIButtonAdv _storeButton = null!;
    [Specify("SafeArea/Container/InviteButton")] private readonly UIButtonAdv _inviteButton = null!;
    [Specify("SafeArea/Container/ControlsButton")] private readonly UIButtonAdv _controlsButton = null!;
    [Specify("SafeArea/Container/FBLoginButton")] private readonly UIButtonAdv _fbLoginButton = null!;
    [Specify("SafeArea/Container/LogOutButton")] private readonly UIButtonAdv _logOutButton = null!;
    [Specify("SafeArea/Container/LogOutButton/Label")] private readonly Label _accountLabel = null!;
    [Specify("SafeArea/Container/LogOutButton/LogoutIcon")] private readonly Sprite _logoutIcon = null!;
    [Specify("SafeArea/Container/Money")] private readonly IMoreMoneyComponent _moreMoneyComponent = null!;
    [Specify("SafeArea/Container/LanguageDropDown", CreateIfMissing = true)] private readonly MenuLanguageDropDown _languageDropDown = null!;
    [Specify("SafeArea/RewardCoins")] private readonly RewardAnimation _rewardCoinsAnimationContainer = null!;
    [Specify("SafeArea/VersionLabel")] private readonly Label _versionLabel = null!;
    [Specify("TopDecoration/Picture")] private readonly TextureWidget _seasonalTopTexture = null!;
    [Specify("BottomDecoration/Picture")] private readonly TextureWidget _seasonalBottomTexture = null!;
    [Specify("LeftDecoration/Picture")] private readonly TextureWidget _seasonalLeftTexture = null!;
    [Specify("RightDecoration/Picture")] private readonly TextureWidget _seasonalRightTexture = null!;

    private readonly IPoolableFactory<IStringDropDownItem> _dropDownItemFactory;
    /// <summary>
    /// Each decoration with the anchors that it had when the view was built, handed to Seasonal
    /// with every set of pictures.
    /// </summary>
    private readonly Dictionary<WidgetPivot, Couple<TextureWidget, AnchorAdvanced>> _seasonalImagesWithDefaultAnchors;

    public MainMenuView(
        [Resource("View/MainMenu/MainMenuView", ScenePath = "UIRoot")] TestableSceneObject obj,
        IPoolableFactory<IStringDropDownItem> dropDownItemFactory, ILocalizationService localizationService)
        : base(obj, localizationService)
    {
        _dropDownItemFactory = dropDownItemFactory;
        SetUpCarousel();
        UpdateChangeServerButton();
        _seasonalImagesWithDefaultAnchors = new Dictionary<WidgetPivot, Couple<TextureWidget, AnchorAdvanced>>
        {
            [WidgetPivot.Top] = Decoration(_seasonalTopTexture, 0.7f),
            [WidgetPivot.Bottom] = Decoration(_seasonalBottomTexture, 0.7f),
            [WidgetPivot.Left] = Decoration(_seasonalLeftTexture, 1),
            [WidgetPivot.Right] = Decoration(_seasonalRightTexture, 1),
        };
        _friendshipNotificationBadge.SetActive(false);
        On(_optionsButton, MainMenuActionType.Options);
        On(_friendshipButton, MainMenuActionType.Friendship);
        On(_clansButton, MainMenuActionType.Clans);
        _moreMoneyComponent.Clicked += currency => Report(currency == Currency.Coins ? MainMenuActionType.MoreCoins : MainMenuActionType.MoreGems);
        On(_bonusButton, MainMenuActionType.Bonus);
        On(_forumButton, MainMenuActionType.Forum);
        On(_discordButton, MainMenuActionType.Discord);
        On(_rewardedVideoButton, MainMenuActionType.RewardedVideo);
        On(_playerProfileButton, MainMenuActionType.Profile);
        On(_dailyQuestsButton, MainMenuActionType.DailyQuests);
        On(_backButton, MainMenuActionType.Back);
        On(_knowledgeBaseButton, MainMenuActionType.KnowledgeBase);
        On(_questionMarkButton, MainMenuActionType.Help);
        On(_storeButton, MainMenuActionType.Store);
        // The logout icon tells the two cases apart, as UpdateInfo enables it only for an email
        // session. The caption is emptied before the report, so that a text which UpdateInfo
        // writes during or after it remains.
        _logOutButton.Clicked += () =>
        {
            // For a guest the button opens a form, and has to keep its caption.
            if (_logoutIcon.Enabled)
                _accountLabel.Text = "";
            Report(MainMenuActionType.LogOut);
        };
        _languageDropDown.Clicked += LanguageOnClicked;
        // A click on the root widget counts as a click beside the open list and closes it.
        _widget.GetUIEventListener().Clicked += _ => _languageDropDown.Close();
        _accountLabel.Text = "";
        _inviteButton.Enabled = _controlsButton.Enabled = _fbLoginButton.Enabled = false;
        // An empty link hides its button. This has to come before FitEdition, which gives the
        // places only to enabled buttons: when just the forum link is missing, Discord takes the
        // forum's place and the server button takes Discord's.
        _forumButton.Enabled = CommunityLinks.Forum.Length > 0;
        _discordButton.Enabled = CommunityLinks.Discord.Length > 0;
        FitEdition();
    }

    public event Action<MainMenuActionType>? ButtonClicked;
    public event Action<string>? NewLanguageSelected;

    public Label VersionLabel => _versionLabel;

    /// <summary>
    /// Fills the language list from the supported localizations and shows the account's current
    /// one. UpdateLocalization calls it each time, so it has to bear being run again.
    /// </summary>
    public void Initialize()
    {
        // Items from the last run go back to the pool before new ones are taken; otherwise each
        // change of language would leave another set in use.
        _dropDownItemFactory.PutAll();
        _languageDropDown.Initialize([.. LocalizationService!.SupportedLocalizations.Select(IDropDownItem<string> (language) =>
        {
            var item = _dropDownItemFactory.Create();
            item.Initialize(_languageDropDown.ItemsTransform, language.ToCountryCode().First, language.ToLocalizedString());
            return item;
        })], Constants.IsAlternativeDesign ? DropDownPosition.Below : DropDownPosition.Above);
        ShowLanguage(Prefs.Account.CurrentLanguage.Value);
        _languageDropDown.Button.Transform.ChangeLabelFont(LocalizationService.LabelFont);
    }

    public void UpdateInfo()
    {
        UpdateFriendsBadge();
        // HasFlag looks at the MainMenu flag alone, so other flags in the stored state don't light
        // this badge.
        _dailyQuestsNotificationBadge.SetActive(Prefs.DailyQuestsNotificationState.Value.HasFlag(DailyQuestsNotificationType.MainMenu));
        var isEmail = Prefs.LastSessionType.Value == SessionType.Email;
        // Each session type but email counts as a guest here: the button then offers the login and
        // loses its logout icon.
        _accountLabel.Text = isEmail ? Prefs.UserAuthEmail.Value : LangResources.Messages.Login;
        _logoutIcon.Enabled = isEmail;
        _knowledgeBaseAnimation.SetActive(!Prefs.KnowledgeBaseFromMainMenuWasShown.Value);
    }

    /// <summary>
    /// Both currencies have to be in the dictionary, even at zero, because the indexer throws for a
    /// missing key.
    /// </summary>
    public void UpdateMoney(IReadOnlyDictionary<Currency, long> money) =>
        _moreMoneyComponent.SetMoneyAmount(money[Currency.Coins], money[Currency.Gems]);

    public void EnableDailyBonusAvailableBadge(bool isEnabled) => _bonusButtonNotification.SetActive(isEnabled);

    public void SetFriendshipButtonNotificationState(bool isEnabled) => _friendshipNotificationBadge.SetActive(isEnabled);

    public void SetClansNotificationActive(bool isEnabled) => _clansNotificationBadge.SetActive(isEnabled);

    public void StartAnimationCoinsReward(Currency currency) =>
        _rewardCoinsAnimationContainer.Run(_moreMoneyComponent.CoinsSprite.Transform, currency);

    public void LoadSeasonalResources(string name) => Seasonal.LoadResources(name, "MainMenu", _seasonalImagesWithDefaultAnchors);

    public void UpdateChangeServerButton()
    {
        _changeServerButton.Enabled = DeviceInfo.IsDebugBuild;
        // Removing comes first, so that two calls in a debug build leave one handler and not two;
        // removing one that isn't there does nothing. This works because ChangeServer is a named
        // method, while a new lambda would not match the old one.
        _changeServerButton.Clicked -= ChangeServer;
        if (DeviceInfo.IsDebugBuild)
            _changeServerButton.Clicked += ChangeServer;
    }

    protected override void InitSignals()
    {
        base.InitSignals();
        // Both signals only prompt a fresh look at the friend list; their contents aren't used.
        Subscribe<FriendListUpdatedSignal>(_ => UpdateFriendsBadge(), true);
        Subscribe<FriendUpdatedSignal>(_ => UpdateFriendsBadge(), true);
    }

    protected override void UpdateLocalization()
    {
        base.UpdateLocalization();
        Initialize();
        // In a debug build the controller writes build and server there.
        if (!DeviceInfo.IsDebugBuild)
            _versionLabel.Text = $"{LangResources.MainMenu.Version} {Constants.ClientVersion}";
        _bonusButton.Text = LangResources.MainMenu.Bonus;
        _storeButton.Text = LangResources.Shop.Name;
        _optionsButton.Text = LangResources.Common.Options;
        _friendshipButton.Text = LangResources.Friendship.Friends;
        _clansButton.Text = LangResources.Clans.ClanButton;
        _playerProfileButton.Text = LangResources.Windows.PlayerProfile;
        _dailyQuestsButton.Text = LangResources.Windows.DailyQuests;
        _knowledgeBaseButton.Text = LangResources.Windows.KnowledgeBase;
        _rewardedVideoButton.Text = LangResources.Shop.FreeCoins;
        _backButton.Text = LangResources.Windows.Back;
        // The account line may show the localized login caption, so it is refreshed with the other
        // texts.
        UpdateInfo();
    }

    protected override Widget GetLegacyContentWidget() => _widget;

    protected override Widget GetLegacySafeArea() => _safeArea;

    protected override void OnVisible()
    {
        base.OnVisible();
        // CenterChosen does nothing while the list is inactive, so a card chosen in that time is
        // centred now. UpdateInfo follows because the preferences may have changed while the menu
        // was away.
        CenterChosen();
        UpdateInfo();
    }

    protected override void OnHidden()
    {
        _languageDropDown.Close();
        base.OnHidden();
    }

    protected override void OnEscapePressed()
    {
        // Escape closes the list and still goes on to the base class, so one press does both.
        _languageDropDown.Close();
        base.OnEscapePressed();
    }

    private void On(UIButtonAdv button, MainMenuActionType action) => button.Clicked += () => Report(action);

    private void ChangeServer() => Report(MainMenuActionType.ChangeServer);

    /// <summary>
    /// The way out for every press that carries an action. The list is closed first, so a handler
    /// that leaves the menu finds it shut.
    /// </summary>
    private void Report(MainMenuActionType action)
    {
        _languageDropDown.Close();
        ButtonClicked?.Invoke(action);
    }

    private void LanguageOnClicked(string code)
    {
        // The button's caption is set after the event, so the clicked language has the last word
        // even if a handler has already rebuilt the list from the stored preference.
        NewLanguageSelected?.Invoke(code);
        ShowLanguage(code);
    }

    private void ShowLanguage(string code)
    {
        // Goes from the code back to the language, so that the button gets its code and name by
        // the same two calls as the items in the list.
        var language = Service.Localization.LocalizationService.GetSystemLanguage(code);
        _languageDropDown.Update(language.ToCountryCode().First, language.ToLocalizedString());
    }

    /// <summary>
    /// Works out the badge from the shared friend list each time, so a state set through the
    /// interface lasts only until the next friend signal or UpdateInfo.
    /// </summary>
    private void UpdateFriendsBadge() => SetFriendshipButtonNotificationState(SharedLoggedInContext.Instance.Friends.HasUnread());

    private static Couple<TextureWidget, AnchorAdvanced> Decoration(TextureWidget widget, float alpha)
    {
        // The anchors are read as they are now, so this has to run before a seasonal picture can
        // move the widget. The top and bottom pictures get an alpha of 0.7, the sides stay opaque.
        widget.Alpha = alpha;
        return new Couple<TextureWidget, AnchorAdvanced>(widget, widget.GetAnchorsAdvanced());
    }
}
