using Google.Protobuf;
using Google.Protobuf.Reflection;
using Voxmoor.Protocol;

namespace Voxmoor.Model.Network.Protobuf;

/// <summary>
/// Records that the schema doesn't mark as optional are always sent, so nobody checks for them later. A message without
/// one is no news.
/// </summary>
internal static class RequiredRecords
{
    // A player without a clan gets the first without it; nobody reads it in the second.
    private static readonly HashSet<MessageType> Unchecked = [MessageType.MyClanEvent, MessageType.FriendChatEvent];

    private static readonly Dictionary<MessageType, (IFieldAccessor Payload, IFieldAccessor[] Records)> ByType =
        pMessage.Descriptor.Fields.InFieldNumberOrder()
            .Where(field => field.FieldType == FieldType.Message && !Unchecked.Contains((MessageType)field.FieldNumber))
            .ToDictionary(field => (MessageType)field.FieldNumber, field => (field.Accessor, RecordsOf(field.MessageType)));

    public static bool AreIn(pMessage message)
    {
        if (!ByType.TryGetValue(message.Type, out var required) || required.Records.Length == 0 ||
            required.Payload.GetValue(message) is not IMessage payload)
            return true;
        foreach (var record in required.Records)
            if (!record.HasValue(payload))
                return false;
        return true;
    }

    private static IFieldAccessor[] RecordsOf(MessageDescriptor payload) => payload.Fields.InFieldNumberOrder()
        .Where(field => field is { FieldType: FieldType.Message, IsRepeated: false, ContainingOneof: null })
        .Select(field => field.Accessor).ToArray();
}
