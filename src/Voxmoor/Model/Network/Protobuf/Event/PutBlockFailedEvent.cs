using Voxmoor.Protocol;
using Voxmoor.Service.Network;

namespace Voxmoor.Model.Network.Protobuf.Event;

/// <summary>The server refuses a change of a block.</summary>
public sealed class PutBlockFailedEvent(pPutBlockFailedEvent payload) : ProtoEvent<pPutBlockFailedEvent>(payload)
{
    public override void ProcessEvent(IProcessEventService service) =>
        service.ProcessPutBlockFailedEvent(this);
}
