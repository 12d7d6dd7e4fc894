/*
 * Lets a presenter drive the rooms window and hear from it. Clicks and page changes come out as
 * events; rooms, counts and page switches go in through methods. The filter says which list is
 * meant, the state which page is open.
 */
using Voxmoor.Enums.View;
using Voxmoor.Model.View.OwnedRooms;
using Voxmoor.Protocol;
using Voxmoor.View.OwnedRooms.Partial;

namespace Voxmoor.View.OwnedRooms;

public interface IOwnedRoomsView : IView
{
    event Action<pRoom, OwnedRoomsAction, OwnedRoomsFilter>? ItemClicked;
    event Action<OwnedRoomsFilter>? ListLabelClicked;

    /// <summary>The player went to a page, whose rooms are wanted now.</summary>
    event Action<OwnedRoomWindowState>? StateSet;

    ICreateOwnedRoomPartialWidget CreateOwnedRoomPartialWidget { get; }
    IFindRoomsPartialWidget FindRoomsPartialWidget { get; }
    IOwnMapsPartialWidget OwnMapsPartialWidget { get; }
    OwnedRoomWindowState CurrentState { get; }

    void HighlightNameInput();

    /// <summary>Shows what is known anew.</summary>
    void RefreshLists();

    void SetListsContent(IOwnedRoomsItemsListViewModel model, OwnedRoomsFilter filter);
    void SetSeasonalResourcesName(string name);
    /// <summary>
    /// Switches the page without raising StateSet, so a handler of that event can't set itself off
    /// by calling this.
    /// </summary>
    void SetState(OwnedRoomWindowState state);
    void ShowCreateRoomWindow(pRoom room, OwnedRoomsEditType editType);
    void ShowFindRoomsPartial();
    void ShowFriendsRoomsPartial();
    void ShowRecentRoomsPartial();
    void ShowOwnMapsPartial();
    void UpdateOwnMapsTabLabel(int ownedRoomsCount, int maxOwnedRoomsCount);
}
