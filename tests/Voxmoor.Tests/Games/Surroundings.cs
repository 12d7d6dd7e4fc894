/*
 * Builds fake collaborators by type and sends the calls made on them to one method, Answer. A test
 * gets them through Of or Bundle, fills Answers before acting, fires events with Raise and then
 * reads Calls. Events, answers and calls are keyed by the bare member name and shared by all the
 * fakes, so members of the same name on two interfaces count as one.
 */
using System.Reflection;
using GameEngine.Injection;
using Xunit;

namespace Voxmoor.Tests.Games;

/// <summary>
/// Stands in for everything that a class works with: keeps what is called, raises what is listened to, and answers as told.
/// </summary>
public sealed class Surroundings
{
    /// <summary>
    /// One object per type, so the test and the class it tries hold the same fake.
    /// </summary>
    private readonly Dictionary<Type, object> _parts = [];
    private readonly Dictionary<string, Delegate?> _events = [];

    /// <summary>By the name of the member; "get_" for properties.</summary>
    public Dictionary<string, object?> Answers { get; } = [];

    public List<(string Name, object?[] Arguments)> Calls { get; } = [];

    public T Of<T>() where T : class => (T)Of(typeof(T));

    /// <summary>Makes a record of collaborators.</summary>
    public T Bundle<T>() where T : class
    {
        var constructor = typeof(T).GetConstructors().Single();
        return (T)constructor.Invoke([.. constructor.GetParameters().Select(parameter => Of(parameter.ParameterType))]);
    }

    public void Raise(string name, params object?[] arguments)
    {
        Assert.True(_events.GetValueOrDefault(name) != null, $"Nobody listens to {name}");
        _events[name]!.DynamicInvoke(arguments);
    }

    public bool HasListener(string name) => _events.GetValueOrDefault(name) != null;

    public IEnumerable<object?[]> CallsOf(string name) => Calls.Where(call => call.Name == name).Select(call => call.Arguments);

    private object Of(Type type)
    {
        if (_parts.TryGetValue(type, out var part))
            return part;
        // A LazyInject is really constructed, around the same fake that Of gives for its type
        // argument.
        if (type.IsGenericType && type.GetGenericTypeDefinition() == typeof(LazyInject<>))
            part = Activator.CreateInstance(type, Of(type.GenericTypeArguments[0]))!;
        else
            part = typeof(Fake).GetMethod(nameof(Fake.Of))!.MakeGenericMethod(type)
                .Invoke(null, [(Func<MethodInfo, object?[], object?>)Answer])!;
        return _parts[type] = part;
    }

    private object? Answer(MethodInfo method, object?[] arguments)
    {
        // The order of the cases matters. Subscribing to Tick arrives as add_Tick, and cutting
        // four characters leaves the key Tick. A setter stores its value as the getter's answer,
        // so it reads back. A prepared answer wins over a made one, and a call that finds it is
        // not added to Calls.
        if (method.Name.StartsWith("add_"))
            _events[method.Name[4..]] = Delegate.Combine(_events.GetValueOrDefault(method.Name[4..]), (Delegate)arguments[0]!);
        else if (method.Name.StartsWith("remove_"))
            _events[method.Name[7..]] = Delegate.Remove(_events.GetValueOrDefault(method.Name[7..]), (Delegate)arguments[0]!);
        else if (method.Name.StartsWith("set_"))
            Answers["get_" + method.Name[4..]] = arguments[0];
        else if (Answers.TryGetValue(method.Name, out var answer))
            return answer is Func<object?[], object?> function ? function(arguments) : answer;
        else if (method.Name.StartsWith("get_") && method.ReturnType.IsInterface && !method.ReturnType.IsGenericType)
            return Of(method.ReturnType);
        else
            Calls.Add((method.Name, arguments));
        return null;
    }
}
