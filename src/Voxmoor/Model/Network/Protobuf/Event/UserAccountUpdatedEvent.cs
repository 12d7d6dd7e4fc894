/*
 * Hands just the account record to the service, and waits within the account scope instead of the
 * socket scope.
 */
using Voxmoor.Protocol;
using Voxmoor.Service.Network;

namespace Voxmoor.Model.Network.Protobuf.Event;

/// <summary>The account changed.</summary>
public sealed class UserAccountUpdatedEvent(pUserAccountUpdatedEvent payload)
    : ProtoEvent<pUserAccountUpdatedEvent>(payload)
{
    /// <summary>
    /// Left out of ToString's text; a name that differs from the schema wouldn't match.
    /// </summary>
    private static readonly string[] Skipped = ["purchases", "payable_tasks"];

    public override ParentTask Task => Tasks.Account;

    protected override IReadOnlyCollection<string> SkipFields => Skipped;

    public override void ProcessEvent(IProcessEventService service) =>
        service.ProcessUserAccountUpdatedEvent(Event.UserAccount);
}
