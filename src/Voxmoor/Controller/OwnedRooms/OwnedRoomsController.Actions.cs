/*
 * Carries out what the player does with rooms: joining, creating, editing, deleting, searching and
 * reordering lists. Clicks and form events from the view end in requests to the server, whose
 * outcome is handled by the answer handlers of the same class. Two fields link the steps:
 * _itemActionSource remembers the list a click came from, and _isEditing whether the form changes
 * an old room or makes a new one. Creating a room beyond the limit takes a detour: Save buys a
 * place and keeps the room, and FinishPurchase sends it once the account has grown.
 */
using Voxmoor.Enums.View;
using Voxmoor.Model.Network.Protobuf;
using Voxmoor.Protocol;
using Voxmoor.Signals.Account.Navigation;
using Voxmoor.Signals.Dialogs.Navigation;

namespace Voxmoor.Controller.OwnedRooms;

public sealed partial class OwnedRoomsController
{
    private void ViewOnItemClicked(pRoom room, OwnedRoomsAction ownedRoomsAction, OwnedRoomsFilter source)
    {
        _itemActionSource = source;
        if (room.Id == 0)
        {
            Log.Error($"room.id: {room.Id} for pGameMode: {room.GameMode}");
            return;
        }

        switch (ownedRoomsAction)
        {
            case OwnedRoomsAction.Join:
                Join(room, source);
                break;
            case OwnedRoomsAction.Edit:
                // Set before ShowPrice, which chooses the price by it; Save later chooses the
                // request by it too.
                _isEditing = true;
                ShowPrice();
                View.ShowCreateRoomWindow(room, OwnedRoomsEditType.Edit);
                break;
            case OwnedRoomsAction.Delete:
                // Nothing is sent until the player confirms.
                Publish(new ShowDialogSignal(LangResources.OwnedRooms.DeleteRoom).Warning().OnYes(() => Delete(room.Id)).OnNo());
                break;
            case OwnedRoomsAction.Info:
                Publish(new ShowDialogSignal(LangResources.OwnedRooms.DeleteRoomInfoMessage));
                break;
            default:
                Log.Error("owned room ViewOnItemClicked", new ArgumentOutOfRangeException(nameof(ownedRoomsAction), ownedRoomsAction, null));
                break;
        }
    }

    private void Join(pRoom room, OwnedRoomsFilter source)
    {
        _optionsService.AddRecentJoinRoom(room.Id);
        // The visit has just changed the order of recent rooms, so that page is asked for again
        // before the window closes.
        if (_currentState == OwnedRoomWindowState.RecentRooms)
            ShowViewAndRequestRooms();
        Play(room);
        AnalyticsWrapper.LogEventWithParameters("Owned Room Join", ("Source", source), ("Game Mode", room.GameMode),
            ("Template Id", room.TemplateId), ("Edit Privilege", room.EditPrivilege), ("Join Privilege", room.JoinPrivilege));
    }

    private void Play(pRoom room)
    {
        ShowSpinner();
        Publish(new StartOwnedRoomGameSignal(room));
        CloseView();
    }

    private void Delete(long id)
    {
        ShowSpinner(MessageType.DeleteRoomAction);
        _processActionService.DeleteRoomAction(id);
        // Empties the found list at once and asks for it anew, so the deleted room doesn't linger
        // there.
        if (_itemActionSource == OwnedRoomsFilter.Found)
            Search();
    }

    private void StartCreating()
    {
        _isEditing = false;
        var templates = _toolsService.SetupProtocolSettings.MapTemplateIds;
        var room = ProtoFactory.NewPRoom(room =>
        {
            // Next excludes its bound: three templates give an index from 0 to 2. With no
            // templates the id keeps its default.
            if (templates.Count > 0)
                room.TemplateId = templates[Random.Shared.Next(templates.Count)].Id;
            (room.JoinPrivilege, room.EditPrivilege, room.GameMode) = (pMapPrivilege.All, pMapPrivilege.All, pGameMode.Survival);
        });
        ShowPrice();
        View.ShowCreateRoomWindow(room, OwnedRoomsEditType.Create);
        UpdateOwnedRoomsCount();
    }

    /// <summary>A place for a new room costs something, and so does another kind of game for an old one.</summary>
    private void ShowPrice() => View.CreateOwnedRoomPartialWidget.SetEditRoomPrice(
        (_isEditing ? Services?.GetChangeGameMode() : Services?.GetOwnedRoomSlot())?.Price);

    private void Save(pRoom room)
    {
        var name = room.Name;
        // The name goes in by reference, and what the validator leaves in it is what gets stored
        // in the room below.
        if (UserTextValidator.ValidateName(ref name, GameConstants.MinRoomNameLength, GameConstants.MaxRoomNameLength) is { } error)
        {
            View.HighlightNameInput();
            ShowError(error);
            return;
        }

        room.Name = name;
        // The order of the cases matters: an edit needs no free place, a new room is sent directly
        // while there is one, and only at the limit is a place bought, if the shop offers it.
        if (_isEditing)
        {
            ShowSpinner(MessageType.EditRoomAction);
            _processActionService.EditRoomAction(room);
        }
        else if (!_account.RoomsLimitReached)
        {
            ShowSpinner(MessageType.CreateRoomAction);
            _processActionService.CreateRoomAction(room);
        }
        else if (Services?.GetOwnedRoomSlot() is not { } slot)
        {
            ShowError(LangResources.ActionErrors.RoomLimitExceeded);
        }
        else if (RequestBuy(slot, _account))
        {
            // Kept until the account shows the new place; FinishPurchase then sends it.
            _creatingRoom = room;
            ShowSpinner(MessageType.CreateRoomAction);
        }
    }

    private void FinishPurchase()
    {
        UpdateOwnedRoomsCount();
        // Runs on each account update while the window is shown, so it does nothing unless a room
        // is waiting and there is a place for it.
        if (_creatingRoom is not { } room || _account.RoomsLimitReached)
            return;
        _processActionService.CreateRoomAction(room);
        // Otherwise the next account update would create the room a second time.
        _creatingRoom = null;
    }

    private void Search()
    {
        if (View.FindRoomsPartialWidget.InputValue is not { Length: > 0 } text)
            return;
        // Old results go away before the request, so they can't pass for the answer to the new
        // text.
        _ownedRoomListModels[OwnedRoomsFilter.Found].SetItems(null, OwnedRoomsFilter.Found);
        _processActionService.FindRoomsAction(_lastSearch = text);
    }

    private void Reverse(OwnedRoomsFilter filter)
    {
        _ownedRoomListModels[filter].Reverse();
        SetListsContent(filter);
    }

    private void ShowError(string message) => Publish(new ShowDialogSignal(message).Error());
}
