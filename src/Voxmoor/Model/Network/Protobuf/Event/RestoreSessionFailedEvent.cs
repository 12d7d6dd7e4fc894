using Voxmoor.Protocol;
using Voxmoor.Service.Network;

namespace Voxmoor.Model.Network.Protobuf.Event;

/// <summary>The session from before the lost connection is over.</summary>
public sealed class RestoreSessionFailedEvent(pRestoreUserSessionFailedEvent payload)
    : ProtoEvent<pRestoreUserSessionFailedEvent>(payload)
{
    public override void ProcessEvent(IProcessEventService service) =>
        service.ProcessRestoreSessionFailedEvent(this);
}
