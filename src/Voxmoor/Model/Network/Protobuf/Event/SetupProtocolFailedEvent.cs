/*
 * Hands the error code and the market address to the service; this answer is expected only in the
 * Connected state.
 */
using Voxmoor.Protocol;
using Voxmoor.Service.Network;

namespace Voxmoor.Model.Network.Protobuf.Event;

/// <summary>The server refuses this client.</summary>
public sealed class SetupProtocolFailedEvent(pSetupProtocolFailedEvent payload)
    : ProtoEvent<pSetupProtocolFailedEvent>(payload)
{
    public override void ProcessEvent(IProcessEventService service) =>
        service.ProcessSetupProtocolFailed(Event.ErrorCode, Event.MarketUrl);
}
