/*
 * Brings the player's whole clan to the service under the account task.
 */
using Voxmoor.Protocol;
using Voxmoor.Service.Network;

namespace Voxmoor.Model.Network.Protobuf.Event.Clans;

/// <summary>The player's clan.</summary>
public sealed class MyClanEvent(pMyClanEvent payload) : ProtoEvent<pMyClanEvent>(payload)
{
    private static readonly string[] Skipped = ["members"];

    public override ParentTask Task => Tasks.Account;

    protected override IReadOnlyCollection<string> SkipFields => Skipped;

    /// <summary>
    /// The clan may be null: RecordRules doesn't require it and allows the event without it.
    /// </summary>
    public override void ProcessEvent(IProcessEventService service) =>
        service.ProcessMyClanUpdatedEvent(Event.Clan);
}
