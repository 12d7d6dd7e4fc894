using System.Collections.Concurrent;
using System.Linq.Expressions;
using Google.Protobuf;
using Google.Protobuf.Reflection;

namespace Voxmoor.Model.Network.Protobuf.Checks;

/// <summary>
/// Checks one kind of record: first each field, then the whole. The code for it is compiled from the schema and <see cref="RecordRules"/> at
/// its first use, so a new field is checked without further ado, and an event pays neither for reflection nor for the rules of other records.
/// </summary>
internal sealed class RecordCheck
{
    /// <summary>The answer of a check that finds nothing.</summary>
    public static readonly Expression Fine = Expression.Constant(null, typeof(string));

    private static readonly ConcurrentDictionary<MessageDescriptor, RecordCheck> All = new();

    private readonly MessageDescriptor _kind;
    private Func<IMessage, string?>? _check;

    private RecordCheck(MessageDescriptor kind) => _kind = kind;

    /// <summary>Positions, signs and their like are frequent and soon checked.</summary>
    private bool IsSmall => _kind.Fields.InFieldNumberOrder().All(part => part.FieldType != FieldType.Message);

    public static RecordCheck Of(MessageDescriptor kind) => All.GetOrAdd(kind, static kind => new RecordCheck(kind));

    /// <returns>Null when the record can be used.</returns>
    public string? FindFault(IMessage record) => (_check ??= Compile())(record);

    /// <returns>The check as part of another one: a small record's own code, else a call.</returns>
    public Expression In(Expression record) =>
        IsSmall ? Check(record) : Expression.Call(Expression.Constant(this), nameof(FindFault), null, record);

    private Func<IMessage, string?> Compile()
    {
        var message = Expression.Parameter(typeof(IMessage));
        var record = Expression.Variable(_kind.ClrType);
        return Expression.Lambda<Func<IMessage, string?>>(
            Expression.Block([record], Expression.Assign(record, Expression.Convert(message, _kind.ClrType)), Check(record)), message).Compile();
    }

    /// <summary>
    /// Gives <c>Normalize(record); fault of first field ?? fault of second field ?? ... ?? (Allow(record) ? null : "Kind is ...")</c>
    /// </summary>
    private Expression Check(Expression record)
    {
        var fault = RecordRules.LimitsOf(_kind.ClrType) is { } allow
            ? Expression.Condition(Expression.Call(allow, record), Fine, Expression.Constant($"{_kind.Name} is incomplete, ambiguous or out of range"))
            : Fine;
        foreach (var field in _kind.Fields.InFieldNumberOrder().Reverse())
        {
            if (new FieldCheck(field).In(record) is var check && check != Fine)
                fault = Expression.Coalesce(check, fault);
        }

        return RecordRules.NormalFormOf(_kind.ClrType) is { } normalize ? Expression.Block(Expression.Call(normalize, record), fault) : fault;
    }
}
