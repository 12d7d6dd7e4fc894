/*
 * Passes itself to the service under the account task, so the handler can read why entry failed
 * from the event.
 */
using Voxmoor.Protocol;
using Voxmoor.Service.Network;

namespace Voxmoor.Model.Network.Protobuf.Event;

/// <summary>The player can't enter the map.</summary>
public sealed class JoinMapFailedEvent(pJoinMapFailedEvent payload) : ProtoEvent<pJoinMapFailedEvent>(payload)
{
    public override ParentTask Task => Tasks.Account;

    public override void ProcessEvent(IProcessEventService service) =>
        service.ProcessJoinMapFailed(this);
}
