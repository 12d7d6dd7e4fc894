using System.Collections;
using System.Text;
using Google.Protobuf;
using Voxmoor.Model.Common;
using Voxmoor.Protocol;
using Voxmoor.Service.Map;

namespace Voxmoor.Tools.Extensions;

/// <summary>What the game asks of protocol messages.</summary>
public static partial class ProtoExtensions
{
    /// <summary>
    /// All fields as JSON-like text for log lines, by their names in the schema, without the named ones and without
    /// secrets. The elements of lists are written whole.
    /// </summary>
    public static string ToCustomJsonString(this IMessage message, IReadOnlyCollection<string>? skipFields = null)
    {
        var text = new StringBuilder("{");
        foreach (var field in message.Descriptor.Fields.InFieldNumberOrder())
        {
            if (SecretFields.Contains(field.Name) || skipFields?.Contains(field.Name) == true)
                continue;
            if (text.Length > 1)
                text.Append(", ");
            text.Append('"').Append(field.Name).Append("\": ");
            text.Append(FormatFieldValue(field.Accessor.GetValue(message), skipFields));
        }

        return text.Append('}').ToString();
    }

    public static string FormatFieldValue(object? value, IReadOnlyCollection<string>? skipFields) => value switch
    {
        null => "",
        string text => $"\"{text}\"",
        IMessage message => message.ToCustomJsonString(skipFields),
        IList list => $"[{string.Join(", ", list.Cast<object>())}]",
        _ => value.ToString() ?? "",
    };

    /// <summary>Turns a position from the server into the client's, in place: doing it twice moves it twice.</summary>
    public static pMapPosition UnpackRotationAndApplyOffset(
        this pMapPosition mapPosition, ICoordinatesOffsetService offsetService)
    {
        mapPosition.ApplyOffset(offsetService);
        return mapPosition.UnpackRotation();
    }

    /// <summary>Replaces the angle bytes by whole degrees.</summary>
    public static pMapPosition UnpackRotation(this pMapPosition mapPosition)
    {
        mapPosition.Pitch = MapPosition.DecompressAngle(mapPosition.Pitch);
        mapPosition.Yaw = MapPosition.DecompressAngle(mapPosition.Yaw);
        return mapPosition;
    }

    public static void ApplyOffset(this pMapPosition mapPosition, ICoordinatesOffsetService offsetService) =>
        mapPosition.ChunkPosition = offsetService.ApplyOffset(mapPosition.ChunkPosition ?? new pChunkPosition());
}
