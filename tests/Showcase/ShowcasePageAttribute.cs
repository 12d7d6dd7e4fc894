/*
 * Collects the showcase's pages by reflection, so that a static method carrying the attribute
 * becomes an entry the command line can pick by name.
 */
using System.Reflection;

namespace Showcase;

/// <summary>Marks a static method that sets up a page: `static void Page(Stage stage)`.</summary>
[AttributeUsage(AttributeTargets.Method)]
public sealed class ShowcasePageAttribute(string name) : Attribute
{
    /// <summary>
    /// Filled when the type is first used; a duplicate name or an unfitting signature makes it
    /// throw.
    /// </summary>
    public static IReadOnlyDictionary<string, Action<Stage>> Pages { get; } = typeof(Stage).Assembly.GetTypes()
        .SelectMany(static type => type.GetMethods(BindingFlags.Static | BindingFlags.Public | BindingFlags.NonPublic))
        .Where(static method => method.IsDefined(typeof(ShowcasePageAttribute)))
        .ToDictionary(static method => method.GetCustomAttribute<ShowcasePageAttribute>()!.Name, static method => method.CreateDelegate<Action<Stage>>());

    public string Name { get; } = name;
}
