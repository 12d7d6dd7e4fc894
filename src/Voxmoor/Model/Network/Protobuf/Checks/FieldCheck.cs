/*
 * Builds the check of one protobuf field as an expression, which RecordCheck joins with those of
 * the other fields and compiles. Cheap tests run inline, and only values that need a closer look
 * call back into CheckList, CheckText or CutNumber on this instance. These repair the record in
 * place and return null, or return a fault, which ends the check of the record.
 */
using System.Linq.Expressions;
using Google.Protobuf;
using Google.Protobuf.Collections;
using Google.Protobuf.Reflection;

namespace Voxmoor.Model.Network.Protobuf.Checks;

/// <summary>Checks one field, and cuts it to what the game can use.</summary>
internal sealed class FieldCheck(FieldDescriptor field)
{
    private readonly string _name = $"{field.ContainingType.Name}.{field.Name}";
    private readonly TextKind _text = TextRules.KindOf(field);
    private readonly (double Least, double Most)? _range = RecordRules.RangeOf(field);
    private readonly int _maxLength = RecordRules.MaxLengthOf(field);
    /// <summary>
    /// RecordCheck.Of only creates or finds the entry and compiles nothing, so kinds that contain
    /// themselves don't recurse endlessly here.
    /// </summary>
    private readonly RecordCheck? _child = field.FieldType == FieldType.Message ? RecordCheck.Of(field.MessageType) : null;

    /// <returns>An expression that gives the fault or null. What is mostly empty costs no more than this question.</returns>
    public Expression In(Expression record)
    {
        var value = Expression.Property(record, field.PropertyName);
        // The repeated case must come first, because a list of texts or records also has the field
        // type String or Message.
        return field switch
        {
            { IsRepeated: true } => Unless(
                IsZero(value, nameof(RepeatedField<>.Count)),
                Expression.Call(Expression.Constant(this), nameof(CheckList), value.Type.GetGenericArguments(), record, value)),
            { FieldType: FieldType.Message } => CheckChild(value),
            { FieldType: FieldType.String } => Unless(
                IsZero(value, nameof(string.Length)), Expression.Call(Expression.Constant(this), nameof(CheckText), null, record, value)),
            _ when _range is var (least, most) => Unless(
                IsWithin(Expression.Convert(value, typeof(double)), least, most),
                Expression.Call(Expression.Constant(this), nameof(CutNumber), [value.Type], record, value)),
            // Other whole numbers, flags and bytes.
            _ => RecordCheck.Fine,
        };
    }

    /// <summary>
    /// Reached only when IsWithin fails. NaN fails every comparison, so it arrives here too and is
    /// a fault, as it can't be clamped. With a range of 0 to 100, 250 and infinity would both
    /// become 100.
    /// </summary>
    public string? CutNumber<T>(IMessage record, T number) where T : INumber<T>
    {
        if (T.IsNaN(number))
            return $"{_name} is no number";
        var (least, most) = _range!.Value;
        field.Accessor.SetValue(record, T.CreateChecked(Math.Clamp(double.CreateChecked(number), least, most)));
        return null;
    }

    public string? CheckText(IMessage record, string text)
    {
        // Writes back only when cleaning changed the text. A text never makes the record unusable.
        if (TextRules.Clean(text, _text, record) is var clean && clean != text)
            field.Accessor.SetValue(record, clean);
        return null;
    }

    /// <summary>
    /// Cuts from the end: with a limit of 3, a list of 5 keeps its first 3 entries. Cutting comes
    /// first, so dropped entries can't cause a fault.
    /// </summary>
    public string? CheckList<T>(IMessage record, RepeatedField<T> list)
    {
        while (list.Count > _maxLength)
            list.RemoveAt(list.Count - 1);
        for (var i = 0; _child != null && i < list.Count; i++)
        {
            // One unusable entry condemns the whole list; it isn't taken out.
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

    /// <summary>
    /// Reads the property once into a variable, since the child's inlined code may use it many
    /// times. A missing record is a fault only when RecordRules requires it.
    /// </summary>
    private BlockExpression CheckChild(Expression value)
    {
        var child = Expression.Variable(value.Type);
        return Expression.Block([child], Expression.Assign(child, value), Expression.Condition(
            Expression.ReferenceEqual(child, Expression.Constant(null)),
            RecordRules.IsRequired(field) ? Expression.Constant($"{_name} is missing") : RecordCheck.Fine,
            _child!.In(child)));
    }

    private static BinaryExpression IsWithin(Expression number, double least, double most) => Expression.AndAlso(
        Expression.GreaterThanOrEqual(number, Expression.Constant(least)), Expression.LessThanOrEqual(number, Expression.Constant(most)));

    private static BinaryExpression IsZero(Expression value, string property) =>
        Expression.Equal(Expression.Property(value, property), Expression.Constant(0));

    /// <summary>
    /// A conditional evaluates just the chosen branch, so the call in the second one costs nothing
    /// for a fine value.
    /// </summary>
    private static ConditionalExpression Unless(Expression isFine, Expression fault) => Expression.Condition(isFine, RecordCheck.Fine, fault);
}
