using System.Reflection;
using System.Runtime.CompilerServices;

namespace Voxmoor.Desktop;

/// <summary>
/// Has the client's code compiled on a spare core while the player looks at the menu. Otherwise each method is compiled at its first
/// call, and the first window or mob stops the game for several frames. No code runs, not even a static constructor.
/// </summary>
public static class CodeWarmUp
{
    private const BindingFlags Own =
        BindingFlags.DeclaredOnly | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.Instance | BindingFlags.Static;

    private static readonly Assembly[] Client =
        [typeof(GameEngine.EngineSystems).Assembly, typeof(Zorv.Log).Assembly, typeof(Data.Ids).Assembly, typeof(MainApplication).Assembly];

    public static Thread Start()
    {
        var thread = new Thread(CompileAll) { Name = nameof(CodeWarmUp), IsBackground = true, Priority = ThreadPriority.Lowest };
        thread.Start();
        return thread;
    }

    private static void CompileAll()
    {
        foreach (var type in Client.SelectMany(assembly => assembly.GetTypes()).SelectMany(WithGenericBases).Where(type => !type.ContainsGenericParameters))
        {
            foreach (var method in type.GetMethods(Own).Concat<MethodBase>(type.GetConstructors(Own)).Where(IsWorthCompiling))
            {
                // PrepareMethod skips a virtual method that has no entry point yet.
                if (method.IsVirtual)
                    method.MethodHandle.GetFunctionPointer();
                RuntimeHelpers.PrepareMethod(method.MethodHandle, [.. type.GetGenericArguments().Select(argument => argument.TypeHandle)]);
            }
        }
    }

    /// <summary>Most windows and lists derive from generic classes, whose code only exists for the types that they're made for.</summary>
    private static IEnumerable<Type> WithGenericBases(Type type)
    {
        yield return type;
        for (var above = type.BaseType; above is { IsGenericType: true }; above = above.BaseType)
            yield return above;
    }

    /// <summary>Not what has no code of its own, and not what records bring along.</summary>
    private static bool IsWorthCompiling(MethodBase method) =>
        method is { IsAbstract: false, ContainsGenericParameters: false }
        && !method.Attributes.HasFlag(MethodAttributes.PinvokeImpl)
        && (method.MethodImplementationFlags & MethodImplAttributes.CodeTypeMask) == MethodImplAttributes.IL
        && method.Name is not ("PrintMembers" or "get_EqualityContract" or "Deconstruct" or "op_Inequality" or nameof(ToString));
}
