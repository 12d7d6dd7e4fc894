/*
 * Runs the window of player-made rooms page by page. Whatever opens or changes a page ends in
 * ShowViewAndRequestRooms(State), which remembers the page, empties all lists and asks the server
 * for the new ones. The answers arrive later as events and fill the list models, one for each
 * filter. Between request and answer the fields carry the context: the present page, the kind of
 * game, the room to mark and the room waiting for a purchased place. Server events are subscribed
 * in the constructor and left in Release, while view events are attached in Init.
 */
using Testables.Interface;
using Voxmoor.Controller.Shared.Spinner;
using Voxmoor.Model.Core;
using Voxmoor.Model.Core.Sales;
using Voxmoor.Model.Options;
using Voxmoor.Model.Persistence;
using Voxmoor.Model.View.OwnedRooms;
using Voxmoor.Protocol;
using Voxmoor.Scripts.Enums.View;
using Voxmoor.Service;
using Voxmoor.Service.Configuration;
using Voxmoor.Service.Network;
using Voxmoor.Service.Options;
using Voxmoor.Service.Tools;
using Voxmoor.Signals.Account.Model;
using Voxmoor.Signals.Sales.Model;
using Voxmoor.Signals.Sales.Navigation;
using Voxmoor.View.Factory;
using Voxmoor.View.OwnedRooms;
using Voxmoor.View.OwnedRooms.List;

namespace Voxmoor.Controller.OwnedRooms;

using State = OwnedRoomWindowState;

/// <summary>
/// Players' rooms: asks the server for those of the present page and shows what it answers. It changes no room by itself. What
/// the player does with rooms lies in OwnedRoomsController.Actions.cs, what the server says in OwnedRoomsController.Answers.cs.
/// </summary>
public sealed partial class OwnedRoomsController : ViewController<IOwnedRoomsView>, IOwnedRoomsController
{
    private const int CancelDelay = 3;

    private readonly IAccount _account;
    private readonly IOptionsService _optionsService;
    private readonly IGameConfigurationService _gameConfigurationService;
    /// <summary>
    /// Holds a model for every value of the filter enum, so lookups by filter need no check. The
    /// models are made once and only their items change.
    /// </summary>
    private readonly Dictionary<OwnedRoomsFilter, IOwnedRoomsItemsListViewModel> _ownedRoomListModels;
    private readonly IProcessEventService _processEventService;
    private readonly IProcessActionService _processActionService;
    private readonly ISpinnerController _spinnerController;
    private readonly IToolsService _toolsService;
    private readonly IPoolableFactory<ITemplateListItem> _templateListItemFactory;
    /// <summary>
    /// Set when the Survival or Creative page is requested and read when its lists arrive.
    /// </summary>
    private pGameMode _currentGameTypeFilter;
    /// <summary>
    /// The page requested last, which is asked for again when the window is reopened without naming
    /// one.
    /// </summary>
    private State _currentState;
    private bool _isEditing;
    /// <summary>
    /// The list the last click on a room came from; it decides what is reloaded after an edit or a
    /// deletion.
    /// </summary>
    private OwnedRoomsFilter _itemActionSource;
    /// <summary>
    /// Not null only while a room waits for the place being bought for it. Clearing it calls off
    /// the creation.
    /// </summary>
    private pRoom? _creatingRoom;
    /// <summary>
    /// Also chooses the first page in ShowView; cleared once a list of own or friends' rooms has
    /// been built.
    /// </summary>
    private long? _roomIdForHighlight;
    /// <summary>
    /// Kept because the input loses its text when its page is left, while a search must be
    /// repeatable after an edit or a deletion.
    /// </summary>
    private string _lastSearch = "";

    public OwnedRoomsController(
        IProcessEventService processEventService, IProcessActionService processActionService, IToolsService toolsService,
        IGenericFactory<IOwnedRoomsItemsListViewModel> modelFactory, IPoolableFactory<ITemplateListItem> templateListItemFactory,
        IAccount account, ISpinnerController spinnerController, IOptionsService optionsService, IGameConfigurationService gameConfigurationService)
    {
        (_processEventService, _processActionService, _toolsService) = (processEventService, processActionService, toolsService);
        (_templateListItemFactory, _account, _spinnerController) = (templateListItemFactory, account, spinnerController);
        (_optionsService, _gameConfigurationService) = (optionsService, gameConfigurationService);
        _ownedRoomListModels = Enum.GetValues<OwnedRoomsFilter>().ToDictionary(static filter => filter, _ => modelFactory.Create());
        // Each subscription here has its counterpart in Release; add and remove them in pairs, or
        // a released controller goes on handling answers.
        _processEventService.RoomList += ProcessEventServiceOnRoomList;
        _processEventService.RoomCreated += ProcessEventServiceOnRoomCreated;
        _processEventService.FoundRooms += ProcessEventServiceOnFoundRooms;
        _processEventService.ActionFailed += ProcessEventServiceOnActionFailed;
        _processEventService.ActionSucceeded += ProcessEventServiceOnActionSucceeded;
    }

    public override Enum LoggerGroup => LogGroup.OwnedRoom;

    private static IFriends Friends => SharedLoggedInContext.Instance.Friends;

    /// <summary>
    /// Read anew at each use, and null as long as there is no shop, so callers must be ready for
    /// that.
    /// </summary>
    private static IServicesShop? Services => SharedLoggedInContext.Instance.ServicesShop;

    public void SetRoomIdToHighlightInOwnMaps(long roomId) => _roomIdForHighlight = roomId;

    public override void ShowView()
    {
        // A room left waiting from an earlier opening must not be created by some later account
        // update.
        _creatingRoom = null;
        base.ShowView();
        _currentState = _roomIdForHighlight != null ? State.OwnMaps : State.Survival;
        SetState(_currentState);
    }

    public void ShowView(State state)
    {
        base.ShowView();
        _currentState = state;
        SetState(state);
    }

    /// <summary>
    /// Sends no request: that would empty the lists first. The rooms already loaded only get their
    /// likes read again from the stored ratings.
    /// </summary>
    public void ShowLastStateAndRefreshLikes()
    {
        var rated = Prefs.RatedRoomsIdsDict;
        // A model has no rooms between a request and its answer.
        foreach (var room in _ownedRoomListModels.Values.SelectMany(static model => model.Rooms ?? []))
            room.IsLiked = LikeOf(rated, room.PRoom.Id);
        View.RefreshLists();
        base.ShowView();
    }

    public void ShowViewAndRequestRooms()
    {
        base.ShowView();
        // Calls the private overload, which asks for the same page again.
        ShowViewAndRequestRooms(_currentState);
    }

    public override IList<IReleasable> Release()
    {
        _processEventService.RoomList -= ProcessEventServiceOnRoomList;
        _processEventService.RoomCreated -= ProcessEventServiceOnRoomCreated;
        _processEventService.FoundRooms -= ProcessEventServiceOnFoundRooms;
        _processEventService.ActionFailed -= ProcessEventServiceOnActionFailed;
        _processEventService.ActionSucceeded -= ProcessEventServiceOnActionSucceeded;
        return base.Release();
    }

    protected override void Init(IOwnedRoomsView view)
    {
        base.Init(view);
        view.StateSet += ShowViewAndRequestRooms;
        view.ItemClicked += ViewOnItemClicked;
        view.OwnMapsPartialWidget.ActionButtonClicked += StartCreating;
        view.FindRoomsPartialWidget.ActionButtonClicked += Search;
        view.CreateOwnedRoomPartialWidget.Saved += Save;
        view.ListLabelClicked += Reverse;
        var form = view.CreateOwnedRoomPartialWidget;
        form.SetUseTemplateNameAsDefault(_gameConfigurationService.Configuration.GlobalSettings.OwnedRoomsTemplateNameAsDefault.Value);
        // The form gets one pooled item for each template, read once when the view is set up.
        foreach (var template in _toolsService.SetupProtocolSettings.MapTemplateIds)
            form.SetTemplateItem(template, _templateListItemFactory.Create());
        view.SetSeasonalResourcesName(_gameConfigurationService.Configuration.SeasonalResourcesName ?? "");
    }

    protected override void InitSignals()
    {
        base.InitSignals();
        // Without a place the waiting room can't be made, so it is forgotten and the player can go
        // on.
        SubscribeWhenShown<OwnedRoomSlotPurchaseFailedSignal>(_ =>
        {
            CloseSpinner();
            _creatingRoom = null;
        });
        SubscribeWhenShown<ShopsUpdatedSignal>(_ =>
        {
            // Prices matter only while the form is open; it gets a fresh one whenever it is
            // opened.
            if (View.CreateOwnedRoomPartialWidget.IsShown && Services != null)
                ShowPrice();
        });
        // The purchase has no success signal here: it shows as an account whose limit is no longer
        // reached, which FinishPurchase checks.
        SubscribeWhenShown<AccountUpdatedSignal>(_ => FinishPurchase());
    }

    private void SetState(State state)
    {
        // The view changes its page first, so that the request below finds it there, for example
        // when it reads the search input.
        View.SetState(state);
        ShowViewAndRequestRooms(state);
    }

    private void ShowViewAndRequestRooms(State state)
    {
        Log.Info(() => $"RequestRooms: {state}");
        // Stored before the login check, so a page chosen too early is still the one asked for
        // next time.
        _currentState = state;
        UpdateOwnedRoomsCount();
        // Nothing can be requested yet, so only the spinner is shown and the lists stay as they
        // are.
        if (!_account.IsLoggedIn)
        {
            ShowSpinner();
            return;
        }

        // What the last page showed isn't the answer to this one.
        foreach (var (filter, model) in _ownedRoomListModels)
            model.SetItems(null, filter);
        switch (state)
        {
            case State.Creative or State.Survival:
                // Set before the requests, as their answers are filtered by it.
                _currentGameTypeFilter = state == State.Creative ? pGameMode.Creative : pGameMode.Survival;
                _processActionService.ListRoomsRequestAction(pRoomListType.RoomsByLikes);
                _processActionService.ListRoomsRequestAction(pRoomListType.RoomsByOnline);
                _processActionService.ListRoomsRequestAction(pRoomListType.HotRooms);
                break;
            case State.OwnMaps:
                _processActionService.ListRoomsRequestAction(pRoomListType.UserRooms);
                View.ShowOwnMapsPartial();
                break;
            case State.FriendsRooms:
                _processActionService.ListRoomsRequestAction(pRoomListType.FriendsRooms);
                View.ShowFriendsRoomsPartial();
                break;
            case State.Find:
                RequestFound();
                break;
            case State.RecentRooms:
                // With no remembered ids there is nothing to ask the server for.
                if (Prefs.RecentRoomIdsList is not { Count: > 0 } recent)
                    break;
                _processActionService.ListRoomsRequestAction(pRoomListType.RoomsByIds, recent);
                View.ShowRecentRoomsPartial();
                break;
            default:
                Log.Error("ShowViewAndRequestRooms", new ArgumentOutOfRangeException(nameof(state), state, null));
                break;
        }
    }

    private void RequestFound()
    {
        // Read before the page is shown and written back after it, so the text survives the change
        // of page.
        var text = View.FindRoomsPartialWidget.InputValue;
        View.ShowFindRoomsPartial();
        if (text.Length == 0)
        {
            // The list was emptied just before, so an empty input shows no rooms and sends no
            // request.
            SetListsContent(OwnedRoomsFilter.Found);
            return;
        }

        View.FindRoomsPartialWidget.InputValue = text;
        Search();
    }

    private void UpdateOwnedRoomsCount() => View.UpdateOwnMapsTabLabel(_account.OwnedRoomsCount, _account.MaxOwnedRoomsCount);

    private void ShowSpinner(MessageType? request = null) =>
        _spinnerController.Show(WaitingType.None, CancelDelay, SpinnerPriority.None, request);

    private void CloseSpinner() => _spinnerController.Close(SpinnerPriority.None);

    /// <summary>
    /// Three outcomes: true for a like, false for a rating that isn't one, and null for a room the
    /// player hasn't rated.
    /// </summary>
    private static bool? LikeOf(IndexedDictionary<long, bool> rated, long id) => rated.TryGetValue(id, out var isLiked) ? isLiked : null;
}
