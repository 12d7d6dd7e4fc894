using Voxmoor.Protocol;

namespace Voxmoor.Model.Core;

public static class RoomTypeExtension
{
    /// <summary>Public rooms have the ids of their kinds; players' own rooms have none.</summary>
    public static RoomType ToRoomType(this pRoom room) =>
        room.Id is >= int.MinValue and <= int.MaxValue && Enum.IsDefined((RoomType)room.Id) ? (RoomType)room.Id : RoomType.Unknown;
}
