using System.Collections.Concurrent;
using System.Linq.Expressions;
using Google.Protobuf;
using Google.Protobuf.Reflection;

namespace Voxmoor.Model.Network.Protobuf.Checks;

/// <summary>
/// Checks one kind of record: first each field, then the whole. The walk over the fields is compiled from the schema at its first use,
/// so a new field is checked without further ado, and no event pays for reflection.
/// </summary>
internal sealed class RecordCheck
{
    private static readonly ConcurrentDictionary<MessageDescriptor, RecordCheck> All = new();

    private readonly MessageDescriptor _kind;
    private Func<IMessage, string?>? _checkFields;

    private RecordCheck(MessageDescriptor kind) => _kind = kind;

    public static RecordCheck Of(MessageDescriptor kind) => All.GetOrAdd(kind, static kind => new RecordCheck(kind));

    /// <returns>Null when the record can be used.</returns>
    public string? FindFault(IMessage record)
    {
        RecordRules.Normalize(record);
        return (_checkFields ??= Compile())(record) ?? (RecordRules.Allow(record) ? null : $"{_kind.Name} is incomplete or out of range");
    }

    /// <summary>Gives <c>record => first.CheckText(record, record.First) ?? second.CheckNumber(record, record.Second) ?? ...</c></summary>
    private Func<IMessage, string?> Compile()
    {
        var record = Expression.Parameter(typeof(IMessage));
        Expression fault = Expression.Constant(null, typeof(string));
        foreach (var field in _kind.Fields.InFieldNumberOrder().Reverse())
        {
            if (FieldCheck.MethodFor(field) is not { } method)
                continue;
            var value = Expression.Property(Expression.Convert(record, _kind.ClrType), field.PropertyName);
            var check = Expression.Call(
                Expression.Constant(new FieldCheck(field)), method, record, Expression.Convert(value, method.GetParameters()[1].ParameterType));
            // Most records leave most of their optional parts out.
            fault = Expression.Coalesce(
                field is { FieldType: FieldType.Message, IsRepeated: false } && !RecordRules.IsRequired(field)
                    ? Expression.Condition(Expression.ReferenceEqual(value, Expression.Constant(null)), Expression.Constant(null, typeof(string)), check)
                    : check,
                fault);
        }

        return Expression.Lambda<Func<IMessage, string?>>(fault, record).Compile();
    }
}
