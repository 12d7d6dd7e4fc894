/*
 * Delivers a list of clans to the service, with a flag that tells a search by name from other
 * lists.
 */
using Voxmoor.Protocol;
using Voxmoor.Service.Network;

namespace Voxmoor.Model.Network.Protobuf.Event.Clans;

/// <summary>The best clans, or those that match a filter.</summary>
public sealed class ClansListEvent(pClansListEvent payload) : ProtoEvent<pClansListEvent>(payload)
{
    private static readonly string[] Skipped = ["clans"];

    public override ParentTask Task => Tasks.Account;

    protected override IReadOnlyCollection<string> SkipFields => Skipped;

    /// <summary>
    /// A missing filter, or one without a name, gives false.
    /// </summary>
    public override void ProcessEvent(IProcessEventService service) =>
        service.ProcessClansListReceivedEvent(Event.Clans, Event.Filter is { HasName: true });
}
