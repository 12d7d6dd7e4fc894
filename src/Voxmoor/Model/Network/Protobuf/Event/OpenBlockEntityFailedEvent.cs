/*
 * Passes itself to the service, so the handler has the full refusal, payload included.
 */
using Voxmoor.Protocol;
using Voxmoor.Service.Network;

namespace Voxmoor.Model.Network.Protobuf.Event;

/// <summary>The block can't be opened.</summary>
public sealed class OpenBlockEntityFailedEvent(pOpenBlockEntityFailedEvent payload)
    : ProtoEvent<pOpenBlockEntityFailedEvent>(payload)
{
    /// <summary>
    /// Unlike most refusals here, it logs at the lower level.
    /// </summary>
    public override bool IsSpam => true;

    public override void ProcessEvent(IProcessEventService service) =>
        service.ProcessOpenBlockEntityFailedEvent(this);
}
