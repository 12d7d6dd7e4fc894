using Voxmoor.Model.Network.Multiplayer;
using Voxmoor.Protocol;
using Voxmoor.Service.Network;

namespace Voxmoor.Model.Network.Protobuf.Event;

/// <summary>A mob, a dropped item or another thing on the map appeared or changed.</summary>
public sealed class MapEntityUpdatedEvent(pMapEntityUpdatedEvent payload) : ProtoEvent<pMapEntityUpdatedEvent>(payload)
{
    public EntityMove Move { get; set; } = new EntityMove(payload.Time, payload.Entity.Position).SetInstant(payload.IsTeleport);

    public override bool IsSpam => true;

    public override void ProcessEvent(IProcessEventService service) => service.ProcessMapEntityUpdatedEvent(this);
}
