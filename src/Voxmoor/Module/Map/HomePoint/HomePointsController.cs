/*
 * Runs the list of home points in three modes: default, replace and respawn. Show stores the mode
 * and whether points are free in the list model, and the click handlers read them from there. A
 * click on a point asks first, and the answer leads to Replace or GoTo. A new point starts with
 * PutHomePointSignal, which opens the edit controller; that may send ReplaceHomePointSignal, and
 * the list then opens to choose the point to give up. Changes are submitted as whole lists through
 * the edit controller, and HomePointsUpdatedSignal redraws the list.
 */
using Voxmoor.Controller;
using Voxmoor.Controller.Game;
using Voxmoor.Data;
using Voxmoor.Enums.View;
using Voxmoor.Model.Common;
using Voxmoor.Model.Core.Sales;
using Voxmoor.Model.Entity;
using Voxmoor.Model.Map.Item;
using Voxmoor.Model.Options;
using Voxmoor.Model.View.HomePoints;
using Voxmoor.Protocol;
using Voxmoor.Service;
using Voxmoor.Service.Network;
using Voxmoor.Signals.Dialogs.Navigation;
using Voxmoor.Signals.Map.HomePoints.Navigation;
using Voxmoor.Signals.Popup.Navigation;
using Voxmoor.Signals.Sales.Navigation;

namespace Voxmoor.Module.Map.HomePoint;

/// <summary>Places to come back to: to teleport there, to begin anew there, or to give one up for another.</summary>
public sealed class HomePointsController : ViewController<HomePointsView>
{
    private readonly IPointsWindowItemsListViewModel<IPoint> _listModel;
    private readonly IPlayer _player;
    private readonly IProcessActionService _processActionService;
    private readonly IProcessEventService _processEventService;
    private readonly IAccount _account;
    private readonly HomePointEditController _editController;
    private readonly IGameInitializer _gameInitializer;

    public HomePointsController(IPointsWindowItemsListViewModel<IPoint> listModel, IPlayer player, IProcessActionService processActionService,
        IProcessEventService processEventService, IAccount account, HomePointEditController editController, IGameInitializer gameInitializer)
    {
        (_listModel, _player, _processActionService, _processEventService, _account, _editController, _gameInitializer) =
            (listModel, player, processActionService, processEventService, account, editController, gameInitializer);
        // Attached here and not in Init, so a failure is reported even if the list was never
        // opened. Dispose takes it off.
        processEventService.ActionFailed += OnActionFailed;
    }

    /// <summary>The way back from death is free.</summary>
    private Money? TeleportPrice => _listModel.FreeHomePoints || !_player.IsAlive
        ? null
        : SharedLoggedInContext.Instance.ServicesShop?.GetTeleportToHomePoint()?.Price;

    public override void CloseView()
    {
        // Select redraws the view, so it is called only while the window is shown.
        if (IsShown)
            Select(null);
        base.CloseView();
    }

    public override void Dispose()
    {
        base.Dispose();
        _processEventService.ActionFailed -= OnActionFailed;
    }

    protected override void Init(HomePointsView view)
    {
        base.Init(view);
        view.SetModel(_listModel);
        view.PointClicked += OnPointClicked;
        // The new name comes back as RenameHomePointSignal and ends in Rename.
        view.EditButtonClicked += _editController.ShowAsRename;
        view.RemoveButtonClicked += AskToRemove;
        view.PositiveButtonClicked += Add;
    }

    protected override void InitSignals()
    {
        base.InitSignals();
        // Updates missed while hidden do no harm, since Show refreshes the list itself.
        SubscribeWhenShown<HomePointsUpdatedSignal>(_ => Refresh());
        Subscribe<PutHomePointSignal>(signal => _editController.ShowAsNew(signal.Position));
        Subscribe<ShowHomePointsListSignal>(_ => Show(PointsWindowViewMode.Default, _gameInitializer.HasFreeHomePoints));
        Subscribe<ReplaceHomePointSignal>(_ => Show(PointsWindowViewMode.Replace, true));
        // Points aren't free here, so Add leads to the purchase. Teleporting still costs nothing
        // as long as the player is dead.
        Subscribe<ShowRespawnOnHomePointSignal>(_ => Show(PointsWindowViewMode.Respawn, false));
        Subscribe<RenameHomePointSignal>(signal => Rename(signal.PrevId, signal.HomePointName));
    }

    private void Show(PointsWindowViewMode mode, bool hasFreeHomePoints)
    {
        (_listModel.FreeHomePoints, _listModel.Mode) = (hasFreeHomePoints, mode);
        View.ClearPointsList();
        View.SetPrice(null);
        Refresh();
        ShowView();
    }

    private void Refresh()
    {
        // Filled from the player's points each time, so the list never has to be patched.
        _listModel.Initialize(_player.HomePoints);
        View.Refresh(true);
    }

    private void Select(IPoint? point)
    {
        _listModel.SelectedPoint = point;
        View.Refresh(point == null);
    }

    private void OnPointClicked(IPoint point)
    {
        Select(point);
        // Respawn and default ask the same question; GoTo tells them apart after the answer.
        if (_listModel.Mode == PointsWindowViewMode.Replace)
            Publish(Ask(LangResources.Messages.ReplaceHomePointMessage, point).OnYes(() => Replace(point)).OnNo());
        else
            Publish(Ask(LangResources.Messages.TeleportToHomePointMessage, point).OnYes(() => GoTo(point), TeleportPrice, true).OnNo());
    }

    /// <summary>The list stays open, and the next click on it must not give up another point for the same new one.</summary>
    private void Replace(IPoint point)
    {
        _editController.ReplaceHomePoint(point);
        (_listModel.FreeHomePoints, _listModel.Mode) = (_gameInitializer.HasFreeHomePoints, PointsWindowViewMode.Default);
        Select(null);
    }

    private void GoTo(IPoint point)
    {
        // Worked out again on the answer, as things may have changed since the question. If it
        // named a price and the player has died meanwhile, the price is now null.
        var price = TeleportPrice;
        if (!_account.HasEnoughMoney(price))
        {
            Publish(new ShowInsufficientFundsSignal(price!.Value));
            return;
        }

        // Read before closing, so the choice below doesn't depend on what closing does to the
        // model.
        var mode = _listModel.Mode;
        CloseView();
        if (mode == PointsWindowViewMode.Respawn)
            Publish(new RespawnAtPositionSignal(point));
        else
            Publish(new TeleportToHomePointSignal(point));
    }

    /// <summary>A new point begins with the item that is put where it shall be.</summary>
    private void Add()
    {
        // Free points take the item from the catalog; otherwise the player is sent to buy it.
        if (!_listModel.FreeHomePoints)
        {
            Publish(new ShowBuyItemSignal(Ids.HomePointId));
            return;
        }

        var stack = ItemStack.CreateItemStack(Ids.HomePointId, 1, 0);
        var inventory = _player.Inventory;
        // With no room for the item the click does nothing.
        if (inventory.CanPutToInventory(stack))
        {
            _processActionService.MoveInventoryItemsAction(new MoveItemsStack(
                InventoryType.Catalog, inventory.FirstSuitableStackIndex(stack), InventoryType.Player, inventory.FirstEmptySlotIndex, stack));
        }
    }

    private void AskToRemove(long id)
    {
        // A point that has gone by the time of the click raises no question.
        if (_player.HomePoints.TryGetValue(id, out var point))
        {
            Publish(Ask(LangResources.Messages.DeleteHomePointMessage, point).OnYes(() =>
            {
                // Removed from the player's own points, not from a copy as in Rename, and the rest
                // is then sent.
                _player.HomePoints.Remove(point.Id);
                _editController.Send(_player.HomePoints.Values);
            }).OnNo());
        }
    }

    private void Rename(long prevId, string name)
    {
        // A copy, so the player's points stay as they are until an update comes.
        var points = new Dictionary<long, IPoint>(_player.HomePoints);
        if (!points.Remove(prevId, out var old))
            return;
        var renamed = new Voxmoor.Model.View.HomePoints.HomePoint { Name = name, Position = old.Position };
        // Stored under the new point's own id, not the previous one, because ReplaceHomePoint and
        // removal find points by their id. The indexer overwrites an equal key where Add would
        // throw.
        points[renamed.Id] = renamed;
        _editController.Send(points.Values);
    }

    private void OnActionFailed(ActionError error, pMessage.Types.Type type)
    {
        // The same error from another action is left alone, since this text speaks of home points.
        if (error == ActionError.AccountLimitReached && type == pMessage.Types.Type.SetHomePointsAction)
            Publish(new ShowPopupSignal(LangResources.ActionErrors.HomePointsLimitReached));
    }

    /// <summary>
    /// Puts the name and the chunk under the question, such as "12 : -7". These are chunk
    /// coordinates, not blocks.
    /// </summary>
    private static ShowDialogSignal Ask(string question, IPoint point) =>
        new($"{question}\n{point.Name}\n{point.Position.ChunkPosition.X} : {point.Position.ChunkPosition.Z}");
}
