/*
 * Unwraps the changed daily task and hands it to a service method separate from the one for
 * achievements.
 */
using Voxmoor.Protocol;
using Voxmoor.Service.Network;

namespace Voxmoor.Model.Network.Protobuf.Event;

/// <summary>A daily quest changed.</summary>
public sealed class DailyTaskEvent(pDailyTaskEvent payload) : ProtoEvent<pDailyTaskEvent>(payload)
{
    public override bool IsSpam => true;

    public override void ProcessEvent(IProcessEventService service) =>
        service.ProcessDailyTaskEvent(Event.Task);
}
