/*
 * Connects the card's buttons and toggles to the controller and fills the card from the account.
 * The constructor attaches the handlers and prepares the figure, and Initialize then dresses it
 * and decides whether the skins toggle is shown. RefreshAccount copies the account's present
 * values into the widgets; it runs on Initialize, whenever the view becomes visible and on each
 * AccountUpdatedSignal. The style of the skins is the one setting handled here and not by the
 * controller: ChangeSkinsStyle writes it to the preferences and renews the materials.
 */
using GameEngine.Scene;
using GameEngine.Ui.Controls;
using GameEngine.Ui.Widgets;
using Voxmoor.Controller.Game.Windows.PlayerProfileWindow;
using Voxmoor.Model.Core;
using Voxmoor.Model.Map.Item;
using Voxmoor.Model.Options;
using Voxmoor.Model.Persistence;
using Voxmoor.Service.Localization;
using Voxmoor.Signals.Account.Model;
using Voxmoor.Tools.UiExtensions;
using Voxmoor.View.Game.Toolbox.ArmorWindow.Components;
using Voxmoor.View.Materials;

namespace Voxmoor.View.Game.Windows.PlayerProfileWindow;

/// <summary>
/// The widgets of the card. The view's constructor uses many of them at once, so they have to be
/// filled in before the view is made.
/// </summary>
public sealed class PlayerProfileWindowTemplate : CustomViewTemplate
{
    public Widget Panel { get; set; } = null!;
    public SceneObject PlayerIcon { get; set; } = null!;
    public UIButtonAdv CoinsStoreButton { get; set; } = null!;
    public UIButtonAdv GemsStoreButton { get; set; } = null!;
    public Toggle DeclineClanInviteToggle { get; set; } = null!;
    public Label DeclineClanInviteLabel { get; set; } = null!;
    public Toggle DeclineTradeInviteToggle { get; set; } = null!;
    public Label DeclineTradeInviteLabel { get; set; } = null!;
    public Toggle ClassicSkinsToggle { get; set; } = null!;
    public Label ClassicSkinsLabel { get; set; } = null!;
    public UIButtonAdv EditNicknameButton { get; set; } = null!;
    public UIButtonAdv EditSkinButton { get; set; } = null!;
    public UIButtonAdv MyClanButton { get; set; } = null!;
    public UIButtonAdv StatsButton { get; set; } = null!;
    public UIButtonAdv NegativeButton { get; set; } = null!;
    public Label HeaderLabel { get; set; } = null!;
    public UILabelAdvanced PlayerNameLabel { get; set; } = null!;
}

/// <summary>The player's own card.</summary>
public sealed class PlayerProfileView : View<PlayerProfileWindowTemplate>
{
    private readonly IAccount _account;
    private readonly IMaterialResources _materialResources;
    private readonly ArmorPlayerIcon _playerIcon;
    /// <summary>
    /// Told by Initialize how much height is left unused when the skins toggle is hidden.
    /// </summary>
    private readonly FittedHeight _height;

    public PlayerProfileView(PlayerProfileWindowTemplate template, IMaterialResources materialResources, ILocalizationService localizationService,
        IAccount account, IPlayerProfileController controller, ArmorPlayerIcon playerIcon) : base(template, localizationService)
    {
        (_account, _materialResources, _playerIcon) = (account, materialResources, playerIcon);
        _height = new FittedHeight(template.Panel);
        playerIcon.SetParent(template.PlayerIcon);
        playerIcon.SetLocalPosition(Vector3.Zero);
        playerIcon.SetLocalScale(1);
        // Has to be done before Initialize calls InitPreview, because the figure skips armour and
        // held item as long as it has no materials.
        playerIcon.SetMaterialResources(materialResources);
        template.EditSkinButton.Clicked += controller.OnChangeSkinClicked;
        template.EditNicknameButton.Clicked += controller.OnChangeNicknameClicked;
        // The button takes the same way out as the Escape key.
        template.NegativeButton.Clicked += OnEscapePressed;
        template.MyClanButton.Clicked += controller.OnShowClanClicked;
        template.StatsButton.Clicked += controller.OnShowStatsClicked;
        template.CoinsStoreButton.Clicked += controller.OnAddCoinsClicked;
        template.GemsStoreButton.Clicked += controller.OnAddGemsClicked;
        template.DeclineClanInviteToggle.Changed += controller.OnRejectClanInvitationChanged;
        template.DeclineTradeInviteToggle.Changed += controller.OnRejectTradeInvitationChanged;
        template.ClassicSkinsToggle.Changed += ChangeSkinsStyle;
    }

    /// <summary>
    /// Called with what the player wears and holds; armour and held item reach the figure only from
    /// here, while later refreshes pass just the skin.
    /// </summary>
    public void Initialize(IReadOnlyList<ItemStack>? armor, ItemStack selectedItem, bool canChangeSkinsStyle)
    {
        _playerIcon.InitPreview(PlayerSkins.Get(_account.SkinId).Texture, armor, selectedItem);
        RefreshAccount();
        Template.ClassicSkinsToggle.SceneObject.SetActive(canChangeSkinsStyle);
        // Hiding the toggle frees one row, measured as the distance between the tops of two
        // toggles. With tops at -200 and -240, for example, 40 are spared.
        _height.Spare(canChangeSkinsStyle ? 0 : TopOf(Template.DeclineTradeInviteToggle) - TopOf(Template.ClassicSkinsToggle));
        Template.ClassicSkinsToggle.Value = Prefs.SkinsStyle.Value == SkinsStyle.Classic;
    }

    /// <summary>
    /// The difference of two such offsets is a distance only if both tops are anchored to the same
    /// edge. The toggle's object must carry a Widget, or this throws.
    /// </summary>
    private static int TopOf(Toggle toggle) => toggle.GetComponent<Widget>()!.TopAnchor.Absolute;

    /// <summary>
    /// Changes what the toggle shows, not the account; the next RefreshAccount sets it to the
    /// account's value again.
    /// </summary>
    public void SetRejectsClanInvitationsSelected(bool selected) => Template.DeclineClanInviteToggle.Value = selected;

    public void SetRejectsTradeInvitationsSelected(bool selected) => Template.DeclineTradeInviteToggle.Value = selected;

    protected override void InitSignals()
    {
        base.InitSignals();
        // The signal only says that something changed; the values are read from the account
        // itself.
        Subscribe<AccountUpdatedSignal>(_ => RefreshAccount(), false);
    }

    protected override void OnVisible()
    {
        base.OnVisible();
        _playerIcon.SetAnimationState(true);
        // Catches up with whatever changed in the account while the view wasn't visible.
        RefreshAccount();
    }

    /// <summary>
    /// Only texts that depend on the language are set here. The player's name and the amounts on
    /// the store buttons come from RefreshAccount.
    /// </summary>
    protected override void UpdateLocalization()
    {
        base.UpdateLocalization();
        Template.HeaderLabel.Text = LangResources.Windows.PlayerProfile;
        Template.DeclineClanInviteLabel.Text = LangResources.Windows.DeclineClanInvitations;
        Template.DeclineTradeInviteLabel.Text = LangResources.Windows.DeclineTradeInvitations;
        Template.ClassicSkinsLabel.Text = LangResources.Messages.ClassicSkins;
        Template.EditNicknameButton.Text = LangResources.Windows.ChangeNicknameButton;
        Template.EditSkinButton.Text = LangResources.Windows.ChangeSkinButton;
        Template.MyClanButton.Text = LangResources.Clans.MyClanButton;
        Template.StatsButton.Text = LangResources.Windows.MyStats;
    }

    /// <summary>
    /// Can be called at any time after the constructor, as it only reads the account and overwrites
    /// what is shown.
    /// </summary>
    private void RefreshAccount()
    {
        _playerIcon.Initialize(PlayerSkins.Get(_account.SkinId).Texture);
        Template.PlayerNameLabel.Text = _account.PlayerName;
        SetRejectsClanInvitationsSelected(_account.RejectsClanInvitations);
        SetRejectsTradeInvitationsSelected(_account.RejectsTradeInvitations);
        Template.CoinsStoreButton.Text = $"{_account.Coins}";
        Template.GemsStoreButton.Text = $"{_account.Gems}";
    }

    private void ChangeSkinsStyle(bool classic)
    {
        var style = classic ? SkinsStyle.Classic : SkinsStyle.Standard;
        // Ends here when the toggle is merely set to the stored style, as Initialize does, so the
        // materials aren't renewed for nothing.
        if (Prefs.SkinsStyle.Value == style)
            return;
        // The order matters: UpdatePlayerSkinsStyle is not told the style, so the preference is
        // written first, and the figure gets its skin last, once the materials are renewed.
        Prefs.SkinsStyle.Value = style;
        _materialResources.UpdatePlayerSkinsStyle();
        _playerIcon.Initialize(PlayerSkins.Get(_account.SkinId).Texture);
    }
}
