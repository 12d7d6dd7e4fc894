using Voxmoor.Protocol;

namespace Voxmoor.LocalServer.Accounts;

/// <summary>What one account thinks of another; each side keeps its own.</summary>
internal sealed class Friendship
{
    private const int TeleportPermission = 2;

    public pFriendStatus Status { get; set; }
    public int Permissions { get; set; }
    public int Requested { get; set; }
    public bool IsFavorite { get; set; }

    public bool AllowsTeleport() => Status == pFriendStatus.Approved && (Permissions & TeleportPermission) != 0;
}
