/*
 * Tells the service without passing data, since the arrival alone matters; its message type is
 * expected only in LoggedIn.
 */
using Voxmoor.Protocol;
using Voxmoor.Service.Network;

namespace Voxmoor.Model.Network.Protobuf.Event;

/// <summary>The player is logged out.</summary>
public sealed class LogoutSucceededEvent(pLogoutSucceededEvent payload) : ProtoEvent<pLogoutSucceededEvent>(payload)
{
    public override void ProcessEvent(IProcessEventService service) =>
        service.ProcessLogoutSucceeded();
}
