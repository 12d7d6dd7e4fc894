/*
 * Builds a proxy for an interface at run time and routes its calls through one delegate, with
 * defaults wherever that delegate returns null.
 */
using System.Reflection;

namespace Voxmoor.Tests.World;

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

    protected override object? Invoke(MethodInfo? targetMethod, object?[]? args)
    {
        var type = targetMethod!.ReturnType;
        // Out parameters of value types are filled before the answer runs, so an out int holds 0
        // unless the answer overwrites it.
        foreach (var parameter in targetMethod.GetParameters())
            if (parameter.IsOut && parameter.ParameterType.GetElementType() is { IsValueType: true } value)
                args![parameter.Position] ??= Activator.CreateInstance(value);
        // Void counts as a value type in reflection but cannot be instantiated, hence the
        // exception for it.
        return _answer(targetMethod, args ?? [])
            ?? (type.IsValueType && type != typeof(void) ? Activator.CreateInstance(type) : null);
    }
}
