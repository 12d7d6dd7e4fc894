/*
 * Carries a container failure together with the requests that led to it. Describe walks from the
 * failed request through its parents and writes one line for each, which the internal constructor
 * appends to the message.
 */
using System.Text;

namespace GameEngine.Injection;

/// <summary>The container can't serve a request; the message names the whole chain that led to it.</summary>
public sealed class InjectionException : InvalidOperationException
{
    /// <summary>
    /// Bounds the message; in a longer chain the outermost requests are cut.
    /// </summary>
    private const int LongestChain = 40;

    public InjectionException(string message) : base(message)
    {
    }

    internal InjectionException(string message, InjectContext? context) : base(message + Describe(context))
    {
    }

    internal static string NameOf(Type type)
    {
        if (!type.IsGenericType)
            return type.Name;
        // The runtime name of a generic type looks like Dictionary`2, so the part from the
        // backtick on is dropped and the arguments are named recursively.
        var name = type.Name.Split('`')[0];
        return $"{name}<{string.Join(", ", type.GetGenericArguments().Select(NameOf))}>";
    }

    private static string Describe(InjectContext? context)
    {
        var text = new StringBuilder();
        var lines = 0;
        for (var at = context; at is not null && lines < LongestChain; at = at.Parent, lines++)
        {
            text.Append(lines == 0 ? "\n  asked: " : "\n  for:   ").Append(NameOf(at.Contract));
            if (at.Id is not null)
                text.Append(" \"").Append(at.Id).Append('"');
            if (at.TargetType is not null)
                text.Append(" by ").Append(NameOf(at.TargetType)).Append('.').Append(at.Point?.Name);
        }
        return text.ToString();
    }
}
