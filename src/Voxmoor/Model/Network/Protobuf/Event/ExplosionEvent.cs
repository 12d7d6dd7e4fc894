/*
 * Gives the service the raw payload instead of this event, so the handler there works on the
 * protocol type.
 */
using Voxmoor.Protocol;
using Voxmoor.Service.Network;

namespace Voxmoor.Model.Network.Protobuf.Event;

/// <summary>Something exploded.</summary>
public sealed class ExplosionEvent(pExplosionEvent payload) : ProtoEvent<pExplosionEvent>(payload)
{
    public override void ProcessEvent(IProcessEventService service) =>
        service.ProcessExplosionEvent(Event);
}
