using Voxmoor.Model.Core;
using Voxmoor.Protocol;
using Zorv.Inject;

namespace Voxmoor.Service;

/// <summary>What the whole program shares while a player is logged in.</summary>
public partial class SharedLoggedInContext : ILazyDisposable
{
    private static readonly SharedLoggedInContext NotLoggedIn = new();

    public SharedLoggedInContext(ICurrentRoom currentRoom)
    {
        CurrentRoom = currentRoom;
        Instance = this;
    }

    private SharedLoggedInContext() => CurrentRoom = new OfflineCurrentRoom();

    /// <summary>Of the present login; without one, a context with nothing in it.</summary>
    public static SharedLoggedInContext Instance { get; set; } = NotLoggedIn;

    public ICurrentRoom CurrentRoom { get; }

    public IFriends Friends { get; } = new NoFriends();

    public void Dispose() => Instance = NotLoggedIn;

    public class Factory : Factory<pUserAccount, SharedLoggedInContext>;
}
