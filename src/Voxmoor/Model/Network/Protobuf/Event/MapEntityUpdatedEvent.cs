using Voxmoor.Model.Network.Multiplayer;
using Voxmoor.Protocol;
using Voxmoor.Service.Network;

namespace Voxmoor.Model.Network.Protobuf.Event;

/// <summary>A mob, a dropped item or another thing on the map appeared or changed.</summary>
public sealed class MapEntityUpdatedEvent(pMapEntityUpdatedEvent payload) : ProtoEvent<pMapEntityUpdatedEvent>(payload)
{
    public EntityMove Move { get; set; } = MoveOf(payload);

    public override bool IsSpam => true;

    public override void ProcessEvent(IProcessEventService service)
    {
        if (Event.Entity.Position != null)
            service.ProcessMapEntityUpdatedEvent(this);
    }

    private static EntityMove MoveOf(pMapEntityUpdatedEvent e) => e.Entity.Position == null
        ? default
        : new EntityMove(e.Time, e.Entity.Position).SetInstant(e.IsTeleport);
}
