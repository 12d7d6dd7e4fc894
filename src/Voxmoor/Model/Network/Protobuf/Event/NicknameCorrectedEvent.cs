/*
 * Hands the old and the new name to the service, in that order; swapping them would still compile
 * if both are strings.
 */
using Voxmoor.Protocol;
using Voxmoor.Service.Network;

namespace Voxmoor.Model.Network.Protobuf.Event;

/// <summary>The server replaced the player's name.</summary>
public sealed class NicknameCorrectedEvent(pNicknameCorrectedEvent payload)
    : ProtoEvent<pNicknameCorrectedEvent>(payload)
{
    public override bool IsSpam => true;

    /// <summary>
    /// Waits within the account scope, not the socket scope.
    /// </summary>
    public override ParentTask Task => Tasks.Account;

    public override void ProcessEvent(IProcessEventService service) =>
        service.ProcessNicknameCorrectedEvent(Event.OldValue, Event.NewValue);
}
