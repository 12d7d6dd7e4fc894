using Voxmoor.Protocol;

namespace Voxmoor.Model.Network.Protobuf.Action.Clans;

/// <summary>Joins a clan, or asks to be taken in.</summary>
public sealed class JoinClanAction : ProtoAction
{
    public JoinClanAction(long clanId, string? message)
        : base(MessageType.JoinClanAction, ApplicationState.LoggedIn | ApplicationState.OnMap) =>
        Msg.JoinClanAction = new pJoinClanAction { ClanId = clanId, Message = message ?? "" };
}
