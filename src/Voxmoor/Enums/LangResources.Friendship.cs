/*
 * Supplies the texts for friends and private chat, and chooses the words for a refused friendship
 * request. The properties read one sheet through Text on each access, by their own name unless
 * they pass a key. GetOrDefault maps an error to a text: InvalidChatMessage goes to the Errors
 * class, AccountLimitReached to FriendsLimitReached here, and any other reason to the delegate
 * that the caller supplies. The delegate runs only in that last case, so its work is skipped for
 * the two known reasons, and a null delegate fails only there.
 */
using Voxmoor.Protocol;

namespace Voxmoor.Enums;

public static partial class LangResources
{
    /// <summary>Friends and private chat.</summary>
    public static class Friendship
    {
        private const string SheetTitle = "Friendship";

        public static string AddToFriends => Text(SheetTitle);
        public static string AllowEditPermission => Text(SheetTitle);
        public static string AllowTeleport => Text(SheetTitle);
        public static string AllowTeleportPermission => Text(SheetTitle);
        public static string CancelFriendship => Text(SheetTitle);
        public static string CancelFriendshipConfirmation => Text(SheetTitle);
        public static string CantChatWithStranger => Text(SheetTitle);
        public static string ChatDisabled => Text(SheetTitle);
        public static string ChatIsEmpty => Text(SheetTitle);
        public static string DefaultInviteToPlay => Text(SheetTitle);
        public static string DeletePrivateChatHistory => Text(SheetTitle);
        public static string DisallowFriendlyAttack => Text(SheetTitle);
        public static string EmptyMessage => Text(SheetTitle);
        public static string EmptyResults => Text(SheetTitle);
        public static string EnterInvitationText => Text(SheetTitle);
        public static string EnterMessage => Text(SheetTitle);
        public static string EnterNickname => Text(SheetTitle);
        public static string Favorites => Text(SheetTitle);
        public static string FriendIsOnline => Text(SheetTitle);
        public static string Friends => Text(SheetTitle);
        public static string FriendshipCancelled => Text(SheetTitle);
        public static string FriendshipRequested => Text(SheetTitle);
        /// <summary>
        /// The key spells the word Recieved, unlike the property, and has to match the sheet letter
        /// by letter. Dropping the argument would look up the property's spelling instead.
        /// </summary>
        public static string FriendshipRequestReceivedPermissions => Text(SheetTitle, "FriendshipRequestRecievedPermissions");
        /// <summary>
        /// Needs its explicit key for the same reason as the property above; change the key only
        /// together with the sheet's entry.
        /// </summary>
        public static string FriendshipRequestWithMessageReceivedPermissions => Text(SheetTitle, "FriendshipRequestWithMessageRecievedPermissions");
        public static string FriendshipRequestSendPermissions => Text(SheetTitle);
        public static string FriendshipRequestWithMessage => Text(SheetTitle);
        /// <summary>
        /// GetOrDefault returns this for AccountLimitReached: that error's name speaks of an
        /// account, but for a friendship request the limit is taken to be the number of friends.
        /// </summary>
        public static string FriendsLimitReached => Text(SheetTitle);
        public static string InviteToPlay => Text(SheetTitle);
        public static string MakeFavorite => Text(SheetTitle);
        public static string Mute => Text(SheetTitle);
        /// <summary>
        /// Not the same entry as PermissionsChange below, whose key is PermissionChange.
        /// </summary>
        public static string PermissionsChangeRequested => Text(SheetTitle);
        public static string PrivateChat => Text(SheetTitle);
        public static string RemoveFromFavorites => Text(SheetTitle);
        public static string Search => Text(SheetTitle);
        public static string RentedChunkChangeFriendPermissionsMessage => Text(SheetTitle);
        public static string RentedChunkTeleportToFreeChunkMessage => Text(SheetTitle);
        public static string Request => Text(SheetTitle);
        public static string RequestAlreadySent => Text(SheetTitle);
        public static string RequestSent => Text(SheetTitle);
        public static string RoomNotAcceptingTeleports => Text(SheetTitle);
        public static string SelectFriend => Text(SheetTitle);
        public static string SomethingWentWrong => Text(SheetTitle);
        public static string TeleportInBattle => Text(SheetTitle);
        public static string TeleportPermissionRequired => Text(SheetTitle);
        /// <summary>
        /// Teleporting to a friend and to a friend on another server have separate texts, so the
        /// caller has to know where the friend is before picking one.
        /// </summary>
        public static string TeleportToFriend => Text(SheetTitle);
        public static string TeleportToFriendAnotherServer => Text(SheetTitle);
        public static string Trade => Text(SheetTitle);
        public static string UnableToTeleport => Text(SheetTitle);
        public static string Unmute => Text(SheetTitle);
        public static string UserAcceptedFriendship => Text(SheetTitle);
        public static string UserDeniedFriendship => Text(SheetTitle);
        public static string UserDoesNotAllowTeleports => Text(SheetTitle);
        public static string UserInfoButton => Text(SheetTitle);
        public static string UserInvited => Text(SheetTitle);
        public static string UserLeftRoom => Text(SheetTitle);
        public static string UserOnAnotherServer => Text(SheetTitle);
        public static string WindowName => Text(SheetTitle);
        public static string FriendshipRequest => Text(SheetTitle);
        /// <summary>
        /// The key has Permission in the singular, so it is passed explicitly; the property's own
        /// name would ask for a different entry.
        /// </summary>
        public static string PermissionsChange => Text(SheetTitle, "PermissionChange");

        /// <summary>The words for a refused friendship request, or the given ones when the reason has none of its own.</summary>
        public static string GetOrDefault(ActionError error, Func<string> defaultText) => error switch
        {
            ActionError.InvalidChatMessage => Errors.InvalidChatMessage,
            ActionError.AccountLimitReached => Friendship.FriendsLimitReached,
            _ => defaultText()
        };
    }
}
