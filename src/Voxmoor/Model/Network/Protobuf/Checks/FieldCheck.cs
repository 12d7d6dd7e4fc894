using System.Collections;
using System.Reflection;
using Google.Protobuf;
using Google.Protobuf.Reflection;

namespace Voxmoor.Model.Network.Protobuf.Checks;

/// <summary>Checks one field. Each check takes the record and the field's value, and returns the fault or null.</summary>
internal sealed class FieldCheck(FieldDescriptor field)
{
    private const double MaxMagnitude = 1e6;
    private const int MaxListLength = 10_000;

    private readonly string _name = $"{field.ContainingType.Name}.{field.Name}";
    private readonly TextKind _text = TextRules.KindOf(field);
    private readonly RecordCheck? _child = field.FieldType == FieldType.Message ? RecordCheck.Of(field.MessageType) : null;

    /// <summary>None for whole numbers, flags and bytes.</summary>
    public static MethodInfo? MethodFor(FieldDescriptor field) => field switch
    {
        { IsRepeated: true } => typeof(FieldCheck).GetMethod(nameof(CheckList)),
        { FieldType: FieldType.Message } => typeof(FieldCheck).GetMethod(nameof(CheckChild)),
        { FieldType: FieldType.String } => typeof(FieldCheck).GetMethod(nameof(CheckText)),
        { FieldType: FieldType.Float or FieldType.Double } => typeof(FieldCheck).GetMethod(nameof(CheckNumber)),
        _ => null,
    };

    public string? CheckChild(IMessage _, IMessage? child) => child is null ? $"{_name} is missing" : _child!.FindFault(child);

    public string? CheckNumber(IMessage _, double number) => Math.Abs(number) <= MaxMagnitude ? null : $"{_name} is out of range";

    public string? CheckText(IMessage record, string text)
    {
        if (TextRules.Clean(text, _text, record) is var clean && clean != text)
            field.Accessor.SetValue(record, clean);
        return null;
    }

    public string? CheckList(IMessage record, IList list)
    {
        if (list.Count > MaxListLength)
            return $"{_name} has {list.Count} entries";
        for (var i = 0; i < list.Count; i++)
        {
            var entry = list[i];
            if (entry is string text)
                list[i] = TextRules.Clean(text, _text, record);
            else if (_child?.FindFault((IMessage)entry!) is { } fault)
                return fault;
        }

        return null;
    }
}
