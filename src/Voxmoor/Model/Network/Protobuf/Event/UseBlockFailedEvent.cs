using Voxmoor.Protocol;
using Voxmoor.Service.Network;

namespace Voxmoor.Model.Network.Protobuf.Event;

/// <summary>The server refuses the use of a block.</summary>
public sealed class UseBlockFailedEvent(pUseBlockFailedEvent payload) : ProtoEvent<pUseBlockFailedEvent>(payload)
{
    public override void ProcessEvent(IProcessEventService service) =>
        service.ProcessUseBlockFailedEvent(this);
}
