/*
 * Passes itself to the service; with its register type set, ExpectedIn admits it only in the
 * SetupProtocolConfirmed state.
 */
using Voxmoor.Protocol;
using Voxmoor.Service.Network;

namespace Voxmoor.Model.Network.Protobuf.Event;

/// <summary>The account can't be created or used.</summary>
public sealed class RegisterFailedEvent(pRegisterFailedEvent payload) : ProtoEvent<pRegisterFailedEvent>(payload)
{
    public override void ProcessEvent(IProcessEventService service) =>
        service.ProcessRegisterFailed(this);
}
