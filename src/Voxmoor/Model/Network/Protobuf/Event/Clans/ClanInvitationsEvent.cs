/*
 * Passes the inviting clans to the service under the account task. RecordRules.Allow returns false
 * for a list that repeats a clan id.
 */
using Voxmoor.Protocol;
using Voxmoor.Service.Network;

namespace Voxmoor.Model.Network.Protobuf.Event.Clans;

/// <summary>Clans that invite the player.</summary>
public sealed class ClanInvitationsEvent(pClanInvitationsEvent payload) : ProtoEvent<pClanInvitationsEvent>(payload)
{
    public override ParentTask Task => Tasks.Account;

    public override void ProcessEvent(IProcessEventService service) =>
        service.ProcessClanInvitationsEvent(Event.Clans);
}
