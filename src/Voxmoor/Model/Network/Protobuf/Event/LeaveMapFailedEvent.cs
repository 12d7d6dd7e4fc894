/*
 * Passes itself rather than the payload, so the handler can read the refusal's reason from
 * ErrorCode.
 */
using Voxmoor.Protocol;
using Voxmoor.Service.Network;

namespace Voxmoor.Model.Network.Protobuf.Event;

/// <summary>The player can't leave the map now.</summary>
public sealed class LeaveMapFailedEvent(pLeaveMapFailedEvent payload) : ProtoEvent<pLeaveMapFailedEvent>(payload)
{
    public ActionError ErrorCode => Event.ErrorCode;

    /// <summary>
    /// Replaces the default socket scope, so a waiting event is dropped when the account scope
    /// ends.
    /// </summary>
    public override ParentTask Task => Tasks.Account;

    public override void ProcessEvent(IProcessEventService service) =>
        service.ProcessLeaveMapFailed(this);
}
