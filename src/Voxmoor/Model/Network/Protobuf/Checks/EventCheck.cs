using System.Collections.Frozen;
using Google.Protobuf;
using Google.Protobuf.Reflection;
using Voxmoor.Protocol;

namespace Voxmoor.Model.Network.Protobuf.Checks;

/// <summary>
/// The one door for everything that comes from a server. Behind it, numbers are finite and within <see cref="RecordRules"/>,
/// the records that the game relies on are there, and texts are as <see cref="TextRules"/> leaves them.
/// </summary>
public static class EventCheck
{
    /// <summary>The error of a refusal that stands for an answer which didn't pass.</summary>
    public const ActionError Unusable = ActionError.InvalidRemoteServiceResponse;

    private static readonly FrozenDictionary<int, (IFieldAccessor Accessor, RecordCheck Check)> Payloads = pMessage.Descriptor.Fields.InFieldNumberOrder()
        .Where(field => field.FieldType == FieldType.Message)
        .ToFrozenDictionary(field => field.FieldNumber, field => (field.Accessor, RecordCheck.Of(field.MessageType)));

    /// <summary>Cuts the texts, numbers and lists of a message in place, and takes out rooms that this client can't show.</summary>
    /// <returns>Why the message can't be used; null when it can. Never holds any of the message's texts.</returns>
    public static string? FindFault(pMessage message) =>
        Payloads.TryGetValue((int)message.Type, out var field) && field.Accessor.GetValue(message) is IMessage payload
            ? field.Check.FindFault(payload)
            : "no payload";

    /// <summary>For answers that the player waits for: he is told that the request has failed.</summary>
    public static pMessage? RefusalInPlaceOf(MessageType answer) => answer switch
    {
        MessageType.SetupProtocolSucceededEvent =>
            new pMessage { Type = MessageType.SetupProtocolFailedEvent, SetupProtocolFailedEvent = new() { ErrorCode = Unusable } },
        MessageType.RegisterSucceededEvent => new pMessage { Type = MessageType.RegisterFailedEvent, RegisterFailedEvent = new() { ErrorCode = Unusable } },
        MessageType.LoginSucceededEvent => new pMessage { Type = MessageType.LoginFailedEvent, LoginFailedEvent = new() { ErrorCode = Unusable } },
        MessageType.RestoreUserSessionSucceededEvent =>
            new pMessage { Type = MessageType.RestoreUserSessionFailedEvent, RestoreUserSessionFailedEvent = new() { ErrorCode = Unusable } },
        MessageType.RoomDataEvent => new pMessage { Type = MessageType.JoinMapFailedEvent, JoinMapFailedEvent = new() { ErrorCode = Unusable } },
        MessageType.TeleportSucceededEvent =>
            new pMessage { Type = MessageType.TeleportFailedEvent, TeleportFailedEvent = new() { ErrorCode = ActionError.InvalidTeleportPosition } },
        _ => null,
    };
}
