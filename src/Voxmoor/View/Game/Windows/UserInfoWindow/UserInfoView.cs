/*
 * Fills the card of one player with name, clan role, icon, statistics and a grid of action
 * buttons. The constructor wires the template's controls to the controller once and finds the
 * buttons by the names of their scene objects. Initialize then brings in the player, while
 * SetClanLogo and SetStatsModel take the logo and the statistics separately. UpdateButtons enables
 * the actions named in a set of flags and works out how much height the empty button rows leave
 * over. Clicks and chosen roles go to the controller; the view doesn't act on them itself.
 */
using System.Globalization;
using GameEngine.Graphics;
using GameEngine.Scene;
using GameEngine.Ui.Layout;
using GameEngine.Ui.Widgets;
using Testables.Impl;
using Voxmoor.Controller.Game.Windows.UserInfoWindow;
using Voxmoor.Enums.View;
using Voxmoor.Model.Core;
using Voxmoor.Model.View.Clans;
using Voxmoor.Service.Localization;
using Voxmoor.Tools.UiExtensions;
using Voxmoor.View.Clans;
using Voxmoor.View.Factory;
using Voxmoor.View.Game.Toolbox.ArmorWindow.Components;
using Voxmoor.View.Materials;
using Voxmoor.View.Shared.DropDown;
using Voxmoor.View.Shared.DropDown.DropDownItem;

namespace Voxmoor.View.Game.Windows.UserInfoWindow;

public sealed class UserInfoWindowTemplate : UserStatsTemplate
{
    public Widget Panel { get; set; } = null!;
    public SceneObject PlayerIcon { get; set; } = null!;
    public UIButtonAdv BackButton { get; set; } = null!;

    /// <summary>Its buttons are named after what they do.</summary>
    public Grid ButtonsGrid { get; set; } = null!;
    public TextureWidget ClanLogoTexture { get; set; } = null!;
    public Label StatsHeaderLabel { get; set; } = null!;
    public Label UserDescriptionLabel { get; set; } = null!;
    public Label HeaderLabel { get; set; } = null!;
    public UILabelAdvanced PlayerNameLabel { get; set; } = null!;
    public DropDownTemplate ClanDropDown { get; set; } = null!;
    public UIButtonAdv CopyIdToClipboard { get; set; } = null!;
}

/// <summary>The card of a player.</summary>
public sealed class UserInfoView : View<UserInfoWindowTemplate>
{
    private static readonly Color FriendColor = new(0, 1, 0);

    /// <summary>
    /// The number of button rows that UpdateButtons counts on when it looks for empty ones.
    /// </summary>
    private const int ButtonLines = 3;

    private readonly ColorDropDown<ClanRole> _clanRoleDropDown;
    private readonly IPoolableFactory<IClanRoleDropDownItem> _dropDownItemFactory;
    /// <summary>
    /// Holds only the buttons whose object names match a UserInfoButton. UpdateButtons and
    /// UpdateLocalization work through this map, so a button outside it gets neither state nor text
    /// from them.
    /// </summary>
    private readonly Dictionary<UserInfoButton, UIButtonAdv> _buttons = [];
    private readonly ArmorPlayerIcon _playerIcon;
    private readonly IUserStatsItemsList _statsList;
    private readonly FittedHeight _height;
    /// <summary>
    /// Set by Initialize and read at the moment of the click, so the copy handler attached once in
    /// the constructor copies the id of the player now shown.
    /// </summary>
    private long _accountId;

    public UserInfoView(UserInfoWindowTemplate template, IUserInfoController controller, IMaterialResources materialResources,
        ILocalizationService localizationService, IPoolableFactory<IClanRoleDropDownItem> dropDownItemFactory, ArmorPlayerIcon playerIcon,
        IUserStatsListItemFactory statsListItemFactory, ITestableSceneObjectEventService eventService)
        : base(template, localizationService)
    {
        (_dropDownItemFactory, _playerIcon) = (dropDownItemFactory, playerIcon);
        _height = new FittedHeight(template.Panel);
        _statsList = new UserStatsItemsList(template, statsListItemFactory, eventService);
        playerIcon.SetParent(template.PlayerIcon);
        playerIcon.SetLocalPosition(Vector3.Zero);
        playerIcon.SetLocalScale(1);
        playerIcon.SetMaterialResources(materialResources);
        _clanRoleDropDown = new ColorDropDown<ClanRole>(template.ClanDropDown);
        _clanRoleDropDown.Clicked += role =>
        {
            // Closed here before the controller hears of the choice, so the controller needn't
            // deal with the list.
            _clanRoleDropDown.Close();
            controller.OnClanRoleDropDownClicked(role);
        };
        foreach (var button in template.ButtonsGrid.SceneObject.GetComponentsInChildren<UIButtonAdv>(true))
        {
            // The object's name must equal a member of UserInfoButton, including case. Buttons
            // with other names are skipped and get no handler here.
            if (!Enum.TryParse<UserInfoButton>(button.SceneObject.Name, out var flag))
                continue;
            _buttons[flag] = button;
            // The roles open below their own button.
            if (flag != UserInfoButton.ChangeClanRole)
                button.Clicked += () => controller.OnButtonClicked(flag);
        }

        // Sends the same flag as a grid button named Close would, so the controller has one way of
        // closing to handle.
        template.BackButton.Clicked += () => controller.OnButtonClicked(UserInfoButton.Close);
        template.CopyIdToClipboard.Clicked += () => _accountId.ToString(CultureInfo.InvariantCulture).CopyToClipboard();
    }

    /// <summary>
    /// Can be called again for another player: the texts are overwritten and the role items are
    /// taken back and made anew.
    /// </summary>
    public void Initialize(UserInfoWindowModel model, UserInfoButton activeButtons, Texture? skin)
    {
        _accountId = model.Id;
        Template.HeaderLabel.Text = model.Name;
        // The tag "ABC" and the name "Max" give "[ABC] Max"; a null or empty tag leaves the name
        // alone. The header above shows the name without the tag in both cases.
        Template.PlayerNameLabel.Text = string.IsNullOrEmpty(model.ClanInfo.Tag) ? model.Name : $"[{model.ClanInfo.Tag}] {model.Name}";
        Template.PlayerNameLabel.Color = model.FriendshipStatus == FriendshipStatus.Approved ? FriendColor : Color.White;
        // The role's enum name is the key in the "Clans" texts, so a new role needs a text under
        // that same name.
        Template.UserDescriptionLabel.Text = model.ClanRole == ClanRole.None
            ? LangResources.Clans.NotMemberOfClanLabel
            : $"{LangResources.Clans.RoleLabel}: {LangResources.Get($"{model.ClanRole}", "Clans")}";
        _playerIcon.InitPreview(skin, model.Armor, model.SelectedItem);
        // Returns the items made for the previous player before three new ones are taken below.
        _dropDownItemFactory.PutAll();
        // The collection expression runs the whole Select before the drop-down's Initialize is
        // entered, so ItemsTransform must be usable by then. ClanRole.None isn't offered, so for a
        // player without a clan no item is selected.
        _clanRoleDropDown.Initialize([.. new[] { ClanRole.Soldier, ClanRole.Officer, ClanRole.Leader }.Select(IDropDownItem<ClanRole> (role) =>
        {
            var item = _dropDownItemFactory.Create();
            item.Initialize(_clanRoleDropDown.ItemsTransform, role, LangResources.Get($"{role}", "Clans"));
            item.Selected = role == model.ClanRole;
            return item;
        })], DropDownPosition.Above);
        UpdateButtons(activeButtons);
        Template.StatsHeaderLabel.Text = LangResources.Clans.StatsTab;
        Invalidate();
    }

    /// <summary>
    /// Initialize calls this, and it can also be called alone when only the allowed actions change.
    /// </summary>
    public void UpdateButtons(UserInfoButton activeButtons)
    {
        foreach (var (flag, button) in _buttons)
            button.Enabled = activeButtons.HasFlag(flag);
        // Comes after the buttons are switched, so that the grid is laid out for those now
        // enabled.
        Template.ButtonsGrid.Reposition();
        var grid = Template.ButtonsGrid;
        // With 4 per line there are 3 * 4 = 12 places; 6 enabled buttons leave 6 empty. Math.Max
        // keeps the count from going negative when more buttons are enabled than there are places.
        var emptyPlaces = Math.Max(0, ButtonLines * grid.MaxPerLine - _buttons.Values.Count(static button => button.Enabled));
        // Whole rows only: 6 empty places at 4 per line are 1 row, so one cell height is spared.
        // MaxPerLine must be above 0, as it is the divisor.
        _height.Spare(emptyPlaces / grid.MaxPerLine * grid.CellHeight);
    }

    /// <summary>
    /// Null means no logo: the picture is hidden, and the name and description are centred over the
    /// space it would take.
    /// </summary>
    public void SetClanLogo(Texture? texture)
    {
        Template.ClanLogoTexture.SceneObject.SetActive(texture != null);
        Template.ClanLogoTexture.MainTexture = texture;
        // Measured from the statistics header, which this method doesn't move, so repeated calls
        // don't add up. With the header at 20 and a logo 64 wide the labels start at 84, and
        // without a logo at 20.
        var left = Template.StatsHeaderLabel.LeftAnchor.Absolute + (texture != null ? Template.ClanLogoTexture.Width : 0);
        foreach (var label in new[] { Template.PlayerNameLabel, Template.UserDescriptionLabel })
        {
            label.LeftAnchor.Absolute = left;
            label.Alignment = texture != null ? TextAlignment.Left : TextAlignment.Center;
            label.ResetAndUpdateAnchors();
        }
    }

    public void SetStatsModel(IUserStatsListViewModel model) => _statsList.SetModel(model, true);

    public void EnableDeviceIDCopy(bool isPrivileged) => Template.CopyIdToClipboard.Enabled = isPrivileged;

    protected override void OnVisible()
    {
        base.OnVisible();
        _playerIcon.SetAnimationState(true);
    }

    protected override void OnHidden()
    {
        // Closed along with the card, so that the role list isn't left open for the next time the
        // card is shown.
        _clanRoleDropDown.Close();
        base.OnHidden();
    }

    protected override void UpdateLocalization()
    {
        base.UpdateLocalization();
        foreach (var (flag, button) in _buttons)
        {
            // Each flag that has a button needs an arm here. A new member of UserInfoButton
            // without one throws as soon as a button in the template bears its name.
            button.Text = flag switch
            {
                UserInfoButton.Close => LangResources.Windows.Back,
                UserInfoButton.AddToFriends => LangResources.Friendship.AddToFriends,
                UserInfoButton.ReviewFriendshipRequest => LangResources.Friendship.Request,
                UserInfoButton.ChangeClanRole => LangResources.Clans.RoleButton,
                UserInfoButton.TradeInvitation => LangResources.Friendship.Trade,
                UserInfoButton.PrivateChat => LangResources.Friendship.PrivateChat,
                UserInfoButton.Teleport => LangResources.Common.Teleport,
                UserInfoButton.Mute => LangResources.Friendship.Mute,
                UserInfoButton.Unmute => LangResources.Friendship.Unmute,
                UserInfoButton.InviteToClan => LangResources.Clans.InviteToClanButton,
                UserInfoButton.ClanKick => LangResources.Clans.KickButton,
                UserInfoButton.LeaveClan => LangResources.Clans.LeaveClanButton,
                UserInfoButton.Report => LangResources.Messages.Report,
                _ => throw new ArgumentOutOfRangeException($"{flag}"),
            };
        }
    }
}
