/*
 * Lets the player mark friends and found users and sends the marked ones to the controller as
 * invitations. Two foldable groups share one table, and each rebuilds its rows from its own source
 * when Update is called. Signals and each showing trigger these updates, and OnListUpdated then
 * lays out the table and counts again. UpdateClanInfo compares the marks with the room left in the
 * clan.
 */
using GameEngine.Scene;
using GameEngine.Ui.Layout;
using Testables.Interface;
using Voxmoor.Model.Core;
using Voxmoor.Module.Clan.View;
using Voxmoor.Module.Friendship.View;
using Voxmoor.Service.Clans;
using Voxmoor.Service.Localization;
using Voxmoor.Signals.Clan.Model;
using Voxmoor.Signals.Friendship.Model;
using Voxmoor.Tools.UiExtensions;
using Voxmoor.View.Ui;

namespace Voxmoor.View.Clans;

public interface IInviteToClanDialog : IView
{
    /// <summary>
    /// The callback takes back the mark just made; it runs only if that mark exceeds the clan's
    /// room.
    /// </summary>
    void ProcessSelectionUser(Action uncheckUser);
}

/// <summary>A group of players with marks.</summary>
public sealed class InviteUserToClanWidget(
    Table table, IGenericFactory<InviteToClanListItemView> itemFactory, UIButtonAdv toggleButton, SceneObject footer, Func<IEnumerable<User>> model,
    string group,
    Action onUpdated) : FoldableWidget<User, InviteToClanListItemView>(
    table, itemFactory, toggleButton, toggleButton.SceneObject, footer, model, static user => user.Id, user => FriendRowNames.Of(group, user), onUpdated)
{
    /// <summary>
    /// Reads the marks from the rows each time it's enumerated, so nothing has to be kept in step
    /// with them.
    /// </summary>
    public IEnumerable<long> Selected => Items().Where(static row => row.IsSelected()).Select(static row => row.Model!.Id);
}

/// <summary>Invites friends and others to the player's clan, as long as there is room.</summary>
public sealed class InviteToClanDialog : Dialog<InviteToClanTemplate>, IInviteToClanDialog
{
    private readonly IClansService _clansService;
    private readonly InviteUserToClanWidget _friendsWidget;
    private readonly InviteUserToClanWidget _searchWidget;

    public InviteToClanDialog(
        InviteToClanTemplate template, IFriends friends, IInviteToClanController controller, ILocalizationService localizationService,
        IGenericFactory<InviteToClanListItemView> itemFactory, IClansService clansService) : base(template, localizationService)
    {
        _clansService = clansService;
        // The source is a function, so each Update asks again and drops friends who have joined a
        // clan since.
        _friendsWidget = new InviteUserToClanWidget(
            template.FriendList, itemFactory, template.FriendsToggleButton, template.FriendsFooter,
            () => friends.Approved().Select(static friend => friend.User).Where(static user => !user.HasClan), "31", OnListUpdated);
        _searchWidget = new InviteUserToClanWidget(
            template.FriendList, itemFactory, template.SearchToggleButton, template.SearchFooter, friends.SearchResults, "01", OnListUpdated);
        // The marks are collected at the click, not when the handler is added.
        template.SendButton.Clicked += () => controller.OnInviteButtonClicked(Selected());
        template.SearchInput.CharacterLimit = friends.MaxNicknameLength;
        template.SearchInput.SubmitHandlers.Add(() => controller.OnFindUsersClicked(template.SearchInput.Value));
        template.CloseButton.Clicked += OnEscapePressed;
        AlternativeDesign.UpdateSpritesAndLabelColors(template.Transform, template.WindowLabel);
    }

    public void ProcessSelectionUser(Action uncheckUser) => UpdateClanInfo(uncheckUser);

    protected override void InitSignals()
    {
        base.InitSignals();
        Subscribe<FindUsersResultUpdated>(_ => _searchWidget.Update(), true);
        Subscribe<FriendListUpdatedSignal>(_ => UpdateLists(), true);
        Subscribe<FriendUpdatedSignal>(_ => _searchWidget.Update(), true);
        Subscribe<MyClanUpdatedSignal>(_ => UpdateClanInfo(null), true);
    }

    protected override void OnVisible()
    {
        base.OnVisible();
        UpdateLists();
        Template.ScrollView.ResetUpdateDelayed(2, true);
    }

    protected override void OnHidden()
    {
        Template.SearchInput.ClearInput();
        // Submitting after the clearing passes the emptied text to the controller as a search; the
        // other way round, the old text would be searched again.
        Template.SearchInput.SubmitInput();
        base.OnHidden();
    }

    /// <summary>
    /// A set of ids, so a player marked in both groups is counted and invited once.
    /// </summary>
    private HashSet<long> Selected() => [.. _friendsWidget.Selected, .. _searchWidget.Selected];

    private void UpdateLists()
    {
        _friendsWidget.Update();
        _searchWidget.Update();
    }

    private void OnListUpdated()
    {
        Template.FriendList.Reposition();
        // New rows have no marks.
        UpdateClanInfo(null);
        Invalidate();
    }

    private void UpdateClanInfo(Action? uncheckUser)
    {
        var clan = _clansService.MyClanInfo;
        var color = "FFFFFF";
        // With room for 50 and 48 members, two marks make 50 and pass. A third makes 51, so the
        // callback runs and the label turns red. Without a callback, as after a signal, the marks
        // stay and the label reads 51/50.
        if (clan.MaxSize < clan.Size + Selected().Count)
        {
            uncheckUser?.Invoke();
            color = "FF0000";
        }

        // Counts again, because the callback may have removed a mark: the example then shows
        // 50/50, still in red as a hint that the clan is full.
        Template.ClanSizeLabel.Text = $"[b][{color}]{clan.Size + Selected().Count}[-][/b]/{clan.MaxSize}";
    }
}
