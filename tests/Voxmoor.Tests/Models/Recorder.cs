/*
 * The callback given to Fake.Of answers the calls made on Object. Subscriptions are collected by
 * event name, so that Raise can later invoke them. Ordinary void methods are written to Calls as
 * text in the form "Name(1, 2)". The callback returns null, except for get_IsOnline, which gives
 * true.
 */
namespace Voxmoor.Tests.Models;

/// <summary>Stands in for the server's news or for requests to it: keeps handlers and notes calls.</summary>
internal sealed class Recorder<T> where T : class
{
    private readonly Dictionary<string, Delegate?> _handlers = [];

    public Recorder() => Object = Fake.Of<T>((method, arguments) =>
    {
        // An event's subscription method is called "add_" plus the event name, so cutting four
        // characters leaves the name that Raise expects. Combine keeps earlier handlers.
        // Unsubscribing is neither noted nor carried out, since its accessor has a special name
        // too.
        if (method.Name.StartsWith("add_", StringComparison.Ordinal))
            _handlers[method.Name[4..]] = Delegate.Combine(_handlers.GetValueOrDefault(method.Name[4..]), (Delegate)arguments[0]!);
        else if (method.ReturnType == typeof(void) && !method.IsSpecialName)
            Calls.Add($"{method.Name}({string.Join(", ", arguments)})");
        return method.Name == "get_IsOnline" ? true : null;
    });

    public T Object { get; }

    public List<string> Calls { get; } = [];

    /// <summary>
    /// Throws if nobody has subscribed to the event. DynamicInvoke wraps an exception from a
    /// handler in a TargetInvocationException.
    /// </summary>
    public void Raise(string name, params object?[] arguments) => _handlers[name]!.DynamicInvoke(arguments);
}
