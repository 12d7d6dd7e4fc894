using Voxmoor.Protocol;
using Voxmoor.View.Shared.DropDown;

namespace Voxmoor.View.OwnedRooms.Partial;

/// <summary>One choice of the form for a room: where it stands in the room's record, and its values with their names.</summary>
internal sealed record RoomSetting(
    ArrowDropDown<string> DropDown, DropDownPosition Position, Func<IReadOnlyDictionary<string, string>> Names, Func<pRoom, Enum> Read,
    Action<pRoom, string> Write)
{
    public void Show(pRoom room) => Show($"{Read(room)}");

    public void Show(string key) => DropDown.Update(key, Names().GetValueOrDefault(key, key));
}
