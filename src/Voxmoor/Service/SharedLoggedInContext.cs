using Voxmoor.Model.Core;
using Voxmoor.Model.Core.Sales;
using Voxmoor.Protocol;
using Zorv.Inject;

namespace Voxmoor.Service;

/// <summary>What the whole program shares while a player is logged in.</summary>
public class SharedLoggedInContext : ILazyDisposable
{
    private static readonly SharedLoggedInContext NotLoggedIn = new();

    public SharedLoggedInContext(IFriends friends, ICurrentRoom room, IShops shops)
    {
        Friends = friends;
        CurrentRoom = room;
        Shops = shops;
        Instance = this;
    }

    private SharedLoggedInContext() => (Friends, CurrentRoom) = (IFriends.Offline, new OfflineCurrentRoom());

    /// <summary>Of the present login; without one, a context with nothing in it.</summary>
    public static SharedLoggedInContext Instance { get; set; } = NotLoggedIn;

    public IFriends Friends { get; }
    public IShops? Shops { get; }
    public ICurrentRoom CurrentRoom { get; }
    public IShop? RoomShop => Shops?.GetRoomShop();
    public IServicesShop? ServicesShop => Shops?.GetServices();

    public void Dispose() => Instance = NotLoggedIn;

    public class Factory : Factory<pUserAccount, SharedLoggedInContext>;
}
