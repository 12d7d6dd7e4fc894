/*
 * Holds two values that can be replaced at any time, compared by content and not by reference. Set
 * and the properties fill it in code, Parse fills it from text, and the serialization constructor
 * restores what GetObjectData wrote. ToString gives the form that Parse reads, as long as the
 * first part contains no colon.
 */
using System.Globalization;
using System.Runtime.Serialization;

namespace Voxmoor.Tools;

/// <summary>A mutable pair with value equality and the text form <c>first:second</c>.</summary>
[Serializable]
public class Couple<T1, T2> : ISerializable
{
    public Couple()
    {
    }

    public Couple(T1 first, T2 second) => Set(first, second);

    /// <summary>
    /// The names and types must match those in GetObjectData, or stored couples can't be restored.
    /// </summary>
    protected Couple(SerializationInfo info, StreamingContext context)
    {
        First = (T1)info.GetValue(nameof(First), typeof(T1))!;
        Second = (T2)info.GetValue(nameof(Second), typeof(T2))!;
    }

    public T1 First { get; set; } = default!;
    public T2 Second { get; set; } = default!;

    public void Set(T1 first, T2 second)
    {
        First = first;
        Second = second;
    }

    public void GetObjectData(SerializationInfo info, StreamingContext context)
    {
        info.AddValue(nameof(First), First, typeof(T1));
        info.AddValue(nameof(Second), Second, typeof(T2));
    }

    /// <summary>Fills a couple of text and number from <c>text:number</c>; anything else is logged and refused.</summary>
    public bool Parse(string value)
    {
        try
        {
            var pieces = value.Split(':');
            // Only a couple of string and int gets through, whatever the text; "a:b:1" has three
            // pieces and is refused.
            if (pieces.Length == 2 && this is Couple<string, int> couple)
            {
                couple.First = pieces[0];
                // The invariant culture keeps the reading independent of the player's locale.
                // Blanks around the number and a leading sign are accepted: "gold: -5" gives -5.
                couple.Second = int.Parse(pieces[1], NumberStyles.Integer, CultureInfo.InvariantCulture);
                return true;
            }

            Log.Error($"Value \"{value}\" is in incorrect format");
        }
        catch (Exception e)
        {
            // Null text, a second piece that is no number and one too large for an int all end up
            // here, so the caller sees false and no exception.
            Log.Error($"Cannot parse this value: \"{value}\" \r\n Exception is: {e}", e);
        }

        return false;
    }

    /// <summary>
    /// Two nulls are equal, and a null on either side alone is not.
    /// </summary>
    public static bool operator ==(Couple<T1, T2>? a, Couple<T1, T2>? b) =>
        ReferenceEquals(a, b) || (a is not null && a.Equals(b));

    public static bool operator !=(Couple<T1, T2>? a, Couple<T1, T2>? b) => !(a == b);

    /// <summary>
    /// Both members must be present and exactly of the declared types: a null member, or one of a
    /// derived type, makes the answer false.
    /// </summary>
    public override bool Equals(object? obj) =>
        obj is Couple<T1, T2> other && other.GetType() == GetType() &&
        other.First?.GetType() == typeof(T1) && other.Second?.GetType() == typeof(T2) &&
        other.First.Equals(First) && other.Second.Equals(Second);

    /// <summary>
    /// Follows the mutable members, so a couple must not be changed while it serves as a key in a
    /// dictionary or set.
    /// </summary>
    public override int GetHashCode() => 637 + 7 * (First?.GetHashCode() ?? 0) + (Second?.GetHashCode() ?? 0);

    public override string ToString() => $"{First}:{Second}";
}
