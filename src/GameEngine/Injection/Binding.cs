using System.Collections.Concurrent;

namespace GameEngine.Injection;

/// <summary>
/// Tells the container how to serve one or more contracts. Without a target it builds the first contract itself;
/// without a lifetime it builds anew for every request.
/// </summary>
public sealed class Binding
{
    private delegate object Maker(InjectContext context, Action<object>? built);

    private readonly ConcurrentDictionary<Type, Slot> _slots = new();
    private readonly List<Func<InjectContext, bool>> _conditions = [];
    private Type? _target;
    private Maker _make;
    private Argument[]? _arguments;
    private Action<InjectContext, object>? _onInstantiated;
    private string? _id;
    private bool _kept;

    internal Binding(Container container, Type[] contracts)
    {
        Container = container;
        Contracts = contracts;
        _make = Build;
    }

    public Container Container { get; }
    public IReadOnlyList<Type> Contracts { get; }
    internal bool IsConditional => _conditions.Count > 0;

    // What serves the contract

    public Binding To<TClass>() where TClass : class => To(typeof(TClass));

    /// <summary>Also takes an open generic class for an open generic contract.</summary>
    public Binding To(Type type)
    {
        foreach (var contract in Contracts)
        {
            if (!contract.IsGenericTypeDefinition && !contract.IsAssignableFrom(type))
            {
                throw new InjectionException(
                    $"{InjectionException.NameOf(type)} is no {InjectionException.NameOf(contract)}");
            }
        }

        _target = type;
        return this;
    }

    /// <summary>Serves whatever the other contract gives, under the same identifier.</summary>
    public Binding ToContract<TOther>() where TOther : class
    {
        _target = typeof(TOther);
        _make = (context, _) => Container.Serve(context.For(typeof(TOther), context.Id));
        return this;
    }

    public Binding ToMethod(Func<InjectContext, object> create)
    {
        _make = (context, _) => create(context);
        return this;
    }

    public Binding ToInstance(object instance)
    {
        _target = instance.GetType();
        _make = (_, _) => instance;
        return this;
    }

    /// <summary>Serves the component of the first contract's type on a new copy of a template.</summary>
    public Binding ToTemplate(string path, string name)
    {
        _make = (context, _) =>
        {
            var instantiator = Container.Resolve<ITemplateInstantiator>();
            var type = _target ?? Contracts[0];
            var root = instantiator.Instantiate(path, name, component => Container.Inject(component, context));
            var found = instantiator.FindComponent(root, type) ?? throw new InjectionException(
                $"The template \"{path}\" has no {InjectionException.NameOf(type)}", context);
            if (_kept)
                instantiator.WhenDestroyed(root, () => Container.Forget(found));
            return found;
        };
        return this;
    }

    /// <summary>Extra constructor arguments, matched by type in order.</summary>
    public Binding Args(params object?[] arguments)
    {
        _arguments = Argument.From(arguments);
        return this;
    }

    // Which requests it serves

    /// <summary>Only requests with this identifier; text and enumeration values compare as text.</summary>
    public Binding Id(object id)
    {
        _id = id.ToString();
        return this;
    }

    /// <summary>Only while an instance of one of the classes is being built.</summary>
    public Binding Into(params Type[] classes) =>
        When(context => context.TargetType is { } target && classes.Any(c => c.IsAssignableFrom(target)));

    public Binding Into<TClass>() => Into(typeof(TClass));

    /// <summary>Only below a request that carries this identifier, however far up.</summary>
    public Binding Under(object name)
    {
        var text = name.ToString()!;
        return When(context => context.IsUnder(text));
    }

    /// <summary>Only for members and parameters that carry the attribute.</summary>
    public Binding ForMembersWith<TAttribute>() where TAttribute : Attribute =>
        When(context => context.Point?.Find<TAttribute>() is not null);

    public Binding When(Func<InjectContext, bool> condition)
    {
        _conditions.Add(condition);
        return this;
    }

    // How long an instance lives

    /// <summary>One shared instance, until <see cref="Container.Forget"/> drops it.</summary>
    public Binding Single()
    {
        _kept = true;
        return this;
    }

    /// <summary>One instance of this binding's own; other bindings of the same class have theirs.</summary>
    public Binding Cached() => Single();

    public Binding Transient()
    {
        _kept = false;
        return this;
    }

    /// <summary>Makes the instance when its container is complete, in the order of the bindings.</summary>
    public Binding AtOnce()
    {
        Container.AddAtOnce(this);
        return this;
    }

    /// <summary>Runs for every object that this binding builds, after its injection; further actions follow in order.</summary>
    public Binding OnInstantiated(Action<InjectContext, object> action)
    {
        _onInstantiated += action;
        return this;
    }

    // Serving

    internal bool Serves(InjectContext context)
    {
        if (_id != context.Id)
            return false;
        foreach (var condition in _conditions)
        {
            if (!condition(context))
                return false;
        }

        return true;
    }

    internal object Get(InjectContext context)
    {
        if (!_kept)
            return Create(context, null);
        var slot = _slots.GetOrAdd(SlotKey(context.Contract), static _ => new Slot());
        return slot.Value ?? CreateKept(slot, context);
    }

    internal Type? TypeFor(Type contract)
    {
        var target = _target ?? Contracts[0];
        return target.IsGenericTypeDefinition && contract is { IsGenericType: true, IsGenericTypeDefinition: false }
            ? target.MakeGenericType(contract.GetGenericArguments())
            : target;
    }

    internal void Forget(object instance)
    {
        foreach (var slot in _slots.Values)
        {
            if (ReferenceEquals(slot.Value, instance))
                slot.Value = null;
        }
    }

    // All contracts of a binding share an instance; an open generic one keeps an instance for each closed form.
    private Type SlotKey(Type contract) => Contracts[0].IsGenericTypeDefinition ? contract : Contracts[0];

    private object CreateKept(Slot slot, InjectContext context)
    {
        // One lock for all kept objects: they need each other in any order, and two locks could wait for each other.
        lock (Container.Gate)
        {
            if ((slot.Value ?? slot.Unfinished) is { } ready)
                return ready;
            if (slot.Busy)
                throw new InjectionException("Circular dependency", context);
            slot.Busy = true;
            try
            {
                var instance = Create(context, built => slot.Unfinished = built);
                slot.Value = instance;
                Container.Hold(instance, this);
                return instance;
            }
            finally
            {
                slot.Busy = false;
                slot.Unfinished = null;
            }
        }
    }

    private object Create(InjectContext context, Action<object>? built)
    {
        var instance = _make(context, built) ?? throw new InjectionException("The creation method gave nothing", context);
        _onInstantiated?.Invoke(context, instance);
        return instance;
    }

    private object Build(InjectContext context, Action<object>? built) =>
        Blueprint.Of(TypeFor(context.Contract)!).Create(context, _arguments, built);

    private sealed class Slot
    {
        public volatile object? Value;

        // Constructed, but its injection methods still run: what they build may already refer to it.
        public object? Unfinished;
        public bool Busy;
    }
}
