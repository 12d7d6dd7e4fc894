/*
 * Describes one place to fill and keeps its attributes, so that they can be searched without
 * reflecting again. Only the constructor for parameters sets a default, so a field or property
 * counts as required.
 */
using System.Reflection;

namespace GameEngine.Injection;

/// <summary>A parameter, field or property that the container fills. Its metadata is read once.</summary>
public sealed class InjectionPoint
{
    private readonly object[] _attributes;

    internal InjectionPoint(ParameterInfo parameter)
        : this(parameter.Name ?? "", parameter.ParameterType, parameter.GetCustomAttributes(true))
    {
        HasDefault = parameter.HasDefaultValue;
        // Null can also be a real default, so HasDefault has to be asked to tell the cases apart.
        Default = parameter.HasDefaultValue ? parameter.DefaultValue : null;
    }

    internal InjectionPoint(MemberInfo member, Type type) : this(member.Name, type, member.GetCustomAttributes(true))
    {
    }

    private InjectionPoint(string name, Type type, object[] attributes)
    {
        Name = name;
        Type = type;
        _attributes = attributes;
    }

    public string Name { get; }
    public Type Type { get; }
    internal bool HasDefault { get; }
    internal object? Default { get; }

    /// <summary>
    /// Matches derived attributes too; the first match wins.
    /// </summary>
    public T? Find<T>() where T : class
    {
        foreach (var attribute in _attributes)
        {
            if (attribute is T found)
                return found;
        }

        return null;
    }
}
