/*
 * Hands the player collection from the payload to the service in one call, as frequent traffic on
 * the main thread.
 */
using Voxmoor.Protocol;
using Voxmoor.Service.Network;

namespace Voxmoor.Model.Network.Protobuf.Event;

/// <summary>All players on the map.</summary>
public sealed class PlayerListEvent(pPlayerListEvent payload) : ProtoEvent<pPlayerListEvent>(payload)
{
    public override bool IsSpam => true;

    public override void ProcessEvent(IProcessEventService service) =>
        service.ProcessPlayerListEvent(Event.Players);
}
