using System.Reflection;

namespace Voxmoor.TestSupport;

/// <summary>Stands in for an interface: answers as the test says, and otherwise with nothing.</summary>
public class Fake : DispatchProxy
{
    private Func<MethodInfo, object?[], object?> _answer = (_, _) => null;

    public static T Of<T>(Func<MethodInfo, object?[], object?>? answer = null) where T : class
    {
        var fake = Create<T, Fake>();
        if (answer != null)
            ((Fake)(object)fake)._answer = answer;
        return fake;
    }

    /// <summary>A fake that keeps what its properties are set to, ignores commands, and refuses questions that it has no answer to.</summary>
    public static T With<T>(params (string Property, object? Value)[] properties) where T : class
    {
        var values = properties.ToDictionary(pair => pair.Property, pair => pair.Value);
        return Of<T>((method, args) =>
        {
            if (method.Name.StartsWith("get_", StringComparison.Ordinal) && values.TryGetValue(method.Name[4..], out var value))
                return value;
            if (method.Name.StartsWith("set_", StringComparison.Ordinal))
                values[method.Name[4..]] = args[0];
            return method.ReturnType == typeof(void) ? null : throw new NotSupportedException($"{typeof(T).Name}.{method.Name}");
        });
    }

    protected override object? Invoke(MethodInfo? targetMethod, object?[]? args)
    {
        var type = targetMethod!.ReturnType;
        foreach (var parameter in targetMethod.GetParameters())
            if (parameter.IsOut && parameter.ParameterType.GetElementType() is { IsValueType: true } value)
                args![parameter.Position] ??= Activator.CreateInstance(value);
        return _answer(targetMethod, args ?? [])
            ?? (type.IsValueType && type != typeof(void) ? Activator.CreateInstance(type) : null);
    }
}
