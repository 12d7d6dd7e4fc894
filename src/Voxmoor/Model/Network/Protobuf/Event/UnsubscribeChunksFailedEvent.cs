/*
 * Passes itself to the service, so the handler can read the refusal from Event; it waits within
 * the default socket scope.
 */
using Voxmoor.Protocol;
using Voxmoor.Service.Network;

namespace Voxmoor.Model.Network.Protobuf.Event;

/// <summary>The server keeps sending chunks.</summary>
public sealed class UnsubscribeChunksFailedEvent(pUnsubscribeChunksFailedEvent payload)
    : ProtoEvent<pUnsubscribeChunksFailedEvent>(payload)
{
    public override void ProcessEvent(IProcessEventService service) =>
        service.ProcessUnsubscribeChunksFailedEvent(this);
}
