/*
 * Unpacks the chat payload into source and message, so the service method doesn't depend on the
 * event type.
 */
using Voxmoor.Protocol;
using Voxmoor.Service.Network;

namespace Voxmoor.Model.Network.Protobuf.Event;

/// <summary>Somebody on the map said something.</summary>
public sealed class MapChatEvent(pMapChatEvent payload) : ProtoEvent<pMapChatEvent>(payload)
{
    /// <summary>
    /// Chat is frequent, so it logs at the lower level.
    /// </summary>
    public override bool IsSpam => true;

    public override void ProcessEvent(IProcessEventService service) =>
        service.ProcessProtoMapChatEvent(Event.Source, Event.Message);
}
