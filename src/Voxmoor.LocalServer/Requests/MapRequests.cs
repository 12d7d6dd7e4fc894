/*
 * Keeps the server's picture of a player in the world up to date: the chunks they receive, where
 * they stand, whether they are active and what their hands do. Methods check first, then change
 * the Player, and only then inform the room, which reads the new state from that same object.
 * Subscribe and Unsubscribe work through the player's Feed, while Move compares each reported
 * place with the last accepted one. The remaining methods answer questions about players and
 * regions or end the player's life.
 */
using Voxmoor.Data;
using Voxmoor.LocalServer.Common;
using Voxmoor.LocalServer.Play;
using Voxmoor.LocalServer.Play.Players;
using Voxmoor.LocalServer.Play.Rooms;
using Voxmoor.Protocol;

namespace Voxmoor.LocalServer.Requests;

/// <summary>Chunks, moves and hands.</summary>
internal static class MapRequests
{
    /// <summary>Blocks a second that nobody exceeds, wings and falls included, with something to spare for late messages.</summary>
    private const double Speed = 70, Slack = 16;

    /// <summary>Milliseconds by which a client's idea of the server's time may be ahead.</summary>
    private const long ClockSlack = 60_000;

    /// <remarks>
    /// Only the number of chunks is limited, not their distance. A client reports moves only over land that it has: if far land
    /// were refused, the server would never learn where the player is.
    /// </remarks>
    public static ActionError? Subscribe(Player player, pSubscribeChunksAction request)
    {
        foreach (var position in request.ChunkPositions)
        {
            var chunk = position.ToChunk();
            // A chunk already subscribed passes even at the limit, since it adds nothing to the
            // count.
            var error = !player.Room.Chunks.Contains(chunk)
                ? ActionError.SubscribeRadiusExceeded
                : player.Feed.Subscribed.Count >= Settings.MaxSubscribedChunks && !player.Feed.Subscribed.Contains(chunk)
                    ? ActionError.SubscribedChunksLimitReached
                    : (ActionError?)null;
            if (error is { } code)
            {
                player.Send(new pSubscribeChunksFailedEvent
                {
                    ErrorCode = code,
                    SubscribedChunks = { player.Feed.Subscribed.Select(Positions.ToMessage) },
                });
                // The first refusal ends the list, but chunks asked for before it stay and are
                // still pumped below. The client learns of it through the event, as the method
                // itself returns null.
                break;
            }
            player.Feed.Ask(chunk);
        }
        player.Feed.Pump();
        return null;
    }

    public static ActionError? Unsubscribe(Player player, pUnsubscribeChunksAction request)
    {
        foreach (var position in request.ChunkPositions)
            player.Feed.Drop(position.ToChunk());
        return null;
    }

    public static ActionError? Move(Player player, pPlayerMoveAction request)
    {
        // Both 0 and 16 are allowed, so a player may stand exactly on a chunk's edge. The pattern
        // also refuses a missing position, before Place.Of reads it.
        if (request.PlayerPosition is not
            { ChunkPosition: not null, X: >= 0 and <= 16, Z: >= 0 and <= 16, Y: >= -64 and <= 512, Yaw: >= 0 and <= 255, Pitch: >= 0 and <= 255 })
        {
            return ActionError.InvalidPlayerPosition;
        }

        var from = player.Place;
        var to = Place.Of(request.PlayerPosition);
        var now = Clock.Now;
        if (!player.Room.Chunks.Contains(to.Chunk))
            return ActionError.PlayerMoveFailed;
        if (request.Duration < 0 || request.MovedAt > now + ClockSlack)
            return ActionError.InvalidMoveTime;
        // The time between two accepted moves is taken from the server's clock, not from the
        // client's. After 200 ms the limit is 16 + 14 = 30 blocks; from 10 seconds on it stays at
        // 716. A refused move leaves MovedAt alone, so the allowance goes on growing up to that
        // cap.
        if (from.DistanceTo(to) > Slack + (Speed * Math.Min(now - player.MovedAt, 10_000) / 1000))
            return ActionError.MoveSpeedExceeded;
        // Place and time are stored before anybody is told, and the old place travels along as
        // from, since the player no longer holds it.
        player.Place = to;
        player.MovedAt = now;
        player.Room.Ready(player);
        player.Vitals.Moved(from, request);
        player.Room.Moved(player, from, request);
        return null;
    }

    public static ActionError? Activate(Player player, bool isActive)
    {
        // Monsters ignore inactive players, so nobody may become one during a fight.
        if (!isActive && player.Vitals.IsInBattle)
            return ActionError.InBattleRestriction;
        // Set before Ready, which is given only the player. Becoming active is allowed at any
        // time, also in battle.
        player.IsActive = isActive;
        if (isActive)
            player.Room.Ready(player);
        return null;
    }

    public static ActionError? Hand(Player player, pHandAction request)
    {
        // Clients may not send the gestures in this range. The check stands first, so such a
        // request does not change the slot either.
        if (request.Gesture is >= HandGesture.TeleportOut and <= HandGesture.MapLeft)
            return ActionError.InvalidRequest;
        if (request.HasItemSlot)
        {
            if (request.ItemSlot is < 0 or >= Limits.HotbarSlots)
                return ActionError.InvalidHandItemChange;
            // Stored before the others and the games hear of it, because ChoseSlot gets no slot
            // number, only the player.
            player.HandSlot = request.ItemSlot;
            player.TellOthers(record => record.Inventory = player.Outfit());
            player.Room.Games.ChoseSlot(player);
        }
        if (request.HasGesture)
        {
            player.Gesture = request.Gesture;
            player.Room.Ready(player);
            player.TellOthers(record => record.Gesture = request.Gesture);
        }
        return null;
    }

    public static ActionError? ListPlayers(Player player)
    {
        var answer = new pPlayerListEvent();
        foreach (var other in player.Room.Players.Values)
        {
            // The asking player is left out; someone alone in the room gets an empty list.
            if (other != player)
                answer.Players.Add(new pPlayer { User = player.Session.Realm.People.Describe(other.Account), Position = other.Place.ToMessage() });
        }
        player.Send(answer);
        return null;
    }

    public static ActionError? Suicide(Player player)
    {
        // Like going inactive, this is no way out of a fight.
        if (player.Vitals.IsInBattle)
            return ActionError.InBattleRestriction;
        player.Vitals.Hurt(Vitals.Deadly, pDamageType.Suicide);
        return null;
    }

    /// <summary>Where a portal leads.</summary>
    public static ActionError? ListRegions(Player player)
    {
        player.Send(Regions.Describe(player));
        return null;
    }
}
