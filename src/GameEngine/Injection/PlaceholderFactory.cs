/*
 * Puts typed Create methods over one untyped delegate. Each generic class wraps its arguments in
 * order, and Make passes them with the product type to Maker, then casts the result back.
 * BindFactory sets Maker when the factory is instantiated, so that must happen before the first
 * Create.
 */
namespace GameEngine.Injection;

/// <summary>
/// Makes every product in a container of its own. <see cref="Container.BindFactory{TFactory,TInstaller}"/> says which
/// installer fills that container; the arguments of <c>Create</c> go to the installer.
/// </summary>
public abstract class PlaceholderFactory
{
    /// <summary>
    /// Stays null in a factory made by hand, and Make then throws.
    /// </summary>
    internal Func<Argument[], Type, object>? Maker { get; set; }

    private protected TResult Make<TResult>(params Argument[] arguments) where TResult : class =>
        (TResult)(Maker ?? throw new InjectionException($"{InjectionException.NameOf(GetType())} was not bound as a factory"))
            (arguments, typeof(TResult));
}

public class PlaceholderFactory<TResult> : PlaceholderFactory where TResult : class
{
    /// <summary>
    /// Passes an empty array, so the installer gets only the fixed arguments given to BindFactory.
    /// </summary>
    public virtual TResult Create() => Make<TResult>();
}

public class PlaceholderFactory<T1, TResult> : PlaceholderFactory where TResult : class
{
    public virtual TResult Create(T1 first) => Make<TResult>(Argument.Of(first));
}

public class PlaceholderFactory<T1, T2, TResult> : PlaceholderFactory where TResult : class
{
    public virtual TResult Create(T1 first, T2 second) => Make<TResult>(Argument.Of(first), Argument.Of(second));
}

public class PlaceholderFactory<T1, T2, T3, TResult> : PlaceholderFactory where TResult : class
{
    public virtual TResult Create(T1 first, T2 second, T3 third) =>
        Make<TResult>(Argument.Of(first), Argument.Of(second), Argument.Of(third));
}

public class PlaceholderFactory<T1, T2, T3, T4, TResult> : PlaceholderFactory where TResult : class
{
    /// <summary>
    /// These four precede the fixed arguments in the installer's list.
    /// </summary>
    public virtual TResult Create(T1 first, T2 second, T3 third, T4 fourth) =>
        Make<TResult>(Argument.Of(first), Argument.Of(second), Argument.Of(third), Argument.Of(fourth));
}
