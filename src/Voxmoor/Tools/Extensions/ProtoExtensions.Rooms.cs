/*
 * Answers questions about rooms, players and trades from the fields of their messages. The room
 * checks end in IsGranted, which weighs one privilege of the room against the user's id and the
 * friendship with the owner; the caller has to supply that friendship status.
 */
using Voxmoor.Model.Core;
using Voxmoor.Protocol;

namespace Voxmoor.Tools.Extensions;

// Who may do what in a room, and what a trade has come to.
public static partial class ProtoExtensions
{
    /// <summary>Stands for "no room".</summary>
    public const long NoRoomId = long.MinValue;

    /// <summary>Marks a room without an id as no room.</summary>
    public static pRoom Default(this pRoom room)
    {
        // Changes the message that was passed in and returns the same one. An id that was not set
        // reads as 0.
        if (room.Id == 0)
            room.Id = NoRoomId;
        return room;
    }

    public static bool IsEditPrivilegeGranted(this pRoom room, long forUserId, FriendshipStatus ownerFriendshipStatus) =>
        IsGranted(room, room.EditPrivilege, forUserId, ownerFriendshipStatus);

    public static bool IsJoinMapPrivilegeGranted(
        this pRoom room, long forUserId, FriendshipStatus ownerFriendshipStatus) =>
        IsGranted(room, room.JoinPrivilege, forUserId, ownerFriendshipStatus);

    public static bool AllowsTeleport(this pRoom room, long forUserId, FriendshipStatus ownerFriendshipStatus) =>
        room.AcceptsTeleport && room.IsJoinMapPrivilegeGranted(forUserId, ownerFriendshipStatus);

    public static bool InBattle(this pPlayer player) => player.InBattleTillTick != 0;

    /// <summary>
    /// False covers a refusal, a decision not yet made and a missing contract alike.
    /// </summary>
    public static bool MyDecisionIsPositive(this pTradeContract? tradeContract) =>
        tradeContract is { HasMyDecision: true, MyDecision: true };

    public static bool PartnerDecisionIsPositive(this pTradeContract? tradeContract) =>
        tradeContract is { HasPartnerDecision: true, PartnerDecision: true };

    /// <summary>
    /// The owner passes whatever the privilege says, which is why Owner can answer false for
    /// everybody else. Friends needs an Approved friendship, and any other value lets everyone
    /// through.
    /// </summary>
    private static bool IsGranted(
        pRoom room, pMapPrivilege privilege, long userId, FriendshipStatus ownerFriendshipStatus) =>
        userId == room.OwnerId || privilege switch
        {
            pMapPrivilege.Owner => false,
            pMapPrivilege.Friends => ownerFriendshipStatus == FriendshipStatus.Approved,
            _ => true,
        };
}
