/*
 * Lists clans in one of two modes kept in _shownOnlyInvitedClans: all clans, which are requested
 * through the service, or the player's invitations, which the service already holds. Requested
 * lists come back by ClanListUpdatedSignal, and ShowList drops those of the other mode, so the
 * mode must be set before a list is asked for or shown. The filters and the search text live in
 * the model, and changing them by hand starts a new search among all clans. Clicking a clan
 * selects it and opens its info window.
 */
using Voxmoor.Model.Options;
using Voxmoor.Model.View.Clans;
using Voxmoor.Protocol;
using Voxmoor.Service.Clans;
using Voxmoor.Service.Network;
using Voxmoor.Signals.Account.Model;
using Voxmoor.Signals.Clan.Model;
using Voxmoor.Signals.Clan.Navigation;
using Voxmoor.View.Clans;

namespace Voxmoor.Controller.Clans;

public interface IClansRatingController
{
    void ShowAsClanRating();

    void ShowAsReceivedInvites();
}

/// <summary>The window of those who have no clan yet: all clans, or those that invited the player.</summary>
public sealed class ClansRatingController(
    IClansService clansService, IClansRatingWindowItemsListViewModel model, IAccount account, IRedDotNotificationService redDotNotificationService,
    IProcessActionService processActionService, IClanInfoController clanInfoController, CreateClanController createClanController)
    : ViewController<IClansRatingView>, IClansRatingController
{
    private const int LockMs = 500;

    /// <summary>
    /// The account's clan id as last seen here. UpdateButtons compares it to notice that the player
    /// has joined or left a clan, and then repeats the current search.
    /// </summary>
    private long? _clanId;
    private bool _shownOnlyInvitedClans;
    /// <summary>
    /// LockFilters calls that are still waiting; the widgets are activated again only when this
    /// falls to 0.
    /// </summary>
    private int _locks;

    public void ShowAsClanRating()
    {
        if (IsShown)
            return;
        model.SearchClanNameText = "";
        View.Initialize();
        _shownOnlyInvitedClans = false;
        // Noted now so that UpdateButtons, which runs when the window becomes visible, sees no
        // change and doesn't ask for the clans a second time.
        _clanId = account.ClanId;
        Deselect();
        LockFilters();
        clansService.RequestAllClansList();
        ShowView();
        View.SetSearchInputFromViewModel();
    }

    public void ShowAsReceivedInvites()
    {
        if (IsShown)
            return;
        model.ResetFilters();
        model.SearchClanNameText = "";
        _shownOnlyInvitedClans = true;
        View.ClearClansList();
        // The invitations are at hand, so the list is filled before the window opens and no
        // request is made.
        ShowList(clansService.ClanInvitations, true);
        LockFilters();
        ShowView();
        View.SetSearchInputFromViewModel();
    }

    protected override void Init(IClansRatingView view)
    {
        base.Init(view);
        view.SetModel(model);
        view.BecameVisible += UpdateButtons;
        view.ClanClicked += clan =>
        {
            Select(clan);
            clanInfoController.Show(clan, _shownOnlyInvitedClans);
        };
        view.CreateClanButtonClicked += createClanController.ShowView;
        view.LanguageFilterSelected += code =>
        {
            view.SelectLanguageFilter(code);
            model.ClanLanguageCode = code;
            Search();
        };
        view.ReceivedInvitationsButtonClicked += SwitchMode;
        view.SearchInputSubmit += OnSearchSubmitted;
        // Only a click that changes the filter passes: showsAll true while ShowAvailableOnly is
        // true turns the filter off, but showsAll true while it is already false returns early
        // without a search.
        view.ShowAllAvailableFilterClicked += showsAll =>
        {
            if (model.ShowAvailableOnly != showsAll)
                return;
            model.ShowAvailableOnly = !showsAll;
            Search();
        };
    }

    protected override void InitSignals()
    {
        base.InitSignals();
        // Not limited to a shown window, because ShowAsClanRating sends its request before
        // ShowView and the answer must not be lost. The view has to exist, though, since ShowList
        // writes to it.
        Subscribe<ClanListUpdatedSignal>(signal =>
        {
            if (IsViewInitialized())
                ShowList(signal.Clans, signal.InvitedOnly);
        });
        Subscribe<ShowClansRatingSignal>(_ => ShowAsClanRating());
        Subscribe<ShowClanViewSignal>(_ =>
        {
            if (account.ClanId == null)
                ShowAsClanRating();
        });
        SubscribeWhenShown<AccountUpdatedSignal>(_ =>
        {
            UpdateButtons();
            View.Refresh(true);
        });
        SubscribeWhenShown<MyClanUpdatedSignal>(_ => UpdateButtons());
        // After a failed request the list is emptied rather than left with former results. Passed
        // as not invited-only, the empty list can't wipe the invitations.
        SubscribeToActionFailed(MessageType.ListClansAction, _ => ShowList(new Dictionary<long, pClan>(), false), true);
    }

    private void ShowList(IDictionary<long, pClan> clans, bool invitedOnly)
    {
        // An answer may come after the mode was switched: all clans arriving while the invitations
        // are shown would otherwise replace them.
        if (invitedOnly != _shownOnlyInvitedClans)
            return;
        View.SetInvitationsButtonSelected(invitedOnly);
        model.Initialize(clans);
        View.Refresh(true);
    }

    private void Select(pClan clan)
    {
        model.SelectedClan = clan;
        View.Refresh(false);
    }

    private void Deselect()
    {
        model.SelectedClan = null;
        View.Refresh(true);
        model.ResetFilters();
    }

    private void SwitchMode(bool invitedOnly)
    {
        _shownOnlyInvitedClans = invitedOnly;
        View.SetInvitationsButtonSelected(invitedOnly);
        Deselect();
        // The filters were reset: let them look like it.
        View.Initialize();
        View.SelectLanguageFilter(null);
        model.SearchClanNameText = "";
        if (invitedOnly)
            ShowList(clansService.ClanInvitations, true);
        else
            clansService.RequestAllClansList();
        UpdateBadge();
    }

    private void OnSearchSubmitted(string text)
    {
        if (text != model.SearchClanNameText)
        {
            model.SearchClanNameText = text;
            Search();
            return;
        }

        // Repeating a search selects the next clan that matches.
        var next = model.SelectedClan is { } selected ? model.GetItemIndexById(selected.Id) + 1 : 0;
        // With the clan at index 2 selected, next is 3; with none selected it is 0. After the last
        // item next equals Count, and the selection stays where it is.
        if (next < model.Items.Count)
            Select((pClan)model.Items[next].Second);
        LockFilters();
    }

    private void Search()
    {
        // What is searched for are all clans; their list would never show among invitations.
        _shownOnlyInvitedClans = false;
        View.SetInvitationsButtonSelected(false);
        View.ClearClansList();
        RequestClans();
        LockFilters();
    }

    private void RequestClans() => clansService.SearchClans(model.SearchClanNameText ?? "", model.ShowAvailableOnly, model.ClanLanguageCode);

    private void UpdateButtons()
    {
        var isFree = account.ClanId == null;
        // Can only turn the invitations mode off: a player who has joined a clan loses it, one
        // without a clan keeps whichever mode is set.
        _shownOnlyInvitedClans &= isFree;
        View.SetCreateClanButtonActive(isFree);
        View.SetReceivedInvitationsButtonActive(isFree);
        View.SetInvitationsButtonSelected(_shownOnlyInvitedClans);
        UpdateBadge();
        if (_clanId != account.ClanId)
        {
            // The list may lack the player's new clan.
            _clanId = account.ClanId;
            RequestClans();
        }
    }

    /// <summary>
    /// Left off offline, and in the invitations mode, whose list already shows what the badge would
    /// point to.
    /// </summary>
    private void UpdateBadge() => View.SetInvitationNotificationActive(
        processActionService.IsOnline && !_shownOnlyInvitedClans && IsShown && redDotNotificationService.HasClanInvitationsNotification());

    /// <summary>
    /// Each call holds the widgets for LockMs, and the last one to end frees them. With two calls
    /// 200 ms apart, _locks rises to 2, falls to 1 at about 500 ms and reaches 0 at about 700 ms,
    /// when the widgets are activated. The view may be gone by then, hence the second condition.
    /// </summary>
    private async void LockFilters()
    {
        _locks++;
        View.SetWidgetsActive(false);
        await Task.Delay(LockMs);
        if (--_locks == 0 && IsViewInitialized())
            View.SetWidgetsActive(true);
    }
}
