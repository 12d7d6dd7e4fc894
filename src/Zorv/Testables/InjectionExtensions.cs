using GameEngine.Injection;

namespace Testables;

public static class InjectionExtensions
{
    /// <summary>Has every binding that keeps the object forget it, so that the next request builds anew.</summary>
    public static void Release(this Container container, object r) => container.Forget(r);

    /// <summary>The binding applies only below a request with this identifier.</summary>
    public static Binding WhenAnyParentNamed(this Binding binder, object name) => binder.Under(name);

    /// <summary>The binding applies only to members that carry the attribute.</summary>
    public static Binding WhenTargetHas<TAttribute>(this Binding binder) where TAttribute : Attribute =>
        binder.ForMembersWith<TAttribute>();

    /// <summary>The provider, resolved from the container, makes the values.</summary>
    public static Binding ToProvider<TProvider>(this Binding binder) where TProvider : class, Interface.IProvider =>
        binder.ToProviderId<TProvider>(null);

    public static Binding ToProviderId<TProvider>(this Binding binder, object? identifier) where TProvider : class, Interface.IProvider =>
        binder.ToMethod(context => context.Container.Resolve<TProvider>(identifier).CreateInstance(context));
}
