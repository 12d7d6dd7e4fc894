/*
 * Turns the server's answers into what the window shows. Room lists are filtered and ordered by
 * kind, wrapped by SetModel with the player's friends and likes, and handed to the view by
 * SetListsContent. Successful edits and deletions reload the list they started from, a created
 * room is entered at once, and refusals become error dialogs.
 */
using Voxmoor.Model.Persistence;
using Voxmoor.Model.View.OwnedRooms;
using Voxmoor.Protocol;

namespace Voxmoor.Controller.OwnedRooms;

public sealed partial class OwnedRoomsController
{
    private void ProcessEventServiceOnRoomList(pRoomListType type, IReadOnlyList<pRoom> rooms)
    {
        Log.Info(() => $"ProcessEventServiceOnRoomList [pRoomListType : {type}; rooms.Count {rooms.Count}]");
        // Rooms that are still being made aren't shown.
        var ready = rooms.Where(static room => room.IsReady);
        switch (type.ToOwnedRoomsFilter())
        {
            case var filter and (OwnedRoomsFilter.OwnMaps or OwnedRoomsFilter.Friends):
                SetModel(ready.OrderByDescending(static room => room.DaysTillExpiration), filter, _roomIdForHighlight);
                // The mark serves for one answer; later lists come without it.
                _roomIdForHighlight = null;
                break;
            case OwnedRoomsFilter.Recent:
                SetModel(InOrderOfVisits([.. ready]), OwnedRoomsFilter.Recent, null);
                break;
            case var filter and (OwnedRoomsFilter.ByLikes or OwnedRoomsFilter.ByOnline or OwnedRoomsFilter.Newest):
                // The Survival and Creative pages ask for the same three lists, so the kind of
                // game is picked here, by the page requested last.
                SetModel(ready.Where(room => room.GameMode == _currentGameTypeFilter), filter, null);
                break;
        }
    }

    private void ProcessEventServiceOnFoundRooms(IReadOnlyList<pRoom> rooms)
    {
        Log.Info(() => $"ProcessEventServiceOnFoundRooms [rooms.Count {rooms.Count}]");
        SetModel(rooms, OwnedRoomsFilter.Found, null);
    }

    private void ProcessEventServiceOnRoomCreated(pRoom room)
    {
        if (!IsShown)
            return;
        // The state is set before Play closes the window, so coming back from the room leads to
        // the player's own rooms.
        SetState(OwnedRoomWindowState.OwnMaps);
        Play(room);
    }

    private void ProcessEventServiceOnActionSucceeded(MessageType type)
    {
        if (type is not (MessageType.EditRoomAction or MessageType.DeleteRoomAction))
            return;
        CloseSpinner();
        // After an action started from any other list nothing is reloaded.
        if (_itemActionSource == OwnedRoomsFilter.OwnMaps)
            SetState(OwnedRoomWindowState.OwnMaps);
        else if (_itemActionSource == OwnedRoomsFilter.Found)
            RepeatSearch();
    }

    /// <summary>Leaving a page empties its input.</summary>
    private void RepeatSearch()
    {
        // Goes to the view directly, since this class's own SetState would start the request
        // before the text is back in the input.
        View.SetState(OwnedRoomWindowState.Find);
        View.FindRoomsPartialWidget.InputValue = _lastSearch;
        ShowViewAndRequestRooms(OwnedRoomWindowState.Find);
    }

    /// <summary>Other windows have refusals of their own.</summary>
    private void ProcessEventServiceOnActionFailed(ActionError error, MessageType type)
    {
        var isForList = type is MessageType.ListRoomsAction or MessageType.FindRoomsAction;
        // Reads as: not shown, or neither a list request nor an action on a room.
        if (!IsShown || !isForList && type is not (MessageType.CreateRoomAction or MessageType.EditRoomAction or MessageType.DeleteRoomAction))
            return;
        // No list will come after a refusal, so the views are given their lists as they stand,
        // even if the error itself shows no message.
        if (isForList)
            EndListWaits();
        switch (error)
        {
            case ActionError.BadWord or ActionError.InvalidRoomName:
                View.HighlightNameInput();
                ShowError(LangResources.ActionErrors.InvalidRoomName);
                break;
            case ActionError.InsufficientFunds:
                ShowError(LangResources.ActionErrors.InsufficientFunds);
                break;
            case ActionError.RoomLimitExceeded:
                ShowError(LangResources.ActionErrors.RoomLimitExceeded);
                break;
            case ActionError.InvalidRequest:
                CloseView();
                break;
            // A list request that fails for some other reason ends without a dialog.
            case var _ when !isForList:
                ShowError(LangResources.ActionErrors.BadRequest);
                break;
        }
    }

    /// <summary>Lists that still wait stay empty.</summary>
    private void EndListWaits()
    {
        foreach (var filter in _ownedRoomListModels.Keys.Where(static filter => filter is not (OwnedRoomsFilter.Unknown or OwnedRoomsFilter.Shared)))
            SetListsContent(filter);
    }

    /// <summary>The room that was visited last comes first. Rooms that are gone are forgotten.</summary>
    private static List<pRoom> InOrderOfVisits(List<pRoom> rooms)
    {
        var ids = Prefs.RecentRoomIdsList;
        // With stored ids 7, 3, 9 and an answer holding rooms 9 and 7, 3 is dropped, "7 and 9" are
        // stored, and the rooms come back as 7, 9. An empty answer clears the stored ids.
        ids.RemoveAll(id => rooms.All(room => room.Id != id));
        Prefs.RecentRoomIds.Value = ids.ToHyphenSeparatedString();
        return [.. rooms.Where(room => ids.Contains(room.Id)).OrderBy(room => ids.IndexOf(room.Id))];
    }

    private void SetModel(IEnumerable<pRoom> rooms, OwnedRoomsFilter filter, long? highlight)
    {
        var rated = Prefs.RatedRoomsIdsDict;
        // The spread runs the lazy query once, here. A null highlight equals no id, so no room is
        // marked.
        _ownedRoomListModels[filter].SetItems(
            [.. rooms.Select(room => new Room(room, _account.Id, Friends.GetStatus(room.OwnerId), LikeOf(rated, room.Id), room.Id == highlight))], filter);
        SetListsContent(filter);
    }

    private void SetListsContent(OwnedRoomsFilter filter)
    {
        View.SetListsContent(_ownedRoomListModels[filter], filter);
        // The tab label shows how many rooms the player owns, so it is renewed together with that
        // list.
        if (filter == OwnedRoomsFilter.OwnMaps)
            UpdateOwnedRoomsCount();
    }
}
