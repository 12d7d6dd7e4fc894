using System.Collections.Concurrent;
using System.Reflection;

namespace GameEngine.Injection;

/// <summary>
/// Builds the program's objects from bindings, which may come at any time. A request looks in the nearest container
/// first, then in its parents; there a conditional binding beats a plain one and a closed generic one beats an open one.
/// What a binding builds gets its own dependencies from the container that holds the binding, upwards.
/// Resolving is safe on any thread; binding belongs to the main thread.
/// </summary>
public sealed class Container
{
    private const int SuspiciousDepth = 48;

    private static readonly ConcurrentDictionary<Type, ConstructorInvoker> LazyReferences = new();

    private readonly ConcurrentDictionary<Type, Binding[]> _bindings = new();
    private readonly Dictionary<object, List<Binding>> _held = new(ReferenceEqualityComparer.Instance);
    private List<Binding> _atOnce = [];

    public Container(Container? parent = null)
    {
        Parent = parent;
        Gate = parent?.Gate ?? new object();
    }

    public Container? Parent { get; }
    internal object Gate { get; }

    // Binding

    public Binding Bind<TContract>() => Bind(typeof(TContract));

    /// <summary>All contracts of one binding share its instance.</summary>
    public Binding Bind(params Type[] contracts)
    {
        var binding = new Binding(this, contracts);
        foreach (var contract in contracts)
            _bindings.AddOrUpdate(contract, _ => [binding], (_, before) => [.. before, binding]);
        return binding;
    }

    /// <summary>Binds a class under itself and every interface that it implements.</summary>
    public Binding BindSelfAndInterfaces<TClass>() where TClass : class =>
        Bind([typeof(TClass), .. typeof(TClass).GetInterfaces()]);

    /// <summary>
    /// Binds a factory, as one instance, whose every product comes from a new child container filled by the installer.
    /// </summary>
    public Binding BindFactory<TFactory, TInstaller>(params object?[] installerArguments)
        where TFactory : PlaceholderFactory where TInstaller : Installer
    {
        var fixedArguments = Argument.From(installerArguments);
        return Bind<TFactory>().Single().OnInstantiated((_, factory) =>
            ((PlaceholderFactory)factory).Maker = (arguments, product) =>
            {
                var child = new Container(this);
                child.Install<TInstaller>([.. arguments.Concat(fixedArguments).Cast<object?>()]);
                child.CreateAtOnce();
                return child.Resolve(product);
            });
    }

    /// <summary>Builds an installer with these constructor arguments and runs it on this container.</summary>
    public void Install<TInstaller>(params object?[] arguments) where TInstaller : Installer =>
        Instantiate<TInstaller>(arguments).InstallBindings();

    public Container CreateChild() => new(this);

    /// <summary>Makes what is marked at once: call it when all installers of this container have run.</summary>
    public void CreateAtOnce()
    {
        var waiting = _atOnce;
        _atOnce = [];
        foreach (var binding in waiting)
            binding.Get(new InjectContext(this, binding.Contracts[0]).ServedBy(this, binding));
    }

    /// <summary>Drops every binding of this container, with the instances that they keep.</summary>
    public void UnbindAll()
    {
        _bindings.Clear();
        _atOnce = [];
        lock (_held)
            _held.Clear();
    }

    // Resolving

    public T Resolve<T>(object? id = null) where T : class => (T)Resolve(typeof(T), id);

    public object Resolve(Type contract, object? id = null) => Serve(new InjectContext(this, contract, id));

    /// <summary>Null when no binding serves the contract; a failure inside a binding still throws.</summary>
    public T? TryResolve<T>(object? id = null) where T : class =>
        TryServe(new InjectContext(this, typeof(T), id), true, out var value) ? (T?)value : null;

    /// <summary>One object of each binding that serves the contract, nearest container first.</summary>
    public IReadOnlyList<T> ResolveAll<T>() where T : class =>
        (T[])ServeAll(new InjectContext(this, typeof(T)));

    /// <summary>
    /// The class that a request would build, without building it; null when nothing serves the contract.
    /// An open generic contract gives the open class.
    /// </summary>
    public Type? ResolveType(Type contract, object? id = null)
    {
        var binding = Find(new InjectContext(this, contract, id));
        var type = binding?.TypeFor(contract);
        return type is not null && type != contract && type.IsInterface ? ResolveType(type, id) : type;
    }

    public bool HasBinding(Type contract) => Find(new InjectContext(this, contract)) is not null;

    /// <summary>Builds a class that needs no binding; its dependencies come from here.</summary>
    public T Instantiate<T>(params object?[] arguments) where T : class => (T)Instantiate(typeof(T), arguments);

    public object Instantiate(Type type, params object?[] arguments) =>
        Blueprint.Of(type).Create(new InjectContext(this, type), Argument.From(arguments), null);

    /// <summary>The same inside a creation method: the object is built for, and under, the request at hand.</summary>
    public T Instantiate<T>(InjectContext context, params object?[] arguments) where T : class =>
        (T)Blueprint.Of(typeof(T)).Create(context.ServedBy(this, null), Argument.From(arguments), null);

    /// <summary>Fills the members and calls the injection methods of an object that was built elsewhere.</summary>
    public void Inject(object instance, InjectContext? context = null) =>
        Blueprint.Of(instance.GetType()).Inject(instance,
            context?.ServedBy(this, null) ?? new InjectContext(this, instance.GetType()), new ArgumentList(null));

    /// <summary>Makes a copy of a template, with its components injected.</summary>
    public object InstantiateTemplate(string path, string name, InjectContext? context = null) =>
        Resolve<ITemplateInstantiator>().Instantiate(path, name, component => Inject(component, context));

    /// <summary>
    /// Drops an instance from every binding that keeps it, here and in the parents, so that the next request builds anew.
    /// </summary>
    public void Forget(object instance)
    {
        for (var at = this; at is not null; at = at.Parent)
        {
            List<Binding>? holders;
            lock (at._held)
                at._held.Remove(instance, out holders);
            foreach (var binding in holders ?? [])
                binding.Forget(instance);
        }
    }

    internal void AddAtOnce(Binding binding) => _atOnce.Add(binding);

    internal void Hold(object instance, Binding binding)
    {
        lock (_held)
        {
            if (!_held.TryGetValue(instance, out var holders))
                _held[instance] = holders = [];
            holders.Add(binding);
        }
    }

    internal object Serve(InjectContext context)
    {
        TryServe(context, false, out var value);
        return value!;
    }

    internal bool TryServe(InjectContext context, bool optional, out object? value)
    {
        if (context.Depth >= SuspiciousDepth)
            RefuseCircle(context);
        if (Find(context) is { } binding)
        {
            value = binding.Get(context.ServedBy(binding.Container, binding));
            return true;
        }
        if ((value = ServeBuiltIn(context)) is not null)
            return true;
        return optional ? false : throw new InjectionException(
            $"Nothing is bound for {InjectionException.NameOf(context.Contract)}", context);
    }

    private object? ServeBuiltIn(InjectContext context)
    {
        var contract = context.Contract;
        if (contract == typeof(Container))
            return this;
        if (contract.IsArray)
            return ServeAll(context.For(contract.GetElementType()!, context.Id));
        if (!contract.IsGenericType)
            return null;
        var open = contract.GetGenericTypeDefinition();
        var inner = contract.GetGenericArguments()[0];
        if (open == typeof(LazyInject<>))
        {
            return LazyReferences.GetOrAdd(contract, static type => ConstructorInvoker.Create(
                type.GetConstructors(BindingFlags.Instance | BindingFlags.NonPublic)[0])).Invoke(context);
        }

        if (open == typeof(IReadOnlyList<>) || open == typeof(IEnumerable<>) || open == typeof(IList<>))
            return ServeAll(context.For(inner, context.Id));
        return open == typeof(List<>) ? Activator.CreateInstance(contract, ServeAll(context.For(inner, context.Id))) : null;
    }

    private Array ServeAll(InjectContext context)
    {
        var found = new List<object>();
        for (var at = this; at is not null; at = at.Parent)
        {
            foreach (var binding in at.CandidatesFor(context.Contract).Where(b => b.Serves(context)))
                found.Add(binding.Get(context.ServedBy(at, binding)));
        }

        var all = Array.CreateInstance(context.Contract, found.Count);
        for (var i = 0; i < found.Count; i++)
            all.SetValue(found[i], i);
        return all;
    }

    private Binding? Find(InjectContext context)
    {
        var contract = context.Contract;
        var open = contract is { IsGenericType: true, IsGenericTypeDefinition: false }
            ? contract.GetGenericTypeDefinition()
            : null;
        for (var at = this; at is not null; at = at.Parent)
        {
            if ((at.Choose(contract, context) ?? (open == null ? null : at.Choose(open, context))) is { } binding)
                return binding;
        }

        return null;
    }

    private Binding? Choose(Type key, InjectContext context)
    {
        if (!_bindings.TryGetValue(key, out var candidates))
            return null;
        Binding? chosen = null;
        var equals = 0;
        foreach (var binding in candidates)
        {
            if (!binding.Serves(context) || chosen is { IsConditional: true } && !binding.IsConditional)
                continue;
            equals = chosen == null || chosen.IsConditional != binding.IsConditional ? 1 : equals + 1;
            chosen = binding;
        }
        return equals < 2 ? chosen : throw new InjectionException(
            $"{equals} bindings serve {InjectionException.NameOf(context.Contract)} equally well", context);
    }

    private Binding[] CandidatesFor(Type contract) =>
        _bindings.TryGetValue(contract, out var closed) ? closed
        : contract.IsGenericType && _bindings.TryGetValue(contract.GetGenericTypeDefinition(), out var open) ? open
        : [];

    // A class that needs itself through new objects only would never end; real chains seldom get this deep.
    private static void RefuseCircle(InjectContext context)
    {
        var nearest = context.Parent?.Binding;
        for (var above = context.Parent?.Parent; above is not null && nearest is not null; above = above.Parent)
        {
            if (above.Binding == nearest)
                throw new InjectionException("Circular dependency", context);
        }
    }
}
