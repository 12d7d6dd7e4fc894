/*
 * Passes itself to the service, so the handler can read from Event which request failed; it logs
 * at the normal level.
 */
using Voxmoor.Protocol;
using Voxmoor.Service.Network;

namespace Voxmoor.Model.Network.Protobuf.Event;

/// <summary>The server refuses chunks.</summary>
public sealed class SubscribeChunksFailedEvent(pSubscribeChunksFailedEvent payload)
    : ProtoEvent<pSubscribeChunksFailedEvent>(payload)
{
    public override void ProcessEvent(IProcessEventService service) =>
        service.ProcessSubscribeChunksFailedEvent(this);
}
