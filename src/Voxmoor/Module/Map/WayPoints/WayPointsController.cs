/*
 * Keeps the player's way points, the window that lists them and the server in step. The window's
 * events end in a change to _player.WayPoints, which is the one store that the list, the edit
 * dialog and Send read from. Adding, editing and removing send at once, while switching points on
 * or off only sets _visibilityStateChanged, and OnLeftStack sends those changes together. Signals
 * bring the way back: new points or shop data refresh the window while it is shown.
 */
using Voxmoor.Controller;
using Voxmoor.Controller.Shared.Windows.WayPointsWindow;
using Voxmoor.Data;
using Voxmoor.Model.Core.Sales;
using Voxmoor.Model.Entity;
using Voxmoor.Model.Map.Block;
using Voxmoor.Model.Options;
using Voxmoor.Model.View.HomePoints;
using Voxmoor.Model.View.WayPoints;
using Voxmoor.Protocol;
using Voxmoor.Service;
using Voxmoor.Service.Network;
using Voxmoor.Signals.Dialogs.Navigation;
using Voxmoor.Signals.Map.WayPoints.Navigation;
using Voxmoor.Signals.Popup.Navigation;
using Voxmoor.Signals.Sales.Model;
using Voxmoor.Signals.Sales.Navigation;

namespace Voxmoor.Module.Map.WayPoints;

/// <summary>The player's marks in the world. Every change goes to the server as the whole list.</summary>
public sealed class WayPointsController : ViewController<WayPointsView>
{
    /// <summary>
    /// One below the limit because Refresh compares with a strict "greater than". Were the limit
    /// 10, this would be 9, and the tenth point would set LimitReached.
    /// </summary>
    private const int MaxWayPoints = Limits.MaxWayPoints - 1;

    private readonly IPointsWindowItemsListViewModel<WayPoint> _listModel;
    private readonly IPlayer _player;
    private readonly IProcessActionService _processActionService;
    private readonly IProcessEventService _processEventService;
    private readonly IAccount _account;
    private readonly WayPointEditController _editController;
    private bool _visibilityStateChanged;

    public WayPointsController(IPointsWindowItemsListViewModel<WayPoint> listModel, IPlayer player, IProcessActionService processActionService,
        IProcessEventService processEventService, IAccount account, WayPointEditController editController)
    {
        (_listModel, _player, _processActionService, _processEventService, _account, _editController) =
            (listModel, player, processActionService, processEventService, account, editController);
        // Subscribed here and not in Init, so a refusal by the server is reported whether or not
        // the view has been set up.
        processEventService.ActionFailed += OnActionFailed;
    }

    /// <summary>
    /// Null until the shop's data is there and holds a way point item. It is read anew on each use,
    /// so a shop update needs no copy here to be renewed.
    /// </summary>
    private static Money? Price => SharedLoggedInContext.Instance.ServicesShop?.GetWayPoint()?.Price;

    protected override void OnLeftStack()
    {
        // Clears the selection so that the next opening doesn't start with an old one.
        Select(null);
        if (_visibilityStateChanged)
            Send();
        // Cleared only after the check above, so that leaving again without a new change sends
        // nothing.
        _visibilityStateChanged = false;
    }

    public override void Dispose()
    {
        _processEventService.ActionFailed -= OnActionFailed;
        // Init adds this handler, but removing it is harmless even if Init never ran.
        _editController.OnEditComplete -= OnEdited;
        base.Dispose();
    }

    protected override void Init(WayPointsView view)
    {
        base.Init(view);
        view.SetModel(_listModel);
        view.PointClicked += Select;
        view.EditButtonClicked += id =>
        {
            // The id comes from the view and may be gone from the player's points by now; then the
            // click does nothing.
            if (_player.WayPoints.TryGetValue(id, out var point))
                _editController.ShowAsEditMode(point, _player.WayPoints);
        };
        view.RemoveButtonClicked += AskToRemove;
        view.VisibilityStateChanged += (id, visible) =>
        {
            // A report that matches the stored state is ignored, so it doesn't cause a needless
            // send on leaving.
            if (!_player.WayPoints.TryGetValue(id, out var point) || point.Enabled == visible)
                return;
            // Changes the stored point itself, which is why Send later picks it up without further
            // bookkeeping.
            point.Enabled = visible;
            _visibilityStateChanged = true;
        };
        view.PositiveButtonClicked += Add;
        _editController.OnEditComplete += OnEdited;
    }

    protected override void InitSignals()
    {
        base.InitSignals();
        SubscribeWhenShown<WaypointsUpdatedSignal>(_ => Refresh());
        SubscribeWhenShown<ShopsUpdatedSignal>(_ => View.SetPrice(Price));
        Subscribe<ShowWayPointsView>(_ =>
        {
            View.SetPrice(Price);
            View.ClearPointsList();
            _visibilityStateChanged = false;
            Refresh();
            ShowView();
        });
    }

    private void Refresh()
    {
        _listModel.Initialize(_player.WayPoints);
        _listModel.LimitReached = _player.WayPoints.Count > MaxWayPoints;
        View.Refresh(true);
    }

    private void Select(WayPoint? point)
    {
        _listModel.SelectedPoint = point;
        View.Refresh(point == null);
    }

    /// <summary>
    /// Only checks the money and opens the dialog; the point is stored in OnEdited when the dialog
    /// completes. The other branch needs a known price, since Price!.Value throws on null.
    /// </summary>
    private void Add()
    {
        if (_account.HasEnoughMoney(Price))
            _editController.ShowAsCreateMode(_player.Position3I, _player.WayPoints);
        else
            Publish(new ShowInsufficientFundsSignal(Price!.Value));
    }

    /// <summary>
    /// Serves both new and changed points. The old entry is taken out by its id and the new one
    /// stored under its own, so the two ids may differ without leaving a double.
    /// </summary>
    private void OnEdited(long id, WayPoint newPoint)
    {
        // An id that wasn't stored means a new point, which starts enabled. A stored one hands on
        // its state: for a hidden point this gives !true || false, so it stays hidden.
        newPoint.Enabled = !_player.WayPoints.Remove(id, out var old) || old.Enabled;
        _player.WayPoints[newPoint.Id] = newPoint;
        Send();
    }

    private void AskToRemove(long id)
    {
        if (!_player.WayPoints.TryGetValue(id, out var point))
            return;
        var position = point.Position.ToVector3I();
        Publish(new ShowDialogSignal($"{LangResources.Messages.DeleteWayPointMessage}\n{point.Name}\n{position.X} : {position.Y} : {position.Z}").OnYes(() =>
        {
            // Runs only on "yes", perhaps long after the click. If the point has gone meanwhile,
            // Remove changes nothing and the current list is sent.
            _player.WayPoints.Remove(point.Id);
            Refresh();
            Send();
        }).OnNo());
    }

    /// <summary>
    /// The ids stay behind: a point travels only as name, position, packed colour and enabled
    /// state.
    /// </summary>
    private void Send() => _processActionService.SetWayPointsAction(_player.WayPoints.Values.Select(static point => new pWayPoint
    {
        Name = point.Name,
        Position = point.Position,
        Color = BlockColors.PackColor((GameEngine.Maths.Color32)point.Color),
        IsEnabled = point.Enabled,
    }));

    private void OnActionFailed(ActionError error, pMessage.Types.Type type)
    {
        if (error == ActionError.AccountLimitReached && type == pMessage.Types.Type.SetWayPointsAction)
            Publish(new ShowPopupSignal(LangResources.ActionErrors.WayPointsLimitReached));
    }
}
