using Voxmoor.Protocol;
using Voxmoor.Service.Network;

namespace Voxmoor.Model.Network.Protobuf.Event;

/// <summary>The server asks for a record in the statistics.</summary>
public sealed class LogEvent(pLogEvent payload) : ProtoEvent<pLogEvent>(payload)
{
    public override bool IsSpam => true;

    public override ParentTask Task => Tasks.Account;

    public override void ProcessEvent(IProcessEventService service) =>
        service.ProcessLogEvent(Event);
}
