/*
 * Calls the service without arguments, so a handler that needs the chunk or title must already
 * know it from elsewhere.
 */
using Voxmoor.Protocol;
using Voxmoor.Service.Network;

namespace Voxmoor.Model.Network.Protobuf.Event;

/// <summary>The rented chunk has its name.</summary>
public sealed class SetChunkTitleSucceededEvent(pSetChunkTitleSucceededEvent payload)
    : ProtoEvent<pSetChunkTitleSucceededEvent>(payload)
{
    public override void ProcessEvent(IProcessEventService service) =>
        service.ProcessSetChunkTitleSucceededEvent();
}
