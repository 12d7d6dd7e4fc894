using Voxmoor.Model.Core;

namespace Voxmoor.Service;

/// <summary>What the whole program shares while a player is logged in.</summary>
public partial class SharedLoggedInContext
{
    public SharedLoggedInContext(ICurrentRoom currentRoom)
    {
        CurrentRoom = currentRoom;
        Instance = this;
    }

    /// <summary>The latest one; before any login, one with nothing in it.</summary>
    public static SharedLoggedInContext Instance { get; private set; } = new(new OfflineCurrentRoom());

    public ICurrentRoom CurrentRoom { get; }
}
