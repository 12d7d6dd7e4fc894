using System.Diagnostics;
using System.Globalization;
using GameEngine.Input;
using Voxmoor.Controller;
using Voxmoor.Model.Core;
using Voxmoor.Model.Core.Sales;

namespace Voxmoor.Tools.Extensions;

/// <summary>
/// The game's general extensions. One class in several files: numbers here, texts, stored lists, protocol messages,
/// scene objects and boxes beside it.
/// </summary>
public static partial class Extensions
{
    /// <summary>The highest power of two within a non-negative number; 1 for 0.</summary>
    public static int HighestOneBit(this int number) => 1 << BitOperations.Log2((uint)number);

    public static int CeilToPowerOfTwo(this int value)
    {
        var highest = value.HighestOneBit();
        return value == highest ? value : highest * 2;
    }

    public static bool IsFlagEnabled(this byte metadata, byte flag) => (metadata & flag) == flag;

    /// <summary>The slots for armour follow the main inventory.</summary>
    public static bool IsArmorSlot(this InventorySlot slot) => PlayerInventory.IsArmorSlot(slot.Index);

    public static ArmorType ToArmorType(this InventorySlot slot) => PlayerInventory.ToArmorSlot(slot.Index).ToArmorType();

    /// <summary>Game ticks of 50 ms.</summary>
    public static long TicksToSeconds(this long ticks) => ticks / TimeController.TickPerSecond;

    /// <summary>Clock ticks of 100 ns.</summary>
    public static float ToMillis(this long ticks) => ticks / 10_000f;

    public static bool ByteArrayEquals(this byte[]? array, byte[]? compareArray) =>
        array == null || compareArray == null ? array == compareArray : array.AsSpan().SequenceEqual(compareArray);

    public static bool Value(this bool? b) => b == true;

    public static bool IsEqual(this Money current, Money other) => current == other;

    public static bool InBounds<T>(this T[] array, int index) => index >= 0 && index < array.Length;

    public static bool InBounds<T>(this IList<T> list, int index) => index >= 0 && index < list.Count;

    /// <summary>The name of a work item for log lines, built only when one is written.</summary>
    public static Func<string> ToStringFunc(this Delegate a) =>
        () => $"{(a.Target?.GetType() ?? a.Method.DeclaringType)?.FullName}.{a.Method}";

    /// <summary>The start of a stack trace with shortened namespaces.</summary>
    public static string Dump(this StackTrace st, int length)
    {
        var text = st.ToString()
            .Replace("Voxmoor.Model", "VM")
            .Replace("Voxmoor.Service", "VS")
            .Replace("Voxmoor.Controller", "VC")
            .Replace("Voxmoor.View", "VV");
        return text[..Math.Min(length, text.Length)];
    }

    public static void CopyToClipboard(this string text) => Clipboard.Text = text;

    /// <summary>Abbreviates thousands: 1,999 gives "1K", 0 an empty text.</summary>
    public static string KiloFormat(this long num) =>
        num > 999 ? (num / 1000).KiloFormat() + "K" : num.ToString("###", CultureInfo.InvariantCulture);
}
