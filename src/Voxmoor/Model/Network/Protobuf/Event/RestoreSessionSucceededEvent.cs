/*
 * Hands the account, whether the player is still on a map, and the session secret to the service,
 * expected only in the SetupProtocolConfirmed state.
 */
using Voxmoor.Protocol;
using Voxmoor.Service.Network;

namespace Voxmoor.Model.Network.Protobuf.Event;

/// <summary>The session from before the lost connection goes on.</summary>
public sealed class RestoreSessionSucceededEvent(pRestoreUserSessionSucceededEvent payload)
    : ProtoEvent<pRestoreUserSessionSucceededEvent>(payload)
{
    /// <summary>
    /// ToString omits these account fields, matched by schema name.
    /// </summary>
    private static readonly string[] Skipped = ["purchases", "payable_tasks"];

    protected override IReadOnlyCollection<string> SkipFields => Skipped;

    public override void ProcessEvent(IProcessEventService service) =>
        service.ProcessRestoreSessionSucceededEvent(Event.UserAccount, Event.IsOnMap, Event.SessionSecret);
}
