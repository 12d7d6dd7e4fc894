/*
 * Hands just the reason to the service; no state is required, since the server can end a session
 * unasked.
 */
using Voxmoor.Protocol;
using Voxmoor.Service.Network;

namespace Voxmoor.Model.Network.Protobuf.Event;

/// <summary>The server ends the session.</summary>
public sealed class RemoteLogoutEvent(pRemoteLogoutEvent payload) : ProtoEvent<pRemoteLogoutEvent>(payload)
{
    public override void ProcessEvent(IProcessEventService service) =>
        service.ProcessRemoteLogoutEvent(Event.Reason);
}
