using GameEngine.Resources;
using GameEngine.Scene;
using Voxmoor.Data.Texts;

namespace Voxmoor.Tools;

/// <summary>The texts of one language, from the content folder.</summary>
internal sealed class LanguageTexts : EngineObject
{
    static LanguageTexts() =>
        ResourceLibrary.Register([".json"], static (_, file) => new LanguageTexts { Texts = [.. LanguageFile.Read(File.ReadAllText(file))] });

    public required IReadOnlyList<(string Term, string Text)> Texts { get; init; }
}
