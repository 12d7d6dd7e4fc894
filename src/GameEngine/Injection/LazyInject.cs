namespace GameEngine.Injection;

/// <summary>
/// A dependency that is resolved on first use, for the same class and under the same names as if it had been injected
/// at once.
/// </summary>
public sealed class LazyInject<T> where T : class
{
    private readonly InjectContext? _context;
    private T? _value;

    /// <summary>A reference that is already filled.</summary>
    public LazyInject(T value) => _value = value;

    internal LazyInject(InjectContext context) => _context = context;

    public bool HasValue => Volatile.Read(ref _value) is not null;

    public T Value
    {
        get
        {
            if (Volatile.Read(ref _value) is { } ready)
                return ready;
            var made = (T)_context!.Container.Serve(_context.For(typeof(T), _context.Id));
            return Interlocked.CompareExchange(ref _value, made, null) ?? made;
        }
    }
}
