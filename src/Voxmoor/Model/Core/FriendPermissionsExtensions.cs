/*
 * Switches on the flags whose argument is true; false leaves a flag as it was and doesn't clear
 * it.
 */
namespace Voxmoor.Model.Core;

public static class FriendPermissionsExtensions
{
    public static FriendPermissions Add(this FriendPermissions permissions, bool allowChunksEdit, bool allowTeleport) =>
        permissions | (allowChunksEdit ? FriendPermissions.AllowChunkEdit : 0)
            | (allowTeleport ? FriendPermissions.AllowTeleport : 0);
}
