/*
 * Passes itself to the service; with its login type set, ExpectedIn admits it only in the
 * SetupProtocolConfirmed state.
 */
using Voxmoor.Protocol;
using Voxmoor.Service.Network;

namespace Voxmoor.Model.Network.Protobuf.Event;

/// <summary>The server refuses the credentials.</summary>
public sealed class LoginFailedEvent(pLoginFailedEvent payload) : ProtoEvent<pLoginFailedEvent>(payload)
{
    public override void ProcessEvent(IProcessEventService service) =>
        service.ProcessLoginFailed(this);
}
