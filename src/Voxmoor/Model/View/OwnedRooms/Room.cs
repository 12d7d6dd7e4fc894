using Voxmoor.Model.Core;
using Voxmoor.Protocol;

namespace Voxmoor.Model.View.OwnedRooms;

/// <summary>A room of a list, with what it is to this player.</summary>
/// <param name="isLiked">None while the player hasn't judged it.</param>
/// <param name="newlyUploaded">The room that the player has just brought here.</param>
public sealed class Room(pRoom room, long myPlayerId, FriendshipStatus ownerFriendshipStatus, bool? isLiked = null, bool? newlyUploaded = null)
{
    public bool EditAccess { get; set; } = room.IsEditPrivilegeGranted(myPlayerId, ownerFriendshipStatus);
    public bool? IsLiked { get; set; } = isLiked;
    public bool IsOwn { get; set; } = room.OwnerId == myPlayerId;
    public pRoom PRoom { get; set; } = room;
    public bool? NewlyUploaded { get; } = newlyUploaded;

    public string Name => PRoom.Name;
    public int DaysTillExpiration => PRoom.DaysTillExpiration;
    public long Likes => PRoom.Likes;
    public int Online => PRoom.Online;
    public long Visits => PRoom.Visits;

    /// <summary>Negative for a map that its owner uploaded.</summary>
    public int TemplateId => PRoom.TemplateId;

    public GameType GameType => PRoom.GameMode.ToGameType();
}
