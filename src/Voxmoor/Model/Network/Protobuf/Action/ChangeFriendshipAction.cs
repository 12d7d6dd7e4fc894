/*
 * Builds a message in which permissions and the favourite mark are optional and can be changed
 * independently.
 */
using Voxmoor.Model.Core;
using Voxmoor.Protocol;

namespace Voxmoor.Model.Network.Protobuf.Action;

/// <summary>Changes what friends allow each other, or marks a friend as a favourite.</summary>
public sealed class ChangeFriendshipAction : ProtoAction
{
    public ChangeFriendshipAction(long friendId, FriendPermissions? permissions, bool? isFavorite)
        : base(MessageType.ChangeFriendshipAction, ApplicationState.LoggedIn | ApplicationState.OnMap, isSpam: true)
    {
        Msg.ChangeFriendshipAction = new pChangeFriendshipAction { FriendId = friendId };
        // Null leaves a field unset, which differs from sending a value: isFavorite false is still
        // written, and so are permissions of 0.
        if (permissions is { } newPermissions)
            Msg.ChangeFriendshipAction.Permissions = (int)newPermissions;
        if (isFavorite is { } favorite)
            Msg.ChangeFriendshipAction.IsFavorite = favorite;
    }
}
