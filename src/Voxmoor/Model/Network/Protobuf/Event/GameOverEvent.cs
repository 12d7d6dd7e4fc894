using Voxmoor.Protocol;
using Voxmoor.Service.Network;

namespace Voxmoor.Model.Network.Protobuf.Event;

/// <summary>The player's game on this map is over.</summary>
public sealed class GameOverEvent(pGameOverEvent payload) : ProtoEvent<pGameOverEvent>(payload)
{
    public override void ProcessEvent(IProcessEventService service) =>
        service.ProcessGameOverEvent(Event);
}
