using Voxmoor.Controller;
using Voxmoor.Protocol;
using Voxmoor.Service.Network;

namespace Voxmoor.Model.Network.Protobuf.Event;

/// <summary>The answer to a ping, stamped when it was read.</summary>
public sealed class PingEvent(pPingEvent payload) : ProtoEvent<pPingEvent>(payload)
{
    public long DeserializedAt { get; } = TimeController.GetCurrentMilliseconds();

    public long ServerTime => Event.ServerTime;

    public long TicksOffset => Event.TicksOffset;

    /// <summary>In milliseconds; none when the server didn't return the ping's time.</summary>
    public int? RoundTripTime => Event.ClientTime < 1 ? null : unchecked((int)(DeserializedAt - Event.ClientTime));

    public override bool IsSpam => true;

    public override bool RunInMainThread => false;

    public override void ProcessEvent(IProcessEventService service) => service.ProcessPingEvent(this);
}
