/*
 * Hands the whole payload to the service, expected only while the state is SetupProtocolConfirmed.
 */
using Voxmoor.Protocol;
using Voxmoor.Service.Network;

namespace Voxmoor.Model.Network.Protobuf.Event;

/// <summary>The player is logged in.</summary>
public sealed class LoginSucceededEvent(pLoginSucceededEvent payload) : ProtoEvent<pLoginSucceededEvent>(payload)
{
    /// <summary>
    /// Schema names, not C# property names; ToString leaves these fields out of the text.
    /// </summary>
    private static readonly string[] Skipped = ["purchases", "payable_tasks"];

    protected override IReadOnlyCollection<string> SkipFields => Skipped;

    public override void ProcessEvent(IProcessEventService service) =>
        service.ProcessLoginSucceeded(Event);
}
