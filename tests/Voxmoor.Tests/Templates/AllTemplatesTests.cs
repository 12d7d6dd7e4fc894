/*
 * Uses reflection to compare the registered templates with the classes that are built on them.
 * PathsOf reads template paths from constructor parameters, and the recursive Check follows the
 * Specify attributes of a class down through the instantiated scene. Further tests look at typed
 * templates for unset references, at particle systems for a renderer and at widgets for their
 * depth. Most findings are gathered in a list before the assertion, so one run names them
 * together. The constructor registers the templates, which has to happen before any of them is
 * looked up.
 */
using System.Reflection;
using GameEngine.Particles;
using GameEngine.Resources;
using GameEngine.Scene;
using GameEngine.Ui.Widgets;
using Testables;
using Testables.Impl;
using Testables.Module;
using Voxmoor.Templates;
using Voxmoor.Tests.Core;
using Xunit;
using Zorv.View;

namespace Voxmoor.Tests.Templates;

/// <summary>
/// Every template has what its class looks for. New templates and views are found by themselves: by the paths on constructor
/// parameters, and by the references of typed templates.
/// </summary>
public sealed class AllTemplatesTests : InterfaceTest
{
    /// <summary>
    /// DeclaredOnly, because Check climbs the base classes itself: private members of a base aren't
    /// returned for the derived type, and the others would be met twice.
    /// </summary>
    private const BindingFlags Members = BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly;

    private static readonly Type[] Types = typeof(Theme).Assembly.GetTypes();

    public AllTemplatesTests() => TemplateLibrary.RegisterAll(typeof(Theme).Assembly);

    [Fact]
    public void ViewsFindAllTheirParts()
    {
        var missing = new List<string>();
        foreach (var type in Types.Where(type => type is { IsClass: true, IsAbstract: false } && typeof(TestableComponent).IsAssignableFrom(type)))
        {
            foreach (var path in PathsOf(type))
            {
                // A missing template is noted and not instantiated, so the remaining paths are
                // still checked.
                if (!TemplateLibrary.Contains(path))
                    missing.Add($"{type.Name}: there is no template {path}");
                else
                    Check(type, TemplateLibrary.Instantiate(path), "", missing);
            }
        }

        // One gap can be found several times, for example when two constructors name the same
        // path, so repeated lines are dropped.
        Assert.True(missing.Count == 0, string.Join('\n', missing.Distinct()));
    }

    [Fact]
    public void TypedTemplatesAreComplete()
    {
        var missing = new List<string>();
        var nullability = new NullabilityInfoContext();
        foreach (var path in TemplateLibrary.Paths.Where(path => path.StartsWith("View/", StringComparison.Ordinal)))
        {
            // The argument true includes inactive children, so parts that start hidden are checked
            // as well.
            foreach (var component in TemplateLibrary.Instantiate(path).GetComponentsInChildren<BaseTemplate>(true))
            {
                foreach (var property in component.GetType().GetProperties())
                {
                    // Looks only at writable reference properties that are declared as not
                    // nullable; one of type string? may stay empty. Indexers are ruled out before
                    // GetValue, which would fail without an index. An array counts as incomplete
                    // as soon as one element is null.
                    if (property is { CanWrite: true, PropertyType.IsValueType: false } && property.GetIndexParameters().Length == 0 &&
                        nullability.Create(property).WriteState == NullabilityState.NotNull &&
                        (property.GetValue(component) is not { } value || value is Array array && array.Cast<object?>().Contains(null)))
                    {
                        missing.Add($"{path}: {component.GetType().Name}.{property.Name}");
                    }
                }
            }
        }

        Assert.True(missing.Count == 0, string.Join('\n', missing.Distinct()));
    }

    /// <summary>
    /// A failure lists the scene paths of the particle systems that have no renderer beside them.
    /// </summary>
    [Fact]
    public void AllParticlesAreDrawn() => Assert.Empty(TemplateLibrary.Paths
        .SelectMany(path => TemplateLibrary.Instantiate(path).GetComponentsInChildren<ParticleSystem>(true))
        .Where(system => system.GetComponent<ParticleRenderer>() == null).Select(system => system.SceneObject.Path));

    /// <summary>A window's widgets lie in its own band of depths.</summary>
    [Fact]
    public void WindowsKeepToTheirDepths()
    {
        var wrong = new List<string>();
        foreach (var type in Types.Where(type => type is { IsClass: true, IsAbstract: false } && typeof(Voxmoor.View.View).IsAssignableFrom(type)))
        {
            // Paths without a template are passed over here, since ViewsFindAllTheirParts reports
            // them.
            foreach (var path in PathsOf(type).Where(TemplateLibrary.Contains))
            {
                foreach (var widget in TemplateLibrary.Instantiate(path).GetComponentsInChildren<Widget>(true))
                {
                    // Allowed are 0 up to one less than MaxChildDepth, so a widget can't reach
                    // into the band of the next window.
                    if (widget.Depth is < 0 or >= ViewStack.MaxChildDepth)
                        wrong.Add($"{widget.Transform.GetPath()}: {widget.Depth}");
                }
            }
        }

        Assert.True(wrong.Count == 0, string.Join('\n', wrong));
    }

    /// <summary>
    /// Parameters without the attribute, or without a path in it, give null, which OfType drops. A
    /// class with no such parameter therefore yields nothing and isn't checked by itself.
    /// </summary>
    private static IEnumerable<string> PathsOf(Type type) => type.GetConstructors()
        .SelectMany(constructor => constructor.GetParameters())
        .Where(parameter => parameter.ParameterType == typeof(TestableSceneObject))
        .Select(parameter => parameter.GetCustomAttribute<Resource>()?.Path)
        .OfType<string>();

    private static void Check(Type type, SceneObject root, string at, List<string> missing)
    {
        // The climb starts at the most derived class, so the first attribute met for a property
        // name counts, and the one on the overridden base property is skipped.
        var overridden = new HashSet<string>();
        for (var level = type; level != null && level != typeof(TestableComponent); level = level.BaseType)
        {
            foreach (var field in level.GetFields(Members))
            {
                if (field.GetCustomAttribute<Specify>() is { } specify)
                    Check(field.Name, field.FieldType, specify);
            }

            foreach (var property in level.GetProperties(Members))
            {
                if (property.GetCustomAttribute<Specify>() is { } specify && overridden.Add(property.Name))
                    Check(property.Name, property.PropertyType, specify);
            }
        }

        // Each member gets at most one message, as the tests run from the child itself to what has
        // to be on it. An array needs at least one fitting component at or below the child; a
        // single component has to sit on the child.
        void Check(string name, Type wanted, Specify specify)
        {
            // An empty path means the root itself.
            var child = string.IsNullOrEmpty(specify.Path) ? root : root.Find(specify.Path);
            var what = $"{type.Name}.{name} ({wanted.Name} at {at}{specify.Path})";
            if (child == null)
            {
                missing.Add($"{what}: no such child");
            }
            else if (wanted.IsArray ? child.GetComponentsInChildren<Component>().All(c => !wanted.GetElementType()!.IsInstanceOfType(c))
                     : typeof(Component).IsAssignableFrom(wanted) && child.GetComponent(wanted) == null)
            {
                missing.Add($"{what}: the child has none");
            }
            else if (wanted is { IsInterface: false, IsArray: false } && typeof(TestableComponent).IsAssignableFrom(wanted) && !specify.CreateIfMissing)
            {
                missing.Add($"{what}: nothing builds it");
            }
            else if (Implementation(wanted) is { } inner)
            {
                // The class name is needed, since the local function hides the outer method. The
                // child becomes the new root and the path grows for the messages: "Header/" and
                // then "Icon" reads "Header/Icon". It ends at types for which Implementation finds
                // no class.
                AllTemplatesTests.Check(inner, child, $"{at}{specify.Path}/", missing);
            }
        }
    }

    /// <summary>The class that is built over the child, when it is one of ours.</summary>
    private static Type? Implementation(Type wanted) =>
        wanted.IsInterface ? Types.SingleOrDefault(type => type is { IsAbstract: false, IsGenericTypeDefinition: false } && wanted.IsAssignableFrom(type))
        : typeof(TestableComponent).IsAssignableFrom(wanted) && !wanted.IsAbstract ? wanted : null;
}
