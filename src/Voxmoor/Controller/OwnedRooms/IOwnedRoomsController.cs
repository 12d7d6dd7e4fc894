namespace Voxmoor.Controller.OwnedRooms;

public interface IOwnedRoomsController : IUIElementController
{
    /// <summary>The next opening starts with the player's own rooms and marks this one.</summary>
    void SetRoomIdToHighlightInOwnMaps(long roomId);

    /// <summary>Comes back from a room to where the player left the window.</summary>
    void ShowLastStateAndRefreshLikes();

    void ShowViewAndRequestRooms();
}
