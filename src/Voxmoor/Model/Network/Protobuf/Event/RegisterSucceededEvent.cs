/*
 * Hands just the new credentials to the service, expected only while the state is
 * SetupProtocolConfirmed.
 */
using Voxmoor.Protocol;
using Voxmoor.Service.Network;

namespace Voxmoor.Model.Network.Protobuf.Event;

/// <summary>The account exists; its credentials follow.</summary>
public sealed class RegisterSucceededEvent(pRegisterSucceededEvent payload)
    : ProtoEvent<pRegisterSucceededEvent>(payload)
{
    /// <summary>
    /// Keeps the key out of ToString's text; the name must match the schema.
    /// </summary>
    private static readonly string[] Skipped = ["auth_key"];

    protected override IReadOnlyCollection<string> SkipFields => Skipped;

    public override void ProcessEvent(IProcessEventService service) =>
        service.ProcessRegisterSucceeded(Event.LoginCredentials);
}
