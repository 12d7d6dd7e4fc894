/*
 * Hands just the protocol settings to the service, expected only in the Connected state, before
 * any login or registration answer is accepted.
 */
using Voxmoor.Protocol;
using Voxmoor.Service.Network;

namespace Voxmoor.Model.Network.Protobuf.Event;

/// <summary>The server accepts this client and sends the rules of the game.</summary>
public sealed class SetupProtocolSucceededEvent(pSetupProtocolSucceededEvent payload)
    : ProtoEvent<pSetupProtocolSucceededEvent>(payload)
{
    /// <summary>
    /// Schema names of the fields that ToString omits, as they would flood a log line.
    /// </summary>
    private static readonly string[] Skipped =
    [
        "valid_item_types", "craft_recipes", "furnace_recipes", "valid_blocks", "owned_room_templates",
    ];

    protected override IReadOnlyCollection<string> SkipFields => Skipped;

    public override void ProcessEvent(IProcessEventService service) =>
        service.ProcessSetupProtocolSucceededEvent(Event.ProtocolSettings);
}
