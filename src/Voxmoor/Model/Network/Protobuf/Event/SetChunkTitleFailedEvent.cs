/*
 * Passes itself to the service, so the handler can read from Event why the title was refused; base
 * defaults apply.
 */
using Voxmoor.Protocol;
using Voxmoor.Service.Network;

namespace Voxmoor.Model.Network.Protobuf.Event;

/// <summary>The rented chunk can't have that name.</summary>
public sealed class SetChunkTitleFailedEvent(pSetChunkTitleFailedEvent payload)
    : ProtoEvent<pSetChunkTitleFailedEvent>(payload)
{
    public override void ProcessEvent(IProcessEventService service) =>
        service.ProcessSetChunkTitleFailedEvent(this);
}
