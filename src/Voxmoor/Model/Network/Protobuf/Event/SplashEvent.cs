/*
 * Hands the whole splash payload to the service on the main thread, and counts as frequent traffic
 * for the log.
 */
using Voxmoor.Protocol;
using Voxmoor.Service.Network;

namespace Voxmoor.Model.Network.Protobuf.Event;

/// <summary>A potion broke.</summary>
public sealed class SplashEvent(pSplashEvent payload) : ProtoEvent<pSplashEvent>(payload)
{
    public override bool IsSpam => true;

    public override void ProcessEvent(IProcessEventService service) =>
        service.ProcessSplashEvent(Event);
}
