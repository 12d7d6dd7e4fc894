namespace Showcase;

/// <summary>Marks a static method that sets up a page: `static void Page(Stage stage)`.</summary>
[AttributeUsage(AttributeTargets.Method)]
public sealed class ShowcasePageAttribute(string name) : Attribute
{
    public string Name { get; } = name;
}
