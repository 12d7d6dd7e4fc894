using SkiaSharp;

namespace GameEngine.Text;

/// <summary>Faces that the operating system offers, found by the characters that are needed.</summary>
internal static class SystemFaces
{
    /// <summary>As heavy as the interface's own letters.</summary>
    private static readonly SKFontStyle Style = new(SKFontStyleWeight.SemiBold, SKFontStyleWidth.Normal, SKFontStyleSlant.Upright);

    private static readonly Dictionary<string, SystemFace> ByFamily = [];

    /// <summary>A plain face for text of any kind; none on a system without fonts.</summary>
    public static SystemFace? Default { get; } = Of(Open());

    /// <param name="language">See <see cref="Font.Language"/>.</param>
    public static SystemFace? For(int codePoint, string? language)
    {
        try
        {
            var found = SKFontManager.Default.MatchCharacter(null, Style, language == null ? null : [language], codePoint);
            return Of(found) is { } face && face.Has(codePoint) ? face : null;
        }
        catch (Exception)
        {
            return null;
        }
    }

    private static SKTypeface? Open()
    {
        try
        {
            foreach (var family in (ReadOnlySpan<string>)["Noto Sans", "Segoe UI", "Helvetica Neue", "DejaVu Sans", "Arial"])
            {
                if (SKFontManager.Default.MatchFamily(family, Style) is { } found && found.FamilyName == family)
                    return found;
            }

            return SKTypeface.Default;
        }
        catch (Exception)
        {
            return null;
        }
    }

    private static SystemFace? Of(SKTypeface? typeface)
    {
        if (typeface == null || typeface.GlyphCount == 0)
            return null;
        if (!ByFamily.TryGetValue(typeface.FamilyName, out var face))
            ByFamily[typeface.FamilyName] = face = new SystemFace(typeface);
        return face;
    }
}
