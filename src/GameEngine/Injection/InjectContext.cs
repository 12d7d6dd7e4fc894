namespace GameEngine.Injection;

/// <summary>
/// One request on its way through the container. The chain of parents tells for whom, and under which names, an
/// object is built; lazy references keep it.
/// </summary>
public sealed class InjectContext
{
    internal InjectContext(Container container, Type contract, object? id = null, Type? targetType = null,
        InjectionPoint? point = null, InjectContext? parent = null)
    {
        Container = container;
        Contract = contract;
        Id = id?.ToString();
        TargetType = targetType;
        Point = point;
        Parent = parent;
        Depth = parent == null ? 0 : parent.Depth + 1;
    }

    /// <summary>The container that serves the request: a creation method resolves and builds through it.</summary>
    public Container Container { get; }

    public Type Contract { get; }
    public string? Id { get; }

    /// <summary>The class being built that asks, or null for a request from outside.</summary>
    public Type? TargetType { get; }

    /// <summary>The parameter or member being filled, or null for a request from outside.</summary>
    public InjectionPoint? Point { get; }

    /// <summary>The request that made the asking object.</summary>
    public InjectContext? Parent { get; }

    internal int Depth { get; }
    internal Binding? Binding { get; set; }

    /// <summary>Whether a request further up carries this identifier.</summary>
    public bool IsUnder(string name)
    {
        for (var above = Parent; above is not null; above = above.Parent)
        {
            if (above.Id == name)
                return true;
        }

        return false;
    }

    internal InjectContext ServedBy(Container holder, Binding? binding)
    {
        var served = holder == Container && Binding == null
            ? this
            : new InjectContext(holder, Contract, Id, TargetType, Point, Parent);
        served.Binding = binding;
        return served;
    }

    internal InjectContext For(Type contract, object? id = null) =>
        new(Container, contract, id, TargetType, Point, Parent);
}
