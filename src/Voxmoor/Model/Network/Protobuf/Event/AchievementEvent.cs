/*
 * Unwraps the changed task from the message and leaves all further work to the service; it keeps
 * no state itself.
 */
using Voxmoor.Protocol;
using Voxmoor.Service.Network;

namespace Voxmoor.Model.Network.Protobuf.Event;

/// <summary>An achievement changed.</summary>
public sealed class AchievementEvent(pAchievementEvent payload) : ProtoEvent<pAchievementEvent>(payload)
{
    public override bool IsSpam => true;

    public override void ProcessEvent(IProcessEventService service) =>
        service.ProcessAchievementEvent(Event.Task);
}
