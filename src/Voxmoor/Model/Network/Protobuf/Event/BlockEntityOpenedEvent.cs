/*
 * Hands the opened block's content to the service, and lists the inventory among the fields to
 * skip.
 */
using Voxmoor.Protocol;
using Voxmoor.Service.Network;

namespace Voxmoor.Model.Network.Protobuf.Event;

/// <summary>The content of the block that the player opened.</summary>
public sealed class BlockEntityOpenedEvent(pBlockEntityOpenedEvent payload)
    : ProtoEvent<pBlockEntityOpenedEvent>(payload)
{
    /// <summary>
    /// One array for all instances, so reading SkipFields allocates nothing.
    /// </summary>
    private static readonly string[] Skipped = ["inventory"];

    protected override IReadOnlyCollection<string> SkipFields => Skipped;

    public override void ProcessEvent(IProcessEventService service) =>
        service.ProcessBlockEntityOpenedEvent(Event.BlockEntity);
}
