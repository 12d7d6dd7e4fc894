/*
 * Hands the whole reward payload to the service; the account scope, not the socket scope, limits
 * how long it may wait.
 */
using Voxmoor.Protocol;
using Voxmoor.Service.Network;

namespace Voxmoor.Model.Network.Protobuf.Event;

/// <summary>An activity was rewarded.</summary>
public sealed class TaskRewardedEvent(pTaskRewardedEvent payload) : ProtoEvent<pTaskRewardedEvent>(payload)
{
    public override ParentTask Task => Tasks.Account;

    public override void ProcessEvent(IProcessEventService service) =>
        service.ProcessTaskRewardedEvent(Event);
}
