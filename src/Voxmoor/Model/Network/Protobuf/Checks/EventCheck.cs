using System.Collections;
using System.Collections.Concurrent;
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

    private const double MaxMagnitude = 1e6;
    private const int MaxListLength = 10_000;

    private static readonly ConcurrentDictionary<MessageDescriptor, Field[]> Fields = new();

    /// <summary>Cuts the texts of a message in place, and takes out rooms that this client can't show.</summary>
    /// <returns>Why the message can't be used; null when it can. Never holds any of the message's texts.</returns>
    public static string? FindFault(pMessage message) =>
        pMessage.Descriptor.FindFieldByNumber((int)message.Type)?.Accessor.GetValue(message) is IMessage payload ? FindFaultIn(payload) : "no payload";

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

    private static string? FindFaultIn(IMessage record)
    {
        RecordRules.Normalize(record);
        foreach (var field in Fields.GetOrAdd(record.Descriptor, FieldsOf))
        {
            if (FindFaultIn(record, field) is { } fault)
                return fault;
        }

        return RecordRules.Allow(record) ? null : $"{record.Descriptor.Name} is incomplete or out of range";
    }

    private static string? FindFaultIn(IMessage record, Field field)
    {
        switch (field.Descriptor.Accessor.GetValue(record))
        {
            case null when field.IsRequired:
                return $"{field} is missing";
            case IMessage child:
                return FindFaultIn(child);
            case float number when !(Math.Abs(number) <= MaxMagnitude):
            case double precise when !(Math.Abs(precise) <= MaxMagnitude):
                return $"{field} is out of range";
            case string text when TextRules.Clean(text, field.Text, record) is var clean && clean != text:
                field.Descriptor.Accessor.SetValue(record, clean);
                return null;
            case IList list:
                return list.Count > MaxListLength ? $"{field} has {list.Count} entries" : FindFaultIn(record, field, list);
            default:
                return null;
        }
    }

    private static string? FindFaultIn(IMessage record, Field field, IList list)
    {
        for (var i = 0; i < list.Count; i++)
        {
            if (list[i] is string text)
                list[i] = TextRules.Clean(text, field.Text, record);
            else if (list[i] is IMessage child && FindFaultIn(child) is { } fault)
                return fault;
        }

        return null;
    }

    private static Field[] FieldsOf(MessageDescriptor record) =>
    [
        .. record.Fields.InFieldNumberOrder()
            .Where(field => field.IsRepeated || field.FieldType is FieldType.Message or FieldType.String or FieldType.Float or FieldType.Double)
            .Select(field => new Field(field)),
    ];

    private sealed class Field(FieldDescriptor descriptor)
    {
        public FieldDescriptor Descriptor { get; } = descriptor;
        public bool IsRequired { get; } = RecordRules.IsRequired(descriptor);
        public TextKind Text { get; } = TextRules.KindOf(descriptor);

        public override string ToString() => $"{Descriptor.ContainingType.Name}.{Descriptor.Name}";
    }
}
