using Voxmoor.Protocol;

namespace Voxmoor.Model.Network.Protobuf.Action;

/// <summary>Says something to the map, to the clan or to one user.</summary>
public sealed class ChatAction : ProtoAction
{
    public ChatAction(string message, long? clanId, long? targetUserId)
        : base(MessageType.ChatAction, ApplicationState.LoggedIn | ApplicationState.OnMap, isSpam: true)
    {
        Msg.ChatAction = new pChatAction { Message = message };
        if (clanId is { } clan)
            Msg.ChatAction.ClanId = clan;
        if (targetUserId is { } user)
            Msg.ChatAction.TargetUserId = user;
    }
}
