/*
 * Hands out extra arguments by type from a clone, so taking one leaves the caller's array whole.
 */
namespace GameEngine.Injection;

/// <summary>The extra arguments of one construction, each used once.</summary>
internal struct ArgumentList(Argument[]? arguments)
{
    private readonly Argument[]? _open = arguments is null or [] ? null : (Argument[])arguments.Clone();

    public readonly bool TryTake(Type type, out object? value)
    {
        value = null;
        if (_open == null)
            return false;
        for (var i = 0; i < _open.Length; i++)
        {
            if (_open[i].Type == null || !type.IsAssignableFrom(_open[i].Type))
                continue;
            value = _open[i].Value;
            // A null Type marks the entry as taken, even where the value itself was null.
            _open[i] = default;
            return true;
        }
        return false;
    }

    /// <summary>
    /// With all taken, the default Argument's Type gives null.
    /// </summary>
    public readonly Type? FirstUnused => _open?.FirstOrDefault(a => a.Type is not null).Type;
}
