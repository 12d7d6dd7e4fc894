using GameEngine.Scene;

namespace GameEngine.Resources;

/// <summary>A text file of the content folder.</summary>
public sealed class TextAsset(string name, string text) : EngineObject
{
    public override string Name { get; set; } = name;

    public string Text { get; } = text;
}
