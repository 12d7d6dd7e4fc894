using Voxmoor.Protocol;

namespace Voxmoor.LocalServer.Accounts;

/// <summary>What one account thinks of another; each side keeps its own.</summary>
internal sealed class Friendship
{
    public pFriendStatus Status { get; set; }
    public int Permissions { get; set; }
    public int Requested { get; set; }
    public bool IsFavorite { get; set; }
}
