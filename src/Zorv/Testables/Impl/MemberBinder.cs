using System.Collections.Concurrent;
using System.Reflection;
using GameEngine.Diagnostics;
using GameEngine.Scene;

namespace Testables.Impl;

/// <summary>Fills the marked members of components. What is missing is reported and left unset.</summary>
internal static class MemberBinder
{
    private const BindingFlags Instance = BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic;

    private static readonly ConcurrentDictionary<Type, Member[]> Members = new();

    private sealed record Member(MemberInfo Info, Type Type, Specify Specify, Action<object, object?> Set);

    public static void Bind(TestableComponent component, SceneObject root)
    {
        foreach (var member in Members.GetOrAdd(component.GetType(), FindMembers))
            member.Set(component, ValueFor(component, root, member));
    }

    /// <summary>Builds the element for a member on the child that its path names.</summary>
    public static object? Create(TestableComponent owner, SceneObject root, Specify specify, Type type)
    {
        if (Target(root, specify.Path) is not { } child)
            return null;
        if (typeof(Component).IsAssignableFrom(type))
            return child.AddComponent(type);
        if (type.IsInterface)
            type = Testables.ResolveType(type) ?? throw new InvalidOperationException($"Nothing is bound for {type}");
        var constructors = type.GetConstructors();
        if (constructors.Length == 0)
            return Testables.Resolve(type);
        var constructor = constructors.FirstOrDefault(c => c.GetParameters().Length > 0);
        return constructor?.Invoke([.. constructor.GetParameters().Select(p => Argument(p.ParameterType))]);

        object Argument(Type parameter) =>
            typeof(TestableSceneObject).IsAssignableFrom(parameter) ? new EngineSceneObject(child)
            : parameter == typeof(Interface.ITestableComponent) ? owner
            : parameter == typeof(Specify) ? specify
            : Testables.Resolve(parameter);
    }

    private static object? ValueFor(TestableComponent component, SceneObject root, Member member)
    {
        var owner = component.GetType().Name;
        if (member.Type.IsArray)
            return All(root, member, owner);
        if (Attached(root, member, owner) is { } found)
            return found;
        if (member.Specify.CreateIfMissing || member.Type.IsInterface)
            return Create(component, root, member.Specify, member.Type);
        EngineConsole.Warn($"Attention! Component of type {member.Type} was not found in {owner}");
        return null;
    }

    private static Array All(SceneObject root, Member member, string owner)
    {
        var element = member.Type.GetElementType()!;
        var found = Target(root, member.Specify.Path)?.GetComponentsInChildren<Component>().Where(element.IsInstanceOfType).ToArray() ?? [];
        if (found.Length == 0)
            EngineConsole.Warn($"Attention! No elements for array of type {element} found in {owner}");
        var array = Array.CreateInstance(element, found.Length);
        found.CopyTo(array, 0);
        return array;
    }

    private static object? Attached(SceneObject root, Member member, string owner)
    {
        var child = Target(root, member.Specify.Path);
        if (child == null)
        {
            EngineConsole.Error($"Attention! Transform wasn't found in path: {owner}/{member.Specify.Path} " +
                                $"for member {member.Info.Name} in type {member.Info.DeclaringType}");
            return null;
        }

        return member.Type == typeof(SceneObject) ? child : child.GetComponent(member.Type);
    }

    private static SceneObject? Target(SceneObject root, string? path) => string.IsNullOrEmpty(path) ? root : root.Find(path);

    // The class's own members first, then those that its base classes keep to themselves. An overridden property counts
    // once, with the path of the override.
    private static Member[] FindMembers(Type type)
    {
        var found = new List<Member>();
        var seen = new HashSet<(Type?, string)>();
        var overridden = new HashSet<string>();
        for (var at = type; at != null && at != typeof(object); at = at.BaseType)
        {
            foreach (var field in at.GetFields(Instance))
            {
                if (seen.Add((field.DeclaringType, field.Name)) && field.GetCustomAttribute<Specify>(false) is { } specify)
                    found.Add(new Member(field, field.FieldType, specify, field.SetValue));
            }

            foreach (var property in at.GetProperties(Instance))
            {
                if (!seen.Add((property.DeclaringType, property.Name)) || overridden.Contains(property.Name) ||
                    property.GetCustomAttribute<Specify>(false) is not { } specify)
                {
                    continue;
                }

                if (property.GetMethod is { IsVirtual: true })
                    overridden.Add(property.Name);
                if (SetterOf(property) is { } set)
                    found.Add(new Member(property, property.PropertyType, specify, set));
                else
                    EngineConsole.Error($"{at.Name}.{property.Name} is marked but can't be set");
            }
        }

        return [.. found];
    }

    // A private setter of a base class is only seen on that class.
    private static Action<object, object?>? SetterOf(PropertyInfo property) =>
        property.DeclaringType!.GetProperty(property.Name, Instance | BindingFlags.DeclaredOnly)?.SetMethod is { } setter
            ? (target, value) => setter.Invoke(target, [value])
            : null;
}
