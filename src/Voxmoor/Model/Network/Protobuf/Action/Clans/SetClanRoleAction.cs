using Voxmoor.Protocol;

namespace Voxmoor.Model.Network.Protobuf.Action.Clans;

/// <summary>Gives a clan member a role. Without a role the member leaves the clan.</summary>
public sealed class SetClanRoleAction : ProtoAction
{
    public SetClanRoleAction(long clanId, long targetUserId, pClanRole? role)
        : base(MessageType.SetClanRoleAction, ApplicationState.LoggedIn | ApplicationState.OnMap)
    {
        Msg.SetClanRoleAction = new pSetClanRoleAction { ClanId = clanId, TargetUserId = targetUserId };
        if (role is { } newRole)
            Msg.SetClanRoleAction.Role = newRole;
    }
}
