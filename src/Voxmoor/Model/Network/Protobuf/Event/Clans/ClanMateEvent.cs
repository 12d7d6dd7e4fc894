/*
 * Passes a single changed member to the service under the account task, whereas MyClanEvent brings
 * the clan as a whole.
 */
using Voxmoor.Protocol;
using Voxmoor.Service.Network;

namespace Voxmoor.Model.Network.Protobuf.Event.Clans;

/// <summary>One clan mate changed.</summary>
public sealed class ClanMateEvent(pClanMateEvent payload) : ProtoEvent<pClanMateEvent>(payload)
{
    public override ParentTask Task => Tasks.Account;

    public override void ProcessEvent(IProcessEventService service) =>
        service.ProcessClanMateUpdatedEvent(Event.Mate);
}
