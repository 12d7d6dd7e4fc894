using Voxmoor.Protocol;
using Voxmoor.Service.Network;

namespace Voxmoor.Model.Network.Protobuf.Event;

/// <summary>The player changed; what the record doesn't hold stays.</summary>
public sealed class MyPlayerUpdatedEvent(pMyPlayerUpdatedEvent payload) : ProtoEvent<pMyPlayerUpdatedEvent>(payload)
{
    private static readonly string[] Skipped = ["achievements", "daily_tasks", "private_chest", "inventory"];

    /// <summary>A new position is rare and worth a line in the log.</summary>
    public override bool IsSpam => Event.Player?.Position == null;

    protected override IReadOnlyCollection<string> SkipFields => Skipped;

    public override void ProcessEvent(IProcessEventService service) =>
        service.ProcessMyPlayerUpdatedEvent(Event.Player);
}
