/*
 * Hands the player record to the service, whose method calls other players enemies; one path
 * serves both appearance and change.
 */
using Voxmoor.Protocol;
using Voxmoor.Service.Network;

namespace Voxmoor.Model.Network.Protobuf.Event;

/// <summary>Another player appeared or changed.</summary>
public sealed class PlayerUpdatedEvent(pPlayerUpdatedEvent payload) : ProtoEvent<pPlayerUpdatedEvent>(payload)
{
    public override bool IsSpam => true;

    public override void ProcessEvent(IProcessEventService service) =>
        service.ProcessEnemyUpdatedEvent(Event.Player);
}
