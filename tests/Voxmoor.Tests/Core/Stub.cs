using System.Reflection;

namespace Voxmoor.Tests.Core;

/// <summary>
/// Stands in for any interface. It keeps what its properties are set to, takes commands without doing anything, and refuses
/// questions that it has no answer to.
/// </summary>
public class Stub<T> : DispatchProxy where T : class
{
    private readonly Dictionary<string, object?> _values = [];

    public static T With(params (string Property, object? Value)[] values)
    {
        var stub = Create<T, Stub<T>>();
        foreach (var (property, value) in values)
            ((Stub<T>)(object)stub)._values[property] = value;
        return stub;
    }

    protected override object? Invoke(MethodInfo? targetMethod, object?[]? args)
    {
        var name = targetMethod!.Name;
        if (name.StartsWith("set_", StringComparison.Ordinal))
            _values[name[4..]] = args![0];
        else if (name.StartsWith("get_", StringComparison.Ordinal) && _values.TryGetValue(name[4..], out var value))
            return value;
        else if (targetMethod.ReturnType != typeof(void))
            throw new NotSupportedException($"{typeof(T).Name}.{name}");
        return null;
    }
}
