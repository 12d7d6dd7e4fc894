using System.Collections.Concurrent;
using System.Reflection;

namespace Voxmoor.DI;

/// <summary>Stands in for a collaborator that nobody has built yet: does nothing, and answers with nothing.</summary>
public class NotAvailable : DispatchProxy
{
    /// <summary>
    /// An answer is made once and handed out again, so a list that a caller fills stays filled for
    /// the next caller.
    /// </summary>
    private static readonly ConcurrentDictionary<MethodInfo, object?> Answers = new();

    /// <summary>
    /// DispatchProxy accepts only interfaces as the contract and needs a base that isn't sealed.
    /// </summary>
    public static object Create(Type contract) => Create(contract, typeof(NotAvailable));

    protected override object? Invoke(MethodInfo? targetMethod, object?[]? args) => Answers.GetOrAdd(targetMethod!, Answer);

    private static object? Answer(MethodInfo method)
    {
        var type = method.ReturnType;
        // Comes first so that a declared "nothing" wins: a method returning int? gives null, not
        // 0.
        if (type == typeof(void) || new NullabilityInfoContext().Create(method.ReturnParameter).ReadState == NullabilityState.Nullable)
            return null;
        if (type.IsValueType)
            return Activator.CreateInstance(type);
        if (type == typeof(string))
            return "";
        // Arrays have no parameterless constructor, so the class case below would give null.
        if (type.IsArray)
            return Array.CreateInstance(type.GetElementType()!, 0);
        if (!type.IsInterface)
            return type.GetConstructor([]) is null || type.IsAbstract ? null : Activator.CreateInstance(type);
        // An empty array is most kinds of collections.
        if (type.IsGenericType && type.GenericTypeArguments is [var element] && type.IsAssignableFrom(element.MakeArrayType()))
            return Array.CreateInstance(element, 0);
        return Create(type);
    }
}
