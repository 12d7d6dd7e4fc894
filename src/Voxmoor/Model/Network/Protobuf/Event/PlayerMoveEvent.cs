using Voxmoor.Model.Network.Multiplayer;
using Voxmoor.Protocol;
using Voxmoor.Service.Network;

namespace Voxmoor.Model.Network.Protobuf.Event;

/// <summary>Another player moved.</summary>
public sealed class PlayerMoveEvent(pPlayerMoveEvent payload) : ProtoEvent<pPlayerMoveEvent>(payload)
{
    public EntityMove Move { get; set; } = MoveOf(payload);

    public override bool IsSpam => true;

    public override ParentTask Task => Tasks.Map;

    public override void ProcessEvent(IProcessEventService service)
    {
        if (Event.PlayerPosition != null)
            service.ProcessPlayerMoveEvent(this);
    }

    private static EntityMove MoveOf(pPlayerMoveEvent? e) => e?.PlayerPosition == null
        ? default
        : new EntityMove(e.Time, e.Duration, e.PlayerPosition).SetInstant(e.Duration == 0);
}
