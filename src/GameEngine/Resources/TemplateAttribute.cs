namespace GameEngine.Resources;

/// <summary>
/// Marks a static method that builds a template and returns its root. The path is the one that the program asks for:
/// "View/Game/HUD/Hotbar".
/// </summary>
[AttributeUsage(AttributeTargets.Method, AllowMultiple = true)]
public sealed class TemplateAttribute(string path) : Attribute
{
    public string Path { get; } = path;
}
