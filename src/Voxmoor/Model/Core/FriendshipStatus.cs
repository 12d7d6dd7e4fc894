/*
 * Tells how far a friendship has come; Pending is a request received, not sent.
 */
namespace Voxmoor.Model.Core;

public enum FriendshipStatus
{
    None = 0,
    Pending = 1,
    Approved = 2,
}
