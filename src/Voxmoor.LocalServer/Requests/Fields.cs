using System.Collections;
using Google.Protobuf;
using Voxmoor.Data;
using Voxmoor.Protocol;

namespace Voxmoor.LocalServer.Requests;

/// <summary>What holds for the fields of every request, whatever they mean.</summary>
internal static class Fields
{
    private const int LongestText = 1000;

    /// <summary>Whether all its numbers are finite, each enumeration has one of its values, and no text or list is longer than any honest one.</summary>
    public static bool AreWellFormed(pMessage request)
    {
        var entries = 0;
        return IsWellFormed(pMessage.Descriptor.FindFieldByNumber((int)request.Type).Accessor.GetValue(request));

        bool IsWellFormed(object? value) => value switch
        {
            float number => float.IsFinite(number),
            double number => double.IsFinite(number),
            Enum choice => Enum.IsDefined(choice.GetType(), choice),
            string text => text.Length <= LongestText,
            IMessage record => record.Descriptor.Fields.InDeclarationOrder().All(field => IsWellFormed(field.Accessor.GetValue(record))),
            // Lists within lists count together: a thousand with a thousand entries each would be as bad as one without end.
            IList list => (entries += list.Count) <= Limits.MaxRequestEntries && list.Cast<object>().All(IsWellFormed),
            _ => true,
        };
    }
}
