using System.Collections;
using Google.Protobuf;
using Voxmoor.Protocol;

namespace Voxmoor.LocalServer.Requests;

/// <summary>What holds for the fields of every request, whatever they mean.</summary>
internal static class Fields
{
    /// <summary>Whether all its numbers are finite, and each enumeration has one of its values.</summary>
    public static bool AreWellFormed(pMessage request) => IsWellFormed(pMessage.Descriptor.FindFieldByNumber((int)request.Type).Accessor.GetValue(request));

    private static bool IsWellFormed(object? value) => value switch
    {
        float number => float.IsFinite(number),
        double number => double.IsFinite(number),
        Enum choice => Enum.IsDefined(choice.GetType(), choice),
        IMessage record => record.Descriptor.Fields.InDeclarationOrder().All(field => IsWellFormed(field.Accessor.GetValue(record))),
        IList list => list.Cast<object>().All(IsWellFormed),
        _ => true,
    };
}
