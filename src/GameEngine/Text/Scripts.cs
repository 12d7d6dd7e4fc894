using System.Globalization;

namespace GameEngine.Text;

/// <summary>What line breaking, shaping and direction need to know about characters.</summary>
internal static class Scripts
{
    public static bool IsRightToLeft(int c) => c is >= 0x0590 and <= 0x08FF or >= 0xFB1D and <= 0xFDFF or >= 0xFE70 and <= 0xFEFF;

    /// <summary>Letters whose shape depends on their neighbours.</summary>
    public static bool NeedsShaping(int c) =>
        c is >= 0x0300 and <= 0x036F or >= 0x0590 and <= 0x08FF or >= 0x0900 and <= 0x109F or >= 0x1780 and <= 0x17FF or
            >= 0x200C and <= 0x200F or >= 0xFB1D and <= 0xFDFF or >= 0xFE70 and <= 0xFEFF;

    /// <summary>Scripts without spaces: a line may break before and after each character.</summary>
    public static bool IsIdeographic(int c) =>
        c is >= 0x2E80 and <= 0x303E or >= 0x3041 and <= 0x33FF or >= 0x3400 and <= 0x4DBF or >= 0x4E00 and <= 0x9FFF or
            >= 0xF900 and <= 0xFAFF or >= 0xFF01 and <= 0xFF60 or >= 0x20000 and <= 0x3FFFF;

    /// <summary>Marks that may not begin a line.</summary>
    public static bool ClosesLine(int c) => "、。，．！？；：）」』】〉》〕］｝ー々ぁぃぅぇぉっゃゅょァィゥェォッャュョ)!?,.:;]}%…”’»".Contains((char)c);

    /// <summary>Marks that may not end one.</summary>
    public static bool OpensLine(int c) => "（「『【〈《〔［｛([{“‘«".Contains((char)c);

    public static bool IsDigit(int c) => c < 0x10000 && char.GetUnicodeCategory((char)c) == UnicodeCategory.DecimalDigitNumber;

    /// <summary>The code point at an index and its length in characters.</summary>
    public static int CodePointAt(ReadOnlySpan<char> text, int index, out int length)
    {
        if (char.IsHighSurrogate(text[index]) && index + 1 < text.Length && char.IsLowSurrogate(text[index + 1]))
        {
            length = 2;
            return char.ConvertToUtf32(text[index], text[index + 1]);
        }

        length = 1;
        return text[index];
    }
}
