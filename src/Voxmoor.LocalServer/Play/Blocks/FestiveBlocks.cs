/*
 * Scatters festival blocks with a limit of 4, their metadata taken from the realm's festival type,
 * and pays whoever breaks one.
 */
using Voxmoor.Data;
using Voxmoor.LocalServer.Play.Players;
using Voxmoor.LocalServer.Play.Rooms;
using Voxmoor.LocalServer.World;

namespace Voxmoor.LocalServer.Play.Blocks;

/// <summary>The blocks of a festival. Breaking one earns coupons.</summary>
internal sealed class FestiveBlocks(Room room) : ScatteredBlocks(room, Ids.FestId, most: 4)
{
    private const int CouponsEach = 5;

    protected override int Metadata => (int)Room.Realm.Festival.Type;

    protected override void Broken(Player player, BlockPos at)
    {
        // Credited before the account is sent, so the client sees the new sum.
        player.Account.Coupons += CouponsEach;
        Room.Realm.People.SendAccount(player.Session);
    }
}
