namespace GameEngine.Text;

/// <summary>
/// Orders texts that mix scripts of both directions: whole words run in their own direction, numbers always from left to
/// right, marks between follow their neighbours.
/// </summary>
internal static class Direction
{
    /// <summary>Gives every character of a paragraph its level; false when all run from left to right.</summary>
    public static bool FindLevels(ReadOnlySpan<char> text, Span<byte> levels)
    {
        var any = false;
        var paragraph = -1;
        foreach (var c in text)
        {
            var rightToLeft = Scripts.IsRightToLeft(c);
            any |= rightToLeft;
            if (paragraph < 0 && (rightToLeft || char.IsLetter(c)))
                paragraph = rightToLeft ? 1 : 0;
        }

        levels.Clear();
        if (!any)
            return false;
        var outer = (byte)Math.Max(paragraph, 0);
        const byte open = 255;
        for (var i = 0; i < text.Length; i++)
        {
            levels[i] = Scripts.IsRightToLeft(text[i]) && !Scripts.IsDigit(text[i]) ? (byte)1
                : Scripts.IsDigit(text[i]) ? (byte)(LastLetter(text, i, outer) == 1 ? 2 : 0)
                : char.IsLetter(text[i]) ? (byte)(outer * 2) : open;
        }

        for (var i = 0; i < text.Length; i++)
        {
            if (levels[i] != open)
                continue;
            var end = i;
            while (end < text.Length && levels[end] == open)
                end++;
            var before = i == 0 ? outer : levels[i - 1];
            var after = end == text.Length ? outer : levels[end];
            // A number inside a right-to-left text belongs to that text for what stands around it.
            if (outer == 0 && before == 2)
                before = 1;
            if (outer == 0 && after == 2)
                after = 1;
            var level = before == after ? before : outer;
            for (; i < end; i++)
                levels[i] = level;
            i--;
        }

        return true;
    }

    /// <summary>Puts the glyphs of one line into the order in which they are drawn.</summary>
    public static void Reorder(Span<ShapedGlyph> line)
    {
        byte highest = 0;
        foreach (var glyph in line)
            highest = Math.Max(highest, glyph.Level);
        for (var level = highest; level > 0; level--)
        {
            for (var i = 0; i < line.Length; i++)
            {
                if (line[i].Level < level)
                    continue;
                var end = i;
                while (end < line.Length && line[end].Level >= level)
                    end++;
                line[i..end].Reverse();
                i = end;
            }
        }
    }

    private static byte LastLetter(ReadOnlySpan<char> text, int index, byte outer)
    {
        for (var i = index - 1; i >= 0; i--)
        {
            if (Scripts.IsRightToLeft(text[i]))
                return 1;
            if (char.IsLetter(text[i]))
                return 0;
        }

        return outer;
    }
}
