using GameEngine.Scene;

namespace GameEngine.Text;

/// <summary>
/// What labels write with: a face of its own, and system faces for the characters that it lacks. Headless too: measuring
/// needs no graphics.
/// </summary>
public sealed class Font : EngineObject
{
    private readonly Face _first;
    private readonly Dictionary<(int CodePoint, string? Language), Face> _faces = [];

    private Font(string name, Face first, bool isDynamic)
    {
        Name = name;
        _first = first;
        IsDynamic = isDynamic;
    }

    /// <summary>The interface's own face: Latin, Cyrillic, symbols; other scripts come from the system.</summary>
    public static Font Ui { get; } = new("Interface", PixelFace.Instance, false);

    /// <summary>A face of the system for all scripts; without one, the interface's face.</summary>
    public static Font Engine { get; } = new("System", (Face?)SystemFaces.Default ?? PixelFace.Instance, true);

    /// <summary>
    /// Chinese, Japanese and Korean share characters, but write some of them differently: "zh-CN", "ja" or "ko" chooses the
    /// forms; null leaves that to the system.
    /// </summary>
    public static string? Language { get; set; }

    /// <summary>Whether it is a system face rather than the interface's own.</summary>
    public bool IsDynamic { get; }

    /// <summary>Whether the font's own face has the character, so that it doesn't look foreign.</summary>
    public bool HasOwnGlyph(int codePoint) => _first.Has(codePoint);

    internal Face FaceFor(int codePoint)
    {
        if (codePoint <= ' ' || _first.Has(codePoint))
            return _first;
        if (_faces.TryGetValue((codePoint, Language), out var known))
            return known;
        var face = PixelFace.Instance.Has(codePoint) ? PixelFace.Instance : SystemFaces.For(codePoint, Language) ?? _first;
        return _faces[(codePoint, Language)] = face;
    }
}
