/*
 * Delivers chat lines to one player, a clan or everybody in the room, and hands commands to
 * ChatCommands. Commands are looked for first and skip the text checks; other text must not be
 * blank, too long or hold a bad word. A target user takes precedence over a clan, and a clan over
 * the room.
 */
using Voxmoor.Data.Texts;
using Voxmoor.LocalServer.Play;
using Voxmoor.LocalServer.Play.Commands;
using Voxmoor.Protocol;

namespace Voxmoor.LocalServer.Requests;

internal static class ChatRequests
{
    /// <summary>A colour tag may stand before the text.</summary>
    private const int LongestChat = Settings.ChatLength + 16;

    public static ActionError? Chat(Session session, pChatAction request)
    {
        if (ChatCommands.Find(request.Message) is { } command)
            return Obey(session, command);
        if (string.IsNullOrWhiteSpace(request.Message) || request.Message.Length > LongestChat)
            return ActionError.InvalidChatMessage;
        if (PlayerTexts.HasBadWord(request.Message))
            return ActionError.BadWord;
        var account = session.Account!;
        var source = session.Realm.People.Describe(account);
        if (request.HasTargetUserId)
        {
            if (!session.Realm.Online.TryGetValue(request.TargetUserId, out var target))
                return ActionError.UserNotFound;
            var message = new pPrivateChatEvent { Source = source, TargetUserId = request.TargetUserId, Message = request.Message };
            session.Send(message);
            // The sender gets a copy of his own message; one who writes to himself gets it once.
            if (target != session)
                target.Send(message);
            return null;
        }
        // Only one's own clan may be addressed, and a wrong clan is refused instead of falling
        // through to the room.
        if (request.HasClanId && request.ClanId != account.ClanId)
            return ActionError.PermissionDenied;
        if (request.HasClanId)
            return session.Realm.People.SendToClan(account, new pClanChatEvent { Source = source, Message = request.Message });
        if (session.Player is not { } player)
            return ActionError.MapNotJoined;
        player.Room.SendToAll(new pMapChatEvent { Message = request.Message, Source = new pPlayer { User = source } });
        return null;
    }

    private static ActionError? Obey(Session session, string command)
    {
        if (command.Length > ChatCommands.LongestCommand)
            return ActionError.InvalidChatMessage;
        // Commands act on a player in a room, so a session that hasn't joined one can't run them.
        if (session.Player is not { } player)
            return ActionError.MapNotJoined;
        ChatCommands.Run(player, command);
        return null;
    }
}
