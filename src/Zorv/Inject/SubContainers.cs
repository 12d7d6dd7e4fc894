using System.Runtime.CompilerServices;

namespace Zorv.Inject;

/// <summary>
/// The live sub-containers of one factory: what must be called to tear each of them down, by its product. Several may live at
/// once, such as dialogs over dialogs, and closing one must not take the others along.
/// </summary>
internal sealed class SubContainers
{
    private readonly Lock _lock = new();
    private readonly Dictionary<object, Action?> _teardowns = new(ReferenceEqualityComparer.Instance);

    private readonly ConditionalWeakTable<object, object> _disposed = [];

    // Of the creation that is under way; installers add themselves while it runs.
    private Action? _current;

    public void Add(Action? teardown)
    {
        lock (_lock)
            _current += teardown;
    }

    public void Remove(Action? teardown)
    {
        lock (_lock)
        {
            _current -= teardown;
            foreach (var (product, teardowns) in _teardowns)
                _teardowns[product] = teardowns - teardown;
        }
    }

    public T Create<T>(Func<T> create) where T : class
    {
        var outer = _current;
        _current = null;
        try
        {
            var product = create();
            lock (_lock)
                _teardowns[product] = _current;
            return product;
        }
        catch
        {
            // A half-built container is returned to nobody, so it is disposed here.
            _current?.Invoke();
            throw;
        }
        finally
        {
            _current = outer;
        }
    }

    /// <summary>Once for each product. For an object that never was one, everything is torn down.</summary>
    public void Dispose(object? product)
    {
        Action? teardown;
        lock (_lock)
        {
            if (product != null && _teardowns.Remove(product, out teardown))
            {
                _disposed.AddOrUpdate(product, product);
            }
            else if (product != null && _disposed.TryGetValue(product, out _))
            {
                return;
            }
            else
            {
                teardown = _teardowns.Values.Aggregate(_current, (all, one) => all + one);
                _teardowns.Clear();
            }
        }

        teardown?.Invoke();
    }
}
