/*
 * Passes itself rather than single fields, so the service's handler picks what it needs from the
 * event.
 */
using Voxmoor.Protocol;
using Voxmoor.Service.Network;

namespace Voxmoor.Model.Network.Protobuf.Event;

/// <summary>The server refuses a chat line.</summary>
public sealed class ChatFailedEvent(pChatFailedEvent payload) : ProtoEvent<pChatFailedEvent>(payload)
{
    public override bool IsSpam => true;

    public override void ProcessEvent(IProcessEventService service) =>
        service.ProcessProtoChatFailedEvent(this);
}
