using System.Linq.Expressions;
using Google.Protobuf;
using Google.Protobuf.Collections;
using Google.Protobuf.Reflection;

namespace Voxmoor.Model.Network.Protobuf.Checks;

/// <summary>Checks one field.</summary>
internal sealed class FieldCheck(FieldDescriptor field)
{
    private const double MaxMagnitude = 1e6;
    private const int MaxListLength = 10_000;

    private readonly string _name = $"{field.ContainingType.Name}.{field.Name}";
    private readonly TextKind _text = TextRules.KindOf(field);
    private readonly RecordCheck? _child = field.FieldType == FieldType.Message ? RecordCheck.Of(field.MessageType) : null;

    /// <returns>An expression that gives the fault or null. What is mostly empty costs no more than this question.</returns>
    public Expression In(Expression record)
    {
        var value = Expression.Property(record, field.PropertyName);
        return field switch
        {
            { IsRepeated: true } => Unless(
                IsZero(value, nameof(RepeatedField<>.Count)),
                Expression.Call(Expression.Constant(this), nameof(CheckList), value.Type.GetGenericArguments(), record, value)),
            { FieldType: FieldType.Message } => CheckChild(value),
            { FieldType: FieldType.String } => Unless(
                IsZero(value, nameof(string.Length)), Expression.Call(Expression.Constant(this), nameof(CheckText), null, record, value)),
            { FieldType: FieldType.Float or FieldType.Double } => Unless(
                Expression.LessThanOrEqual(
                    Expression.Call(typeof(Math), nameof(Math.Abs), null, Expression.Convert(value, typeof(double))), Expression.Constant(MaxMagnitude)),
                Expression.Constant($"{_name} is out of range")),
            // Whole numbers, flags and bytes.
            _ => RecordCheck.Fine,
        };
    }

    public string? CheckText(IMessage record, string text)
    {
        if (TextRules.Clean(text, _text, record) is var clean && clean != text)
            field.Accessor.SetValue(record, clean);
        return null;
    }

    public string? CheckList<T>(IMessage record, RepeatedField<T> list)
    {
        if (list.Count > MaxListLength)
            return $"{_name} has {list.Count} entries";
        for (var i = 0; _child != null && i < list.Count; i++)
        {
            if (_child.FindFault((IMessage)list[i]!) is { } fault)
                return fault;
        }

        if (list is RepeatedField<string> texts)
        {
            for (var i = 0; i < texts.Count; i++)
                texts[i] = TextRules.Clean(texts[i], _text, record);
        }

        return null;
    }

    private BlockExpression CheckChild(Expression value)
    {
        var child = Expression.Variable(value.Type);
        return Expression.Block([child], Expression.Assign(child, value), Expression.Condition(
            Expression.ReferenceEqual(child, Expression.Constant(null)),
            RecordRules.IsRequired(field) ? Expression.Constant($"{_name} is missing") : RecordCheck.Fine,
            _child!.In(child)));
    }

    private static BinaryExpression IsZero(Expression value, string property) =>
        Expression.Equal(Expression.Property(value, property), Expression.Constant(0));

    private static ConditionalExpression Unless(Expression isFine, Expression fault) => Expression.Condition(isFine, RecordCheck.Fine, fault);
}
