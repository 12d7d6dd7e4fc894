/*
 * Gives the service the author and text of a clan chat line, and runs under the account task, like
 * the other clan lists.
 */
using Voxmoor.Protocol;
using Voxmoor.Service.Network;

namespace Voxmoor.Model.Network.Protobuf.Event.Clans;

/// <summary>A clan mate said something.</summary>
public sealed class ClanChatEvent(pClanChatEvent payload) : ProtoEvent<pClanChatEvent>(payload)
{
    public override ParentTask Task => Tasks.Account;

    public override void ProcessEvent(IProcessEventService service) =>
        service.ProcessClanChatReceivedEvent(Event.Source, Event.Message);
}
