using Voxmoor.Protocol;

namespace Voxmoor.Model.Network.Protobuf.Action.Clans;

/// <summary>Asks for the player's clan with its applicants.</summary>
public sealed class GetMyClanAction : ProtoAction
{
    public GetMyClanAction()
        : base(MessageType.GetMyClanAction, ApplicationState.LoggedIn | ApplicationState.OnMap) =>
        Msg.GetMyClanAction = new pGetMyClanAction { WithApplicants = true };
}
