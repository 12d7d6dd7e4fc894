using Voxmoor.Data;
using Voxmoor.LocalServer.Play.Players;
using Voxmoor.LocalServer.Play.Rooms;

namespace Voxmoor.LocalServer.Play.Blocks;

/// <summary>The blocks of a festival. Breaking one earns coupons.</summary>
internal sealed class FestiveBlocks(Room room) : ScatteredBlocks(room, Ids.FestId, most: 4)
{
    private const int CouponsEach = 5;

    protected override int Metadata => (int)Room.Realm.Festival.Type;

    public void Broken(Player player)
    {
        player.Account.Coupons += CouponsEach;
        Room.Realm.Accounts.Changed();
        Room.Realm.People.SendAccount(player.Session);
    }
}
