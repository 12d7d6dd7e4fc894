/*
 * Keeps one list of rooms with its filter and direction, and turns it into rows for a list window.
 * SetItems replaces all of this at once, and Reverse then flips the list it was given. Reset
 * clears Initialized alone, so the rooms stay readable.
 */
using Voxmoor.Model.View.Game.Windows.ListWindows;

namespace Voxmoor.Model.View.OwnedRooms;

public interface IOwnedRoomsItemsListViewModel : IListWindowViewModel
{
    OwnedRoomsFilter Filter { get; }

    /// <summary>An answer has come; for a search, one was made.</summary>
    bool Initialized { get; }

    bool Reversed { get; }
    List<Room>? Rooms { get; }

    void Reverse();
    void SetItems(List<Room>? rooms, OwnedRoomsFilter filter);
}

/// <summary>What one list of rooms shows.</summary>
public sealed class OwnedRoomListWindowViewModel : IOwnedRoomsItemsListViewModel
{
    public OwnedRoomsFilter Filter { get; private set; }
    public bool Initialized { get; private set; }
    public bool Reversed { get; private set; }
    public List<Room>? Rooms { get; private set; }

    /// <summary>
    /// Builds new rows on each read, in the current order. A null list becomes an empty one, but
    /// Initialized stays false.
    /// </summary>
    public IList<Couple<string, object>> Items =>
        [.. (Rooms ??= []).Select(static room => new Couple<string, object>(room.Name, room))];

    /// <summary>
    /// Null means that no answer is there, while an empty list counts as one.
    /// </summary>
    public void SetItems(List<Room>? rooms, OwnedRoomsFilter filter) =>
        (Rooms, Reversed, Filter, Initialized) = (rooms, false, filter, rooms != null);

    public void Reverse()
    {
        // Works in place, so the caller's own list is turned around too.
        Rooms?.Reverse();
        Reversed = !Reversed;
    }

    public bool IsValid(object? value) => true;

    public void Reset() => Initialized = false;
}
