/*
 * Hands source, target user and message to the service; the target id is needed to tell which chat
 * the line belongs to.
 */
using Voxmoor.Protocol;
using Voxmoor.Service.Network;

namespace Voxmoor.Model.Network.Protobuf.Event;

/// <summary>A line of a private chat.</summary>
public sealed class PrivateChatEvent(pPrivateChatEvent payload) : ProtoEvent<pPrivateChatEvent>(payload)
{
    public override bool IsSpam => true;

    public override void ProcessEvent(IProcessEventService service) =>
        service.ProcessPrivateChatEvent(Event.Source, Event.TargetUserId, Event.Message);
}
