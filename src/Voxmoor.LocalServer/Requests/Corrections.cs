/*
 * Sends a client the state that holds after one of its requests was refused, chosen by the type of
 * that request. The public Send covers what hangs on the account, then hands over to the private
 * overload for what needs a player in a room. Types without a branch get nothing from here.
 */
using Voxmoor.LocalServer.Play;
using Voxmoor.LocalServer.Play.Players;
using Voxmoor.LocalServer.Play.Rooms;
using Voxmoor.Protocol;
using Type = Voxmoor.Protocol.pMessage.Types.Type;

namespace Voxmoor.LocalServer.Requests;

/// <summary>Clients show some changes before the answer. After a refusal they get what is true.</summary>
internal static class Corrections
{
    public static void Send(Session session, pMessage refused)
    {
        if (refused.Type == Type.UpdateUserAccountAction && session.Account != null)
            session.Realm.People.SendAccount(session);
        if (refused.Type == Type.ChangeFriendshipAction && session.Account != null)
            session.Realm.People.SendFriends(session);
        if (session.Player is { } player)
            Send(player, refused);
    }

    private static void Send(Player player, pMessage refused)
    {
        switch (refused.Type)
        {
            case Type.PutBlockAction:
                Restore(player, refused.PutBlockAction.ChunkPosition, refused.PutBlockAction.BlockIndex);
                break;
            case Type.UseBlockAction:
                Restore(player, refused.UseBlockAction.ChunkPosition, refused.UseBlockAction.BlockIndex);
                break;
            case Type.SetHomePointsAction:
                // A clone, so that the record doesn't share the player's own object, which may
                // change later.
                player.Vitals.Tell(record => record.HomePoints = player.HomePoints.Clone());
                break;
            case Type.SetWayPointsAction:
                player.Vitals.Tell(record => record.WayPoints = player.WayPoints.Clone());
                break;
        }
    }

    private static void Restore(Player player, pChunkPosition? chunk, int index)
    {
        // A position that gives no block is passed over, and nothing is restored.
        if (chunk.ToBlock(index) is { } at)
            player.Room.Edits.Restore(player, at);
    }
}
