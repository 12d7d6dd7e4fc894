using Voxmoor.Protocol;

namespace Voxmoor.Model.Core;

public static class FriendshipStatusExtensions
{
    public static bool IsApproved(this FriendshipStatus status) => status == FriendshipStatus.Approved;

    /// <summary>A request that this player sent counts for nothing yet.</summary>
    public static FriendshipStatus FromProto(this pFriendStatus status) => status switch
    {
        pFriendStatus.Approved => FriendshipStatus.Approved,
        pFriendStatus.Received => FriendshipStatus.Pending,
        _ => FriendshipStatus.None,
    };
}
