using Google.Protobuf;
using Google.Protobuf.Reflection;

namespace Voxmoor.Protocol;

/// <summary>
/// Fields that prove who someone is. They never appear in the text form of a message, wherever they are nested, so
/// that no log line can hold them.
/// </summary>
public static class SecretFields
{
    private static readonly HashSet<string> Names =
        ["auth_key", "password", "old_password", "new_password", "fb_access_token", "session_secret", "fcm_id", "device_id"];

    public static bool Contains(string fieldName) => Names.Contains(fieldName);

    /// <summary>One line of JSON without the secrets.</summary>
    public static string Describe(IMessage message)
    {
        var copy = message.Descriptor.Parser.ParseFrom(message.ToByteString());
        Clear(copy);
        return JsonFormatter.Default.Format(copy);
    }

    private static void Clear(IMessage message)
    {
        foreach (var field in message.Descriptor.Fields.InDeclarationOrder())
        {
            if (Contains(field.Name))
            {
                field.Accessor.Clear(message);
            }
            else if (field.FieldType != FieldType.Message)
            {
                continue;
            }
            else if (field.IsRepeated)
            {
                foreach (IMessage element in (System.Collections.IEnumerable)field.Accessor.GetValue(message))
                    Clear(element);
            }
            else if (field.Accessor.GetValue(message) is IMessage child)
            {
                Clear(child);
            }
        }
    }
}
