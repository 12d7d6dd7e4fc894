using Voxmoor.Protocol;
using Voxmoor.Service.Network;

namespace Voxmoor.Model.Network.Protobuf.Event;

/// <summary>Something on the map is gone, perhaps because somebody picked it up.</summary>
public sealed class MapEntityRemovedEvent(pMapEntityRemovedEvent payload) : ProtoEvent<pMapEntityRemovedEvent>(payload)
{
    public override bool IsSpam => true;

    public override void ProcessEvent(IProcessEventService service)
    {
        if (Event.ConsumerId != 0)
            service.ProcessItemPickedUpEvent(Event.Id, Event.ConsumerId);
        else
            service.ProcessMapEntityRemovedEvent(Event.Id);
    }
}
