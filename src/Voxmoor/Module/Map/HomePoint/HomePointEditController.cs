/*
 * Runs the name window in two modes, which ShowAsNew and ShowAsRename choose by setting the fields
 * that the buttons later act on. A valid name ends in a rename signal, in a new point, or in a
 * replace signal. In the last case the name and the position stay here after the window closes,
 * until ReplaceHomePoint is called with the point to give up. Points are submitted through Send as
 * one whole list.
 */
using Voxmoor.Controller.Shared.Windows.InputWindow;
using Voxmoor.Data;
using Voxmoor.Enums.View;
using Voxmoor.Model.Core.Sales;
using Voxmoor.Model.Entity;
using Voxmoor.Model.Map;
using Voxmoor.Model.Network.Protobuf.Elements;
using Voxmoor.Model.Options;
using Voxmoor.Model.View.HomePoints;
using Voxmoor.Protocol;
using Voxmoor.Service;
using Voxmoor.Service.Network;
using Voxmoor.Service.Tools;
using Voxmoor.Signals.Map.HomePoints.Navigation;
using Voxmoor.Signals.Popup.Navigation;
using Voxmoor.Signals.Sales.Model;
using Voxmoor.Signals.Sales.Navigation;

namespace Voxmoor.Module.Map.HomePoint;

/// <summary>Asks for the name of a new home point, or for another name of an old one.</summary>
public sealed class HomePointEditController(IAccount account, IToolsService toolsService, IPlayer player, IProcessActionService processActionService)
    : InputDialogController<HomePointEditDialog>
{
    private readonly HomePointEditViewModel _model = new();
    private bool _isCreatingNewHomePoint;
    private Vector3i _position;
    private long _id;

    /// <summary>
    /// Null while there is no shop or no such offer in it. The dialog then keeps Create inactive if
    /// the player has a point already.
    /// </summary>
    private static Money? Price => SharedLoggedInContext.Instance.ServicesShop?.GetPremiumHomePoint()?.Price;

    /// <param name="position">A block in the server's coordinates.</param>
    public void ShowAsNew(Vector3i position)
    {
        (_isCreatingNewHomePoint, _position) = (true, position);
        Show(player.HomePoints.Count, Price);
    }

    public void ShowAsRename(long id)
    {
        (_isCreatingNewHomePoint, _id) = (false, id);
        // A count of zero and no price make the dialog hide the replace button and the cost.
        Show(0, null);
    }

    /// <summary>
    /// Leaves one point out and adds the new one, so the number of points stays the same.
    /// </summary>
    public void ReplaceHomePoint(IPoint point) => AddHomePoint(player.HomePoints.Values.Where(other => other.Id != point.Id));

    /// <summary>
    /// Takes all points that shall remain, not just the changed one: a point is removed by leaving
    /// it out.
    /// </summary>
    public void Send(IEnumerable<IPoint> points) =>
        processActionService.SetHomePointsAction(points.Select(static point => new pHomePoint { Name = point.Name, Position = point.Position }).ToArray());

    protected override void InitSignals()
    {
        base.InitSignals();
        Subscribe<ShopsUpdatedSignal>(_ =>
        {
            if (!_isCreatingNewHomePoint)
                return;
            // Done for a hidden window too, so the stored price keeps up with the shop.
            _model.UpdatePrice(Price);
            if (!IsShown)
                return;
            // A new price must not wipe the name that is being typed.
            _model.InputText = View.InputText;
            View.SetModel(_model);
        });
    }

    protected override void OnButtonClicked(WindowButtonType button)
    {
        View.SetValidationFrameSpriteState(false);
        if (button == WindowButtonType.Negative)
        {
            _model.InputText = null;
            CloseView();
            return;
        }

        if (ComposeErrorMessage() is { } message)
        {
            // The check has stored the name in the model, and this shows it as the validator left
            // it.
            View.SetModel(_model);
            View.SetValidationFrameSpriteState(true);
            Publish(new ShowPopupSignal(message, enqueue: false));
            return;
        }

        // Renaming comes first, whichever button confirmed it. Replacing sends no points yet, it
        // only asks for the list. A refused creation keeps the window open with the name in it.
        if (!_isCreatingNewHomePoint)
            Publish(new RenameHomePointSignal(_id, _model.InputText!));
        else if (button == WindowButtonType.Neutral)
            Publish(new ReplaceHomePointSignal());
        else if (!CreateNewHomePoint())
            return;
        CloseView();
    }

    private void Show(int count, Money? price)
    {
        _model.Initialize(_isCreatingNewHomePoint, count, price, toolsService.SetupProtocolSettings.MaxNicknameLength);
        View.SetModel(_model);
        ShowView();
    }

    private string? ComposeErrorMessage()
    {
        var (settings, name) = (toolsService.SetupProtocolSettings, View.InputText);
        var message = UserTextValidator.ValidateName(ref name, settings.MinNicknameLength, settings.MaxNicknameLength);
        _model.InputText = name;
        // The match is exact, and a point's own present name counts as taken when it is renamed.
        return message ?? (player.HomePoints.Values.Any(point => point.Name == name) ? LangResources.Errors.NameAlreadyExists : null);
    }

    private bool CreateNewHomePoint()
    {
        if (player.Inventory.GetMainInventoryItemCount(Ids.HomePointId, 0, true, null) < 1)
            return false;
        // The first point needs the item but no money, so the price matters from the second one
        // on.
        if (player.HomePoints.Count > 0 && !account.HasEnoughMoney(_model.Price))
        {
            Publish(new ShowInsufficientFundsSignal(_model.Price!.Value));
            return false;
        }

        AddHomePoint(player.HomePoints.Values);
        return true;
    }

    private void AddHomePoint(IEnumerable<IPoint> points)
    {
        // The position is split into the chunk, by X and Z, and the packed place of the block
        // within it.
        var chunk = Chunk.ToChunkPosition(_position);
        Send(points.Append(new Voxmoor.Model.View.HomePoints.HomePoint
        {
            Name = _model.InputText!,
            Position = new pBlockPosition
            {
                ChunkPosition = new pChunkPosition { X = chunk.X, Z = chunk.Z },
                BlockIndex = TDLBlockParser.PackPos(Chunk.ToLocalPosition(_position)),
            },
        }));
    }
}
