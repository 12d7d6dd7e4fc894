/*
 * Hands just the user id to the service, which has to find the player to remove by that id alone.
 */
using Voxmoor.Protocol;
using Voxmoor.Service.Network;

namespace Voxmoor.Model.Network.Protobuf.Event;

/// <summary>Another player left the map or the neighbourhood.</summary>
public sealed class PlayerRemovedEvent(pPlayerRemovedEvent payload) : ProtoEvent<pPlayerRemovedEvent>(payload)
{
    public override bool IsSpam => true;

    public override void ProcessEvent(IProcessEventService service) =>
        service.ProcessPlayerRemovedEvent(Event.UserId);
}
