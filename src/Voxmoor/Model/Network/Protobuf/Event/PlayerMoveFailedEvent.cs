using Voxmoor.Protocol;
using Voxmoor.Service.Network;

namespace Voxmoor.Model.Network.Protobuf.Event;

/// <summary>The server refuses a movement step and says where the player stands instead. Without a place nothing has changed.</summary>
public sealed class PlayerMoveFailedEvent(pPlayerMoveFailedEvent payload) : ProtoEvent<pPlayerMoveFailedEvent>(payload)
{
    public override void ProcessEvent(IProcessEventService service)
    {
        if (Event.RollbackPosition != null)
            service.ProcessPlayerMoveFailedEvent(this);
    }
}
