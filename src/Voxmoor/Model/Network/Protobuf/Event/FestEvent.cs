/*
 * Unwraps the seasonal event's record for the service. RecordRules.RangeOf bounds its time left to
 * a thousand years either way.
 */
using Voxmoor.Protocol;
using Voxmoor.Service.Network;

namespace Voxmoor.Model.Network.Protobuf.Event;

/// <summary>The state of the seasonal event.</summary>
public sealed class FestEvent(pFestEvent payload) : ProtoEvent<pFestEvent>(payload)
{
    public override void ProcessEvent(IProcessEventService service) =>
        service.ProcessFestEvent(Event.Fest);
}
