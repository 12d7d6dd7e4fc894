/*
 * Drives the list of players, which opens with those known to the entity service and asks the
 * server for others when its end is reached. RequestFarPlayers sends the request, and either
 * OnPlayerList or the handler for the failed action ends the waiting. Two flags steer this:
 * _farPlayersRequesting blocks a second request while one is under way, and _farPlayersRequested
 * decides whether the button asks the server again or just shows the model again. CloseView resets
 * both, so the next opening starts afresh.
 */
using Voxmoor.Controller;
using Voxmoor.Model.Map.Item;
using Voxmoor.Model.Network.Multiplayer;
using Voxmoor.Model.Options;
using Voxmoor.Model.View.Game.Windows.ListWindows.PlayersListWindow;
using Voxmoor.Protocol;
using Voxmoor.Service;
using Voxmoor.Service.EntityViewManager;
using Voxmoor.Service.Network;
using Voxmoor.Signals.Account.Model;
using Voxmoor.Signals.Friendship.Navigation;
using Voxmoor.Signals.Map.Navigation;
using Voxmoor.Signals.Map.PlayerList;

namespace Voxmoor.Module.Map.PlayersList;

public sealed class PlayersListViewController : ViewController<IPlayersListView>
{
    private readonly IAccount _account;
    private readonly IProcessEventService _processEventService;
    private readonly IProcessActionService _processActionService;
    private readonly IItemStackFactory _itemStackFactory;
    private readonly PlayersListWindowViewModel _viewModel;
    /// <summary>
    /// Set when an answer has arrived, not when the request is sent.
    /// </summary>
    private bool _farPlayersRequested;
    private bool _farPlayersRequesting;

    public PlayersListViewController(IEntityViewService entityViewService, IAccount account, IProcessEventService processEventService,
        IProcessActionService processActionService, IItemStackFactory itemStackFactory)
    {
        (_account, _processEventService, _processActionService, _itemStackFactory) = (account, processEventService, processActionService, itemStackFactory);
        _viewModel = new PlayersListWindowViewModel(entityViewService.Enemies);
        InitializeModel();
        // Stays subscribed while the list is closed, so OnPlayerList has to check whether there is
        // a view. Dispose takes the handler off again.
        processEventService.PlayerListEvent += OnPlayerList;
    }

    public override void ShowView()
    {
        base.ShowView();
        // Account updates are followed only while the list is shown, so name and skin are read
        // again at each opening.
        InitializeModel();
        View.Refresh();
    }

    public override void CloseView()
    {
        (_farPlayersRequested, _farPlayersRequesting) = (false, false);
        base.CloseView();
        _viewModel.UpdateModel(null);
        // Closing may happen before a view was made, and then there is no label to reset.
        if (IsViewInitialized())
            View.ResetLabelTextToPlayersNear();
    }

    public override void Dispose()
    {
        base.Dispose();
        _processEventService.PlayerListEvent -= OnPlayerList;
    }

    protected override void Init(IPlayersListView view)
    {
        base.Init(view);
        view.ActionButtonClicked += Refresh;
        view.ItemClicked += player => Publish(new ShowPlayerInfoSignal(player, UserInfoShowSource.PlayersListWindow, CloseView));
        view.GoToFriendsClicked += () =>
        {
            // The base method leaves the flags and the loaded players alone, unlike the CloseView
            // of this class.
            base.CloseView();
            Publish(new ShowFriendsViewSignal());
        };
        view.ListEndReached += () =>
        {
            if (_farPlayersRequested)
                view.ResetLabelTextToPlayersAll();
            else
                RequestFarPlayers();
        };
    }

    protected override void InitSignals()
    {
        base.InitSignals();
        Subscribe<ShowPlayersListViewSignal>(signal =>
        {
            ShowView();
            View.Initialize(_viewModel, signal.Reset);
        });
        SubscribeWhenShown<AccountUpdatedSignal>(_ =>
        {
            InitializeModel();
            View.Refresh();
        });
        SubscribeToActionFailed(MessageType.ListPlayersAction, _ =>
        {
            // Without this, RequestFarPlayers would return at once from now on; reaching the end
            // of the list can now try again.
            _farPlayersRequesting = false;
            View.SetSpinnerState(false);
        }, true);
    }

    protected override void OnEscapePressed() => CloseView();

    private void InitializeModel() => _viewModel.InitializeModel(_account.Id, _account.PlayerName, _account.SkinId);

    private void Refresh()
    {
        if (_farPlayersRequested)
            RequestFarPlayers();
        else if (!_farPlayersRequesting)
            View.Initialize(_viewModel, false);
    }

    private void RequestFarPlayers()
    {
        if (_farPlayersRequesting)
            return;
        // Set before the action is sent, so an answer or a failure that comes at once finds the
        // flag set and clears it.
        _farPlayersRequesting = true;
        View.SetSpinnerState(true);
        _processActionService.ListPlayersAction();
    }

    private void OnPlayerList(IReadOnlyList<pPlayer> players)
    {
        var friends = SharedLoggedInContext.Instance.Friends;
        // Set before the view is filled: if that raises ListEndReached, the handler only changes
        // the label text and sends no request.
        _farPlayersRequested = true;
        // A new answer takes the place of the one before.
        _viewModel.UpdateModel(null);
        _viewModel.UpdateModel([.. players.Select(player => new EnemyInfo(player, _itemStackFactory, friends.GetStatus(player.User.Id)))]);
        if (IsViewInitialized())
            View.SetFarPlayers(_viewModel);
        _farPlayersRequesting = false;
    }
}
