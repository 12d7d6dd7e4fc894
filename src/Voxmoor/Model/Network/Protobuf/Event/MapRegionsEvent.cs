/*
 * Hands just the region collection to the service, on the main thread and within the default
 * socket scope.
 */
using Voxmoor.Protocol;
using Voxmoor.Service.Network;

namespace Voxmoor.Model.Network.Protobuf.Event;

/// <summary>The regions of the map.</summary>
public sealed class MapRegionsEvent(pMapRegionsEvent payload) : ProtoEvent<pMapRegionsEvent>(payload)
{
    public override void ProcessEvent(IProcessEventService service) =>
        service.ProcessMapRegionsEvent(Event.Regions);
}
